import * as v from 'valibot';
import { badRequest, forbidden } from '../errors';
import { type Asking, type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { chatGroupView, messageView } from '../views/chat';
import { studentSummary } from '../views/summaries';
import type { ChatGroup, ChatMessage } from '../world/chat';
import { isFound } from '../world/isFound';

const MESSAGES = '/user/notify/messages';
const LIMIT = 15;

const participants = v.array(v.object({ student: v.object({ studentId: id }) }));
const idsOf = (chosen: v.InferOutput<typeof participants>) => chosen.map(({ student }) => student.studentId);
const newGroup = v.object({
  chatGroupParticipants: participants,
  name: v.optional(text, ''),
  multiChat: v.optional(v.number()),
});
const change = v.object({ chatGroupId: id, chatGroupParticipants: participants });
const chat = v.object({ chatGroupId: id });
const newMessage = v.object({ content: text, chatGroup: chat, chatMessageHash: v.optional(text) });

/** Whoever takes part in a chat may read it, write in it and change who else does. */
export function chatRoutes({ get, post, delete: remove, upload }: Router) {
  const own = ({ world, student }: Asking, chatGroupId: unknown) =>
    findById(world.chat.groupsOf(student.id), chatGroupId);

  const othersIn = ({ student }: Pick<Call, 'student'>, group: ChatGroup) =>
    group.studentIds.filter((studentId) => studentId !== student.id);

  /** The writer's other windows hear of it too. */
  function deliver({ world, notify }: Pick<Call, 'world' | 'notify'>, group: ChatGroup, message: ChatMessage) {
    for (const studentId of group.studentIds) {
      notify(studentId, MESSAGES, messageView(world, world.students.get(studentId), group, message));
    }
  }

  post('/api/chatGroup/create', newGroup, ({ world, student, body }) => {
    const others = idsOf(body.chatGroupParticipants).map((studentId) => world.students.get(studentId).id);
    const studentIds = [...new Set([student.id, ...others])];
    if (studentIds.length < 2 || studentIds.length > LIMIT) throw badRequest('PARTICIPANTS');
    if (body.multiChat && !body.name.trim()) throw badRequest('NAME');
    const known = world.chat
      .groupsOf(student.id)
      .find(
        ({ isNamed, studentIds: pair }) =>
          !isNamed && pair.length === 2 && pair.every((studentId) => studentIds.includes(studentId)),
      );
    if (known && !body.multiChat && studentIds.length === 2) return chatGroupView(world, student, known);
    return chatGroupView(world, student, world.chat.open(studentIds, body.multiChat ? body.name : ''));
  });

  get('/api/chatGroup/currentPage', ({ world, student, query }) => {
    const listed = page(world.chat.groupsOf(student.id), query);
    for (const group of listed.content) {
      group.unlistedStudentIds = group.unlistedStudentIds.filter((studentId) => studentId !== student.id);
    }
    return { ...listed, content: listed.content.map((group) => chatGroupView(world, student, group)) };
  });

  get('/api/chatGroup/searchChatGroups/:text', ({ world, student, params, query }) => {
    const found = world.chat
      .groupsOf(student.id)
      .map((group) => chatGroupView(world, student, group))
      .filter((group) =>
        isFound(params.text, group.name, ...group.chatGroupParticipants.map((entry) => entry.student?.fullName)),
      );
    return page(found, query);
  });

  get('/api/chatGroup/searchAvaliableChatGroupParticipants/:text', ({ world, student, params }) =>
    world.students
      .search(params.text)
      .filter((other) => other.id !== student.id)
      .slice(0, 20)
      .map((other) => studentSummary(world, student, other.id)),
  );

  get('/api/chatGroup/:id', (call) => chatGroupView(call.world, call.student, own(call, call.params.id)));

  get('/api/chatGroup/:id/messages', (call) => {
    const group = own(call, call.params.id);
    return page(group.messages, call.query).content.map((message) =>
      messageView(call.world, call.student, group, message),
    );
  });

  post('/api/chatGroup/setChatGroupSeenAndClicked', chat, (call) => {
    const group = own(call, call.body.chatGroupId);
    group.unreadStudentIds = group.unreadStudentIds.filter((studentId) => studentId !== call.student.id);
    group.unlistedStudentIds = group.unlistedStudentIds.filter((studentId) => studentId !== call.student.id);
  });

  post('/api/chatGroup/addChatGroupParticipants', change, (call) => {
    const group = own(call, call.body.chatGroupId);
    if (!group.isNamed) throw forbidden();
    const added = idsOf(call.body.chatGroupParticipants).map((studentId) => call.world.students.get(studentId).id);
    const studentIds = [...new Set([...group.studentIds, ...added])];
    if (studentIds.length > LIMIT) throw badRequest('PARTICIPANTS');
    group.studentIds = studentIds;
    return chatGroupView(call.world, call.student, group);
  });

  remove('/api/chatGroup/deleteChatGroupParticipants', change, (call) => {
    const group = own(call, call.body.chatGroupId);
    const gone = idsOf(call.body.chatGroupParticipants);
    if (!group.isNamed && gone.some((studentId) => studentId !== call.student.id)) throw forbidden();
    group.studentIds = group.studentIds.filter((studentId) => !gone.includes(studentId));
    return chatGroupView(call.world, call.student, group);
  });

  post('/api/chatMessage/create', newMessage, (call) => {
    const { content, chatGroup, chatMessageHash: hash } = call.body;
    if (!content) throw badRequest('EMPTY');
    const group = own(call, chatGroup.chatGroupId);
    // Sent again after its answer was lost, it is still the same message.
    const known = group.messages.find((message) => hash && message.hash === hash);
    const message = known ?? call.world.chat.write(group, call.student.id, { content, hash });
    if (!known) deliver(call, group, message);
    return messageView(call.world, call.student, group, message);
  });

  upload('/api/chatMessage/create2', async (call) => {
    const group = own(call, call.body.text('chatGroupId'));
    const [file] = call.body.files('file');
    if (!file) throw badRequest('FILE');
    const attachmentUrl = await call.world.uploads.keep(file);
    const message = call.world.chat.write(group, call.student.id, {
      content: call.body.text('content'),
      attachmentUrl,
    });
    deliver(call, group, message);
    return messageView(call.world, call.student, group, message);
  });

  post('/api/chatMessage/isTyping', v.object({ chatGroup: chat }), (call) => {
    const group = own(call, call.body.chatGroup.chatGroupId);
    const typingStudent = studentSummary(call.world, call.student, call.student.id);
    for (const studentId of othersIn(call, group)) {
      call.notify(studentId, MESSAGES, { type: 'typing', chatGroupId: group.id, typingStudent });
    }
  });
}
