import { apiClient } from '#/core/requests/apiClient';
import { formOf } from '#/core/requests/formOf';
import { getWhole } from '#/core/requests/getWhole';
import { listOf } from '#/core/requests/listOf';
import { createOnce, deleteOnce, orAgain, orFound, sendOnce } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import { asRecorded, recordsOfApplication } from '#/features/memberships/asRecorded';
import type { ZelMemberDTO } from '#/features/memberships/types';
import { type NewClub, ZelClubActions } from './actions';
import type { ActivationCodeResult, MembershipReviewAnswer, UserClubs, ZelClubDTO } from './types';

const clubForm = (club: NewClub) =>
  formOf<keyof NewClub>({
    zelClubName: club.zelClubName,
    visible: club.visible,
    membersExclusive: club.membersExclusive,
    about: club.about,
    parentZelClubId: club.parentZelClubId,
    headerLogo: club.headerLogo,
    logo: club.logo,
    companyIds: club.companyIds,
    metadataIds: club.metadataIds,
    zelClubUserIds: club.zelClubUserIds,
  });

/** What becomes of a request by the club's answer: who is approved may have to pay, or to join another club, first. */
const ANSWERED: Record<MembershipReviewAnswer['zelMemberStatus'], string> = {
  MEMBER: 'MEMBER,PENDING_PAYMENT,PENDING_REQUIRED_MEMBERSHIP',
  PENDING_USER_FEEDBACK: 'PENDING_USER_FEEDBACK',
  CANCELLED_DECLINED: 'CANCELLED_DECLINED',
};

