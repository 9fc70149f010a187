/** @jest-environment node */
import { makeRequest, type RequestCreator } from '#/core/requests/actions';
import { createRunner } from '#/core/requests/runner';
import { createStore, setAppStore } from '#/core/store';
import { ChatActions } from '#/features/chat/actions';
import { ZelClubActions } from '#/features/clubs/actions';
import { ZelEventActions } from '#/features/events/actions';
import { formatEventValues, getEventDefaultValues } from '#/features/events/editing/eventForm';
import { CommentActions, InspirationActions } from '#/features/feed/actions';
import { formatDynamicInfoValues, type QuestionForm } from '#/features/organiser/questions/questionForm';
import { UserActions } from '#/features/profile/actions';
import { ZelProductActions } from '#/features/shop/actions';
import { settings } from '#/platform/settings';
import { showAlert } from '#/platform/window/alert';
import { serveTests } from '../../service/serveTests';
import { rootWorkers } from './rootWorkers';
import { rootReducers } from './slices';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const app = serveTests();
const service = globalThis.fetch;

afterEach(() => {
  globalThis.fetch = service;
});

/** The app of a student, over the service itself. */
async function start(studentId: number) {
  settings.serviceOrigin = app.origin;
  const body = await app.getLink('signIn', app.world.students.get(studentId).email);
  const { data: instance } = await app.send('POST', '/api/auth/v2/signIn', { body });
  const authentication = { ...rootReducers.authentication(undefined, { type: '' }), instance };
  const store = createStore(rootReducers, createRunner(rootWorkers), { authentication });
  setAppStore(store);
  return store;
}

type Store = Awaited<ReturnType<typeof start>>;
// biome-ignore lint/suspicious/noExplicitAny: any request
type Change = [RequestCreator<any, any>, params: unknown];

const press = (store: Store, [creator, params]: Change) =>
  new Promise<string>((resolve) =>
    store.dispatch(makeRequest(creator, params, (error) => resolve(error ? 'failed' : 'done'))),
  );

const picture = { uri: 'data:image/png;base64,iVBORw0KGgo=', type: 'image/png', name: 'sjö.png' };
const students = (...ids: number[]) => ids.map((studentId) => ({ student: { studentId } }));
const traits = [{ characteristicId: 23 }, { characteristicId: 25 }];

const asked: QuestionForm = {
  ticketFormDescription: 'Inför mässan',
  questions: [{ questionText: 'Vilken dag?', questionType: ['ONE_CHOICE'], mandatory: true, choices: ['1', '2'] }],
};

const publish = async (): Promise<Change> => {
  const { data: event } = await (await app.signIn(1)).get('/api/zelEvent/12');
  const values = getEventDefaultValues({ event, isPublish: true });
  return [ZelEventActions.onUpdateZelEventRequest, { ...formatEventValues({ values, event }), zelEventId: 12 }];
};

