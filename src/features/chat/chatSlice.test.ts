import { nowAsServerText } from '#/core/dateTimeUtils';
import { apiClient } from '#/core/requests/apiClient';
import { RequestError } from '#/core/requests/RequestError';
import { STORE_RESTORED, STORE_WRITTEN, setAppStore } from '#/core/store';
import { slowService } from '#/shell/testing/slowService';
import { ChatActions } from './actions';
import { type ChatState, chatReducer } from './chatSlice';
import type { ChatMessageDTO } from './types';
import { chatWorkers } from './workers';

jest.mock('#/platform/pictures/upload');
afterEach(() => jest.restoreAllMocks());

type Action = Parameters<typeof chatReducer>[1];

const CHAT = { chatGroupId: 5 };
const start = chatReducer(undefined, { type: 'start' });
const run = (actions: Action[], state: ChatState = start) => actions.reduce(chatReducer, state);
const shown = (state: ChatState) => state.chatGroups['CHAT-5']?.chatMessages ?? [];
/** What a student sees of the messages, newest first: "!" failed, "…" on its way. */
const texts = (state: ChatState) =>
  shown(state)
    .map(({ content, sending, sendMessageFailed }) => `${content}${sendMessageFailed ? '!' : sending ? '…' : ''}`)
    .join(' ');

const message = (id: number, fields: Partial<ChatMessageDTO> = {}): ChatMessageDTO => ({
  id,
  chatMessageId: id,
  content: String(id),
  created: '2026-12-20 12:00:00',
  student: { studentId: 2 },
  ...fields,
});
const messages = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, index) => message(from - index));

const enter = ChatActions.onEnterChatRequest(CHAT);
const ask = (page = 0) => ChatActions.onGetChatMessagesRequest({ ...CHAT, page });
const answer = (list: ChatMessageDTO[], page = 0) => ChatActions.onGetChatMessagesSuccess(list, { ...CHAT, page });
const own = (hash: string, fields = {}) => ({
  content: hash,
  chatGroup: CHAT,
  chatMessageHash: hash,
  student: { studentId: 1 },
  ...fields,
});
const send = (hash: string, fields = {}) => ChatActions.onCreateChatMessageRequest(own(hash, fields));
const sent = (hash: string) => ChatActions.onCreateChatMessageSuccess(message(99), own(hash));
const refused = (hash: string) => ChatActions.onCreateChatMessageFailure(new RequestError(''), own(hash));
const picture = (hash: string) => own(hash, { image: { uri: 'file:1', name: '1.jpg', type: 'image/jpeg' } }) as never;
const upload = (hash: string) => ChatActions.onCreateChatMessageWithImageRequest(picture(hash));
const failedUpload = (hash: string) =>
  ChatActions.onCreateChatMessageWithImageFailure(new RequestError(''), picture(hash));
/** The service knows a picture by its own id only. */
const uploadedPicture = (content: string, id: number, created = nowAsServerText()) =>
  message(id, { content, created, attachmentUrl: '/1.jpg', chatGroup: CHAT, student: { studentId: 1 } });
const pictureArrives = (content: string, id: number, created?: string) =>
  ChatActions.onCreateSingleChatMessageRequest({ message: uploadedPicture(content, id, created), currentUserId: 1 });
const arrives = (id: number, studentId = 2) =>
  ChatActions.onCreateSingleChatMessageRequest({
    message: message(id, { chatGroup: CHAT, student: { studentId } }),
    currentUserId: 1,
  });
const echo = (hash: string) =>
  ChatActions.onCreateSingleChatMessageRequest({
    message: { ...stored(hash), chatGroup: CHAT },
    currentUserId: 1,
  });
const stored = (hash: string, id = 50) =>
  message(id, { content: hash, chatMessageHash: hash, student: { studentId: 1 } });

