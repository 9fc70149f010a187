import { getCurrentDateTimeInSthlmTimeZone, nowAsServerText, readDateTime } from '#/core/dateTimeUtils';
import type { ChatGroup, ChatMessageDTO, ChatStudent, NewChatMessage, NewChatPicture } from './types';

// A chat's messages, newest first. What is sent, fetched and pushed at once ends in one list without holes or repeats.

const CLOSE_MINUTES = 30;

export const isSame = (a: ChatMessageDTO, b: ChatMessageDTO) =>
  a.chatMessageId === b.chatMessageId || Boolean(a.chatMessageHash && a.chatMessageHash === b.chatMessageHash);

const lacks = (list: ChatMessageDTO[]) => (message: ChatMessageDTO) => !list.some((other) => isSame(other, message));

function isClose(newer: ChatMessageDTO, older: ChatMessageDTO) {
  const now = getCurrentDateTimeInSthlmTimeZone();
  const passed = Number(readDateTime(newer.created) ?? now) - Number(readDateTime(older.created) ?? now);
  return Math.floor(passed / 60_000) < CLOSE_MINUTES;
}

/** Tells the message at this place and the older one below it that they are neighbours, as their bubbles show. */
function join(list: ChatMessageDTO[], index: number): ChatMessageDTO[] {
  const newer = list[index];
  const older = list[index + 1];
  const sameUser = Boolean(newer && older) && newer.student?.studentId === older.student?.studentId;
  return list.map((message) => {
    if (message === newer) {
      const closeToPreviousMessage = Boolean(older) && isClose(newer, older);
      return { ...message, sameUserAsPreviousMessage: sameUser, closeToPreviousMessage };
    }
    return message === older && older.sameUserAsNextMessage !== sameUser
      ? { ...message, sameUserAsNextMessage: sameUser }
      : message;
  });
}

function without(list: ChatMessageDTO[], isGone: (message: ChatMessageDTO) => boolean) {
  const index = list.findIndex(isGone);
  if (index < 0) return list;
  const rest = list.filter((_, place) => place !== index);
  return index > 0
    ? join(rest, index - 1)
    : rest.length > 0
      ? [{ ...rest[0], sameUserAsNextMessage: false }, ...rest.slice(1)]
      : rest;
}

function insert(list: ChatMessageDTO[], message: ChatMessageDTO, place = 0) {
  const added = { ...message, isNew: true, sameUserAsNextMessage: false };
  const joined = join([...list.slice(0, place), added, ...list.slice(place)], place);
  return place > 0 ? join(joined, place - 1) : joined;
}

/** The app stores what it holds of a chat, and the student's own record is long. */
const writerOf = ({ id, studentId, firstName, fullName, pictureUrl, userType }: ChatStudent): ChatStudent => ({
  id,
  studentId,
  firstName,
  fullName,
  pictureUrl,
  userType,
});

/** What the student has just written stands there at once. */
export function written(list: ChatMessageDTO[], params: NewChatMessage | NewChatPicture): ChatMessageDTO[] {
  const { content, chatMessageHash, student, originalChatMessageHash } = params;
  const created = nowAsServerText();
  const picture = 'image' in params && { attachmentUrl: params.image.uri, attachmentUrlIsLoading: true };
  return insert(originalChatMessageHash ? without(list, ({ id }) => id === originalChatMessageHash) : list, {
    id: chatMessageHash,
    chatMessageId: chatMessageHash,
    chatMessageHash,
    type: 'ChatMessageDTO',
    content,
    created,
    updated: created,
    student: writerOf(student),
    sending: true,
    ...picture,
  });
}

/**
 * What comes in was there before what is still on its way from here. The service also tells of what is held already: of
 * the student's own messages, and of those that a page has brought sooner.
 */
export function received(list: ChatMessageDTO[], message: ChatMessageDTO): ChatMessageDTO[] {
  if (!lacks(list)(message)) return list;
  const place = list.findIndex(({ sending }) => !sending);
  return insert(list, message, place < 0 ? list.length : place);
}

