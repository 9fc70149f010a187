import type { CourseMarks } from '#/features/auth/courseMarks';
import type { MemberRecord, ZelCardInfo } from '#/features/memberships/types';
import type { SavedCardDTO, SubscriptionDTO } from '#/features/wallet/types';
import type { CurrentStudent, VisitedStudent } from './types';

export interface UserState {
  /** The signed-in student; an empty record until fetched. */
  current: CurrentStudent;
  /** Students whose profiles were opened, by id. */
  items: Record<string, VisitedStudent>;
  loading: boolean;
  memberships: MemberRecord[];
  savedCards: SavedCardDTO[];
  subscriptions: SubscriptionDTO[];
  zelCard: ZelCardInfo;
  /** The student's roles at events; screens only ask whether there are any. */
  promoters: object[];
  /** What the student has marked on courses that are being sent, until the profile has it too. */
  courseMarks: CourseMarks;
  /** What the student may do in the clubs that they run; not there before it was asked for. */
  ownerClubs?: object[];
}

export const INITIAL_STATE: UserState = {
  current: {},
  items: {},
  loading: false,
  memberships: [],
  savedCards: [],
  subscriptions: [],
  zelCard: {},
  promoters: [],
  courseMarks: {},
};
