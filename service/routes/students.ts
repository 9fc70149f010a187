import { type Call, page } from '../http';
import type { Router } from '../router';
import { relatedStudentIds, studentView } from '../views/students';
import { studentSummaries, studentSummary } from '../views/summaries';
import { characteristics, counties, hobbies, metadata } from '../world/lists';

export function studentRoutes({ open, get }: Router) {
  get('/api/characteristic/getAll', () => characteristics);
  // The first screen asks for these before anybody has signed in.
  open('GET', '/api/hobby/getAll', () => hobbies);
  get('/api/metadata/getAll', () => metadata);
  get('/api/county/getAll', () => counties);

  get('/api/student/current', ({ world, student }) => studentView(world, student, student));
  get('/api/student/current/minimal', ({ student: { id, studentStatus } }) => ({ id, studentId: id, studentStatus }));
  get('/api/student/getRelatedStudents', ({ world, student, query }) =>
    page(studentSummaries(world, student, relatedStudentIds(world, student)), query),
  );

  get('/api/student/:id(^\\d+$)', ({ world, student, params }) => {
    const visited = world.student(params.id);
    if (visited !== student) visited.visitorIds = [...new Set([student.id, ...visited.visitorIds])].slice(0, 12);
    return studentView(world, student, visited);
  });

  const idOf = ({ student, params }: Call) => (params.id === 'current' ? student.id : Number(params.id));

  get('/api/student/:id/getApprovedBuddies', (call: Call) => {
    const { world, student, query } = call;
    const id = idOf(call);
    const friendships = world.friendships.filter(
      ({ requesterId, friendId, approved }) => approved && (requesterId === id || friendId === id),
    );
    const { content, ...rest } = page(friendships, query);
    return {
      ...rest,
      content: content.map(({ requesterId, friendId }) => ({
        friend: studentSummary(world, student, friendId),
        requester: studentSummary(world, student, requesterId),
      })),
    };
  });

  get('/api/student/:id/getCharacteristicGivers', (call: Call) => {
    const { world, student, query } = call;
    const ids = world.givers(idOf(call)).map(({ giverId }) => giverId);
    return page(studentSummaries(world, student, ids), query);
  });
}
