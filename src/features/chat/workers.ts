import { apiClient } from '#/core/apiClient';
import { workers } from '#/core/workers';
import { ChatActions, type ChatGroupDTO } from './actions';

export const chatWorkers = workers(ChatActions, {
  onCreateChatGroupRequest: (group) => apiClient.post<ChatGroupDTO>('/api/chatGroup/create', group),
});
