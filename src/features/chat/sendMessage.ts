import { generateId } from '#/core/sharedUtils';
import { dispatch, getState, signedInId } from '#/core/store';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { ChatActions } from './actions';
import type { ChatMessageDTO, NewChatMessage } from './types';

const HASH_LENGTH = 32;

interface Draft {
  text: string;
  picture?: PickedImage | null;
}

function send(chatGroupId: number, { text, picture }: Draft, resent?: Partial<NewChatMessage>) {
  const { current } = getState().user;
  const message: NewChatMessage = {
    content: text,
    chatGroup: { chatGroupId },
    chatMessageHash: generateId(HASH_LENGTH),
    student: { ...current, studentId: signedInId() ?? 0 },
    ...resent,
  };
  if (picture) dispatch(ChatActions.onCreateChatMessageWithImageRequest({ ...message, image: picture }));
  else if (text) dispatch(ChatActions.onCreateChatMessageRequest(message));
}

export const sendMessage = (chatGroupId: number, draft: Draft) => send(chatGroupId, draft);

/** Of a picture that could not be sent only its address is left. */
const pictureAt = (uri: string): PickedImage => ({ uri, type: 'image/jpeg', name: 'image.jpg' });

/** A second press finds the message gone, and sends nothing. */
function resend({ chatMessageHash, content, attachmentUrl }: ChatMessageDTO) {
  const chat = Object.values(getState().chat.chatGroups).find(({ chatMessages }) =>
    chatMessages?.some((message) => message.sendMessageFailed && message.chatMessageHash === chatMessageHash),
  );
  if (!chat || !chatMessageHash) return;
  const picture = attachmentUrl ? pictureAt(attachmentUrl) : null;
  // By the same hash the service knows a message that it has already.
  const resent = { resend: true, chatMessageHash, originalChatMessageHash: chatMessageHash };
  send(chat.chatGroupId, { text: content ?? '', picture }, resent);
}

/** A text is known by its hash, a picture is not: whether the service has it after all, its newest messages tell. */
export function sendAgain(message: ChatMessageDTO) {
  const chatGroupId = getState().chat.openChatGroupId;
  if (!message.attachmentUrl || !chatGroupId) resend(message);
  else dispatch(ChatActions.onGetChatMessagesRequest({ chatGroupId, page: 0 }, () => resend(message)));
}
