/** @jest-environment node */
import { makeRequest, type RequestCreator } from '#/core/requests/actions';
import { policyByName } from '#/core/requests/requestPolicies';
import { createRunner } from '#/core/requests/runner';
import { createStore, setAppStore } from '#/core/store';
import { AuthenticationActions } from '#/features/auth/actions';
import { ChatActions } from '#/features/chat/actions';
import { ZelClubActions } from '#/features/clubs/actions';
import { getClubDefaultValues } from '#/features/clubs/editing/clubForm';
import { CompanyActions, CourseActions, UniversityActions } from '#/features/education/actions';
import { ZelEventActions } from '#/features/events/actions';
import { formatEventValues, getEventDefaultValues } from '#/features/events/editing/eventForm';
import {
  CommentActions,
  FollowActions,
  InspirationActions,
  LikeActions,
  PostActions,
  ZelNowActions,
} from '#/features/feed/actions';
import { PushNotificationActions } from '#/features/notifications/pushActions';
import { formatDynamicInfoValues, type QuestionForm } from '#/features/organiser/questions/questionForm';
import { UserActions } from '#/features/profile/actions';
import type { BuddyRelation } from '#/features/profile/types';
import { ZelProductActions } from '#/features/shop/actions';
import { settings } from '#/platform/settings';
import { showAlert } from '#/platform/window/alert';
import { serveTests } from '../../service/serveTests';
import type { World } from '../../service/world/world';
import { rootWorkers } from './rootWorkers';
import { rootReducers } from './slices';

// No alert is drawn in these tests. The mock only records calls, which lets the big test below
// check that a lost answer did not bring up a message.
jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const app = serveTests();
/**
 * The untouched `fetch`, kept before a test replaces it. The replacements pass requests on to it,
 * and it is put back after each test, so that one which fails halfway does not leave the next
 * without a connection.
 */
const service = globalThis.fetch;

afterEach(() => {
  globalThis.fetch = service;
});

/** The app of a student, over the service itself. */
async function start(studentId: number) {
  // The sign-in goes through the service's own link and answer, so the store holds an instance
  // that the service has really given out. The link's `inputToken` is taken out under the name
  // `token`, because the stored `fbToken` wants it so, while the request wants the old name back.
  settings.serviceOrigin = app.origin;
  const { inputToken: token = '', ...link } = await app.getLink('signIn', app.world.students.get(studentId).email);
  const { data: instance } = await app.send('POST', '/api/auth/v2/signIn', { body: { ...link, inputToken: token } });
  const fbToken = { ...link, token, provider: 'email' as const };
  // Calling the reducer with no state and an action it does not know yields its initial state; the
  // instance and token are laid over it. The app thus begins as signed in, without running its own
  // sign-in.
  const authentication = { ...rootReducers.authentication(undefined, { type: '' }), instance, fbToken };
  const store = createStore(rootReducers, createRunner(rootWorkers), { authentication });
  // Every start makes a fresh store and puts it in place of the last one, so nothing that an
  // earlier attempt kept in its state can help a later one.
  setAppStore(store);
  return store;
}

/**
 * One row of the table below: a request, what to send with it, and who sends it.
 */
interface Change {
  // biome-ignore lint/suspicious/noExplicitAny: any request
  creator: RequestCreator<any, any>;
  /**
   * Called once per attempt, after the world was reset. It may therefore also prepare the world,
   * such as by adding the thing to be deleted, and it may return a promise, which `attempt`
   * awaits.
   */
  params: (world: World) => unknown;
  /**
   * The id of the student who is signed in for the attempt.
   */
  by: number;
  /** It leaves nothing to be done: who presses again is told how things stand by now. */
  isLast: boolean;
}

/**
 * Makes a row from fixed parameters or from a function of the world; fixed ones are wrapped, so
 * that `attempt` can call `params` either way. `NoInfer` lets the creator alone settle the types:
 * the parameters are checked against them and cannot widen them. The row itself forgets the types,
 * since the table mixes all kinds of requests.
 */
const change = <Params, Answer>(
  creator: RequestCreator<Params, Answer>,
  params: NoInfer<Params> | ((world: World) => NoInfer<Params> | Promise<NoInfer<Params>>),
  { by = 1, isLast = false } = {},
): Change => ({
  creator,
  params: typeof params === 'function' ? (params as Change['params']) : () => params,
  by,
  isLast,
});

