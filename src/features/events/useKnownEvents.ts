import { useAppSelector } from '#/core/hooks';

interface Listed {
  id: number;
}

/** Of events that a list has loaded those that are still there: one of them may have been deleted on its own page. */
export function useKnownEvents<Event extends Listed>(events: Event[]) {
  const known = useAppSelector(({ zelEvent }) => zelEvent.items);
  return events.filter(({ id }) => known[id]);
}

/** The same for events ahead, the next first: one of them may have been moved to another day as well. */
export function useNextEvents<Event extends Listed>(events: Event[]) {
  const known = useAppSelector(({ zelEvent }) => zelEvent.items);
  const dateOf = ({ id }: Event) => known[id]?.eventDate ?? '';
  return [...useKnownEvents(events)].sort((one, other) => dateOf(one).localeCompare(dateOf(other)));
}
