// @ts-expect-error: it comes without types.
import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

/** A list that is hidden in the middle of a scroll takes itself for one at its top, and so draws nothing further down. */
const shown = new IntersectionObserver((lists) => {
  for (const { isIntersecting, target } of lists) if (isIntersecting) target.dispatchEvent(new Event('scroll'));
});

/**
 * The toolkit draws a list's further rows once the browser says that it is idle, which it may not do after a scroll.
 * With a time limit for its work it goes by the clock.
 */
export function keepDrawingLists() {
  InteractionManager.setDeadline(16);
  document.addEventListener('scroll', ({ target }) => target instanceof Element && shown.observe(target), {
    capture: true,
    passive: true,
  });
}
