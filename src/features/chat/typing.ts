import { dispatch } from '#/core/store';
import { ChatActions } from './actions';
import type { TypingNotice } from './types';

/** A little longer than the next notice of somebody who writes on takes to come. */
const SHOWN_FOR = 9000;

const timers = new Map<string, ReturnType<typeof setTimeout>>();

/** Who writes is shown until they have been quiet for a while. */
export async function relayTyping(notice: TypingNotice) {
  const key = `${notice.chatGroupId}-${notice.typingStudent.studentId}`;
  clearTimeout(timers.get(key));
  timers.set(
    key,
    setTimeout(() => {
      timers.delete(key);
      dispatch(ChatActions.onUserTypingDeleteRequest(notice));
    }, SHOWN_FOR),
  );
  return { status: 200, data: notice };
}
