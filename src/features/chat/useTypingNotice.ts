import { useEffect, useRef } from 'react';
import { dispatch } from '#/core/store';
import { ChatActions } from './actions';

const CHECK_PERIOD = 3000;

/** Tells the others that the student writes: called with the text after each change, it looks up every 3 seconds. */
export function useTypingNotice(chatGroupId: number) {
  const state = useRef({
    checked: Date.now(),
    text: '',
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
  });
  useEffect(() => () => clearTimeout(state.current.timer), []);

  return (text: string) => {
    const now = state.current;
    now.text = text;
    if (now.timer) return;
    now.timer = setTimeout(
      () => {
        now.timer = undefined;
        now.checked = Date.now();
        if (now.text) dispatch(ChatActions.onDispatchUserIsTypingRequest({ chatGroup: { chatGroupId } }));
      },
      Math.max(0, now.checked + CHECK_PERIOD - Date.now()),
    );
  };
}
