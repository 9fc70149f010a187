/**
 * A mention is stored inside its text as "@[Name](user:12)" and shown as "@Name". Everything that reads or writes that
 * markup in a text field is here.
 */
export interface MentionTarget {
  id: number;
  name: string;
  type: 'user' | 'company';
}

interface Piece {
  shown: string;
  stored: string;
  isMention: boolean;
}

const MENTION = /@\[(.+?)\]\((?:user|company):\d+\)/g;
const TRIGGER = /(?<![\p{L}\p{M}\p{N}_])@([\p{L}\p{M}\p{N}_.?]+)/gu;

/** The stored text cut into mentions and what stands between them. */
export function mentionPieces(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  const addPlain = (plain: string) => {
    if (plain) pieces.push({ shown: plain, stored: plain, isMention: false });
  };
  for (const match of text.matchAll(MENTION)) {
    addPlain(text.slice(end, match.index));
    pieces.push({ shown: `@${match[1]}`, stored: match[0], isMention: true });
    end = match.index + match[0].length;
  }
  addPlain(text.slice(end));
  return pieces;
}

export const shownText = (text: string): string =>
  mentionPieces(text)
    .map(({ shown }) => shown)
    .join('');

/**
 * The stored text after the shown one was edited to `edited`. Mentions that the edit leaves alone stay mentions; one
 * that it cuts into becomes plain text.
 */
export function storeEdit(text: string, edited: string): string {
  const shown = shownText(text);
  const room = Math.min(shown.length, edited.length);
  const sameStart = lengthOfSame(room, (index) => shown[index] === edited[index]);
  const sameEnd = lengthOfSame(room, (index) => shown.at(-1 - index) === edited.at(-1 - index));
  // An "@" typed before "@Anna" could as well have come after her own: of the places that the edit may have had, the
  // one that spares the mentions is meant.
  const late = replace(text, edited, sameStart, shown.length - Math.min(sameEnd, room - sameStart));
  const early = replace(text, edited, Math.min(sameStart, room - sameEnd), shown.length - sameEnd);
  return early.broken < late.broken ? early.text : late.text;
}

function lengthOfSame(room: number, same: (index: number) => boolean): number {
  let length = 0;
  while (length < room && same(length)) length++;
  return length;
}

/** Puts the new part of `edited` in place of the shown characters from `start` to `end`. */
function replace(text: string, edited: string, start: number, end: number) {
  let before = '';
  let after = '';
  let broken = 0;
  let offset = 0;
  for (const { shown, stored, isMention } of mentionPieces(text)) {
    const from = start - offset;
    const to = end - offset;
    offset += shown.length;
    if (from >= shown.length) before += stored;
    else if (to <= 0) after += stored;
    else {
      before += shown.slice(0, Math.max(0, from));
      after += shown.slice(to);
      if (isMention) broken++;
    }
  }
  const inserted = edited.slice(start, edited.length - (offset - end));
  return { text: before + inserted + after, broken };
}

/** Where the cursor stands after a text became another one: behind what was typed, pasted or deleted. */
export function endOfEdit(before: string, after: string): number {
  const room = Math.min(before.length, after.length);
  return after.length - lengthOfSame(room, (index) => before.at(-1 - index) === after.at(-1 - index));
}

/** The "@" and its word that the cursor stands in. */
function findTrigger(text: string, cursor: number) {
  // Existing mentions are blanked out, so that an "@" inside a name never counts.
  const plain = text.replace(MENTION, (mention) => ' '.repeat(mention.length));
  return [...plain.matchAll(TRIGGER)].find(({ 0: word, index }) => index < cursor && cursor <= index + word.length);
}

/** What to look for while someone is being mentioned; null when nobody is. */
export const mentionWord = (text: string, cursor: number): string | null => findTrigger(text, cursor)?.[1] ?? null;

/** Puts a mention in the place of the "@" and its word. */
export function insertMention(text: string, cursor: number, { id, name, type }: MentionTarget): string {
  const trigger = findTrigger(text, cursor);
  if (!trigger) return text;
  const before = text.slice(0, trigger.index);
  const after = text.slice(trigger.index + trigger[0].length);
  // Texts show a mention as a link only after a blank.
  const gap = /\S$/.test(before) ? ' ' : '';
  return `${before}${gap}@[${name}](${type}:${id})${/^\s/.test(after) ? '' : ' '}${after}`;
}
