import { isSecondTap } from './secondTap';

/** Keys and screen readers count no presses. */
const isByHand = ({ detail }: MouseEvent) => detail > 0;

/** A mouse says itself that it was pressed twice. */
const isFirstOfMouse = ({ detail, pointerType }: PointerEvent) => detail === 1 && pointerType === 'mouse';

/** A busy page hears of a tap long after the finger was there. Events of another clock count from now. */
const timeOf = ({ timeStamp }: MouseEvent) => Date.now() - Math.max(0, performance.now() - timeStamp);

window.addEventListener(
  'click',
  (event) => {
    if (!isByHand(event) || !isSecondTap(event.clientX, event.clientY, timeOf(event)) || isFirstOfMouse(event)) return;
    event.stopPropagation();
    event.preventDefault();
  },
  true,
);

/** The window has taken it. */
export const takeSecondTap = undefined;
