import type { Context, ReactNode } from 'react';
import { VirtualizedList } from 'react-native';

const OuterList = VirtualizedList.contextType as Context<unknown>;

/** A list in what a list has opened would take itself for a part of that one, and not scroll. */
export function ApartFromLists({ children }: { children: ReactNode }) {
  return <OuterList.Provider value={null}>{children}</OuterList.Provider>;
}
