import { useSyncExternalStore } from 'react';

const drafts = new Map<string, unknown>();
const fields = new Set<() => void>();

/** What a student has begun to write in a place and not sent, by both. It lasts as long as the app runs. */
export const draftOf = <Draft>(place: string, empty: Draft) => (drafts.get(place) as Draft | undefined) ?? empty;

export function keepDraft(place: string, draft: unknown) {
  drafts.set(place, draft);
  for (const draw of fields) draw();
}

const subscribe = (draw: () => void) => {
  fields.add(draw);
  return () => void fields.delete(draw);
};

/** The same for every field of the place, on whatever page it stands. */
export const useDraft = <Draft>(place: string, empty: Draft) =>
  useSyncExternalStore(subscribe, () => draftOf(place, empty));