const picture = { uri: 'data:image/png;base64,iVBORw0KGgo=', type: 'image/png' as const, name: 'sjö.png' };
/**
 * Wraps ids the way chat participants are sent: `students(2, 8)` gives `[{ student: { studentId: 2
 * } }, { student: { studentId: 8 } }]`.
 */
const students = (...ids: number[]) => ids.map((studentId) => ({ student: { studentId } }));
const traits = [{ characteristicId: 23 }, { characteristicId: 25 }];
const board = { title: 'Sjöar', caption: '', hobbyId: 1 };
const place = { entityType: 'ZEL_CLUB', entityId: 1 };
const job = { workExperienceRole: 'Kock', workExperienceType: 'WORK', workExperienceFrom: '2026-01-01' };
const application = {
  membershipOffer: { membershipOfferId: 4 },
  inputMembershipCode: null,
  forceManualApproval: false,
};
const scores = { difficulty: 3, teacher: 3, whatLearnt: 3, tempo: 3, funny: 3 };
const impressions = { businessConnection: 3, facilities: 3, brigades: 3, accomodation: 3, social: 3 };

/**
 * The requester is student 1, the same as the default of `by`. `now` has to be how the two stand
 * in the fresh world, and the last argument is how they should stand after the change.
 */
const relation = (targetStudentId: number, now: BuddyRelation, expectedBuddyRelation: BuddyRelation) => ({
  targetStudentId,
  requesterStudentId: 1,
  currentBuddyRelation: now,
  expectedBuddyRelation,
});

const asked: QuestionForm = {
  ticketFormDescription: 'Inför mässan',
  questions: [{ questionText: 'Vilken dag?', questionType: ['ONE_CHOICE'], mandatory: true, choices: ['1', '2'] }],
};
const questions = { ...formatDynamicInfoValues({ values: asked }), productOfferId: 14 };

const form = { productOfferId: 1, dynamicInfoId: 1 };

/**
 * Takes event 12 from the service as student 1 and runs it through the form's own defaults and
 * formatting, so the request has the shape that the form would send. It is a function because the
 * service has to be asked within an attempt, after the reset.
 */
const event = async (isPublish = false) => {
  const { data } = await (await app.signIn(1)).get('/api/zelEvent/12');
  return formatEventValues({ values: getEventDefaultValues({ event: data, isPublish }), event: data });
};
const club = {
  ...getClubDefaultValues(),
  zelClubName: 'Sjönära',
  about: 'Vi badar',
  zelClubUserIds: [1],
  companyIds: [],
};

const shelf = { ...place, label: 'Kläder', productCategory: 'CLOTHES', logoInput: 'AAEC' };
const scarf = {
  ...place,
  label: 'Halsduk',
  price: 80,
  productSalesType: 'FIXED',
  numberOfProducts: 5,
  maxProductsPerUser: '2',
  productBase: {
    ...place,
    name: 'Halsduk',
    description: 'Blå och varm',
    productType: 'PRODUCT',
    productPortfolio: true,
    productCategory: 'CLOTHES',
    logoInput: 'AAEC',
  },
};
const ticketType = {
  name: 'Inträde',
  description: 'Till allt',
  ticketTypeType: 'FIXED',
  totalNumberOfTickets: 5,
  maxTicketsPerUser: 1,
  ticketDate: '',
  ticketEndDate: '',
  ticketHasAPrice: false,
  ticketCodeNeeded: false,
  ticketCode: '',
  hasCustomStripe: false,
  stripeText: '',
  stripeColor: '',
} as const;

/**
 * Looks for a post in the world instead of naming an id. If the student has no post, the
 * destructuring throws, and the row fails before anything is sent.
 */
const post = ({ posts }: World, studentId = 1) => {
  const { id } = posts.all.find((entry) => entry.kind === 'STUDENT_POST' && entry.studentId === studentId)!;
  return { entityType: 'STUDENT_POST', entityId: id };
};
/**
 * Adds an experience with the known id 7 to the first student, for the update and the deletion to
 * work on. The request gets only the id.
 */
