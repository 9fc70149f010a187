/*
 * Turns the chat's request actions into calls to the service. A worker is either a plain function
 * or an object whose `send` makes the call, whose `payload` reshapes the answer, and whose other
 * fields tell how requests of its kind are treated. Changes whose answer may get lost go through
 * helpers such as `orAgain`, `createOnce`, `orFound` and `sendOnce`; some of these also get a way
 * to look up whether the change was done after all. Reads pass on the `signal`, so that a question
 * nobody waits for any more can be dropped.
 */
import { type ApiResponse, apiClient } from '#/core/requests/apiClient';
import { formOf } from '#/core/requests/formOf';
import { listOf } from '#/core/requests/listOf';
import { createOnce, orAgain, orFailed, orFound, sendOnce } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ChatActions } from './actions';
import type {
  ChatGroupDTO,
  ChatMessageDTO,
  ChatTarget,
  NewChatGroup,
  NewChatPicture,
  ParticipantChange,
} from './types';
import { relayTyping } from './typing';

/** How long the others see that the student writes, and so how soon the next notice is worth sending. */
const NOTICE_PERIOD = 7000;

/**
 * The defaults also apply when `size` or `page` is given as undefined, so chat 5 alone asks for
 * `/api/chatGroup/5/messages?size=20&page=0`. `sendPicture` relies on this when it looks for its
 * picture.
 */
const messagesOf = ({ chatGroupId }: ChatTarget, size = 20, page = 0) =>
  url`/api/chatGroup/${chatGroupId}/messages?size=${size}&page=${page}`;

/**
 * A chat of two can simply be asked for again. For a group the same request could make a second
 * one, so it goes through `createOnce`, which gets the list where a group already made would turn
 * up.
 */
function createGroup(group: NewChatGroup) {
  const send = () => apiClient.post<ChatGroupDTO>('/api/chatGroup/create', group);
  // Two students have one chat: who asks for it again gets the same.
  if (!group.multiChat) return orAgain(send);
  return createOnce<ChatGroupDTO>(group, {
    send,
    place: '/api/chatGroup/currentPage?size=20&page=0',
    // Strips the page down to its groups but keeps the status beside them. Just the first 20
    // groups are looked through.
    list: async (place) => {
      const { status, data } = await apiClient.get<Page<ChatGroupDTO>>(place);
      return { status, data: listOf(data.content) };
    },
    id: 'chatGroupId',
    name: 'name',
  });
}

/** Changes who takes part, if the chat itself doesn't tell that it was done. */
const setParticipants = (change: ParticipantChange, isIn: boolean, send: () => Promise<ApiResponse<ChatGroupDTO>>) =>
  orFound(send, async () => {
    // Reads the chat afresh, since the answer to the change itself can't be relied on here.
    const { data } = await apiClient.get<ChatGroupDTO>(url`/api/chatGroup/${change.chatGroupId}`);
    const present = listOf(data.chatGroupParticipants).map(({ student }) => student.studentId);
    // Each student of the change must be where the change wants them. With students 1 and 2
    // present, adding 2 and 3 isn't done yet, while removing 3 is. A change that names nobody
    // counts as done.
    const isDone = change.chatGroupParticipants.every(({ student }) => present.includes(student.studentId) === isIn);
    return isDone ? data : undefined;
  });

/**
 * `currentUserLeft` is split off because it only picks the way to check; the service gets the rest
 * of the change.
 */
function removeParticipants({ currentUserLeft, ...change }: ParticipantChange) {
  const send = () => apiClient.delete<ChatGroupDTO>('/api/chatGroup/deleteChatGroupParticipants', { data: change });
  if (!currentUserLeft) return setParticipants(change, false, send);
  // Who is no longer in a chat, or whose chat is no more, has left it.
  const { chatGroupId } = change;
  // Someone who has left can't check by reading the participants, so here a refusal is the proof.
  // What is found then holds the chat's id alone, without participants.
  return orFound(
    () => orAgain(send),
    async ({ isForbidden, isGone }) => (isForbidden || isGone ? { chatGroupId } : undefined),
  );
}

