import { type ApiResponse, apiClient } from '#/core/requests/apiClient';
import { formOf } from '#/core/requests/formOf';
import { listOf } from '#/core/requests/listOf';
import { createOnce, orAgain, orFound } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ChatActions } from './actions';
import type { ChatGroupDTO, ChatMessageDTO, NewChatGroup, NewChatPicture, ParticipantChange } from './types';
import { relayTyping } from './typing';

/** How long the others see that the student writes, and so how soon the next notice is worth sending. */
const NOTICE_PERIOD = 7000;

const pictureForm = ({ content, chatGroup, image }: NewChatPicture) =>
  formOf({ content, chatGroupId: chatGroup.chatGroupId, file: image });

function createGroup(group: NewChatGroup): Promise<ApiResponse<ChatGroupDTO>> {
  const send = () => apiClient.post<ChatGroupDTO>('/api/chatGroup/create', group);
  // Two students have one chat: who asks for it again gets the same.
  if (!group.multiChat) return orAgain(send);
  return createOnce<ChatGroupDTO>(group, {
    send,
    place: '/api/chatGroup/currentPage?size=20&page=0',
    list: async (place) => {
      const { status, data } = await apiClient.get<Page<ChatGroupDTO>>(place);
      return { status, data: listOf(data.content) };
    },
    id: 'chatGroupId',
    name: 'name',
  });
}

/** Who is no longer in a chat, or whose chat is no more, has left it. */
const removeParticipants = ({ currentUserLeft, ...change }: ParticipantChange) =>
  orFound<ChatGroupDTO>(
    () => apiClient.delete('/api/chatGroup/deleteChatGroupParticipants', { data: change }),
    async ({ isForbidden, isGone }) =>
      currentUserLeft && (isForbidden || isGone) ? { chatGroupId: change.chatGroupId } : undefined,
  );

export const chatWorkers = workers(ChatActions, {
  onGetCurrentChatGroupsRequest: {
    send: ({ size = 10, page = 0 }, { signal }) =>
      apiClient.get(url`/api/chatGroup/currentPage?size=${size}&page=${page}`, { signal }),
    payload: ({ content, last }: Page<ChatGroupDTO>, { page = 0 }) => ({ list: listOf(content), page, last }),
  },
  onGetChatGroupRequest: ({ chatGroupId }, { signal }) => apiClient.get(url`/api/chatGroup/${chatGroupId}`, { signal }),
  onGetChatMessagesRequest: {
    send: ({ chatGroupId, size = 20, page = 0 }, { signal }) =>
      apiClient.get(url`/api/chatGroup/${chatGroupId}/messages?size=${size}&page=${page}`, { signal }),
    payload: (data: ChatMessageDTO[] | '') => listOf(data),
  },
  onCreateChatGroupRequest: createGroup,
  onCreateChatMessageRequest: {
    send: (message) => apiClient.post<ChatMessageDTO>('/api/chatMessage/create', message),
    staysWhenFailed: true,
    target: ({ chatGroup }) => chatGroup.chatGroupId,
  },
  onCreateChatMessageWithImageRequest: {
    send: async (message) => apiClient.post<ChatMessageDTO>('/api/chatMessage/create2', await pictureForm(message)),
    staysWhenFailed: true,
    // Texts go on while a picture is on its way.
    target: ({ chatGroup }) => ['picture', chatGroup.chatGroupId],
  },
  onAddChatGroupParticipantsRequest: (change) => apiClient.post('/api/chatGroup/addChatGroupParticipants', change),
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
  onUserTypingRequest: relayTyping,
  onDispatchUserIsTypingRequest: {
    policy: 'notice',
    send: async (chat) => {
      const response = await apiClient.post('/api/chatMessage/isTyping', chat);
      await new Promise((resolve) => setTimeout(resolve, NOTICE_PERIOD));
      return response;
    },
    target: ({ chatGroup }) => chatGroup.chatGroupId,
  },
  onSetChatGroupSeenAndClickedRequest: {
    send: ({ chatGroupId }) => apiClient.post('/api/chatGroup/setChatGroupSeenAndClicked', { chatGroupId }),
    staysWhenFailed: true,
  },
});