const experience = ({ students: { all } }: World) => {
  all[0].workExperiences.push({ id: 7, workExperienceId: 7 });
  return { workExperienceId: 7 };
};
/**
 * Writes a new comment by student 1 straight into the world, so every call leaves one more; each
 * row calls it once per attempt.
 */
const comment = ({ reactions }: World) => reactions.comment(1, { ...place }, 'Hej').id;
/**
 * Returns the world's own object and no copy. The rows below rely on that when they change a
 * unit's status or owner with `Object.assign`.
 */
const unit = ({ orders }: World, offerId: number) => orders.units.find((entry) => entry.offerId === offerId)!;
/**
 * Puts one piece of the first offer into student 1's cart directly in the world, so that the
 * attempt starts with an order to update or cancel.
 */
const cart = ({ orders, shop }: World) => {
  const order = orders.cartFor(1, shop.offers[0]);
  orders.setQuantity(order, shop.offers[0], 1);
  return { orderId: order.id };
};
/**
 * Plants an application by student 20 to club 1 that still waits for an answer. It serves the
 * table as well as the last test, both of which approve it.
 */
const applicant = ({ memberships }: World) => {
  memberships.members.push({ id: 99, studentId: 20, clubId: 1, offerId: 1, status: 'PENDING_APPROVAL' });
  return { zelMemberId: 99 };
};
const chat = ({ chat: { groups } }: World) => ({ chatGroupId: groups.find(({ isNamed }) => isNamed)!.id });
/**
 * `attempt` builds its request once, so a second press sends the very same hash as the first. That
 * gives the service something by which to know a message it already has.
 */
const message = (world: World) => ({
  content: 'Hej',
  chatGroup: chat(world),
  chatMessageHash: 'a'.repeat(32),
  student: { studentId: 1 },
});

