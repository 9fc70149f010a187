import { failure, request, success } from '#/core/actions';
import { CHAT } from '#/core/actionTypes';

export interface ChatGroupDTO {
  chatGroupId: number;
  name?: string | null;
}

interface NewChatGroup {
  chatGroupParticipants: { student: { studentId: number } }[];
}

export const ChatActions = {
  onCreateChatGroupRequest: request<NewChatGroup, ChatGroupDTO>(CHAT.CREATE_CHAT_GROUP_REQUEST),
  onCreateChatGroupSuccess: success<ChatGroupDTO>(CHAT.CREATE_CHAT_GROUP_SUCCESS),
  onCreateChatGroupFailure: failure(CHAT.CREATE_CHAT_GROUP_FAILURE),
};
