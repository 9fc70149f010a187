import { badRequest, conflict, forbidden, notFound } from '../errors';
import type { Call } from '../http';
import type { Router } from '../router';
import { isVerified, studentView } from '../views/students';

interface Other {
  studentId: number;
}

type Traits = { characteristicId: number }[];

const MOST_TRAITS = 4;

function traitIds(traits: Traits) {
  if (traits.length === 0 || traits.length > MOST_TRAITS) throw badRequest('CHARACTERISTICS');
  return traits.map(({ characteristicId }) => Number(characteristicId));
}

export function buddyRoutes({ post, delete: remove }: Router) {
  post('/api/student/becomeBuddy', ({ world, student, body }: Call<Other>) => {
    if (!isVerified(student)) throw forbidden();
    const other = world.student(body.studentId);
    if (other === student || world.friendship(student.id, other.id)) throw conflict('EXISTS');
    world.friendships.unshift({ requesterId: student.id, friendId: other.id, approved: false });
  });

  post('/api/student/approveBuddy', ({ world, student, body }: Call<Other>) => {
    const friendship = world.friendship(student.id, Number(body.studentId));
    if (friendship?.friendId !== student.id) throw notFound();
    friendship.approved = true;
  });

  // Also withdraws and declines a request.
  remove('/api/student/deleteBuddy', ({ world, student, body }: Call<Other>) => {
    const friendship = world.friendship(student.id, Number(body.studentId));
    world.friendships = world.friendships.filter((entry) => entry !== friendship);
  });

  post('/api/student/setCharacteristics', ({ world, student, body }: Call<Traits>) => {
    student.characteristicIds = traitIds(body);
    return studentView(world, student, student);
  });

  post(
    '/api/student/addGivenCharacteristics',
    ({ world, student, body }: Call<{ toStudent: Other; characteristics: Traits }>) => {
      const receiver = world.student(body.toStudent.studentId);
      if (!world.friendship(student.id, receiver.id)?.approved) throw forbidden();
      if (world.givers(receiver.id).some(({ giverId }) => giverId === student.id)) throw conflict('EXISTS');
      const characteristicIds = traitIds(body.characteristics);
      world.givenTraits.unshift({ giverId: student.id, receiverId: receiver.id, characteristicIds });
      return studentView(world, student, receiver);
    },
  );
}
