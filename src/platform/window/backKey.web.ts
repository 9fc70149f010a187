import type { BackKey } from './backKey.types';
import { forgetTap } from './secondTap';

type Listener = () => boolean;

/** Marks the entry that is held in front of the page's own, so that the button is heard before it leaves. */
const HELD = 'zeltora';

const screens: Listener[] = [];
const windows: Listener[] = [];
let isLeft = false;

const listen = (listeners: Listener[], listener: Listener) => {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
};

export const onBack: BackKey['onBack'] = (listener) => listen(screens, listener);

/** For what lies over all screens, whichever of them began to listen later. */
export const onBackAbove: BackKey['onBack'] = (listener) => listen(windows, listener);

export const leaveApp: BackKey['leaveApp'] = () => {
  isLeft = true;
  window.history.back();
};

/** Browsers pass over entries that a page has added before anybody touched it. */
function holdEntry() {
  if (window.history.state !== HELD) window.history.pushState(HELD, '');
}

function goBack({ state }: PopStateEvent) {
  if (state === HELD) return;
  isLeft = false;
  forgetTap();
  const isDone = [...screens, ...windows].reverse().some((listener) => listener());
  if (!isDone) leaveApp();
  // Not a new entry: browsers would pass over that one too.
  if (!isLeft) window.history.forward();
}

window.addEventListener('click', holdEntry, true);
window.addEventListener('keydown', holdEntry, true);
window.addEventListener('popstate', goBack);
