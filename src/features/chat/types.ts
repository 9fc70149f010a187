import type { StudentSmallDTO } from '#/features/profile/types';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';

export type ChatStudent = Partial<StudentSmallDTO> & Pick<StudentSmallDTO, 'studentId'>;

export interface ChatParticipant {
  /** The entry's own id, not the student's. */
  id: number;
  student: StudentSmallDTO;
}

export interface ChatMessageDTO {
  /** Of a message written here its hash, until the service's record takes its place. */
  chatMessageId: number | string;
  id: number | string;
  type?: 'ChatMessageDTO';
  /** Its writer's own id of it. */
  chatMessageHash?: string | null;
  content?: string | null;
  attachmentUrl?: string | null;
  created: string;
  updated?: string;
  student?: ChatStudent | null;
  chatGroup?: { chatGroupId: number; name?: string | null };
  /** Less than half an hour after the message before it. */
  closeToPreviousMessage?: boolean;
  sameUserAsPreviousMessage?: boolean;
  sameUserAsNextMessage?: boolean;
  /** Written here, and not answered yet. */
  sending?: boolean;
  sendMessageFailed?: boolean;
  attachmentUrlIsLoading?: boolean;
  /** Came in otherwise than with a page, so that a newest page asked for before may lack it. */
  isNew?: boolean;
}

export type TypingStudent = Pick<StudentSmallDTO, 'studentId' | 'firstName' | 'fullName' | 'pictureUrl'>;

/** A chat as the service tells of it. */
export interface ChatGroupDTO {
  chatGroupId: number;
  id?: number;
  name?: string | null;
  /** Set for a named group. */
  multiChat?: number | boolean | null;
  chatGroupParticipants?: ChatParticipant[];
  latestChatMessage?: ChatMessageDTO | null;
  updated?: string;
  seen?: boolean;
  clicked?: boolean;
}

/** A chat as the app holds it. */
export interface ChatGroup extends ChatGroupDTO {
  /** Newest first. */
  chatMessages?: ChatMessageDTO[];
  /** The last page of messages that was loaded. */
  messagesPage?: number;
  /** There is nothing older. */
  isLastPage?: boolean;
  usersTyping?: TypingStudent[];
}

export interface ChatTarget {
  chatGroupId: number;
}

export interface NewChatGroup {
  chatGroupParticipants: { student: { studentId: number } }[];
  name?: string;
  multiChat?: number;
}

export interface ParticipantChange extends ChatTarget {
  chatGroupParticipants: { student: { studentId: number } }[];
  /** The signed-in student leaves: the chat goes. */
  currentUserLeft?: boolean;
}

export interface NewChatMessage {
  content: string;
  chatGroup: ChatTarget;
  chatMessageHash: string;
  student: ChatStudent;
  /** Takes the place of a message that could not be sent. */
  resend?: boolean;
  originalChatMessageHash?: string;
}

export interface NewChatPicture extends NewChatMessage {
  image: PickedImage;
}

export interface TypingNotice extends ChatTarget {
  typingStudent: TypingStudent;
}
