import { Area } from './area';
import { inDays } from './time';

export interface Member {
  id: number;
  studentId: number;
  clubId: number;
  status: string;
  approvedDate: string;
  expireDate: string;
}

/** Who belongs to which club. */
export class Memberships extends Area {
  members: Member[] = [];
  /** Each with whether it has been used. */
  activationCodes = new Map([
    ['ZEL123', false],
    ['ZEL456', false],
    ['USED99', true],
  ]);

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      this.members.push({
        id,
        studentId: id,
        clubId: (id % 5) + 1,
        status: 'MEMBER',
        approvedDate: inDays(-90, 12),
        expireDate: inDays(90, 12),
      });
    }
  }

  of = (studentId: number) => this.members.filter((member) => member.studentId === studentId);

  isMember = (studentId: number, clubId: number | undefined) =>
    this.of(studentId).some((member) => member.clubId === clubId && member.status === 'MEMBER');
}