/** Every change that the app makes, but for those below. */
const CHANGES = [
  change(AuthenticationActions.onVerifyStudentRequest, { username: 'student', password: 'student' }),
  change(PushNotificationActions.onRegisterDeviceRequest, 'token'),

  change(UserActions.onSyncCoursesRequest, {
    antagningInstitutions: [{ institution: 'KTH', courses: [{ courseName: 'Optik', courseParts: [] }] }],
  } as never),
  change(UserActions.onAddBuddyRequest, relation(20, 'NOT_BUDDY', 'PENDING_REQUEST')),
  change(UserActions.onApproveBuddyRequest, relation(33, 'PENDING_RESPONSE', 'BUDDY')),
  change(UserActions.onUnBuddyRequest, relation(33, 'PENDING_RESPONSE', 'NOT_BUDDY')),
  change(UserActions.onSetCharacteristicsRequest, traits),
  change(UserActions.onAddGivenCharacteristicsRequest, { toStudent: { studentId: 24 }, characteristics: traits }),
  change(UserActions.onUpdateHobbiesRequest, [{ hobbyId: 5 }]),
  change(UserActions.onCreateExperienceRequest, job),
  change(UserActions.onUpdateExperienceRequest, (world) => ({ ...job, ...experience(world) })),
  change(UserActions.onDeleteExperienceRequest, experience),
  change(UserActions.onSetTakenToursRequest, { next: 7 }),
  change(UserActions.onSetExpectedExamRequest, { expectedExam: 'VT2028' }),
  change(UserActions.onSetLanguageRequest, 'en'),
  change(UserActions.onSetUserRestrictedInfoRequest, {
    firstName: 'Örjan',
    lastName: 'Åström',
    personOfficialId: '200001010000',
  }),
  change(UserActions.onSetUserBaseInfoRequest, { expectedExam: 'VT2028', institutionId: 1 } as never),
  change(UserActions.onSetUserInfoRequest, { phone: '070 123 45 67' }),
  change(UserActions.onSetNameRequest, { firstName: 'Örjan', lastName: 'Åström', image: picture }),
  change(UserActions.onDeleteCurrentUserRequest, { reason: 'OTHER' }, { isLast: true }),
  change(CourseActions.onUpdateStudentCoursesRequest, ({ students: { all } }) => ({
    next: { studentCourseId: all[0].courses[0].studentCourseId, important: true, visible: true },
  })),
  change(CourseActions.onRateCourseRequest, ({ students: { all } }) => ({
    course: { courseId: all[0].courses[0].courseId! },
    extraInfo: '',
    ...scores,
  })),
  change(UniversityActions.onRateUniversityRequest, {
    institution: { institutionId: 1 },
    extraInfo: '',
    ...impressions,
  }),
  change(CompanyActions.onFollowCompanyRequest, { companyId: 1, next: { following: true, genuineInterest: true } }),

  change(UserActions.onCreateStudentPostRequest, { caption: 'Hej ', image: [picture], hobbyIds: '' }),
  change(UserActions.onCreateStudentPostRequest, { caption: 'Hej', zelClubId: 1 }),
  change(UserActions.onDeleteStudentPostRequest, (world) => ({ studentPostId: post(world).entityId })),
  change(PostActions.onDeleteInstagramPostRequest, ({ posts }) => ({
    instagramPostId: posts.all.find(({ kind, clubId }) => kind === 'INSTAGRAM_POST' && clubId === 1)!.id,
  })),
  change(ZelNowActions.onSetZelNowImportantRequest, ({ posts }) => ({
    entityType: 'STUDENT_POST',
    entityId: posts.all.find(({ kind, clubId }) => kind === 'STUDENT_POST' && clubId === 1)!.id,
    important: true,
  })),
  change(ZelNowActions.onReportStudentPostRequest, (world) => ({ ...post(world, 2), text: 'dummy' }) as never),
  change(LikeActions.onCreateLikeRequest, (world) => post(world)),
  change(LikeActions.onDeleteLikeRequest, (world) => {
    // The like is set in the world first, because without it there would be nothing for the
    // request to take back.
    world.reactions.mark(world.reactions.likes, 1, post(world));
    return post(world);
  }),
  change(FollowActions.onCreateFollowRequest, { entityType: 'ZEL_CLUB', entityId: 5 }),
  change(FollowActions.onDeleteFollowRequest, { entityType: 'ZEL_CLUB', entityId: 2 }),
  change(CommentActions.onCreateCommentRequest, { ...place, content: 'Hej' }),
  change(CommentActions.onUpdateCommentRequest, (world) => ({ entityId: comment(world), content: 'Hej då' })),
  change(CommentActions.onDeleteCommentRequest, (world) => ({
    entityId: comment(world),
    parentEntityId: 1,
    parentEntityType: 'ZEL_CLUB',
  })),

  change(InspirationActions.onSetInspirationCaptionRequest, { inspirationId: 1, caption: 'Hej' }),
  change(InspirationActions.onCreateInspirationRequest, { collectionId: 1, image_0: picture, image_1: picture }),
  change(InspirationActions.onPinInspirationRequest, { collectionId: 1, inspirationId: 1 }),
  change(InspirationActions.onDeleteInspirationRequest, { collectionId: 1, inspirationId: 1 }),
  change(InspirationActions.onCreateInspirationCollectionRequest, board),
  change(InspirationActions.onUpdateInspirationCollectionRequest, { ...board, collectionId: 1 }),
  change(InspirationActions.onDeleteInspirationCollectionRequest, { inspirationCollectionId: 1 }),
  change(InspirationActions.onSetInspirationCollectionPositionRequest, {
    newOrder: [
      { inspirationCollectionId: 2, position: 1 },
      { inspirationCollectionId: 1, position: 2 },
    ],
  }),

  change(ChatActions.onCreateChatGroupRequest, {
    chatGroupParticipants: students(2, 8, 1),
    name: 'Sjön',
    multiChat: 1,
  }),
  change(ChatActions.onCreateChatGroupRequest, { chatGroupParticipants: students(33, 1) }),
  change(ChatActions.onCreateChatMessageRequest, message),
  change(ChatActions.onCreateChatMessageWithImageRequest, (world) => ({ ...message(world), image: picture })),
  change(ChatActions.onAddChatGroupParticipantsRequest, (world) => ({
    ...chat(world),
    chatGroupParticipants: students(20),
  })),
  change(ChatActions.onDeleteChatGroupParticipantsRequest, (world) => ({
    ...chat(world),
    chatGroupParticipants: students(4),
  })),
  change(ChatActions.onDeleteChatGroupParticipantsRequest, (world) => ({
    ...chat(world),
    chatGroupParticipants: students(1),
    currentUserLeft: true,
  })),
  change(ChatActions.onSetChatGroupSeenAndClickedRequest, chat),

  change(ZelClubActions.onCreateZelClubRequest, club as never),
  change(ZelClubActions.onUpdateZelClubRequest, { ...club, zelClubId: 1 } as never),
  change(ZelClubActions.onAddZelClubOwnerRequest, { zelClubId: 1, studentId: 20 }),
  change(ZelClubActions.onRemoveZelClubOwnerRequest, {
    zelClubId: 1,
    studentId: 21,
    loggedInUserIsZelClubUser: true,
  }),
  change(
    ZelClubActions.onRemoveZelClubOwnerRequest,
    {
      zelClubId: 1,
      studentId: 1,
      loggedInUserIsZelClubUser: false,
    },
    { isLast: true },
  ),
  change(ZelClubActions.onUpdateZelClubUserRequest, { zelClubUserId: 1, role: 'Kassör' }),
  change(ZelClubActions.onJoinZelClubRequest, ({ clubs }) => ({ hash: clubs.find(6)!.inviteHash })),
  change(ZelClubActions.onUpdateMemberStatusAndReasonRequest, (world) => ({
    ...applicant(world),
    zelClubId: 1,
    zelMemberStatus: 'MEMBER' as const,
  })),
  change(ZelClubActions.onBecomeClubMembersRequest, [application]),
  change(ZelClubActions.onVerifyLadokMemberRequest, {
    personOfficialId: '200001010000',
    zelClubId: 3,
    membershipOfferId: 3,
  }),
  change(ZelClubActions.onBecomeZelClubMemberActivationCodeRequest, { activationCode: 'ZEL456' }),
  change(ZelClubActions.onDeleteZelClubMemberRequest, { zelMemberId: 31 }),

  change(ZelEventActions.onCreateZelEventRequest, async () => ({ ...(await event()), zelClubId: 1 })),
  change(ZelEventActions.onUpdateZelEventRequest, async () => ({ ...(await event(true)), zelEventId: 12 })),
  change(ZelEventActions.onDeleteZelEventRequest, { zelEventId: 12 }),
  change(ZelEventActions.onAddZelEventPromoterRequest, { zelEventId: 12, studentId: 8 }),
  change(ZelEventActions.onRemoveZelEventPromoterRequest, { zelEventId: 8, studentId: 21 }),
  change(ZelEventActions.onVoteElectionRequest, ({ elections }) => ({
    zelEventId: 9,
    electionVoteItems: elections.postsOf(9).map(({ id, voteType, candidacies }) => ({
      electionPost: { electionPostId: id },
      ...(voteType === 'RANKED'
        ? {
            rankedCandidates: candidacies.map((one, index) => ({
              candidate: { candidateId: one.id },
              position: index + 1,
            })),
          }
        : { notVoted: true as const }),
    })),
  })),
  change(ZelEventActions.onCreateTicketTypeRequest, { ...ticketType, zelEventId: 1 }),
  change(ZelEventActions.onUpdateTicketTypeRequest, { ...ticketType, ticketTypeId: 1 }),
  change(ZelEventActions.onShareTicketRequest, { ticketId: 501, studentId: 8, zelEventId: 1 }),

  change(ZelProductActions.onCreateProductOfferRequest, scarf),
  change(ZelProductActions.onUpdateProductOfferRequest, { ...scarf, productOfferId: 11 }),
  change(ZelProductActions.onDeleteProductOfferRequest, { productOfferId: 11 }),
  change(ZelProductActions.onCreateZelProductGroupRequest, shelf),
  change(ZelProductActions.onUpdateProductGroupRequest, { ...shelf, productGroupId: 2 }),
  change(ZelProductActions.onDeleteProductGroupRequest, ({ shop }) => {
    // The group to delete is added here with a fixed id, and the request then names that id.
    shop.groups.push(shop.newGroup({ ...place, id: 7 }));
    return { ...place, productGroupId: 7 };
  }),
  change(ZelProductActions.onUseProductRequest, (world) => ({ identifier: unit(world, 14).identifier })),
  change(ZelProductActions.onUnUseProductRequest, (world) => {
    // The unit has to be used before its use can be undone, so the world is changed before the
    // request is built.
    Object.assign(unit(world, 14), { status: 'USED' });
    return { identifier: unit(world, 14).identifier };
  }),
  change(
    ZelProductActions.onShareProductRequest,
    (world) => {
      // Student 1 must own the unit in order to share it. Once shared, it has gone to student 20,
      // so pressing again cannot repeat it; hence `isLast`.
      Object.assign(unit(world, 6), { studentId: 1 });
      return { userProductId: unit(world, 6).id, studentId: 20, entityType: 'ZEL_EVENT', entityId: 8 };
    },
    { isLast: true },
  ),
  change(ZelProductActions.onCreateDynamicInfoRequest, questions),
  change(ZelProductActions.onUpdateDynamicInfoRequest, { ...questions, ...form }, { by: 2 }),
  change(ZelProductActions.onDeleteDynamicInfoRequest, form, { by: 2 }),
  change(ZelProductActions.onSubmitProductDynamicInfoRequest, (world) => {
    // The form is answered for a unit of one's own, so the unit is given to student 1 beforehand.
    Object.assign(unit(world, 14), { studentId: 1 });
    const studentDynamicInfo = { dynamicInfo: { dynamicInfoId: 1 }, answers: [] };
    return { data: [{ userProductId: unit(world, 14).id, studentDynamicInfo }] };
  }),
  change(ZelProductActions.onAddMultipleProductOffersToOrderRequest, [
    { productOffer: { productOfferId: 1 }, quantity: 2 },
  ]),
  change(ZelProductActions.onUpdateOrderRequest, (world) => ({ ...cart(world), recipientEmail: 'a@student.example' })),
  change(ZelProductActions.onCancelOrderRequest, cart),

  change(UserActions.onRenewUserSubscriptionRequest, { subscriptionId: 2 }, { by: 3 }),
  change(UserActions.onCancelUserSubscriptionRequest, { subscriptionId: 1 }, { by: 3 }),
  change(UserActions.onUpdateUserSubscriptionRequest, { subscriptionId: 1, savedCardId: 1 }, { by: 3 }),
  change(UserActions.onSetCardSavedRequest, { checkoutId: '' }, { by: 3 }),
  change(UserActions.onSelectUserSavedCardRequest, { savedCardId: 1 }, { by: 3 }),
];