/** What is done, the call whose answer is lost, and all that may come of it: one more, or what was meant. */
const CHANGES: [name: string, path: string, change: Change | (() => Promise<Change>), count: () => number][] = [
  [
    'a post',
    'createStudentPost',
    [UserActions.onCreateStudentPostRequest, { caption: 'Hej ', image: [picture], hobbyIds: '' }],
    () => app.world.posts.all.length,
  ],
  [
    'a post in a club',
    'createStudentPost',
    [UserActions.onCreateStudentPostRequest, { caption: 'Hej', zelClubId: 1 }],
    () => app.world.posts.all.length,
  ],
  [
    'a comment',
    'comment/create',
    [CommentActions.onCreateCommentRequest, { entityType: 'ZEL_CLUB', entityId: 1, content: 'Hej' }],
    () => app.world.reactions.comments.length,
  ],
  [
    'a picture on a board',
    'addInspiration',
    [InspirationActions.onCreateInspirationRequest, { collectionId: 1, image_0: picture }],
    () => app.world.posts.all.length,
  ],
  [
    'a pinned picture',
    'pinInspiration',
    [InspirationActions.onPinInspirationRequest, { collectionId: 1, inspirationId: 1 }],
    () => app.world.posts.all.length,
  ],
  [
    'a board',
    'createInspirationCollection',
    [InspirationActions.onCreateInspirationCollectionRequest, { title: 'Sjöar', caption: '', hobbyId: 1 }],
    () => app.world.posts.boards.length,
  ],
  [
    'an experience',
    'createWorkExperience',
    [
      UserActions.onCreateExperienceRequest,
      { workExperienceRole: 'Kock', workExperienceType: 'WORK', workExperienceFrom: '2026-01-01' },
    ],
    () => app.world.students.get(1).workExperiences.length,
  ],
  [
    'own traits',
    'setCharacteristics',
    [UserActions.onSetCharacteristicsRequest, traits],
    () => Number(app.world.students.get(1).characteristicIds.join() === '23,25'),
  ],
  [
    'a new student’s name and picture',
    'setStudentWithImage',
    [UserActions.onSetNameRequest, { firstName: 'Örjan', lastName: 'Åström', image: picture }],
    () => Number(app.world.students.get(1).firstName === 'Örjan'),
  ],
  [
    'hobbies',
    'setHobbies',
    [UserActions.onUpdateHobbiesRequest, [{ hobbyId: 5 }]],
    () => Number(app.world.students.get(1).hobbyIds.join() === '5'),
  ],
  [
    'courses from the admissions portal',
    'student/courses',
    [
      UserActions.onSyncCoursesRequest,
      { antagningInstitutions: [{ institution: 'KTH', courses: [{ courseName: 'Optik', courseParts: [] }] }] },
    ],
    () => Number(app.world.students.get(1).courses.length === 1),
  ],
  [
    'traits of a buddy',
    'addGivenCharacteristics',
    [UserActions.onAddGivenCharacteristicsRequest, { toStudent: { studentId: 24 }, characteristics: traits }],
    () => app.world.buddies.givenTraits.length,
  ],
  [
    'an activation code',
    'becomeMemberActivationCode',
    [ZelClubActions.onBecomeZelClubMemberActivationCodeRequest, { activationCode: 'ZEL456' }],
    () => app.world.memberships.of(1).filter(({ status }) => status === 'MEMBER').length,
  ],
  ['a published event', 'updateZelEvent', publish, () => app.world.events.all.filter(({ visible }) => visible).length],
  [
    'a promoter',
    'addPromoters',
    [ZelEventActions.onAddZelEventPromoterRequest, { zelEventId: 12, studentId: 8 }],
    () => app.world.events.find(12)!.promoterStudentIds.length,
  ],
  [
    'questions to those who buy a ticket',
    'dynamicInfo2/productOffer',
    [
      ZelProductActions.onCreateDynamicInfoRequest,
      { ...formatDynamicInfoValues({ values: asked }), productOfferId: 14 },
    ],
    () => app.world.shop.forms.length,
  ],
  [
    'an older ticket for somebody else',
    'shareTicket',
    [ZelEventActions.onShareTicketRequest, { ticketId: 501, studentId: 8, zelEventId: 1 }],
    () => app.world.olderTickets.tickets.filter(({ studentId }) => studentId === 8).length,
  ],
  [
    'a named chat',
    'chatGroup/create',
    [ChatActions.onCreateChatGroupRequest, { chatGroupParticipants: students(2, 8, 1), name: 'Sjön', multiChat: 1 }],
    () => app.world.chat.groupsOf(1).length,
  ],
  [
    'a chat with one student',
    'chatGroup/create',
    [ChatActions.onCreateChatGroupRequest, { chatGroupParticipants: students(33, 1) }],
    () => app.world.chat.groupsOf(1).length,
  ],
];

test.each(CHANGES)('%s: the answer is lost, and nobody hears of a failure', async (...row) => {
  const [, path, change, count] = row;
  const store = await start(1);
  const request = typeof change === 'function' ? await change() : change;
  const before = count();
  await app.next({ path, after: true, drop: true });
  expect(await press(store, request)).toBe('done');
  expect(count()).toBe(before + 1);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each(CHANGES)('%s: nobody could tell until the second press, and that makes no other', async (...row) => {
  const [, path, change, count] = row;
  const store = await start(1);
  const request = typeof change === 'function' ? await change() : change;
  const before = count();
  await app.next({ path, after: true, drop: true });
  let isOffline = false;
  globalThis.fetch = async (address, options) => {
    if (isOffline) throw new TypeError('No connection');
    isOffline = String(address).includes(path);
    return service(address, options);
  };
  expect(await press(store, request)).toBe('failed');
  globalThis.fetch = service;
  expect(await press(store, request)).toBe('done');
  expect(count()).toBe(before + 1);
});

test('an activation code that was never heard is sent again, also where another club has said yes meanwhile', async () => {
  const { memberships } = app.world;
  const store = await start(1);
  globalThis.fetch = async (address, options) => {
    if (!String(address).includes('becomeMemberActivationCode')) return service(address, options);
    globalThis.fetch = service;
    memberships.invite(1, 3);
    throw new TypeError('No connection');
  };
  const activate = ZelClubActions.onBecomeZelClubMemberActivationCodeRequest;
  expect(await press(store, [activate, { activationCode: 'ZEL456' }])).toBe('done');
  expect(memberships.activationCodes.find(({ code }) => code === 'ZEL456')?.isUsed).toBe(true);
});
