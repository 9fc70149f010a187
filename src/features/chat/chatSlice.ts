/*
 * Keeps the chats, their messages and the course of each load in the store, and works out the next
 * state from the chat actions. Most changes to messages run through `changeMessages`, which hands
 * the held list to a helper from `./messages` and writes the result back with `change`. A message
 * being sent is written into the list first and settled later, by its answer or by its own echo,
 * found by `chatMessageHash`. Loads are noted apart from the chats in `messageLoads`, under the
 * same `CHAT_ID` key. If a request tells that a chat is lost, `notice` removes the chat and leaves
 * the reason there.
 */
import { createReducer, original } from '@reduxjs/toolkit';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { CHAT_ID } from '#/core/requests/actionTypes';
import type { FailedOutcome, RequestError } from '#/core/requests/RequestError';
import { STORE_RESTORED, STORE_WRITTEN } from '#/core/store';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ChatActions } from './actions';
import {
  beforeNewestPage,
  isSame,
  isUnsent,
  received,
  uploaded,
  withNewestPage,
  withOlderPage,
  withSentPictures,
  written,
} from './messages';
import type { ChatGroup, ChatGroupDTO, ChatMessageDTO, ChatTarget } from './types';

/** How it goes with the messages of a chat. */
interface MessageLoad {
  /** The page that is on its way. */
  page?: number;
  /** Since the chat was opened: whether its newest messages have come. */
  hasNewest?: boolean;
  /** An older page did not come. */
  lacksOlder?: boolean;
  /** The chat is no more, or the student is no longer in it. */
  lost?: FailedOutcome;
}

export interface ChatState {
  /** By `CHAT_ID`, in the service's order; a chat that was just made stands first. */
  chatGroups: Record<string, ChatGroup>;
  /** Of the list of chats. */
  isLoading: boolean;
  /**
   * Set when a page of the list fails and taken back when a page comes, so it stays true while
   * another try is on its way.
   */
  failed: boolean;
  /**
   * The page that came last. Page 0 builds `chatGroups` anew, later pages add to it.
   */
  page: number;
  last: boolean;
  /**
   * By `CHAT_ID` as well. An entry outlives its chat: `notice` deletes the chat but leaves `lost`
   * here.
   */
  messageLoads: Record<string, MessageLoad>;
  /** The chat in front. */
  openChatGroupId: number | null;
  /** What the two searches have found last. */
  searchedChatGroups: ChatGroupDTO[];
  availableChatGroupParticipants: StudentSmallDTO[];
}

/**
 * Merges `chat` into the app-wide `RootState`, so that selectors can read `state.chat` with its
 * type.
 */
declare module '#/core/rootState' {
  interface RootState {
    chat: ChatState;
  }
}

const INITIAL_STATE: ChatState = {
  chatGroups: {},
  isLoading: false,
  failed: false,
  page: 0,
  last: false,
  messageLoads: {},
  openChatGroupId: null,
  searchedChatGroups: [],
  availableChatGroupParticipants: [],
};

/** A chat as it stands, or a bare one for a chat that is not held yet. */
const heldGroup = (state: ChatState, { chatGroupId }: ChatTarget): ChatGroup =>
  original(state)?.chatGroups[CHAT_ID({ chatGroupId })] ?? { chatGroupId, id: chatGroupId };

/**
 * Writes fields over the chat as it stood before the action, and makes the chat if it is not held.
 * Since `heldGroup` reads `original(state)`, a second call for the same chat within one case would
 * start from the old chat again and drop what the first call wrote. Put all fields into one call.
 */
function change(state: ChatState, target: ChatTarget, fields: Partial<ChatGroup>) {
  state.chatGroups[CHAT_ID(target)] = { ...heldGroup(state, target), ...fields };
}

/**
 * `next` gets the list from before the action, or an empty one. That list is the store's own state
 * and not a draft, so `next` has to return a new list instead of changing the one it gets.
 */
function changeMessages(state: ChatState, target: ChatTarget, next: (list: ChatMessageDTO[]) => ChatMessageDTO[]) {
  change(state, target, { chatMessages: next(heldGroup(state, target).chatMessages ?? []) });
}

/** Not of a message that the service is known to hold: a page or an echo may have said so before the answer. */
const settled = (list: ChatMessageDTO[], hash: string | null | undefined, failed: boolean) =>
  list.map((message) =>
    isUnsent(message) && message.chatMessageHash === hash
      ? {
          ...message,
          sending: false,
          attachmentUrlIsLoading: false,
          sendMessageFailed: failed,
          updated: nowAsServerText(),
        }
      : message,
  );

