import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { useMakeWay } from '#/core/navigation/useMakeWay';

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

/**
 * For the modal or sheet itself: the ways that it hands on to its content, and what the system's way back does, also
 * when another page comes in front.
 */
export function useLayer(isOpen: boolean, close?: () => void) {
  const page = useContext(NavigationContext);
  const isInLayer = useContext(WayBackContext) !== null;
  const [ways] = useState(() => new Set<Way>());
  const goBack = () => ([...ways].at(-1) ?? close)?.();
  useMakeWay(isOpen, goBack);
  return {
    ways,
    goBack,
    /** Who has gone on to another page wants nothing there that the last one opens. What lies over both stays usable. */
    mayOpen: () => isInLayer || page?.isFocused() !== false,
  };
}
