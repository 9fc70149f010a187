/*
 * Checks what becomes of written words when a comment, an edit or a post is sent, refused or left
 * behind. The components run on a store with the app's reducers, while `storeWith` collects the
 * requests of one type. A test answers each by calling its `cb`, with null for success or a
 * `RequestError` for failure, and indexes them in the order of sending. Drawing the page again
 * stands for leaving and coming back, so words that reappear were kept outside the component.
 */
import { act, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { emitter } from '#/core/emitter';
import type { RequestCallback } from '#/core/requests/actions';
import { COMMENT, USER } from '#/core/requests/actionTypes';
import { RequestError } from '#/core/requests/RequestError';
import { createStore, setAppStore } from '#/core/store';
import { drawPage, find } from '#/core/testing/drawPage';
import { AuthenticationActions } from '#/features/auth/actions';
import { setLanguage } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { rootReducers } from '#/shell/slices';
import { CommentInput } from './components/CommentInput';
import { PostInput } from './components/PostInput';
import { OwnCommentButtons } from './posts/components/OwnCommentButtons';
import type { CommentDTO } from './types';

jest.mock('#/core/navigation/routes', () => ({ useAppNavigation: () => ({ addListener: () => {} }) }));
// Only the two hooks that need a navigator around them are replaced; the rest of the module stays
// real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useRoute: () => ({ key: 'Feed' }),
}));
jest.mock('expo-status-bar', () => ({ StatusBar: () => null }));
// No dialog opens. A test reads the arguments of the call and presses a button by calling its
// `onPress`.
jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

// Buttons and messages are looked up by their English words.
beforeAll(() => setLanguage('en'));

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** A store that keeps the requests of one type for the test to answer. */
function storeWith(type: string) {
  const requests: { params: object; cb: RequestCallback<unknown> }[] = [];
  // The action is recorded and still passed on, so the reducers see the request as well.
  const store = createStore(rootReducers, () => (next) => (action) => {
    if ((action as { type: string }).type === type) requests.push(action as never);
    return next(action);
  });
  // Code outside React reads the store through `getState`, so it must be the same one that the
  // `Provider` gets.
  setAppStore(store);
  return { store, requests };
}