/**
 * The request's params are enough to find the message: the chat, and in it the hash. With `failed`
 * false the sending is just over, with true the message is also marked as not sent.
 */
const settle = (state: ChatState, { chatGroup, chatMessageHash }: SentMessage, failed: boolean) =>
  changeMessages(state, chatGroup, (list) => settled(list, chatMessageHash, failed));

/**
 * Merges into the draft's own entry, so several calls within one case add up, unlike those of
 * `change`. A field passed as `undefined` is cleared.
 */
const changeLoad = ({ messageLoads }: ChatState, target: ChatTarget, fields: MessageLoad) => {
  messageLoads[CHAT_ID(target)] = { ...messageLoads[CHAT_ID(target)], ...fields };
};

/**
 * A plain `failed` says nothing about the chat, so it stays. With another outcome the chat goes,
 * its messages with it. This has to come after other changes to the chat, because a later `change`
 * would put it back.
 */
function notice(state: ChatState, target: ChatTarget, { outcome }: RequestError) {
  if (outcome === 'failed') return;
  changeLoad(state, target, { lost: outcome });
  delete state.chatGroups[CHAT_ID(target)];
}

/**
 * The shape that both failure actions of sending share, so that one `fail` serves messages with
 * and without a picture.
 */
interface FailedMessage {
  error: RequestError;
  params: SentMessage;
}

/**
 * The order matters: `settle` builds on the state before the action, so after `notice` it would
 * bring the removed chat back.
 */
function fail(state: ChatState, { error, params }: FailedMessage) {
  settle(state, params, true);
  notice(state, params.chatGroup, error);
}

/**
 * The part of a sending request that its answer needs later.
 */
interface SentMessage {
  chatGroup: ChatTarget;
  chatMessageHash: string;
}

/** Of each chat, on the device. */
const KEPT_MESSAGES = 100;

/**
 * A chat whose messages are not held counts as having none unsent.
 */
const hasUnsent = ({ chatMessages }: ChatGroup) => chatMessages?.some(isUnsent) ?? false;

/** The service may not have heard yet that the student has read what it lists. */
function listed(held: ChatGroup | undefined, group: ChatGroupDTO): ChatGroup {
  // A chat that was read stays so if the listed latest message is among those held. With messages
  // 7 and 8 held and 8 listed, it stays seen; with 9 listed, the service's own marks hold. Without
  // a latest message they hold too.
  const { latestChatMessage } = group;
  const isRead =
    held?.seen === true &&
    Boolean(latestChatMessage && held.chatMessages?.some((message) => isSame(message, latestChatMessage)));
  // The order of the spreads decides: the service's fields replace the held ones, held fields that
  // it does not send survive, and the read marks come last so that they outrank both.
  return { ...held, ...group, ...(isRead && { seen: true, clicked: held?.clicked ?? true }) };
}