export const clubWorkers = workers(ZelClubActions, {
  onGetZelClubRequest: ({ zelClubId }, { signal }) =>
    apiClient.get<ZelClubDTO>(url`/api/zelClub/${zelClubId}`, { signal }),
  onGetUserClubsRequest: (_, { signal }) => apiClient.get('/api/zelClub/userZelClubs', { signal }),
  onGetRecommendedClubsRequest: ({ size = 10, page = 0 }, { signal }) =>
    apiClient.get<Page<ZelClubDTO>>(url`/api/zelClub/zelClubsRecommendation?size=${size}&page=${page}`, { signal }),
  onGetClubsAndEventsDataRequest: (_, { signal }) => apiClient.get('/api/zelClub/zelClubAndZelEventsData', { signal }),
  onGetZelClubFeedRequest: {
    send: ({ zelClubId, size = 10, page = 0 }, { signal }) =>
      apiClient.get(url`/api/zelClub/feed/posts/${zelClubId}?size=${size}&page=${page}&sort=created,desc`, { signal }),
    payload: (posts: [] | '', { zelClubId, size = 10, page = 0 }) => ({
      zelClubPosts: listOf(posts),
      zelClubId,
      size,
      page,
    }),
  },

  onCreateZelClubRequest: {
    send: (club) =>
      createOnce<ZelClubDTO>(club, {
        send: async () => apiClient.post('/api/zelClub/createZelClub', await clubForm(club)),
        place: '/api/zelClub/userZelClubs',
        list: async (place) => {
          const { status, data } = await apiClient.get<UserClubs>(place);
          return { status, data: listOf(data.zelClubOwner) };
        },
        id: 'id',
        name: 'zelClubName',
      }),
    // Its pictures may take long, and hold up nothing but the next new club.
    target: () => 'new club',
  },
  onUpdateZelClubRequest: {
    send: ({ zelClubId, ...club }) =>
      orAgain(async () => {
        const form = await clubForm(club);
        form.append('zelClubId', String(zelClubId));
        return apiClient.post<ZelClubDTO>('/api/zelClub/updateZelClub', form);
      }),
    target: ({ zelClubId }) => zelClubId,
  },
  onDeleteZelClubRequest: {
    send: ({ zelClubId }) => deleteOnce(() => apiClient.delete('/api/zelClub/deleteZelClub', { data: { zelClubId } })),
    payload: (_, { zelClubId }) => ({ zelClubId }),
  },

  onAddZelClubOwnerRequest: {
    send: ({ zelClubId, studentId }) =>
      orFound<ZelClubDTO>(
        () => apiClient.post(url`/api/zelClub/${zelClubId}/addZelClubUser`, { studentId }),
        async () => {
          const { data } = await apiClient.get<ZelClubDTO>(url`/api/zelClub/${zelClubId}`);
          return data.zelClubUsers?.some(({ student }) => student?.studentId === studentId) ? data : undefined;
        },
      ),
    // The answer holds all owners, so it must not overtake that of another change.
    target: ({ zelClubId }) => zelClubId,
  },
  onRemoveZelClubOwnerRequest: {
    send: ({ zelClubId, studentId, loggedInUserIsZelClubUser: stays }) =>
      deleteOnce(
        () => apiClient.delete(url`/api/zelClub/${zelClubId}/removeZelClubUser`, { data: { studentId } }),
        !stays,
      ),
    target: ({ zelClubId }) => zelClubId,
  },
  onUpdateZelClubUserRequest: ({ role, fromDate, toDate, zelClubUserId, addToPortfolio }) =>
    orAgain(() =>
      apiClient.post('/api/zelClub/updateZelClubUser', { role, fromDate, toDate, zelClubUserId, addToPortfolio }),
    ),
  onJoinZelClubRequest: ({ hash }) => orAgain(() => apiClient.post('/api/zelClub/becomeMemberInvite', hash)),

  onGetZelClubMembersRequest: ({ zelClubId, size = 20, page = 0 }, { signal }) =>
    apiClient.get<Page<ZelMemberDTO>>(url`/api/zelClub/${zelClubId}/allZelMembers?size=${size}&page=${page}`, {
      signal,
    }),
  onGetPendingZelClubMembersRequest: ({ zelClubId, size = 20, page = 0, zelMemberStatuses }, { signal }) =>
    apiClient.get<Page<ZelMemberDTO>>(
      url`/api/zelClub/v2/${zelClubId}/allZelMembers?${{ size, page, zelMemberStatuses }}`,
      { signal },
    ),
  onUpdateMemberStatusAndReasonRequest: ({ zelClubId, ...review }) =>
    orFound<ZelMemberDTO>(
      () => orAgain(() => apiClient.post('/api/zelClub/updateMemberStatusAndReason', review)),
      // Somebody else at the club may have given the request another answer.
      async () => {
        const query = { size: 100, zelMemberStatuses: ANSWERED[review.zelMemberStatus] };
        const { data } = await getWhole<ZelMemberDTO>(url`/api/zelClub/v2/${zelClubId}/allZelMembers?${query}`);
        return data.find(({ zelMemberId }) => zelMemberId === review.zelMemberId);
      },
    ),

  onGetClubMembershipOffersRequest: {
    send: ({ zelClubId }, { signal }) => apiClient.get(url`/api/membership/zelClub/${zelClubId}/getAll`, { signal }),
    payload: (offers: [] | '') => listOf(offers),
  },
  onBecomeClubMembersRequest: {
    send: (applications) =>
      orFound(
        () => apiClient.post('/api/zelClub/becomeMembers', applications),
        asRecorded((memberships) =>
          recordsOfApplication(
            memberships,
            applications.map(({ membershipOffer }) => membershipOffer.membershipOfferId),
          ),
        ),
      ),
    payload: (members: [] | '') => listOf(members),
  },
  onBecomeZelClubMemberRequest: ({ membershipOfferId, manual, memberParameters, inputMembershipCode }) =>
    orFound<ZelMemberDTO>(
      () =>
        apiClient.post('/api/zelClub/v2/becomeMember', {
          membershipOffer: { membershipOfferId },
          forceManualApproval: manual,
          ...memberParameters,
          ...(inputMembershipCode && { inputMembershipCode }),
        }),
      asRecorded((memberships) => recordsOfApplication(memberships, [membershipOfferId])?.[0]),
    ),
  onVerifyLadokMemberRequest: {
    send: ({ personOfficialId, zelClubId, membershipOfferId }) =>
      orAgain(() =>
        apiClient.post('/api/zelClub/v2/verifyLadokMember', {
          personOfficialId,
          zelClub: { zelClubId },
          membershipOffer: { membershipOfferId },
        }),
      ),
    payload: (missing: [] | '') => listOf(missing),
  },
  onBecomeZelClubMemberActivationCodeRequest: ({ activationCode, forceReplace = false }) => {
    const send = () =>
      apiClient.post<ActivationCodeResult>('/api/zelClub/becomeMemberActivationCode', { activationCode, forceReplace });
    return sendOnce<ActivationCodeResult, ZelMemberDTO[]>({
      key: `activation code ${activationCode}`,
      send,
      look: async () => {
        const { data } = await apiClient.get<ZelMemberDTO[]>('/api/zelClub/loggedInZelMembers');
        return listOf(data).filter(({ zelMemberStatus }) => zelMemberStatus === 'MEMBER');
      },
      // No record names the code it came by, and another club may have said yes meanwhile. But a code works only once.
      find: async (now, before) => {
        const newZelMember = now.find(({ id }) => !before.some((member) => member.id === id));
        if (!newZelMember) return undefined;
        const { data } = await send();
        return data.status === 'ALREADY_USED' ? { status: 'ACTIVATED', newZelMember } : data;
      },
    });
  },
  onDeleteZelClubMemberRequest: ({ zelMemberId }) =>
    orFound(
      () => apiClient.delete('/api/zelClub/v2/deleteMember', { data: { zelMemberId } }),
      asRecorded((memberships) =>
        memberships.find(
          (member) => member.zelMemberId === zelMemberId && member.zelMemberStatus === 'CANCELLED_REQUEST_BY_USER',
        ),
      ),
    ),
  onUnBecomeZelClubMemberRequest: ({ zelClubId }) =>
    deleteOnce(() => apiClient.delete(url`/api/zelClub/${zelClubId}/unBecomeMember`), true),
  onCompleteMembershipInfoRequest: ({ zelMemberId, memberParameters }) =>
    orAgain(() => apiClient.post('/api/zelClub/v2/updateMember', { zelMemberId, ...memberParameters })),
});
