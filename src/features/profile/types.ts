import type { PickedImage } from '#/platform/pictures/imagePicker.types';

/** "PENDING_REQUEST": the signed-in student asked; "PENDING_RESPONSE": the other one did. */
export type BuddyRelation = 'BUDDY' | 'NOT_BUDDY' | 'PENDING_REQUEST' | 'PENDING_RESPONSE';

export interface InstitutionSummary {
  id: number;
  institutionId?: number;
  institutionName: string;
  smallImageUrl?: string;
}

/** A student as lists show them. */
export interface StudentSmallDTO {
  id: number;
  studentId: number;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  pictureUrl?: string | null;
  /** "STUDENT", or "COMPANY_USER" for an employer's account. */
  userType?: string;
  company?: { companyId: number; companyName: string; pictureUrl?: string } | null;
  active?: boolean;
  buddyRelation?: BuddyRelation | null;
  numberOfCommonBuddies?: number;
  primaryInstitution?: InstitutionSummary | null;
}

export interface BuddyFriendshipDTO {
  friend: StudentSmallDTO;
  /** Who asked. */
  requester: StudentSmallDTO;
}

/** A change of relation shows at once; the relation before it comes back when the service refuses. */
export interface BuddyRelationChange {
  targetStudentId: number;
  /** The signed-in student. */
  requesterStudentId: number;
  currentBuddyRelation: BuddyRelation;
  expectedBuddyRelation: BuddyRelation;
}

export interface CharacteristicDTO {
  id: number;
  characteristicName: string;
}

export interface HobbyDTO {
  id: number;
  /** The same number as `id`. */
  hobbyId: number;
  hobbyName: string;
  image?: string;
  /** For a board about it. */
  exampleImgUrl1?: string;
  exampleImgUrl2?: string;
  exampleImgUrl3?: string;
  exampleImgUrl4?: string;
  description?: string;
}

/** An area of expertise. */
export interface MetadataDTO {
  id: number;
  metadataId: number;
  metadataName: string;
  metadataNameEn: string;
}

export interface CountyDTO {
  countyId: number;
  countyName: string;
}

export interface StudentCourseDTO {
  studentCourseId: number;
  /** One of the student's favourites. */
  important?: boolean;
  visible?: boolean;
  course?: { id: number; courseId?: number; titleSv?: string; titleEn?: string; courseCode?: string };
}

export interface WorkExperienceDTO {
  id: number;
  workExperienceId?: number;
  workExperienceRole?: string;
  workExperienceType?: string;
  /** The employer, or what a project was called. */
  workExperienceCompanyName?: string;
  company?: { companyId: number; companyName?: string } | null;
  pictureUrl?: string | null;
  description?: string;
  workExperienceFrom?: string;
  /** Nothing while it goes on. */
  workExperienceTo?: string | null;
  onGoing?: boolean;
  metadatas?: Pick<MetadataDTO, 'id' | 'metadataName'>[];
}

/** The fields of a board that a profile shows. */
export interface BoardRecord {
  id: number;
  title?: string;
  caption?: string;
  hobby?: { hobbyId?: number; hobbyName?: string } | null;
  inspirations?: { id: number; image?: { small?: string; medium?: string; default?: string } }[];
}

export type InspirationCollectionSummary = BoardRecord & Required<Pick<BoardRecord, 'inspirations'>>;

export interface InviteCodeDTO {
  inviteCode: string;
  used: boolean;
}

