import { listOf } from '#/core/requests/listOf';
import type { FeedItemDTO, FeedPageParams } from './types';

const isEntry = (entry: Partial<FeedItemDTO> | null) => typeof entry?.feedPostType === 'string';

/** The service's feed without what is no entry or no record: one odd answer must not cost the student all others. */
export const readFeed = (data: unknown): FeedItemDTO[] =>
  listOf<FeedItemDTO>(data as FeedItemDTO[])
    .filter(isEntry)
    .map(
      (entry) =>
        (Array.isArray(entry.objects) ? { ...entry, objects: entry.objects.filter(Boolean) } : entry) as FeedItemDTO,
    );

/** Where posts were taken out, others have moved up, maybe into page 0: the list may go on with that one too. */
export const beginsAnew = (page: number, { isMore = false }: FeedPageParams) => page === 0 && !isMore;

/** Records of different kinds share numbers; of the suggestions without a record there is one of each kind. */
export function identityOf({ feedPostType, object, objects }: FeedItemDTO) {
  // Pictures that were added together, which several students may do.
  const record = feedPostType === 'multipleInspirations' ? objects?.[0] : object;
  return `${feedPostType}:${record?.id ?? ''}`;
}

/** The first of each identity stays, in its place. */
export function withoutRepeats(entries: FeedItemDTO[]) {
  const known = new Set<string>();
  return entries.filter((entry) => {
    const identity = identityOf(entry);
    return !known.has(identity) && known.add(identity);
  });
}
