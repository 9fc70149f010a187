const drafts = new Map<string, unknown>();

/** What a student has begun to write in a place and not sent, by both. It lasts as long as the app runs. */
export const draftOf = <Draft>(place: string, empty: Draft) => (drafts.get(place) as Draft | undefined) ?? empty;

export const keepDraft = (place: string, draft: unknown) => drafts.set(place, draft);
