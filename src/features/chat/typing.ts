import { dispatch } from '#/core/store';
import { ChatActions } from './actions';
import type { TypingNotice } from './types';

/** A little longer than the next notice of somebody who writes on takes to come. */
const SHOWN_FOR = 9000;

const timers = new Map<string, ReturnType<typeof setTimeout>>();

/** Shows that somebody writes, until they have been quiet for a while. */
export function showTyping(notice: TypingNotice) {
  const key = `${notice.chatGroupId}-${notice.typingStudent.studentId}`;
  clearTimeout(timers.get(key));
  dispatch(ChatActions.onUserTypingSuccess(notice));
  timers.set(
    key,
    setTimeout(() => {
      timers.delete(key);
      dispatch(ChatActions.onUserTypingDeleteRequest(notice));
    }, SHOWN_FOR),
  );
}
