import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';

type Way = () => void;

/** What stands in a modal or a sheet and has a way back of its own, the newest last. */
export const WayBackContext = createContext<Set<Way> | null>(null);

/**
 * Inside a modal or a sheet: what the system's way back does there in place of closing it. Without `goBack` it does
 * nothing. Screens have `useBackKey`.
 */
export function useWayBack(goBack: (() => void) | undefined, isOffered = true) {
  const ways = useContext(WayBackContext);
  const take = useEffectEvent(() => goBack?.());
  useEffect(() => {
    if (!ways || !isOffered) return;
    const way = () => take();
    ways.add(way);
    return () => {
      ways.delete(way);
    };
  }, [ways, isOffered]);
}

/** For the modal or sheet itself: the ways that it hands on to its content, and what the system's way back does. */
export function useWaysBack(close?: () => void) {
  const [ways] = useState(() => new Set<Way>());
  const goBack = () => ([...ways].at(-1) ?? close)?.();
  return { ways, goBack };
}
