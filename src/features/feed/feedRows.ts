import { identityOf } from './feedEntries';
import type { FeedItemDTO } from './types';

export interface FeedRowItem {
  key: string;
  item: FeedItemDTO;
}

/** Rows by kind and number. The service may send an entry twice, and a list needs keys that differ. */
export function feedRows(list: FeedItemDTO[]): FeedRowItem[] {
  const seen = new Map<string, number>();
  return list.map((item) => {
    const name = identityOf(item);
    const count = (seen.get(name) ?? 0) + 1;
    seen.set(name, count);
    return { key: count > 1 ? `${name}:${count}` : name, item };
  });
}