/** All that the service knows, but for when it was told, and the numbers and codes that it gave out. */
const knownTo = (world: World) =>
  JSON.parse(
    JSON.stringify(world, (key, value) => {
      // Returning undefined leaves the key out of the JSON, at whatever depth it stands. What
      // these keys hold is therefore no part of the comparison.
      if (['world', 'lastId', 'inviteHash', 'visitorStudentIds', 'accounts', 'uploads'].includes(key)) return undefined;
      // Large numbers all become the same word, so two attempts may differ in them and still count
      // as equal. Small ones such as ids, prices and quantities up to 100,000 are compared as they
      // are.
      if (typeof value === 'number' && value > 100_000) return 'new';
      // Blanks out three patterns: a date followed by a space and a time, a run of 24 or more hex
      // digits, and any six digits in a row. '2026-01-01 12:00:00' becomes '…' and '200001010000'
      // becomes '……', but a bare '2026-01-01' stays and is compared.
      if (typeof value === 'string') return value.replace(/\d{4}-\d\d-\d\d \S+|[\da-f]{24,}|\d{6}/g, '…');
      return value;
    }),
  );

/**
 * What befalls the first request that changes something. On a fine day nothing does. Otherwise its
 * sender sees a failed connection: either the service never got the request, or it did the change
 * and only the answer was lost. On the last day the change is done too, but the connection then
 * stays away until the second press, so the app cannot look up what became of it.
 */
