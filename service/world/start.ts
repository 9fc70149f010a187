import { inDays, minutesAgo } from './time';
import type { World } from './world';

const REMARKS = ['Vad kul! Jag är gärna med.', 'Hur anmäler man sig?', 'Så fint!', 'Grattis, bra kämpat!'];

/** What the ready-made people have done with each other before anybody signs in. */
export function fillWorld(world: World) {
  const { students, friendships, givenTraits, members, companyInterests, subscriptions, posts } = world;

  for (const { id } of students.slice(0, 30)) {
    for (const friendId of [(id % 30) + 1, ((id + 6) % 30) + 1]) {
      if (!world.friendship(id, friendId)) friendships.push({ requesterId: id, friendId, approved: true });
    }
    const clubId = (id % 5) + 1;
    members.push({
      id,
      studentId: id,
      clubId,
      status: 'MEMBER',
      approvedDate: inDays(-90, 12),
      expireDate: inDays(90, 12),
    });
    world.mark(world.follows, id, { entityType: 'ZEL_CLUB', entityId: clubId });
    world.mark(world.follows, id, { entityType: 'ZEL_EVENT', entityId: (id % 8) + 1 });
    companyInterests.push({ studentId: id, companyId: (id % 6) + 1, following: true, genuineInterest: id % 2 === 0 });
  }
  friendships.push({ requesterId: 33, friendId: 1, approved: false });

  for (const { requesterId, friendId } of friendships.slice(0, 24)) {
    givenTraits.push({
      giverId: friendId,
      receiverId: requesterId,
      characteristicIds: [23 + (friendId % 4), 27 + (requesterId % 6)],
    });
  }

  // Somebody whose account cannot be deleted before the subscription has ended.
  subscriptions.push({
    id: 1,
    studentId: 3,
    title: 'Strömma Student',
    price: 59,
    status: 'ACTIVE',
    validTo: inDays(20, 12),
  });

  posts.slice(0, 90).forEach(({ kind, id }, index) => {
    const target = { entityType: kind, entityId: id };
    const ago = (minutes: number) => minutesAgo(Math.max(1, index * 37 - minutes));
    for (let count = (index * 3) % 8; count > 0; count--)
      world.mark(world.likes, ((index + count * 5) % 39) + 1, target);
    if (index % 2) return;
    const comment = world.comment(((index * 3) % 38) + 2, target, REMARKS[index % 4], ago(5));
    if (index % 6) return;
    world.comment(4, { entityType: 'COMMENT', entityId: comment.id }, 'Skriv till mig så ordnar vi det.', ago(12));
    world.comment(((index * 5) % 38) + 2, target, REMARKS[(index / 6) % 4], ago(20));
  });
}
