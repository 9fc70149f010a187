import { useEffect, useRef } from 'react';

/** Long enough to see what the first tap has done. */
const HOLD_MS = 500;
/** How far apart two taps at one place may be. */
const FINGER = 40;
const NOWHERE = { x: -1000, y: -1000, reach: 0 };

let last = NOWHERE;
let heldUntil = 0;

/**
 * An impatient finger taps twice. Called when something has come, gone or moved, so that the second tap does not press
 * what nobody has seen yet. Taps elsewhere are meant.
 *
 * @param top Where it begins: what lies above has stayed.
 */
export function holdSecondTap(top = 0) {
  if (last.y >= top) heldUntil = Date.now() + HOLD_MS;
}

/** For whoever listens to all taps, be they in the app's window or in a modal: whether to drop this one. */
export function isSecondTap(x: number, y: number, time = Date.now()) {
  const isAgain = Math.abs(x - last.x) < last.reach && Math.abs(y - last.y) < last.reach;
  if (isAgain && time < heldUntil) return true;
  noteTap(x, y);
  return false;
}

/** Of a tap that nobody could listen to. */
export function noteTap(x: number, y: number, reach = FINGER) {
  last = { x, y, reach };
  // What came before it has been seen.
  heldUntil = 0;
}

/** What a key has done, no finger repeats; and a second tap on what stays in its place is meant. */
export function forgetTap() {
  last = NOWHERE;
}

/** For what gives way to something else at the same place. */
export function useHoldOnChange(shown: unknown) {
  const before = useRef(shown);
  useEffect(() => {
    if (shown !== before.current) holdSecondTap();
    before.current = shown;
  }, [shown]);
}

/** For lists: what stands below a row that goes moves up. */
export function useHoldOnLoss(count: number) {
  const before = useRef(count);
  useEffect(() => {
    if (count < before.current) holdSecondTap();
    before.current = count;
  }, [count]);
}