type Day = 'fine' | 'it never arrives' | 'its answer is lost' | 'nobody can tell until the second press';

/** What the service knows after a press, and after a second one if the first was told as failed. */
async function attempt({ creator, params, by }: Change, day: Day) {
  // The order matters. The reset gives every attempt the same world, `params` then reads and
  // prepares it, and only after that does the student sign in, so that the app starts from the
  // prepared state. `fetch` is replaced last, which keeps the sign-in out of the trouble.
  await app.send('POST', '/test/reset');
  const request = await params(app.world);
  const store = await start(by);
  // Sends the same request at every call and resolves in both cases, with 'done' or with a text
  // that starts with 'failed'. It does not reject, so a failure is just another outcome to
  // compare.
  const press = () =>
    new Promise<string>((resolve) =>
      store.dispatch(makeRequest(creator, request, (error) => resolve(error ? `failed: ${error.message}` : 'done'))),
    );
  // Answers with an error status, which `fetch` does not throw for. Only those that are passed on
  // to the app are noted.
  const refusals: string[] = [];
  // True once the one loss is over. On a fine day it starts as true, so no request is ever lost.
  let isLost = day === 'fine';
  let isOffline = false;
  globalThis.fetch = async (address, options) => {
    if (isOffline) throw new TypeError('No connection');
    // Reading passes even before the loss, so the first request with another method is the one
    // that is hit. Afterwards changes pass as well, which is how the app may look things up or
    // send again.
    if (isLost || !options?.method || options.method === 'GET') {
      const answer = await service(address, options);
      if (!answer.ok) refusals.push(`${address} ${answer.status}`);
      return answer;
    }
    // Set before the service is awaited, so that a request sent in the meantime is not lost as
    // well.
    isLost = true;
    // The service carries out the change in full, and its answer is dropped. Without this await
    // the world could still be changing while the app already tries again.
    if (day !== 'it never arrives') await service(address, options);
    // From here on reading fails too, until the real `fetch` is put back below.
    isOffline = day === 'nobody can tell until the second press';
    // Some wait for the connection, which never comes back to the first press.
    if (isOffline) jest.useFakeTimers({ doNotFake: ['setImmediate'] });
    // A `TypeError` is what `fetch` itself throws when there is no connection, so the app meets
    // the failure in its usual form.
    throw new TypeError('No connection');
  };
  let first: string | undefined;
  // Not awaited here: while the app is offline its waits run on faked timers, and the loop below
  // has to move those on before the press can end.
  void press().then((outcome) => {
    first = outcome;
  });
  // Each round lets real input and output go on through `setImmediate`, which is why that one is
  // left out of the faking, and then moves the faked clock by a second if the app is offline. The
  // loop ends because an outcome is a text that is not empty.
  while (!first) {
    await new Promise((resolve) => setImmediate(resolve));
    if (isOffline) await jest.advanceTimersByTimeAsync(1000);
  }
  // Real timers return before the second press, which is awaited directly with nobody there to
  // move a faked clock.
  jest.useRealTimers();
  const outcomes = [first];
  // For the app this is the moment when the connection comes back.
  globalThis.fetch = service;
  // The second press depends on the day and not on how the first one ended. It runs in the same
  // store, so whatever the app has kept about the first press is still there.
  if (isOffline) outcomes.push(await press());
  // What was meant may not rest on what is done about refusals.
  if (day === 'fine') expect(refusals).toEqual([]);
  // Only the last outcome counts, together with the world after all presses. A change that was
  // carried out twice shows in `known`, even where the app was told 'done'.
  return { outcome: outcomes.at(-1), known: knownTo(app.world) };
}

