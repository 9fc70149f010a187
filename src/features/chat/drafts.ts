import type { PickedImage } from '#/platform/pictures/imagePicker.types';

interface Draft {
  text: string;
  picture: PickedImage | null;
}

const drafts = new Map<string, Draft>();

/** What a student has begun to write in a chat, by both. It lasts as long as the app runs. */
export const draftOf = (owner: string): Draft => drafts.get(owner) ?? { text: '', picture: null };

export function keepDraft(owner: string, draft: Draft) {
  if (draft.text || draft.picture) drafts.set(owner, draft);
  else drafts.delete(owner);
}
