/*
 * Ties user and metadata actions to the HTTP calls that carry them out. Each entry takes the
 * action's params, and the reads among the user actions also pass on the abort signal. Writes run
 * through orFound, orAgain, createOnce or deleteOnce. With orFound, a second function looks on the
 * server for the effect of the write and returns undefined when it can't be confirmed.
 */
import { type ApiResponse, apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { createOnce, deleteOnce, orAgain, orFound } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import { getState } from '#/core/store';
import type { Page } from '#/core/usePages';
import { isAccountGone } from '#/features/auth/renewSignIn';
import type { AuthInstance } from '#/features/auth/types';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { MetadataActions, UserActions } from './actions';
import { identityOf } from './editing/identityForm';
import { ownList } from './ownList';
import { nameForm, profileForm, profileRecord, studyFields } from './studentForms';
import type { BuddyFriendshipDTO, BuddyRelationChange, StudentDTO, StudentSmallDTO, WorkExperienceDTO } from './types';

/**
 * Takes no abort signal, because it serves the checks that follow a write and not a screen's own
 * read.
 */
const getCurrent = () => apiClient.get<StudentDTO>('/api/student/current');

/**
 * Only the target's id goes into the body: a change from student 1 to student 2 sends { studentId:
 * 2 }.
 */
const other = ({ targetStudentId }: BuddyRelationChange) => ({ studentId: targetStudentId });

/** Asked once more, what was done is refused. The other's record then tells that it stands as it was meant. */
const relate = (change: BuddyRelationChange, send: () => Promise<ApiResponse<unknown>>) =>
  orFound<unknown>(send, async ({ isFinal }) => {
    // Without a final answer the other student's record is not read, and the check confirms
    // nothing.
    if (!isFinal) return undefined;
    const { data } = await apiClient.get<StudentDTO>(url`/api/student/${change.targetStudentId}`);
    // null reports that the relation is the expected one without handing over a record. It must
    // stay distinct from undefined, which reports no match.
    return data.buddyRelation === change.expectedBuddyRelation ? null : undefined;
  });

/**
 * An entry is either the send function alone or an object with send and extras. Of these, payload
 * turns the answer into what is passed on.
 */
export const userWorkers = workers(UserActions, {
  onGetUserRequest: ({ userId }, { signal }) => apiClient.get<StudentDTO>(url`/api/student/${userId}`, { signal }),
  onGetCurrentUserRequest: (_, { signal }) => apiClient.get<StudentDTO>('/api/student/current', { signal }),
  onGetCurrentUserMinimalRequest: (_, { signal }) => apiClient.get('/api/student/current/minimal', { signal }),
  // The defaults fill in for undefined only, and pages count from 0.
  onGetRelatedStudentsRequest: ({ size = 20, page = 0 }, { signal }) =>
    apiClient.get<Page<StudentSmallDTO>>(url`/api/student/getRelatedStudents?size=${size}&page=${page}`, { signal }),
  // Without a studentId the path falls back to the signed-in student. { userId: 1, page: 2 }
  // therefore asks for /api/student/current/getApprovedBuddies with size 20 and page 2, and the
  // userId is not used.
  onGetApprovedBuddiesRequest: ({ size = 20, page = 0, studentId }, { signal }) =>
    apiClient.get<Page<BuddyFriendshipDTO>>(
      url`/api/student/${studentId || 'current'}/getApprovedBuddies?size=${size}&page=${page}&sort=created,desc`,
      { signal },
    ),
  onGetCharacteristicGiversRequest: ({ studentId, size = 20, page = 0 }, { signal }) =>
    apiClient.get<Page<StudentSmallDTO>>(
      url`/api/student/${studentId}/getCharacteristicGivers?size=${size}&page=${page}`,
      { signal },
    ),
  // The page size is fixed at 10 in the address, so a caller can choose the page but not its size.
  onGetAllStudentInCourseRequest: ({ courseId, page = 0 }, { signal }) =>
    apiClient.get<Page<StudentSmallDTO>>(
      url`/api/course/${courseId}/getStudentsWithCourse?size=10&page=${page}&sort=created,desc`,
      { signal },
    ),
  onGetAllStudentInInstitutionRequest: ({ universityId, page = 0 }, { signal }) =>
    apiClient.get<Page<StudentSmallDTO>>(
      url`/api/institution/${universityId}/getStudentsWithInstitution?size=10&page=${page}&sort=created,desc`,
      { signal },
    ),

  onAddBuddyRequest: {
    send: (change) => relate(change, () => apiClient.post('/api/student/becomeBuddy', other(change))),
    policy: 'wish',
  },
  onApproveBuddyRequest: {
    send: (change) => relate(change, () => apiClient.post('/api/student/approveBuddy', other(change))),
    policy: 'wish',
  },
  onUnBuddyRequest: {
    // This DELETE carries a body, which apiClient takes under data instead of as a second argument
    // like post.
    send: (change) => relate(change, () => apiClient.delete('/api/student/deleteBuddy', { data: other(change) })),
    policy: 'wish',
  },

  onSetCharacteristicsRequest: (picked) =>
    orFound(
      () => apiClient.post('/api/student/setCharacteristics', picked),
      async () => {
        const { data } = await getCurrent();
        const ids = listOf(data.characteristics).map(({ id }) => id);
        // Compares without regard to order. Picked 1 and 2 match a saved 2 and 1, while a saved 1,
        // 2 and 3 fail on length even though both picked ids are there.
        const isPicked = ids.length === picked.length && picked.every((trait) => ids.includes(trait.characteristicId));
        return isPicked ? data : undefined;
      },
    ),
  onAddGivenCharacteristicsRequest: (given) =>
    orFound(
      () => apiClient.post('/api/student/addGivenCharacteristics', given),
      async () => {
        // The flag is read from the receiver's record, not from the giver's, so this check asks
        // for toStudent and not for the current student.
        const { data } = await apiClient.get<StudentDTO>(url`/api/student/${given.toStudent.studentId}`);
        return data.loggedInHasGivenCharacteristic ? data : undefined;
      },
    ),
  onUpdateHobbiesRequest: (hobbies) => orAgain(() => apiClient.post('/api/student/setHobbies', hobbies)),
  // id and name come after the spread, so they win over keys of the same name from ownList.
  onCreateExperienceRequest: (experience) =>
    createOnce<WorkExperienceDTO>(experience, {
      send: () => apiClient.post('/api/workExperience/createWorkExperience', experience),
      ...ownList('workExperiences'),
      id: 'id',
      name: 'workExperienceRole',
    }),
  onUpdateExperienceRequest: (experience) =>
    orAgain(() => apiClient.post<WorkExperienceDTO>('/api/workExperience/updateWorkExperience', experience)),
  onDeleteExperienceRequest: ({ workExperienceId }) =>
    deleteOnce(() => apiClient.delete('/api/workExperience/deleteWorkExperience', { data: { workExperienceId } })),

  // The body is a JSON string and not a number: next 5 becomes "5" with its quotes. Leaving out
  // String would send a bare 5.
  onSetTakenToursRequest: ({ next }) =>
    orAgain(() => apiClient.post('/api/student/setTakenTours', JSON.stringify(String(next)))),
  onSetExpectedExamRequest: ({ expectedExam }) =>
    orAgain(() => apiClient.post<StudentDTO>('/api/student/setExpectedExam', JSON.stringify(expectedExam))),
  onSetLanguageRequest: {
    send: (language) =>
      orAgain(() => apiClient.post<AuthInstance>('/api/student/setLanguage', JSON.stringify(language))),
    // Nothing else of the student's needs to wait for it, nor it for a picture on its way.
    target: () => 'language',
  },
  onSetUserRestrictedInfoRequest: {
    send: (info) =>
      orFound(
        () => apiClient.post('/api/student/setRestrictedFields', info),
        async () => {
          // The identity fields are taken from the saved record and each is compared strictly with
          // what was sent.
          const identity = Object.entries(identityOf((await getCurrent()).data));
          // A mismatch gives false, which is turned into undefined because false would count as a
          // value that was found.
          return identity.every(([name, value]) => info[name as keyof typeof info] === value) || undefined;
        },
      ),
    // The check above yields just true and not a record, so the payload is the info that was sent,
    // whichever way the success was reached.
    payload: (_, info) => info,
  },
  // studyFields decides which ids are sent. Institution 25 with program id -1 gives
  // primaryInstitution { institutionId: 25 } and no program field, and an undefined program drops
  // out of the JSON.
  onSetUserBaseInfoRequest: ({ expectedExam, program, institutionId, zelProgramId }) =>
    orAgain(() =>
      apiClient.post<StudentDTO>('/api/student/v3/setStudent', {
        expectedExam,
        program,
        ...studyFields(institutionId, zelProgramId),
      }),
    ),
  // An image decides both the address and the body format: a form to v4, or a JSON record to v3.
  // The form is built inside the callback, so each call of it makes a new one.
  onSetUserInfoRequest: (params) =>
    orAgain(async () =>
      params.image
        ? apiClient.post<StudentDTO>('/api/student/v4/setStudentWithImage', await profileForm(params, params.image))
        : apiClient.post<StudentDTO>('/api/student/v3/setStudent', profileRecord(params)),
    ),
  onSetNameRequest: async (params) => {
    const { firstName, lastName, image } = params;
    // An image object without a uri, such as {}, means that no new picture was picked. Then just
    // the two names are sent, and other params such as phone are left out.
    if (!image?.uri) return orAgain(() => apiClient.post('/api/student/setStudentOnlyName', { firstName, lastName }));
    const form = await nameForm(params, image as PickedImage);
    // Must be read before sending, since the check needs the address of the old picture to tell
    // whether a new one has arrived.
    const { pictureUrl } = getState().user.current;
    return orFound<StudentDTO>(
      () => apiClient.post('/api/student/v4/setStudentWithImage', form),
      async () => {
        const { data } = await getCurrent();
        // Matching names are not enough. If they match but pictureUrl is unchanged, the picture is
        // not confirmed and the result is undefined. This relies on a new picture getting a new
        // address.
        const isSaved = data.firstName === firstName && data.lastName === lastName && data.pictureUrl !== pictureUrl;
        return isSaved ? data : undefined;
      },
    );
  },
  // Without a reason the body stays undefined, while 'OTHER' goes out as a JSON string.
  // isAccountGone is asked only when the answer was not final, and null then stands for a deletion
  // that went through.
  onDeleteCurrentUserRequest: ({ reason }) =>
    orFound<unknown>(
      () => apiClient.delete('/api/student/delete', { data: reason && JSON.stringify(reason) }),
      // A second try would end in the words for a session that has expired.
      async ({ isFinal }) => (!isFinal && (await isAccountGone()) ? null : undefined),
    ),

  onGetUserCompaniesRequest: {
    // The reply is typed as a list or an empty string, hence the pass through listOf before it
    // becomes the payload.
    send: (_, { signal }) => apiClient.get('/api/student/userCompanies', { signal }),
    payload: (companies: [] | '') => listOf(companies),
  },
  onGetCurrentUserPromotersRequest: {
    send: (_, { signal }) => apiClient.get('/api/zelEvent/loggedInZelEventPromoters', { signal }),
    payload: (promoters: object[] | '') => listOf(promoters),
  },
  onGetCurrentUserOwnerClubsRequest: (_, { signal }) =>
    apiClient.get('/api/zelClub/allLoggedInZelClubUsers', { signal }),
});

/**
 * Lists that belong to no particular student. These reads take neither params nor a signal, so an
 * abort of the request does not reach them.
 */
export const metadataWorkers = workers(MetadataActions, {
  onGetCharacteristicsRequest: () => apiClient.get('/api/characteristic/getAll'),
  onGetHobbiesRequest: () => apiClient.get('/api/hobby/getAll'),
  onGetAllMetadataRequest: () => apiClient.get('/api/metadata/getAll?sort=metadataName,asc'),
  onGetCountiesRequest: () => apiClient.get('/api/county/getAll'),
});