/** The service's full record of a student. */
export interface StudentDTO {
  id: number;
  studentId: number;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  pictureUrl?: string | null;
  active?: boolean;
  /** "ACTIVE" is a verified student, "YOUNG_PROFESSIONAL" and "PROFESSIONAL" are verified alumni. */
  studentStatus?: string;
  /** How the signed-in student and this one stand to each other. */
  buddyRelation?: BuddyRelation | null;
  numberOfBuddies?: number;
  notApprovedBuddiesResponses?: BuddyFriendshipDTO[];
  relatedHobbyStudents?: StudentSmallDTO[];
  studentVisits?: { visitor?: StudentSmallDTO | null }[];
  studentHobbies?: HobbyDTO[];
  characteristics?: CharacteristicDTO[];
  topGivenCharacteristics?: { characteristic: CharacteristicDTO; count: number; percentage?: number }[];
  characteristicGivers?: StudentSmallDTO[];
  numberOfCharacteristicGivers?: number;
  loggedInHasGivenCharacteristic?: boolean;
  inspirationCollections?: BoardRecord[];
  numberOfInspirations?: number;
  workExperiences?: WorkExperienceDTO[];
  studentCourses?: StudentCourseDTO[];
  institutions?: InstitutionSummary[];
  primaryInstitution?: InstitutionSummary | null;
  /** "VT" or "HT" and the year. */
  expectedExam?: string;
  program?: string;
  zelProgram?: { id: number; titleSv?: string; titleEn?: string } | null;
  studyPlace?: string;
  studyPacePercentage?: number | null;
  sex?: string;
  personOfficialId?: string;
  /** What older records call `personOfficialId`. */
  personalNumber?: string;
  email?: string;
  phone?: string;
  phoneNumber?: string;
  addressStreet?: string;
  addressPostCode?: string;
  addressCity?: string;
  counties?: CountyDTO[];
  companySizes?: string[];
  employmentTypes?: string[];
  companySearchable?: boolean;
  /** Names and identity number may be changed. */
  allowedToChangeRestrictedFields?: boolean;
  hasChangedRestrictedFields?: boolean;
  zelCoins?: number;
  zelCloudNames?: { name: string; load: number }[];
  /** One bit for each guided tour. */
  takenTours?: number;
  inviteCodes?: InviteCodeDTO[];
}

type SharedFields = Partial<Omit<StudentDTO, 'inspirationCollections' | 'relatedHobbyStudents' | 'studentVisits'>>;

/** The students that a record names lie in the student cache, so only their ids are kept with it. */
interface StudentIds {
  relatedHobbyStudents?: number[];
  studentVisits?: number[];
}

/** The signed-in student; empty until fetched. */
export interface CurrentStudent extends SharedFields, StudentIds {
  inspirationCollections?: InspirationCollectionSummary[];
}

/** Another student, whose boards lie with the boards of everybody. */
export interface VisitedStudent extends SharedFields, StudentIds {
  inspirationCollections?: number[];
}

export interface SetNameParams {
  firstName: string;
  lastName: string;
  /** Nothing in it when the picture of the account stays. */
  image?: Partial<PickedImage>;
  studyPacePercentage?: number | string | null;
  phone?: string;
  email?: string;
  institutionId?: number;
  expectedExam?: string;
  programId?: number;
  /** The programme's title in the language of the app. */
  programText?: string;
}

export interface SetUserInfoParams {
  phone?: string;
  companySearchable?: boolean;
  email?: string;
  expectedExam?: string;
  counties?: { countyId: number }[];
  employmentTypes?: string[];
  companySizes?: string[];
  addressStreet?: string;
  addressPostCode?: string;
  addressCity?: string;
  studyPacePercentage?: number | string | null;
  studyPlace?: string;
  sex?: string;
  program?: string;
  primaryInstitution?: { institutionId?: number };
  zelProgram?: { zelProgramId?: number };
  /** Only a new picture. */
  image?: PickedImage;
}

export interface RestrictedInfo {
  firstName: string;
  lastName: string;
  personOfficialId: string;
  allowedToChangeRestrictedFields?: boolean;
}

/** Either one course that shows the change at once, or many that are saved together. */
export interface UpdateStudentCoursesParams {
  next?: Partial<StudentCourseDTO>;
  courses?: Partial<StudentCourseDTO>[];
  isOnBoarding?: boolean;
  isMultipleEdit?: boolean;
}