const write = (text: string) =>
  act(async () => {
    const field = find<HTMLTextAreaElement>('textarea');
    // React remembers a value that is set on the element itself and would then ignore the event as
    // no change. The setter of the prototype goes past that, so the `input` event counts as
    // typing.
    Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')?.set?.call(field, text);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
const press = (label: string) => act(async () => find(`[aria-label="${label}"]`).click());

it('answers a comment once, and keeps the words when they could not be sent', async () => {
  const { store, requests } = storeWith(COMMENT.CREATE_REQUEST);
  // Does nothing until `Viewer` has rendered and put its state setter here.
  let show = (_entityId: number) => {};
  const Viewer = () => {
    const [entityId, setEntityId] = useState(9);
    show = setEntityId;
    return <CommentInput entityType="STUDENT_POST" entityId={entityId} />;
  };
  await drawPage(
    <Provider store={store}>
      <Viewer />
    </Provider>,
  );
  // Taken once and used to the end, so the test also relies on the same field staying in place
  // while the entity changes.
  const field = find<HTMLTextAreaElement>('textarea');
  const send = () => press('Send the comment');

  // Blanks alone are not sent.
  await write('   ');
  await send();
  expect(requests).toHaveLength(0);

  const answered = { commentId: 5, content: 'Who comes?', student: { firstName: 'Åsa' } } as CommentDTO;
  await act(async () => emitter.emit('answerComment', answered));
  expect(document.body.textContent).toContain('Answering Åsa: Who comes?');
  await write('I do');
  await send();
  // The second press comes while the first request has no answer, and must not make another one.
  await send();
  // The target is comment 5, not post 9 on which the input stands.
  expect(requests.map(({ params }) => params)).toEqual([{ entityType: 'COMMENT', entityId: 5, content: 'I do' }]);

  await act(async () => requests[0].cb(new RequestError('POST 500')));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(field.value).toBe('I do');

  // After the refusal the same words can be sent again; this is the second request, and its
  // success clears both the field and the answered comment.
  await send();
  await act(async () => requests[1].cb(null));
  expect(field.value).toBe('');
  expect(document.body.textContent).not.toContain('Answering');

  await act(async () => emitter.emit('answerComment', answered));
  await press('Write a comment of its own instead');
  expect(document.body.textContent).not.toContain('Answering');

  // Going to post 10 and back to 9 ends the answering, even though 9 is where it began.
  await act(async () => emitter.emit('answerComment', answered));
  await act(async () => show(10));
  await act(async () => show(9));
  expect(document.body.textContent).not.toContain('Answering');

  // Words begun on post 9 do not show on post 10, and what is sent from there goes to the post
  // itself, not to comment 5.
  await act(async () => emitter.emit('answerComment', answered));
  await write('Only here');
  await act(async () => show(10));
  expect(field.value).toBe('');
  await write('Nice');
  await send();
  expect(requests[2].params).toEqual({ entityType: 'STUDENT_POST', entityId: 10, content: 'Nice' });
});

it('finds a comment that was begun or refused again, but not one that is being sent', async () => {
  const { store, requests } = storeWith(COMMENT.CREATE_REQUEST);
  // Draws the input anew and returns what stands in its field at first.
  const open = async () => {
    await drawPage(
      <Provider store={store}>
        <CommentInput entityType="STUDENT_POST" entityId={21} />
      </Provider>,
    );
    return find<HTMLTextAreaElement>('textarea').value;
  };
  await open();
  await write('I come');
  await act(async () => emitter.emit('answerComment', { commentId: 5, content: 'Who?' } as CommentDTO));
  expect(await open()).toBe('I come');
  await press('Send the comment');
  // The draft kept its target as well as its words: after reopening it still answers comment 5.
  expect(requests[0].params).toMatchObject({ entityType: 'COMMENT', entityId: 5 });
  // While the request is under way its words are not offered again, or they could be sent twice.
  expect(await open()).toBe('');
  await write('So do I');
  await act(async () => requests[0].cb(new RequestError('POST 500')));
  // The refused words come first and those written since follow on a new line, so neither are
  // lost.
  expect(await open()).toBe('I come\nSo do I');

  // The comment was deleted meanwhile: what was written is the student's still, and can be said without it.
  expect(document.body.textContent).toContain('Answering');
  await press('Send the comment');
  await act(async () => requests[1].cb(new RequestError('POST 404', { status: 404, data: null })));
  expect(document.body.textContent).not.toContain('Answering');
  expect(await open()).toBe('I come\nSo do I');
});

it('keeps new words for a comment whose editor was closed before the service refused them, and none once they are saved', async () => {
  const { store, requests } = storeWith(COMMENT.UPDATE_REQUEST);
  // Set by `Comment`, so the test can change the saved content from outside, as an update from
  // elsewhere would.
  let answer = (_content: string) => {};
  const Comment = () => {
    const [content, setContent] = useState('Helo');
    answer = setContent;
    return <OwnCommentButtons comment={{ id: 5, commentId: 5, content, entityType: 'STUDENT_POST', entityId: 9 }} />;
  };
  await drawPage(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets: NO_INSETS }}>
        <Comment />
      </SafeAreaProvider>
    </Provider>,
  );
  await press('Edit');
  await write('Hello');
  await press('Save');
  // Puts the clock ten seconds ahead, so that Close finds a request that has been waiting for a
  // while.
  jest.useFakeTimers({ now: Date.now() + 10_000 });
  await press('Close');
  await act(async () => jest.runAllTimers());
  jest.useRealTimers();
  expect(showAlert).toHaveBeenLastCalledWith('There is no answer yet', expect.anything(), expect.anything());
  // The third argument of the alert holds its buttons. The second of them is pressed, and only
  // then does the refusal arrive, with the editor gone.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
  await act(async () => requests[0].cb(new RequestError('POST 500')));
  await press('Edit');
  expect(find<HTMLTextAreaElement>('textarea').value).toBe('Hello');

  // Once saved, the kept words must go: otherwise the next edit would show `Hello` over the newer
  // content.
  await press('Save');
  await act(async () => requests[1].cb(null));
  // Another phone has changed it since.
  await act(async () => answer('Hello there'));
  await press('Edit');
  expect(find<HTMLTextAreaElement>('textarea').value).toBe('Hello there');
});

it('keeps a post that was begun for a club or refused, for its writer and that club alone', async () => {
  const { store, requests } = storeWith(USER.CREATE_STUDENT_POST_REQUEST);
  // Signing in is only the success action, with a different token text for each student.
  const signIn = (studentId: number) =>
    act(async () => {
      const payload = { provider: 'email', token: `${studentId}` } as const;
      store.dispatch(AuthenticationActions.onLoginSuccess({ authToken: 'token', studentId }, payload));
    });
  // Draws the page anew and presses the placeholder to open the editor before its text is read.
  const open = async (place: { zelClubId?: number; zelEventId?: number }) => {
    await drawPage(
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets: NO_INSETS }}>
          <PostInput placeholder="Write" pictureUrl={null} {...place} />
        </SafeAreaProvider>
      </Provider>,
    );
    await press('Write');
    return find<HTMLTextAreaElement>('textarea').value;
  };
  await signIn(1);
  await open({ zelClubId: 3 });
  await write('Choir on Tuesday');
  // Event 3 has the same number as club 3 but is another place, and so is the feed without either.
  expect([await open({ zelEventId: 3 }), await open({})]).toEqual(['', '']);
  // Another student finds nothing at the same club, and the first one's words are still there
  // after signing in again.
  await signIn(2);
  expect(await open({ zelClubId: 3 })).toBe('');
  await signIn(1);
  expect(await open({ zelClubId: 3 })).toBe('Choir on Tuesday');

  await press('Publish');
  // The open editor goes on showing the words while they are sent, but one opened meanwhile starts
  // empty. The refusal brings them back.
  expect(find<HTMLTextAreaElement>('textarea').value).toBe('Choir on Tuesday');
  expect(await open({ zelClubId: 3 })).toBe('');
  await act(async () => requests[0].cb(new RequestError('POST 500')));
  expect(await open({ zelClubId: 3 })).toBe('Choir on Tuesday');
  await press('Publish');
  // Once the post is accepted, nothing is left to offer again.
  await act(async () => requests[1].cb(null));
  expect(await open({ zelClubId: 3 })).toBe('');
});
