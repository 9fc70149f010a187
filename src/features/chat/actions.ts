import { failure, request, success } from '#/core/requests/actions';
import { CHAT } from '#/core/requests/actionTypes';
import type { StudentSmallDTO } from '#/features/profile/types';
import type {
  ChatGroupDTO,
  ChatMessageDTO,
  ChatTarget,
  NewChatGroup,
  NewChatMessage,
  NewChatPicture,
  ParticipantChange,
  TypingNotice,
} from './types';

interface PageParams {
  page?: number;
  size?: number;
}

export interface ChatGroupPage {
  list: ChatGroupDTO[];
  page: number;
  last: boolean;
}

export const ChatActions = {
  onEnterChatRequest: request<ChatTarget>(CHAT.ENTER_REQUEST),
  onLeaveChatRequest: request<ChatTarget>(CHAT.LEAVE_REQUEST),
  onGetCurrentChatGroupsRequest: request<PageParams, ChatGroupPage>(CHAT.GET_CURRENT_CHAT_GROUPS_REQUEST),
  onGetCurrentChatGroupsSuccess: success<ChatGroupPage, PageParams>(CHAT.GET_CURRENT_CHAT_GROUPS_SUCCESS),
  onGetCurrentChatGroupsFailure: failure<PageParams>(CHAT.GET_CURRENT_CHAT_GROUPS_FAILURE),
  onGetChatGroupRequest: request<ChatTarget, ChatGroupDTO>(CHAT.GET_CHAT_GROUP_REQUEST),
  onGetChatGroupSuccess: success<ChatGroupDTO, ChatTarget>(CHAT.GET_CHAT_GROUP_SUCCESS),
  onGetChatGroupFailure: failure<ChatTarget>(CHAT.GET_CHAT_GROUP_FAILURE),
  onGetChatMessagesRequest: request<ChatTarget & PageParams, ChatMessageDTO[]>(CHAT.GET_CHAT_MESSAGES_REQUEST),
  onGetChatMessagesSuccess: success<ChatMessageDTO[], ChatTarget & PageParams>(CHAT.GET_CHAT_MESSAGES_SUCCESS),
  onGetChatMessagesFailure: failure<ChatTarget & PageParams>(CHAT.GET_CHAT_MESSAGES_FAILURE),
  onCreateChatGroupRequest: request<NewChatGroup, ChatGroupDTO>(CHAT.CREATE_CHAT_GROUP_REQUEST),
  onCreateChatGroupSuccess: success<ChatGroupDTO, NewChatGroup>(CHAT.CREATE_CHAT_GROUP_SUCCESS),
  onCreateChatGroupFailure: failure<NewChatGroup>(CHAT.CREATE_CHAT_GROUP_FAILURE),
  onCreateChatMessageRequest: request<NewChatMessage, ChatMessageDTO>(CHAT.CREATE_CHAT_MESSAGE_REQUEST),
  onCreateChatMessageSuccess: success<ChatMessageDTO, NewChatMessage>(CHAT.CREATE_CHAT_MESSAGE_SUCCESS),
  onCreateChatMessageFailure: failure<NewChatMessage>(CHAT.CREATE_CHAT_MESSAGE_FAILURE),
  onCreateChatMessageWithImageRequest: request<NewChatPicture, ChatMessageDTO>(
    CHAT.CREATE_CHAT_MESSAGE_WITH_IMAGE_REQUEST,
  ),
  onCreateChatMessageWithImageSuccess: success<ChatMessageDTO, NewChatPicture>(
    CHAT.CREATE_CHAT_MESSAGE_WITH_IMAGE_SUCCESS,
  ),
  onCreateChatMessageWithImageFailure: failure<NewChatPicture>(CHAT.CREATE_CHAT_MESSAGE_WITH_IMAGE_FAILURE),
  onAddChatGroupParticipantsRequest: request<ParticipantChange, ChatGroupDTO>(CHAT.ADD_CHAT_GROUP_PARTICIPANTS_REQUEST),
  onAddChatGroupParticipantsSuccess: success<ChatGroupDTO, ParticipantChange>(CHAT.ADD_CHAT_GROUP_PARTICIPANTS_SUCCESS),
  onAddChatGroupParticipantsFailure: failure<ParticipantChange>(CHAT.ADD_CHAT_GROUP_PARTICIPANTS_FAILURE),
  onDeleteChatGroupParticipantsRequest: request<ParticipantChange, ChatGroupDTO>(
    CHAT.DELETE_CHAT_GROUP_PARTICIPANTS_REQUEST,
  ),
  onDeleteChatGroupParticipantsSuccess: success<ChatGroupDTO, ParticipantChange>(
    CHAT.DELETE_CHAT_GROUP_PARTICIPANTS_SUCCESS,
  ),
  onDeleteChatGroupParticipantsFailure: failure<ParticipantChange>(CHAT.DELETE_CHAT_GROUP_PARTICIPANTS_FAILURE),
  onSearchAvailableChatGroupParticipantsRequest: request<{ searchValue: string }, StudentSmallDTO[]>(
    CHAT.SEARCH_CHATGROUP_PARTICIPANTS_REQUEST,
  ),
  onSearchAvailableChatGroupParticipantsSuccess: success<StudentSmallDTO[]>(CHAT.SEARCH_CHATGROUP_PARTICIPANTS_SUCCESS),
  onSearchAvailableChatGroupParticipantsFailure: failure<{ searchValue: string }>(
    CHAT.SEARCH_CHATGROUP_PARTICIPANTS_FAILURE,
  ),
  onResetSearchAvailableChatGroupParticipantsRequest: request(CHAT.RESET_SEARCH_CHATGROUP_PARTICIPANTS_REQUEST),
  onSearchChatGroupRequest: request<{ searchValue: string }, ChatGroupDTO[]>(CHAT.SEARCH_CHATGROUP_REQUEST),
  onSearchChatGroupSuccess: success<ChatGroupDTO[]>(CHAT.SEARCH_CHATGROUP_SUCCESS),
  onSearchChatGroupFailure: failure<{ searchValue: string }>(CHAT.SEARCH_CHATGROUP_FAILURE),
  onResetSearchChatGroupRequest: request(CHAT.RESET_SEARCH_CHATGROUP_REQUEST),
  /** A message from the socket. */
  onCreateSingleChatMessageRequest: request<{ message: ChatMessageDTO; currentUserId?: number }>(
    CHAT.CREATE_SINGLE_CHAT_MESSAGE_REQUEST,
  ),
  /** Somebody else writes. */
  onUserTypingRequest: request<TypingNotice>(CHAT.USER_TYPING_REQUEST),
  onUserTypingSuccess: success<TypingNotice>(CHAT.USER_TYPING_SUCCESS),
  onUserTypingDeleteRequest: request<TypingNotice>(CHAT.USER_TYPING_DELETE_REQUEST),
  onUserTypingDeleteAllRequest: request<ChatTarget>(CHAT.USER_TYPING_DELETE_ALL_REQUEST),
  /** The student writes. */
  onDispatchUserIsTypingRequest: request<{ chatGroup: ChatTarget }>(CHAT.DISPATCH_USER_TYPING_REQUEST),
  onDispatchUserIsTypingSuccess: success<unknown>(CHAT.DISPATCH_USER_TYPING_SUCCESS),
  onDispatchUserIsTypingFailure: failure<{ chatGroup: ChatTarget }>(CHAT.DISPATCH_USER_TYPING_FAILURE),
  onSetChatGroupSeenAndClickedRequest: request<ChatTarget>(CHAT.SEEN_AND_CLICKED_REQUEST),
  onSetChatGroupSeenAndClickedSuccess: success<unknown, ChatTarget>(CHAT.SEEN_AND_CLICKED_SUCCESS),
  onSetChatGroupSeenAndClickedFailure: failure<ChatTarget>(CHAT.SEEN_AND_CLICKED_FAILURE),
};