test.each<[string, Action[], string]>([
  ['a text sent while an older page is on its way stays', [ask(), send('a'), sent('a'), answer([message(1)])], 'a 1'],
  [
    'and stands once when the next page brings it',
    [ask(), send('a'), sent('a'), answer([message(1)]), ask(), answer([stored('a'), message(1)])],
    'a 1',
  ],
  ['of two texts only the refused one has failed', [send('a'), send('b'), refused('a'), sent('b')], 'b a!'],
  ['a failed text outlives a fresh page', [send('a'), refused('a'), ask(), answer([message(1)])], 'a! 1'],
  ['what the service holds after all has not failed', [ask(), send('a'), answer([stored('a')]), refused('a')], 'a'],
  ['the same, the other way round', [send('a'), refused('a'), ask(), answer([stored('a')])], 'a'],
  ['a message that arrives during a fetch stays newest', [ask(), arrives(3), answer([message(2)])], '3 2'],
  ['one that arrives twice stands once, in its place', [arrives(3), arrives(4), arrives(3)], '4 3'],
  ['what comes in stands above what is still on its way', [send('a'), send('b'), arrives(3)], 'b… a… 3'],
  [
    'and nothing moves when the answers come',
    [send('a'), send('b'), arrives(3), echo('a'), sent('a'), arrives(4), sent('b'), echo('b')],
    'b 4 a 3',
  ],
  [
    'a text that is answered before the picture above it stays below it',
    [upload('p'), send('b'), sent('b'), ChatActions.onCreateChatMessageWithImageSuccess(message(77), picture('p'))],
    'b 77',
  ],
  ['what was written on another device arrives too', [arrives(3, 1), echo('a')], 'a 3'],
  ['but that a text has arrived whose answer is lost', [send('a'), send('b'), echo('a'), refused('a')], 'b… a'],
  ['also when they come late', [send('a'), refused('a'), echo('a')], 'a'],
  [
    'another try takes the place of the failed text',
    [answer([message(1)]), send('a'), refused('a'), arrives(2), send('b', { originalChatMessageHash: 'a' })],
    'b… 2 1',
  ],
  ['a text under way at the end of the last run has failed', [send('a'), { type: STORE_RESTORED }], 'a!'],
  [
    'an uploaded picture that a page has brought already stands once',
    [
      ask(),
      upload('p'),
      answer([message(77)]),
      ChatActions.onCreateChatMessageWithImageSuccess(message(77), picture('p')),
    ],
    '77',
  ],
  ['a picture has arrived though its answer is lost', [upload('p'), pictureArrives('p', 77), failedUpload('p')], 'p'],
  ['also when a page says so', [upload('p'), failedUpload('p'), ask(), answer([uploadedPicture('p', 77)])], 'p'],
  [
    'one stored later is another',
    [upload('p'), failedUpload('p'), pictureArrives('p', 77, '2099-01-01 12:00:00')],
    'p p!',
  ],
  ['what was overtaken on its way stands where the service has it', [send('a'), arrives(3), echo('a')], 'a 3'],
  [
    'a message that stood in another place stays when a page lacks it',
    [arrives(3), arrives(2), ask(), answer([message(4), message(3)])],
    '4 3 2',
  ],
  ['one that another device has sent is another', [upload('p'), pictureArrives('q', 77), failedUpload('p')], 'p! q'],
  [
    'an older page that repeats messages adds only the others',
    [answer([message(3), message(2)]), answer([message(2), message(1)], 1)],
    '3 2 1',
  ],
])('%s', (_, actions, expected) => {
  expect(texts(run(actions))).toBe(expected);
});

test('a text brings no more of its writer into the stored chat than a bubble shows', () => {
  const student = { studentId: 1, firstName: 'Åsa', email: 'asa@student.example', memberships: [] };
  expect(shown(run([send('a', { student })]))[0].student).toEqual({ studentId: 1, firstName: 'Åsa' });
});

test('who reads far back keeps the place when the connection returns', () => {
  const read = run([answer(messages(60, 41)), answer(messages(40, 21), 1), answer(messages(20, 1), 2)]);
  const state = run([ask(), answer(messages(62, 43))], read);
  expect(shown(state).map(({ id }) => id)).toEqual(messages(62, 1).map(({ id }) => id));
  expect(state.chatGroups['CHAT-5'].messagesPage).toBe(2);
});

test.each<[string, Action[]]>([
  ['goes', [arrives(1), send('a'), refused('a'), arrives(2), send('b', { originalChatMessageHash: 'a' })]],
  ['is still on its way', [arrives(1), send('b'), arrives(2)]],
])('bubbles join when what stood between them %s', (_, actions) => {
  expect(
    shown(run(actions)).map((entry) => [entry.id, entry.sameUserAsPreviousMessage, entry.sameUserAsNextMessage]),
  ).toEqual([
    ['b', false, false],
    [2, true, false],
    [1, false, true],
  ]);
});

