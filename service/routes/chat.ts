import * as v from 'valibot';
import { badRequest } from '../errors';
import { type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id, nothing, text } from '../schemas';
import { studentSummary } from '../views/summaries';
import type { ChatGroup } from '../world/chat';
import type { Student } from '../world/students';
import { serverTime } from '../world/time';
import type { World } from '../world/world';

function chatGroupView(world: World, viewer: Student, { id, name, isNamed, studentIds, updated }: ChatGroup) {
  const other = studentSummary(world, viewer, studentIds.find((studentId) => studentId !== viewer.id) ?? viewer.id);
  return {
    id,
    chatGroupId: id,
    name: name || other?.fullName,
    multiChat: isNamed ? 1 : 0,
    chatGroupParticipants: studentIds.map((studentId) => ({
      id: id * 1000 + studentId,
      student: studentSummary(world, viewer, studentId),
    })),
    updated,
    seen: true,
    clicked: true,
  };
}

const groupsOf = (world: World, { id }: Student) =>
  world.chat.groups.filter(({ studentIds }) => studentIds.includes(id));

const newGroup = v.object({
  chatGroupParticipants: v.array(v.object({ student: v.object({ studentId: id }) })),
  name: v.optional(text, ''),
  multiChat: v.optional(v.number()),
});

/** Chat groups can be opened; messages are still to come. */
export function chatRoutes({ get, post }: Router) {
  post('/api/chatGroup/create', newGroup, ({ world, student, body }) => {
    const others = body.chatGroupParticipants.map((entry) => world.students.get(entry.student.studentId).id);
    const studentIds = [...new Set([student.id, ...others])];
    if (studentIds.length < 2) throw badRequest('PARTICIPANTS');
    const isNamed = Boolean(body.multiChat);
    const known = groupsOf(world, student).find(
      (group) => !group.isNamed && group.studentIds.every((id) => studentIds.includes(id)),
    );
    if (known && !isNamed && studentIds.length === 2) return chatGroupView(world, student, known);
    const group = { id: world.nextId(), name: body.name, isNamed, studentIds, updated: serverTime() };
    world.chat.groups.unshift(group);
    return chatGroupView(world, student, group);
  });
  get('/api/chatGroup/currentPage', ({ world, student, query }) =>
    page(
      groupsOf(world, student).map((group) => chatGroupView(world, student, group)),
      query,
    ),
  );
  const own = ({ world, student, params }: Call) => findById(groupsOf(world, student), params.id);
  get('/api/chatGroup/:id', (call: Call) => chatGroupView(call.world, call.student, own(call)));
  get('/api/chatGroup/:id/messages', (call: Call) => {
    own(call);
    return [];
  });
  post('/api/chatGroup/setChatGroupSeenAndClicked', nothing, () => undefined);

  get('/api/status/app/v3/poll', () => ({ chatgroupIdsNotSeen: [], studentZelNotificationIdsNotSeen: [] }));
  get('/api/zelNotification/get', ({ query }) => page([], query));
}
