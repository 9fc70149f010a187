import { useSyncExternalStore } from 'react';
import { onAppState } from '#/platform/appState';
import { secureStorage } from '#/platform/storage/secureStorage';
import { readJson } from './requests/readJson';
import { signedInId } from './store';

const drafts = new Map<string, object>();
const fields = new Set<() => void>();

/** What a student has begun to write in a place and not sent, by both: a place begins with the student's id. */
export const draftOf = <Draft extends object>(place: string, empty: Draft): Draft => ({
  ...empty,
  ...drafts.get(place),
});

export function keepDraft(place: string, draft: object) {
  drafts.set(place, draft);
  for (const draw of fields) draw();
}

const subscribe = (draw: () => void) => {
  fields.add(draw);
  return () => void fields.delete(draw);
};

/** The same for every field of the place, on whatever page it stands. */
export function useDraft<Draft extends object>(place: string, empty: Draft): Draft {
  const draft = useSyncExternalStore(subscribe, () => drafts.get(place));
  return { ...empty, ...draft };
}

const ENTRY = 'drafts';
type StoredText = [place: string, field: string, text: string];

const ownTexts = () =>
  [...drafts]
    .filter(([place]) => place.startsWith(`${signedInId()} `))
    .flatMap(([place, draft]) => Object.entries(draft).map(([field, value]) => [place, field, value]))
    .filter(([, , value]) => typeof value === 'string' && value.trim() !== '');

/**
 * Drafts last as long as the app runs, and their texts longer: a phone with little memory ends the app behind its own
 * camera. The picture can't be had back then, since Android's half of the picker no longer knows who asked for it.
 */
export async function restoreTexts() {
  const stored = secureStorage.read(ENTRY).then((texts) => readJson(texts ?? '[]') as StoredText[]);
  for (const [place, field, text] of await stored.catch(() => [])) {
    drafts.set(place, { ...drafts.get(place), [field]: text });
  }
  onAppState((inFront) => {
    if (!inFront) secureStorage.write(ENTRY, JSON.stringify(ownTexts())).catch(() => undefined);
  });
}
