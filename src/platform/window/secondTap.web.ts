const HOLD_MS = 500;
/** How far apart two taps at one place may be. */
const FINGER = 40;

let place = { x: 0, y: 0 };
let heldUntil = 0;

/** Swipes, and taps elsewhere, are meant. A mouse says itself that it was pressed twice. */
window.addEventListener(
  'click',
  (event) => {
    const { clientX: x, clientY: y, detail, pointerType } = event as PointerEvent;
    // Some browsers don't say what has tapped; a key counts no presses.
    const isFinger = detail === 1 && pointerType !== 'mouse';
    const isAgain = Math.abs(x - place.x) < FINGER && Math.abs(y - place.y) < FINGER;
    if (isAgain && Date.now() < heldUntil && (detail > 1 || isFinger)) {
      event.stopPropagation();
      event.preventDefault();
    } else place = { x, y };
  },
  true,
);

export const holdSecondTap = () => {
  heldUntil = Date.now() + HOLD_MS;
};

/** The listener has taken it. */
export const isSecondTap = () => false;