/** The service has a picture: its record takes the place of the one written here. */
export function uploaded(list: ChatMessageDTO[], hash: string, stored: ChatMessageDTO): ChatMessageDTO[] {
  const held = list.find(({ chatMessageHash }) => chatMessageHash === hash);
  if (!held) return list;
  const { isNew, closeToPreviousMessage, sameUserAsPreviousMessage, sameUserAsNextMessage } = held;
  const place = { isNew, closeToPreviousMessage, sameUserAsPreviousMessage, sameUserAsNextMessage };
  return without(list, (other) => other !== held && other.chatMessageId === stored.chatMessageId).map((message) =>
    message.chatMessageHash === hash ? { ...stored, ...place, chatMessageHash: hash } : message,
  );
}

export const isUnsent = ({ sending, sendMessageFailed }: ChatMessageDTO) => Boolean(sending || sendMessageFailed);

/** Clocks differ a little. */
const CLOCK_DIFFERENCE = 60_000;

/** A picture that failed, which is stamped then, was stored before that or not at all. */
function canBe({ created, updated, sending }: ChatMessageDTO, stored: ChatMessageDTO) {
  const time = Number(readDateTime(stored.created));
  const isBegun = time > Number(readDateTime(created)) - CLOCK_DIFFERENCE;
  return isBegun && (sending || time <= Number(readDateTime(updated)) + 1000);
}

/**
 * The service doesn't know a picture by the name that it has here: one of the same student, with the same text, that
 * isn't held yet, is the one that is on its way or seems to have failed.
 */
export function withSentPictures(list: ChatMessageDTO[], stored: ChatMessageDTO[]): ChatMessageDTO[] {
  return stored.reduceRight((held, message) => {
    if (!message.attachmentUrl || !lacks(held)(message)) return held;
    const unsent = held.filter(
      (own) =>
        isUnsent(own) &&
        own.attachmentUrl &&
        own.student?.studentId === message.student?.studentId &&
        (own.content ?? '') === (message.content ?? '') &&
        canBe(own, message),
    );
    const sent = unsent.findLast(({ sending }) => sending) ?? unsent.at(-1);
    return sent?.chatMessageHash ? uploaded(held, sent.chatMessageHash, message) : held;
  }, list);
}

/** A newest page is asked for: it will hold all that came in before. */
export const beforeNewestPage = (list: ChatMessageDTO[]) =>
  list.map((message) => (message.isNew && !isUnsent(message) ? { ...message, isNew: false } : message));

/** The newest page, under what it lacks, and over what the student has scrolled back to. */
export function withNewestPage({ chatMessages: held = [], messagesPage = 0 }: ChatGroup, newest: ChatMessageDTO[]) {
  const chatMessages = withSentPictures(held, newest);
  // A picture that was sent from here keeps the hash that the service doesn't know: by it the runner, which lays later
  // changes over an answer, sees that it is there already.
  const page = newest.map((message) => ({
    ...message,
    chatMessageHash: (chatMessages.find((own) => isSame(own, message)) ?? message).chatMessageHash,
  }));
  const newer = chatMessages.filter((message) => message.isNew && lacks(page)(message));
  const lastKnown = chatMessages.findLastIndex((message) => !lacks(page)(message));
  const older = lastKnown < 0 ? [] : chatMessages.filter((message) => lacks(page)(message) && !newer.includes(message));
  let list = [...newer, ...page, ...older];
  for (let index = newer.length - 1; index >= 0; index--) list = join(list, index);
  return { chatMessages: list, messagesPage: lastKnown < 0 ? 0 : messagesPage };
}

export function withOlderPage(list: ChatMessageDTO[], page: ChatMessageDTO[]): ChatMessageDTO[] {
  const held = list.filter((message) => !message.sendMessageFailed || lacks(page)(message));
  return [...held, ...page.filter(lacks(held))];
}