export const chatReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(STORE_RESTORED, (state) => {
      // The last run ended before these were answered.
      for (const group of Object.values(state.chatGroups)) {
        group.usersTyping = [];
        for (const message of group.chatMessages ?? []) {
          // Only a message still marked as sending turns into a failed one, which its bubble then
          // offers to send again.
          if (!message.sending) continue;
          Object.assign(message, { sending: false, attachmentUrlIsLoading: false, sendMessageFailed: true });
        }
      }
    })
    .addCase(STORE_WRITTEN, (state) => {
      for (const group of Object.values(state.chatGroups)) {
        if (!group.chatMessages || group.chatMessages.length <= KEPT_MESSAGES) continue;
        // The newest messages come first, so places 0 to 99 stay. Unsent ones further back stay
        // too, as the service could not give them back. Of 130 messages with one unsent at place
        // 120, 101 are left.
        const chatMessages = group.chatMessages.filter((message, place) => place < KEPT_MESSAGES || isUnsent(message));
        // The count of pages starts over with the shorter list: `loadOlder` asks for `messagesPage
        // + 1`, so page 1 is next, and it asks only while `isLastPage` is false.
        Object.assign(group, { chatMessages, messagesPage: 0, isLastPage: false });
      }
    })
    .addCase(ChatActions.onGetCurrentChatGroupsRequest, (state) => {
      state.isLoading = true;
    })
    .addCase(ChatActions.onGetCurrentChatGroupsSuccess, (state, { payload: { list, page, last } }) => {
      const held = original(state)?.chatGroups ?? {};
      // Page 0 drops the chats that the service no longer lists, except the open one and those
      // with unsent messages. A later page keeps all that are held.
      const kept = Object.entries(held).filter(
        ([, group]) => page > 0 || group.chatGroupId === state.openChatGroupId || hasUnsent(group),
      );
      const groups = list.map((group) => [CHAT_ID(group), listed(held[CHAT_ID(group)], group)] as const);
      // The order of the keys is the order of the list. On a later page a chat already held keeps
      // its place and takes the new fields, as `Object.fromEntries` lets the last value of a
      // repeated key win. On page 0 the new ones lead, so listed chats have to be taken out of
      // `kept`, or their old entries would win.
      state.chatGroups = Object.fromEntries(
        page > 0 ? [...kept, ...groups] : [...groups, ...withoutListed(kept, groups)],
      );
      Object.assign(state, { isLoading: false, failed: false, page, last });
    })
    .addCase(ChatActions.onGetCurrentChatGroupsFailure, (state) => {
      state.isLoading = false;
      state.failed = true;
    })
    .addCase(ChatActions.onGetChatGroupSuccess, (state, { payload }) => change(state, payload, payload))
    .addCase(ChatActions.onCreateChatGroupSuccess, (state, { payload }) => {
      const key = CHAT_ID(payload);
      // A chat already held keeps its state, messages included, and just moves to the front. The
      // payload is used only for an unknown one.
      const { [key]: known = payload, ...others } = original(state)?.chatGroups ?? {};
      state.chatGroups = { [key]: known, ...others };
    })
    .addCase(ChatActions.onAddChatGroupParticipantsSuccess, (state, { payload }) =>
      change(state, payload, { chatGroupParticipants: payload.chatGroupParticipants }),
    )
    .addCase(ChatActions.onDeleteChatGroupParticipantsSuccess, (state, { payload, params }) => {
      // Whoever left has no more use for the chat, so it goes as a whole. Otherwise the answer
      // brings the participants, while `params` names the chat.
      if (params.currentUserLeft) delete state.chatGroups[CHAT_ID(params)];
      else change(state, params, { chatGroupParticipants: payload.chatGroupParticipants });
    })
    .addCase(ChatActions.onSearchChatGroupSuccess, (state, { payload }) => {
      state.searchedChatGroups = payload;
    })
    .addCase(ChatActions.onResetSearchChatGroupRequest, (state) => {
      state.searchedChatGroups = [];
    })
    .addCase(ChatActions.onSearchAvailableChatGroupParticipantsSuccess, (state, { payload }) => {
      state.availableChatGroupParticipants = payload;
    })
    .addCase(ChatActions.onResetSearchAvailableChatGroupParticipantsRequest, (state) => {
      state.availableChatGroupParticipants = [];
    })

    .addCase(ChatActions.onEnterChatRequest, (state, { params }) => {
      state.openChatGroupId = params.chatGroupId;
      // Back to unknown, not to false: false stands for a failed load and would show the notice
      // about old messages before the new ones were even asked for.
      changeLoad(state, params, { hasNewest: undefined });
    })
    .addCase(ChatActions.onLeaveChatRequest, (state, { params }) => {
      // Another chat may have been entered before this one was left, and that one has to stay
      // open.
      if (state.openChatGroupId === params.chatGroupId) state.openChatGroupId = null;
    })
    .addCase(ChatActions.onGetChatMessagesRequest, (state, { params }) => {
      const { page = 0 } = params;
      const key = CHAT_ID(params);
      const isHeld = Boolean(state.chatGroups[key]);
      // Prepares the held list once per load of the newest page: a second request while page 0 is
      // on its way skips it. So does a chat that is not held, for which `changeMessages` would
      // make a bare one.
      if (page === 0 && isHeld && state.messageLoads[key]?.page !== 0) changeMessages(state, params, beforeNewestPage);
      // Marks the load as running until its answer comes; `loadOlder` asks for nothing as long as
      // `page` is set.
      changeLoad(state, params, { page });
    })
    .addCase(ChatActions.onGetChatMessagesSuccess, (state, { payload, params }) => {
      const { page = 0 } = params;
      const held = heldGroup(state, params);
      // An empty page means that the end is reached: `isLastPage` turns true and `messagesPage`
      // stays. If page 3 brings messages, `messagesPage` becomes 3 and page 4 may follow.
      change(state, params, {
        ...(page === 0
          ? withNewestPage(held, payload)
          : {
              chatMessages: withOlderPage(held.chatMessages ?? [], payload),
              messagesPage: payload.length ? page : held.messagesPage,
            }),
        // Whoever has left before the newest came has not read them.
        ...(page === 0 && state.openChatGroupId === params.chatGroupId && { seen: true, clicked: true }),
        isLastPage: payload.length === 0,
      });
      const { hasNewest } = state.messageLoads[CHAT_ID(params)] ?? {};
      // Replaces the whole entry, which clears `page`, `lacksOlder` and `lost` at once.
      // `hasNewest` is carried over, since an older page does not prove that the newest one came.
      state.messageLoads[CHAT_ID(params)] = { hasNewest: page === 0 || hasNewest };
    })
    .addCase(ChatActions.onGetChatMessagesFailure, (state, { error, params }) => {
      // A failed page 2 sets `lacksOlder`; a failed page 0, or a request without a page, sets
      // `hasNewest` to false. Clearing `page` lets the next request start.
      changeLoad(state, params, { page: undefined, ...(params.page ? { lacksOlder: true } : { hasNewest: false }) });
      notice(state, params, error);
    })
    .addCase(ChatActions.onCreateChatMessageRequest, (state, { params }) =>
      changeMessages(state, params.chatGroup, (list) => written(list, params)),
    )
    .addCase(ChatActions.onCreateChatMessageSuccess, (state, { params }) => settle(state, params, false))
    .addCase(ChatActions.onCreateChatMessageFailure, fail)
    .addCase(ChatActions.onCreateChatMessageWithImageRequest, (state, { params }) =>
      changeMessages(state, params.chatGroup, (list) => written(list, params)),
    )
    .addCase(ChatActions.onCreateChatMessageWithImageSuccess, (state, { payload, params }) =>
      changeMessages(state, params.chatGroup, (list) => uploaded(list, params.chatMessageHash, payload)),
    )
    .addCase(ChatActions.onCreateChatMessageWithImageFailure, fail)
    .addCase(ChatActions.onCreateSingleChatMessageRequest, (state, { params: { message, currentUserId } }) => {
      const { chatGroup, student } = message;
      if (!chatGroup) return;
      const { chatMessages: held = [], usersTyping = [], updated } = heldGroup(state, chatGroup);
      // A message without `updated` leaves the chat's own value in place.
      const latest = { latestChatMessage: message, updated: message.updated ?? updated };
      if (student?.studentId === currentUserId) {
        // The answer to it may get lost, but the service has it. What isn't held was written on another device.
        const list = withSentPictures(held, [message]);
        // All steps work on one list that a single `change` writes. The chat's read marks are left
        // alone, as one's own message is nothing new to read.
        const chatMessages = received(settled(list, message.chatMessageHash, false), message);
        change(state, chatGroup, { ...latest, chatMessages });
        return;
      }
      // Whoever has sent a message is done typing, so the sender leaves `usersTyping` here without
      // a notice of its own. The chat turns unread even if it is open, until
      // `onSetChatGroupSeenAndClickedRequest` marks it as read.
      change(state, chatGroup, {
        ...latest,
        chatMessages: received(held, message),
        usersTyping: usersTyping.filter(({ studentId }) => studentId !== student?.studentId),
        seen: false,
        clicked: false,
      });
    })

    .addCase(ChatActions.onUserTypingSuccess, (state, { payload }) => {
      const group = state.chatGroups[CHAT_ID(payload)];
      const typing = group?.usersTyping ?? [];
      // Notices may repeat, but a student stands in the list once. For a chat that is not held the
      // notice is dropped.
      if (!group || typing.some(({ studentId }) => studentId === payload.typingStudent.studentId)) return;
      group.usersTyping = [...typing, payload.typingStudent];
    })
    .addCase(ChatActions.onUserTypingDeleteRequest, (state, { params }) => {
      const group = state.chatGroups[CHAT_ID(params)];
      if (!group?.usersTyping) return;
      group.usersTyping = group.usersTyping.filter(({ studentId }) => studentId !== params.typingStudent.studentId);
    })
    .addCase(ChatActions.onUserTypingDeleteAllRequest, (state, { params }) => {
      const group = state.chatGroups[CHAT_ID(params)];
      if (group) group.usersTyping = [];
    })
    .addCase(ChatActions.onSetChatGroupSeenAndClickedRequest, (state, { params }) => {
      const group = state.chatGroups[CHAT_ID(params)];
      if (group) Object.assign(group, { seen: true, clicked: true });
    }),
);

/**
 * Leaves out the kept entries whose key is listed: of kept A and B with B and C listed, only A
 * remains, in its old order.
 */
function withoutListed<Entry extends readonly [string, unknown]>(
  kept: Entry[],
  groups: (readonly [string, unknown])[],
) {
  const keys = new Set(groups.map(([key]) => key));
  return kept.filter(([key]) => !keys.has(key));
}
