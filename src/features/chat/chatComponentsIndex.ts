// For callers outside src/. One search finds chats, and one picker chooses whom to chat with, in new chats and old ones.

export { SearchField, SearchField as SearchChatGroupsInput } from '#/components/inputs/SearchField';
export { ChatAvatar } from './components/ChatAvatar';
export { ChatFooter } from './components/ChatFooter';
export { ChatListItem } from './components/ChatListItem';
export { ChatMessageBubble } from './components/ChatMessageBubble';
export { ChatMessageLoading } from './components/ChatMessageLoading';
export { ChatMessageNameDate } from './components/ChatMessageNameDate';
export { ChatMessagesList } from './components/ChatMessagesList';
export { ChatParticipant } from './components/ChatParticipant';
export { CreateChatModal } from './components/CreateChatModal';
export { SendChatMessageInput } from './components/SendChatMessageInput';
export { ShowParticipantsPanel } from './components/ShowParticipantsPanel';
export {
  StudentPicker as HandleParticipantsPanel,
  StudentPicker as SelectStudentsPanel,
} from './components/StudentPicker';
