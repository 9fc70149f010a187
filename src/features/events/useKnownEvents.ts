import { useAppSelector } from '#/core/hooks';
import type { ZelEventDTO } from './types';

/** Of events that a list has loaded those that are still there: one of them may have been deleted on its own page. */
export function useKnownEvents(events: ZelEventDTO[]) {
  const known = useAppSelector(({ zelEvent }) => zelEvent.items);
  return events.filter(({ id }) => known[id]);
}