/** No hash comes back with a picture. What is new of the student's own, with the same text, is the one. */
const sendPicture = (message: NewChatPicture) => {
  const { content, chatGroup, image, student } = message;
  // Chat, picture and text make up the key, so the same picture with another text is a different
  // message.
  return sendOnce<ChatMessageDTO, ChatMessageDTO[]>({
    key: `picture ${chatGroup.chatGroupId} ${image.uri} ${content}`,
    isRepeatable: true,
    // The form is built inside `send`, so another try starts with a new one.
    send: async () =>
      apiClient.post(
        '/api/chatMessage/create2',
        await formOf({ content, chatGroupId: chatGroup.chatGroupId, file: image }),
      ),
    // `find` compares two such lists. With ids 11 and 12 before and 11, 12 and 13 now, only 13 can
    // be the picture just sent.
    look: async () => listOf((await apiClient.get<ChatMessageDTO[]>(messagesOf(chatGroup))).data),
    find: (now, before) =>
      now.find(
        (stored) =>
          stored.attachmentUrl &&
          stored.student?.studentId === student.studentId &&
          (stored.content ?? '') === content &&
          !before.some(({ id }) => id === stored.id),
      ),
  });
};

export const chatWorkers = workers(ChatActions, {
  onGetCurrentChatGroupsRequest: {
    send: ({ size = 10, page = 0 }, { signal }) =>
      apiClient.get(url`/api/chatGroup/currentPage?size=${size}&page=${page}`, { signal }),
    // The page number comes from the question, not from the answer. Its default has to match the
    // one in `send`.
    payload: ({ content, last }: Page<ChatGroupDTO>, { page = 0 }) => ({ list: listOf(content), page, last }),
  },
  onGetChatGroupRequest: ({ chatGroupId }, { signal }) => apiClient.get(url`/api/chatGroup/${chatGroupId}`, { signal }),
  onGetChatMessagesRequest: {
    send: ({ size, page, ...chat }, { signal }) => apiClient.get(messagesOf(chat, size, page), { signal }),
    payload: (data: ChatMessageDTO[] | '') => listOf(data),
  },
  onCreateChatGroupRequest: createGroup,
  onCreateChatMessageRequest: {
    // Its hash makes it the same message, however often it comes. The next ones wait for it.
    send: (message) =>
      orAgain(() => apiClient.post<ChatMessageDTO>('/api/chatMessage/create', message, { timeLimit: 15_000 })),
    staysWhenFailed: true,
    // Each chat has a target of its own, so a slow message in one chat is kept apart from those in
    // another.
    target: ({ chatGroup }) => chatGroup.chatGroupId,
  },
  onCreateChatMessageWithImageRequest: {
    send: sendPicture,
    staysWhenFailed: true,
    // Texts go on while a picture is on its way.
    target: ({ chatGroup }) => ['picture', chatGroup.chatGroupId],
  },
  // The same `change` is sent and later compared with the chat's participants.
  onAddChatGroupParticipantsRequest: (change) =>
    setParticipants(change, true, () => apiClient.post('/api/chatGroup/addChatGroupParticipants', change)),
  onDeleteChatGroupParticipantsRequest: removeParticipants,
  onSearchAvailableChatGroupParticipantsRequest: {
    policy: 'search',
    send: ({ searchValue }, { signal }) =>
      apiClient.get(url`/api/chatGroup/searchAvaliableChatGroupParticipants/${searchValue}`, { signal }),
    payload: (data: StudentSmallDTO[] | '') => listOf(data),
  },
  onSearchChatGroupRequest: {
    policy: 'search',
    send: ({ searchValue }, { signal }) =>
      apiClient.get(url`/api/chatGroup/searchChatGroups/${searchValue}?size=10`, { signal }),
    payload: ({ content }: Page<ChatGroupDTO>) => listOf(content),
  },
  onUserTypingRequest: (notice) => orFailed(() => relayTyping(notice)),
  onDispatchUserIsTypingRequest: {
    policy: 'notice',
    // Ends only 7 seconds after the answer, so that the request counts as running for that long
    // and holds the place of its chat. If the post rejects, there is no wait.
    send: async (chat) => {
      const response = await apiClient.post('/api/chatMessage/isTyping', chat);
      await new Promise((resolve) => setTimeout(resolve, NOTICE_PERIOD));
      return response;
    },
    target: ({ chatGroup }) => chatGroup.chatGroupId,
  },
  onSetChatGroupSeenAndClickedRequest: {
    // Marking a chat as seen twice leaves it seen, so this may be repeated without a check.
    send: ({ chatGroupId }) =>
      orAgain(() => apiClient.post('/api/chatGroup/setChatGroupSeenAndClicked', { chatGroupId })),
    staysWhenFailed: true,
  },
});