test.each(CHANGES.map((row) => [row.creator.type, row] as const))('%s is done once, and told so', async (_, row) => {
  // The fine day sets the measure, both for what is told and for what the service knows; the other
  // days are held against it.
  const meant = await attempt(row, 'fine');
  expect(meant.outcome).toBe('done');
  // The service has done the change already, so the app must find that out, or send again without
  // a second effect, and report it as done.
  expect(await attempt(row, 'its answer is lost')).toEqual(meant);
  const second = await attempt(row, 'it never arrives');
  // Here the first request had no effect, so a told failure is accepted as well, and `meant` is
  // then compared with itself. Only a 'done' has to be backed by the same world as on the fine
  // day.
  expect(second.outcome === 'done' ? second : meant).toEqual(meant);
  const late = await attempt(row, 'nobody can tell until the second press');
  // For a change that leaves nothing to do, the second press has to be told an error with a 4 in
  // its text, while the world still shows the change made once. For the others the second press
  // must end exactly as on the fine day.
  expect(late).toEqual(row.isLast ? { ...meant, outcome: expect.stringContaining('4') } : meant);
  // Covers all four attempts of the row.
  expect(showAlert).not.toHaveBeenCalled();
});

/** Sent by no screen, or without an answer that anybody waits for; and payments, which are looked up by themselves. */
const OTHERS = [
  'AUTHENTICATION_VERIFY_INVITE_CODE',
  'INSPIRATION_CREATE_COLLECTION_WITH_UPLOADS',
  'INSPIRATION_CREATE_COLLECTION_WITH_PIN',
  'STATUS_LOG_ERROR',
  'CHAT_USER_TYPING',
  'ZELCLUB_DELETE',
  'ZELCLUB_BECOME_MEMBER',
  'ZELCLUB_UNBECOME_MEMBER',
  'ZELCLUB_COMPLETE_MEMBERSHIP_INFO',
  'MEMBERSHIP_CONFIRM_PAYMENT',
  'ZELEVENT_RESERVE_TICKET',
  'ZELEVENT_PAY_TICKET',
  'ZELEVENT_SUBMIT_TICKET_FORM',
  'TICKET_USE_TICKET',
  'TICKET_UNUSE_TICKET',
  'ZELPRODUCT_ADD_OFFER_TO_ORDER',
  'ZELPRODUCT_PROCESS_ORDER',
  'ZELPRODUCT_ABORT_ORDER',
  'ZELPRODUCT_SET_ORDER_PAID',
];

