import { useAppSelector } from '#/core/hooks';
import type { StoredEvent } from './types';

const UNKNOWN: Partial<StoredEvent> = {};

/** An event as far as it is known. */
export const useEvent = (zelEventId: number): Partial<StoredEvent> =>
  useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]) ?? UNKNOWN;