test.each([
  ['2026-12-20 12:29:59', true],
  ['2026-12-20 12:30:00', false],
])('a message of %s after one of 12:00 is close: %s', (created, isClose) => {
  const next = message(2, { created, chatGroup: CHAT });
  const state = run([answer([message(1)]), ChatActions.onCreateSingleChatMessageRequest({ message: next })]);
  expect(shown(state)[0].closeToPreviousMessage).toBe(isClose);
});

test.each(['before', 'after'])('a picture stands once when its answer comes %s a page that has it', async (order) => {
  const { store, call } = slowService();
  store.dispatch(answer([message(1)]));
  store.dispatch(upload('p'));
  await call('/messages').answer([]);
  store.dispatch(ask());
  const answers = [
    () => call('/create2').answer(uploadedPicture('p', 77)),
    () => call('/messages').answer([uploadedPicture('p', 77), message(1)]),
  ];
  for (const come of order === 'before' ? answers : answers.reverse()) {
    await come();
    expect(texts(store.getState().chat)).toMatch(/^p…? 1$/);
  }
});

const page = (list: object[], number = 0) =>
  ChatActions.onGetCurrentChatGroupsSuccess({ list: list as never, page: number, last: false });

test('a fresh list of chats keeps the open one and those with unsent texts', () => {
  const state = run([
    page([{ chatGroupId: 1 }, { chatGroupId: 5, name: 'Spex' }, { chatGroupId: 8 }]),
    enter,
    ChatActions.onCreateChatMessageRequest({ ...own('a'), chatGroup: { chatGroupId: 8 } }),
    page([{ chatGroupId: 2 }]),
  ]);
  expect(Object.keys(state.chatGroups)).toEqual(['CHAT-2', 'CHAT-5', 'CHAT-8']);
  expect(state.chatGroups['CHAT-5'].name).toBe('Spex');
});

test('a chat stays read when the list was asked for before the service heard of it', () => {
  const unread = { chatGroupId: 5, seen: false, clicked: false };
  const state = run([enter, ask(), answer([message(1)]), page([{ ...unread, latestChatMessage: message(1) }])]);
  expect(state.chatGroups['CHAT-5']).toMatchObject({ seen: true, clicked: true });
  expect(run([page([{ ...unread, latestChatMessage: message(2) }])], state).chatGroups['CHAT-5'].seen).toBe(false);
});

test('a chat that was left before its messages came stays unread, whatever is asked for after that', () => {
  const unread = page([{ chatGroupId: 5, seen: false }]);
  const state = run([
    unread,
    enter,
    ask(),
    ChatActions.onLeaveChatRequest(CHAT),
    answer([]),
    ask(),
    answer([message(1)]),
  ]);
  expect(state.chatGroups['CHAT-5'].seen).toBe(false);
});

const answered = (status: number, data = '') => new RequestError('', { status, data });

test.each([
  [404, 'NOT_FOUND', []],
  [404, '<html>A network that wants a sign-in first</html>', ['CHAT-5']],
  [500, 'ERROR', ['CHAT-5']],
])('a chat whose messages are answered with %s %s', (status, data, held) => {
  const state = run([
    send('a'),
    refused('a'),
    ask(),
    ChatActions.onGetChatMessagesFailure(answered(status, data), CHAT),
  ]);
  expect(Object.keys(state.chatGroups)).toEqual(held);
});

test.each([
  [403, '', true, true],
  [404, '', true, true],
  [403, '<html>A network that wants a sign-in first</html>', true, false],
  [500, '', true, false],
  [403, '', false, false],
])(
  '%s %s on taking somebody out of a chat, oneself: %s, counts as done: %s',
  async (status, data, currentUserLeft, isDone) => {
    setAppStore({ getState: () => ({ authentication: {} }) } as never);
    jest.spyOn(apiClient, 'delete').mockRejectedValue(answered(status, data));
    const worker = chatWorkers.find(({ type }) => type === ChatActions.onDeleteChatGroupParticipantsRequest.type);
    const change = { ...CHAT, chatGroupParticipants: [], currentUserLeft };
    const outcome = worker?.send(change, {} as never).then(
      () => true,
      () => false,
    );
    expect(await outcome).toBe(isDone);
  },
);

test('the device keeps the newest messages, and older ones can be read again', () => {
  const read = run([answer(messages(130, 1)), answer([], 1)]);
  const { chatMessages, ...group } = run([{ type: STORE_WRITTEN }], read).chatGroups['CHAT-5'];
  expect(chatMessages?.map(({ id }) => id)).toEqual(messages(130, 31).map(({ id }) => id));
  expect(group).toMatchObject({ messagesPage: 0, isLastPage: false });
});
