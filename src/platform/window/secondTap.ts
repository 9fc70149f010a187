/** Long enough to see what the first tap has done. */
const HOLD_MS = 500;

let heldUntil = 0;

/**
 * An impatient finger taps twice. Called by what comes up or goes away under it, so that the second tap does not press
 * what nobody has seen yet.
 */
export const holdSecondTap = () => {
  heldUntil = Date.now() + HOLD_MS;
};

/** For `onStartShouldSetResponderCapture`: takes the tap from the buttons inside. Screen readers press them still. */
export const isSecondTap = () => Date.now() < heldUntil;
