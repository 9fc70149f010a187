import { isSecondTap } from './secondTap';

/** Keys and screen readers count no presses. */
const isByHand = ({ detail }: MouseEvent) => detail > 0;

/** A mouse says itself that it was pressed twice. */
const isFirstOfMouse = ({ detail, pointerType }: PointerEvent) => detail === 1 && pointerType === 'mouse';

window.addEventListener(
  'click',
  (event) => {
    if (!isByHand(event) || !isSecondTap(event.clientX, event.clientY) || isFirstOfMouse(event)) return;
    event.stopPropagation();
    event.preventDefault();
  },
  true,
);

/** The window has taken it. */
export const takeSecondTap = undefined;