// Keeps the table complete: a new worker that changes something fails this test until its request
// is in `CHANGES` or its name in `OTHERS`.
test('every change is tried', () => {
  const tried = CHANGES.map(({ creator }) => creator.type);
  // A worker's own policy goes before the one that follows from its type. Only 'change' and 'wish'
  // are held to the table; requests under other policies are passed over.
  const left = rootWorkers.filter(
    ({ type, policy = policyByName(type) }) => ['change', 'wish'].includes(policy) && !tried.includes(type),
  );
  // The short names are filled out, so 'STATUS_LOG_ERROR' stands for
  // 'ZELTORA__STATUS_LOG_ERROR_REQUEST'. The comparison minds the order: `OTHERS` has to follow
  // that of `rootWorkers`, and a name must leave it once its request is tried above.
  expect(left.map(({ type }) => type)).toEqual(OTHERS.map((name) => `ZELTORA__${name}_REQUEST`));
});

test('an activation code that was never heard is sent again, also where another club has said yes meanwhile', async () => {
  const { memberships } = app.world;
  const store = await start(1);
  globalThis.fetch = async (address, options) => {
    // Everything but the activation goes through, so the loss hits that request and no lookup
    // before it.
    if (!String(address).includes('becomeMemberActivationCode')) return service(address, options);
    // The real `fetch` is back before the error is thrown, so this fails once and the next try
    // gets through. The invitation in between changes the student's memberships, which the app
    // must not mistake for the effect of its code.
    globalThis.fetch = service;
    memberships.invite(1, 3);
    throw new TypeError('No connection');
  };
  const activate = ZelClubActions.onBecomeZelClubMemberActivationCodeRequest;
  await new Promise((resolve) => store.dispatch(activate({ activationCode: 'ZEL456' }, resolve)));
  // The first request did not reach the service, so a used code shows that it was sent a second
  // time.
  expect(memberships.activationCodes.find(({ code }) => code === 'ZEL456')?.isUsed).toBe(true);
});

test('an answer to a request counts as given only if nobody else has given another one meanwhile', async () => {
  const { world } = app;
  // `applicant` adds the pending member to the world, and the spread takes over its id, by which
  // the member is found again below.
  const params = { ...applicant(world), zelClubId: 1, zelMemberStatus: 'MEMBER' as const };
  const store = await start(1);
  // Swallows the next request, whatever it is, and lets the later ones through. Nothing may
  // therefore be sent between this line and the approval.
  globalThis.fetch = async () => {
    globalThis.fetch = service;
    // Stands for somebody else who declines while the approval is on its way. The member is then
    // no longer pending, yet not in the state that was asked for either.
    world.memberships.members.find(({ id }) => id === params.zelMemberId)!.status = 'CANCELLED_DECLINED';
    throw new TypeError('No connection');
  };
  const approve = ZelClubActions.onUpdateMemberStatusAndReasonRequest;
  const error = await new Promise((resolve) => store.dispatch(approve(params, resolve)));
  // The app has to pass the conflict on. Had it taken any answered application for its own
  // success, the error would be missing here.
  expect(error).toMatchObject({ responseStatus: 409 });
});
