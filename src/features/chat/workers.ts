import { type ApiResponse, apiClient } from '#/core/apiClient';
import type { Page } from '#/core/hooks';
import { listOf } from '#/core/listOf';
import { RequestError } from '#/core/RequestError';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import type { StudentSmallDTO } from '#/features/profile/types';
import { appendPicture } from '#/platform/upload';
import { ChatActions } from './actions';
import type { ChatGroupDTO, ChatMessageDTO, NewChatPicture, ParticipantChange } from './types';

/** How long the others see that the student writes, and so how soon the next notice is worth sending. */
const NOTICE_PERIOD = 7000;

async function pictureForm({ content, chatGroup, image }: NewChatPicture) {
  const form = new FormData();
  form.append('content', content);
  form.append('chatGroupId', String(chatGroup.chatGroupId));
  await appendPicture(form, 'file', image);
  return form;
}

/** Who is no longer in a chat, or whose chat is no more, has left it. */
async function removeParticipants({
  currentUserLeft,
  ...change
}: ParticipantChange): Promise<ApiResponse<ChatGroupDTO>> {
  try {
    return await apiClient.delete('/api/chatGroup/deleteChatGroupParticipants', { data: change });
  } catch (error) {
    const isOut = error instanceof RequestError && (error.isForbidden || error.isGone);
    if (!currentUserLeft || !isOut) throw error;
    return { status: 200, data: { chatGroupId: change.chatGroupId } };
  }
}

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
  onCreateChatGroupRequest: (group) => apiClient.post('/api/chatGroup/create', group),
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
    send: ({ searchValue }, { signal }) =>
      apiClient.get(url`/api/chatGroup/searchAvaliableChatGroupParticipants/${searchValue}`, { signal }),
    payload: (data: StudentSmallDTO[] | '') => listOf(data),
  },
  onSearchChatGroupRequest: {
    send: ({ searchValue }, { signal }) =>
      apiClient.get(url`/api/chatGroup/searchChatGroups/${searchValue}?size=10`, { signal }),
    payload: ({ content }: Page<ChatGroupDTO>) => listOf(content),
  },
  onDispatchUserIsTypingRequest: {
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
