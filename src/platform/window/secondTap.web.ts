/** Longer than on phones, since only the place of the first tap is held. */
const HOLD_MS = 900;
const FINGER = 80;

let place = { x: -FINGER, y: -FINGER };
window.addEventListener('click', ({ clientX: x, clientY: y }) => (place = { x, y }), true);

export const holdSecondTap = () => {
  const cover = document.createElement('div');
  cover.style.cssText = `position: fixed; z-index: 100000; width: ${FINGER}px; height: ${FINGER}px;
    left: ${place.x - FINGER / 2}px; top: ${place.y - FINGER / 2}px;`;
  // An open alert lies above all else on the page. The body is not as wide as the window, by which the place is given.
  (document.querySelector('dialog') ?? document.documentElement).append(cover);
  setTimeout(() => cover.remove(), HOLD_MS);
};

/** The cover takes it. */
export const isSecondTap = () => false;
