import * as v from 'valibot';
import { conflict, forbidden, notFound } from '../errors';
import type { Router } from '../router';
import { id } from '../schemas';
import { isVerified, studentView } from '../views/students';

const other = v.object({ studentId: id });
const traits = v.pipe(v.array(v.object({ characteristicId: id })), v.maxLength(4));
const idsOf = (picked: v.InferOutput<typeof traits>) => picked.map(({ characteristicId }) => characteristicId);

export function buddyRoutes({ post, delete: remove }: Router) {
  post('/api/student/becomeBuddy', other, ({ world, student, body }) => {
    if (!isVerified(student)) throw forbidden();
    const { id: friendStudentId } = world.students.get(body.studentId);
    if (friendStudentId === student.id || world.buddies.friendship(student.id, friendStudentId))
      throw conflict('EXISTS');
    world.buddies.friendships.unshift({ requesterStudentId: student.id, friendStudentId, approved: false });
    world.notifications.tell(friendStudentId, student.id, {
      text: { sv: 'vill bli buddy med dig', en: 'wants to be your buddy' },
      opens: { screen: 'Profile', params: { userId: student.id } },
    });
  });

  post('/api/student/approveBuddy', other, ({ world, student, body }) => {
    const friendship = world.buddies.friendship(student.id, body.studentId);
    if (friendship?.friendStudentId !== student.id) throw notFound();
    if (friendship.approved) return;
    friendship.approved = true;
    world.notifications.tell(body.studentId, student.id, {
      text: { sv: 'är nu din buddy', en: 'is your buddy now' },
      opens: { screen: 'Profile', params: { userId: student.id } },
    });
  });

  // Also withdraws and declines a request.
  remove('/api/student/deleteBuddy', other, ({ world, student, body }) => {
    const friendship = world.buddies.friendship(student.id, body.studentId);
    world.buddies.friendships = world.buddies.friendships.filter((entry) => entry !== friendship);
  });

  post('/api/student/setCharacteristics', traits, ({ world, student, body }) => {
    student.characteristicIds = idsOf(body);
    return studentView(world, student, student);
  });

  post(
    '/api/student/addGivenCharacteristics',
    v.object({ toStudent: other, characteristics: v.pipe(traits, v.minLength(1)) }),
    ({ world, student, body }) => {
      const receiver = world.students.get(body.toStudent.studentId);
      if (!world.buddies.friendship(student.id, receiver.id)?.approved) throw forbidden();
      if (world.buddies.traitsGivenTo(receiver.id).some(({ giverStudentId }) => giverStudentId === student.id))
        throw conflict('EXISTS');
      const characteristicIds = idsOf(body.characteristics);
      world.buddies.givenTraits.unshift({
        giverStudentId: student.id,
        receiverStudentId: receiver.id,
        characteristicIds,
      });
      return studentView(world, student, receiver);
    },
  );
}
