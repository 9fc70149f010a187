import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function everySecond(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const tell of [...listeners]) tell();
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * What holds at this moment, for rules that look at the clock. They are asked every second, and only another answer
 * draws the component anew.
 */
export const useClock = <Answer extends string | number | boolean>(rule: () => Answer) =>
  useSyncExternalStore(everySecond, rule, rule);
