import { Area } from './area';

export interface Friendship {
  /** Who asked. */
  requesterStudentId: number;
  friendStudentId: number;
  approved: boolean;
}

export interface GivenTraits {
  giverStudentId: number;
  receiverStudentId: number;
  characteristicIds: number[];
}

/** Who knows whom, and what they say of each other. */
export class Buddies extends Area {
  friendships: Friendship[] = [];
  givenTraits: GivenTraits[] = [];

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      for (const friendStudentId of [(id % 30) + 1, ((id + 6) % 30) + 1]) {
        if (!this.friendship(id, friendStudentId))
          this.friendships.push({ requesterStudentId: id, friendStudentId, approved: true });
      }
    }
    this.friendships.push({ requesterStudentId: 33, friendStudentId: 1, approved: false });
    for (const { requesterStudentId, friendStudentId } of this.friendships.slice(0, 24)) {
      this.givenTraits.push({
        giverStudentId: friendStudentId,
        receiverStudentId: requesterStudentId,
        characteristicIds: [23 + (friendStudentId % 4), 27 + (requesterStudentId % 6)],
      });
    }
  }

  friendshipsOf = (id: number) =>
    this.friendships.filter(
      ({ requesterStudentId, friendStudentId }) => requesterStudentId === id || friendStudentId === id,
    );

  friendship = (a: number, b: number) =>
    this.friendshipsOf(a).find(({ requesterStudentId, friendStudentId }) =>
      requesterStudentId === a ? friendStudentId === b : requesterStudentId === b,
    );

  idsOf = (id: number) =>
    this.friendshipsOf(id)
      .filter(({ approved }) => approved)
      .map(({ requesterStudentId, friendStudentId }) =>
        requesterStudentId === id ? friendStudentId : requesterStudentId,
      );

  traitsGivenTo = (id: number) => this.givenTraits.filter(({ receiverStudentId }) => receiverStudentId === id);
}
