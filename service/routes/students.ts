/*
 * Serves the fixed lists that the app offers as choices, and the views of students: oneself,
 * others, buddies and givers of characteristics. The visitor is passed on to the views and
 * summaries along with the student shown. Looking at another student's profile also changes data,
 * as it records the visit on the one visited.
 */
import { type Call, page } from '../http';
import type { Router } from '../router';
import { relatedStudentIds, studentView } from '../views/students';
import { studentSummaries, studentSummary } from '../views/summaries';
import { characteristics, counties, hobbies, metadata } from '../world/lists';

export function studentRoutes({ open, get }: Router) {
  get('/api/characteristic/getAll', () => characteristics);
  // The first screen asks for these before anybody has signed in.
  open.get('/api/hobby/getAll', () => hobbies);
  get('/api/metadata/getAll', () => metadata);
  get('/api/county/getAll', () => counties);

  get('/api/student/current', ({ world, student }) => studentView(world, student, student));
  // The same id under two names, without building the full view.
  get('/api/student/current/minimal', ({ student: { id, studentStatus } }) => ({ id, studentId: id, studentStatus }));
  get('/api/student/getRelatedStudents', ({ world, student, query }) =>
    page(studentSummaries(world, student, relatedStudentIds(world, student)), query),
  );

  get('/api/student/:id(^\\d+$)', ({ world, student, params }) => {
    const visited = world.students.get(params.id);
    // The latest visitor goes first. A Set keeps the first of equal values, so visitor 5 with [3,
    // 5, 8] gives [5, 3, 8], and the cut leaves at most twelve. Looking at oneself is not a visit;
    // the test compares objects, so it relies on get returning the same one that the call carries.
    if (visited !== student)
      visited.visitorStudentIds = [...new Set([student.id, ...visited.visitorStudentIds])].slice(0, 12);
    return studentView(world, student, visited);
  });

  // Lets the routes below take 'current' in place of a number.
  const idOf = ({ student, params }: Call) => (params.id === 'current' ? student.id : Number(params.id));

  get('/api/student/:id/getApprovedBuddies', (call) => {
    const { world, student, query } = call;
    const id = idOf(call);
    // A friendship is stored once, with either student as the requester, so both sides are
    // compared. Requests not yet approved are left out.
    const friendships = world.buddies.friendships.filter(
      ({ requesterStudentId, friendStudentId, approved }) =>
        approved && (requesterStudentId === id || friendStudentId === id),
    );
    // Paged first, so summaries are made for this page alone. Both students are sent, since the
    // one asked about may be on either side.
    const { content, ...rest } = page(friendships, query);
    return {
      ...rest,
      content: content.map(({ requesterStudentId, friendStudentId }) => ({
        friend: studentSummary(world, student, friendStudentId),
        requester: studentSummary(world, student, requesterStudentId),
      })),
    };
  });

  get('/api/student/:id/getCharacteristicGivers', (call) => {
    const { world, student, query } = call;
    // Each characteristic given leads to the student who gave it, in the order traitsGivenTo
    // returns them.
    const ids = world.buddies.traitsGivenTo(idOf(call)).map(({ giverStudentId }) => giverStudentId);
    return page(studentSummaries(world, student, ids), query);
  });
}
