import type { ChatGroup, ChatMessage } from '../world/chat';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { studentSummary } from './summaries';

const HALF_AN_HOUR = 30 * 60_000;
const time = (text: string) => Date.parse(text.replace(' ', 'T'));

/** Whoever has left a chat of two still gives it its name. */
const nameFor = (world: World, viewer: Student, { name, studentIds, messages }: ChatGroup) => {
  const other =
    studentIds.find((id) => id !== viewer.id) ?? messages.find(({ studentId }) => studentId !== viewer.id)?.studentId;
  return name || studentSummary(world, viewer, other)?.fullName;
};

/** A message with how it stands to its neighbours, since the app joins the bubbles of one writer. */
export function messageView(world: World, viewer: Student, group: ChatGroup, message: ChatMessage) {
  const place = group.messages.indexOf(message);
  const older = group.messages[place + 1];
  const newer = group.messages[place - 1];
  return {
    type: 'ChatMessageDTO',
    id: message.id,
    chatMessageId: message.id,
    chatMessageHash: message.hash ?? null,
    content: message.content,
    attachmentUrl: message.attachmentUrl ?? null,
    created: message.created,
    updated: message.created,
    student: studentSummary(world, viewer, message.studentId),
    chatGroup: { chatGroupId: group.id, name: nameFor(world, viewer, group) },
    closeToPreviousMessage: older ? time(message.created) - time(older.created) < HALF_AN_HOUR : false,
    sameUserAsPreviousMessage: older?.studentId === message.studentId,
    sameUserAsNextMessage: newer?.studentId === message.studentId,
  };
}

export function chatGroupView(world: World, viewer: Student, group: ChatGroup) {
  const [latest] = group.messages;
  const isRead = !group.unreadStudentIds.includes(viewer.id);
  return {
    id: group.id,
    chatGroupId: group.id,
    name: nameFor(world, viewer, group),
    multiChat: group.isNamed ? 1 : 0,
    chatGroupParticipants: group.studentIds.map((studentId) => ({
      id: group.id * 1000 + studentId,
      student: studentSummary(world, viewer, studentId),
    })),
    latestChatMessage: latest ? messageView(world, viewer, group, latest) : undefined,
    updated: group.updated,
    seen: isRead,
    clicked: isRead,
  };
}
