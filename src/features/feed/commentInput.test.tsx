/*
 * Runs the comment field against a real store and follows one answer through blank text, a double
 * send, a failure and a second attempt. A small middleware collects the requests, and the test
 * itself plays the server by calling their callbacks.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import type { RequestCallback } from '#/core/actions';
import { COMMENT } from '#/core/actionTypes';
import { emitter } from '#/core/emitter';
import { RequestError } from '#/core/RequestError';
import { createStore } from '#/core/store';
import { drawPage, find } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { rootReducers } from '#/shell/slices';
import { CommentInput } from './components/CommentInput';
import type { CommentDTO } from './types';

// Replaces navigation, as the field is drawn here without a navigator around it.
jest.mock('#/core/navigation/routes', () => ({ useAppNavigation: () => ({}) }));
// Keeps the rest of the module and swaps just the focus hook, which otherwise needs a screen to
// ask.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

it('answers a comment once, and keeps the words when they could not be sent', async () => {
  await setLanguage('en');
  // Requests are recorded and still passed to `next`, so the reducers see them as usual.
  const requests: { params: object; cb: RequestCallback<unknown> }[] = [];
  const store = createStore(rootReducers, () => (next) => (action) => {
    if ((action as { type: string }).type === COMMENT.CREATE_REQUEST) requests.push(action as never);
    return next(action);
  });
  await drawPage(
    <Provider store={store}>
      <CommentInput entityType="STUDENT_POST" entityId={9} />
    </Provider>,
  );
  const field = find<HTMLTextAreaElement>('textarea');
  // React watches the `value` set on the element itself and would ignore an event whose value it
  // already knows. Setting it through the prototype goes round that, so the `input` event counts
  // as typing.
  const write = (text: string) =>
    act(async () => {
      Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')?.set?.call(field, text);
      field.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const send = () => act(async () => find('[aria-label="Send the comment"]').click());

  // Blanks alone must not be sent.
  await write('   ');
  await send();
  expect(requests).toHaveLength(0);

  // The emitter is how the field learns which comment is being answered; the request then targets
  // comment 5 instead of post 9.
  const answered = { commentId: 5, content: 'Who comes?', student: { firstName: 'Åsa' } } as CommentDTO;
  await act(async () => emitter.emit('answerComment', answered));
  expect(document.body.textContent).toContain('Answering Åsa: Who comes?');
  await write('I do');
  await send();
  // The first request has had no reply yet, so this second press must not add another.
  await send();
  expect(requests.map(({ params }) => params)).toEqual([{ entityType: 'COMMENT', entityId: 5, content: 'I do' }]);

  // An error in the callback shows one alert and leaves the text in place.
  await act(async () => requests[0].cb(new RequestError('POST 500')));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(field.value).toBe('I do');

  // The failure must have freed the field for sending again; null means success, which clears both
  // the text and the answered comment.
  await send();
  await act(async () => requests[1].cb(null));
  expect(field.value).toBe('');
  expect(document.body.textContent).not.toContain('Answering');
});
