import type { ModalKeeper } from './modalKeeper.types';

// iOS shows a modal only on top of what is there, and not while another one moves: it would never come. One that goes
// while something lies on it leaves an invisible layer, and the app takes no touches any more. So the open modals form
// a stack here: one moves at a time, only the top one goes, and the next one opens from it. A modal that is asked for
// beneath another one waits until that has closed.

export interface Layer {
  /** The modal that it stands in. */
  under: Layer | null;
  isWanted: boolean;
  /** The system says when it is done: see `tellMoved`. */
  show: (isShown: boolean) => void;
}

interface Cover {
  /** Infinity while it comes or goes. */
  since: number;
}

/** The system tells nothing of a modal that is no longer mounted, */
const UNMOUNTED_MS = 300;
/** nor of one whose page lies behind another. */
const COMES_MS = 2000;
const GOES_MS = 1000;
/** Pickers answer before they go. */
const PICKER_LEAVES_MS = 700;
/** Until then a touch may come from before a share sheet was there. */
const SHEET_COMES_MS = 1500;

const mounted = new Set<Layer>();
/** From the lowest to the top one. */
const open: Layer[] = [];
let moving: Layer | null = null;
let timer: ReturnType<typeof setTimeout>;
/** What the system was asked to lay over the app, until it answers. */
let asked: Cover | null = null;
/** What it has laid there, until that is gone. */
let covering: Cover | null = null;
/** What waits until nothing moves. */
const waiting: (() => void)[] = [];

function next() {
  if (moving || covering) return;
  const top = open.at(-1) ?? null;
  if (top && open.some(({ isWanted }) => !isWanted)) return move(top, false);
  const coming = [...mounted].find(({ isWanted, under }) => isWanted && under === top);
  if (coming) return move(coming, true);
  const start = waiting.shift();
  if (!start) return;
  start();
  next();
}

function move(layer: Layer, isComing: boolean) {
  moving = layer;
  if (isComing) open.push(layer);
  else open.pop();
  layer.show(isComing);
  timer = isComing ? setTimeout(giveUp, COMES_MS, layer) : setTimeout(tellMoved, GOES_MS, layer, false);
}

/** Else all others would wait for it, and it would come by itself when the student returns to its page. */
function giveUp(layer: Layer) {
  layer.isWanted = false;
  tellMoved(layer, true);
}

/** It stands, or is gone. One that was given up may still come while it is taken back. */
export function tellMoved(layer: Layer, isThere: boolean) {
  if (layer !== moving || open.includes(layer) !== isThere) return;
  clearTimeout(timer);
  moving = null;
  next();
}

export function want(layer: Layer, isWanted: boolean) {
  mounted.add(layer);
  layer.isWanted = isWanted;
  next();
}

/** The system closes what is unmounted, and all that stood in it. */
export function drop(layer: Layer) {
  mounted.delete(layer);
  const place = open.indexOf(layer);
  if (place < 0 && layer !== moving) return;
  if (place >= 0) open.splice(place);
  clearTimeout(timer);
  moving = layer;
  timer = setTimeout(tellMoved, UNMOUNTED_MS, layer, false);
}

export const whenUncovered: ModalKeeper['whenUncovered'] = (start) => {
  waiting.push(start);
  next();
};

export const cover: ModalKeeper['cover'] = async (work) => {
  // What waits may close the page that asks.
  if (asked || waiting.length > 0) return null;
  const own: Cover = { since: Infinity };
  asked = own;
  await new Promise<void>((resolve) =>
    whenUncovered(() => {
      covering = own;
      own.since = Date.now();
      resolve();
    }),
  );
  try {
    return await work();
  } finally {
    own.since = Infinity;
    if (asked === own) asked = null;
    setTimeout(() => {
      if (covering === own) covering = null;
      next();
    }, PICKER_LEAVES_MS);
  }
};

export const closeAll: ModalKeeper['closeAll'] = () =>
  new Promise((resolve) => {
    for (const layer of mounted) layer.isWanted = false;
    whenUncovered(resolve);
  });

/** A share sheet that was left half-way never answers. */
export const noteTouch: ModalKeeper['noteTouch'] = () => {
  if (covering && Date.now() - covering.since > SHEET_COMES_MS) asked = covering = null;
  next();
};
