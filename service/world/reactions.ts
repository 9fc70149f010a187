import { Area } from './area';
import { minutesAgo, serverTime } from './time';

/** What can be liked, commented on, followed or reported. Ids are unique within a type only. */
export interface Target {
  entityType: string;
  entityId: number;
}

export interface Comment extends Target {
  id: number;
  studentId: number;
  content: string;
  created: string;
}

/** Likes, follows and reports alike: one student's mark on one thing. */
export interface Mark extends Target {
  id: number;
  studentId: number;
}

const isOn =
  ({ entityType, entityId }: Target) =>
  (entry: Target) =>
    entry.entityType === entityType && entry.entityId === entityId;

const REMARKS = ['Vad kul! Jag är gärna med.', 'Hur anmäler man sig?', 'Så fint!', 'Grattis, bra kämpat!'];

/** What people do with posts, clubs and events: like, follow, report, comment. */
export class Reactions extends Area {
  comments: Comment[] = [];
  likes: Mark[] = [];
  follows: Mark[] = [];
  reports: Mark[] = [];

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      this.mark(this.follows, id, { entityType: 'ZEL_CLUB', entityId: (id % 5) + 1 });
      this.mark(this.follows, id, { entityType: 'ZEL_EVENT', entityId: (id % 8) + 1 });
    }
    this.world.posts.all.slice(0, 90).forEach(({ kind, id }, index) => {
      const target = { entityType: kind, entityId: id };
      const ago = (minutes: number) => minutesAgo(Math.max(1, index * 37 - minutes));
      for (let count = (index * 3) % 8; count > 0; count--)
        this.mark(this.likes, ((index + count * 5) % 39) + 1, target);
      if (index % 2) return;
      const comment = this.comment(((index * 3) % 38) + 2, target, REMARKS[index % 4], ago(5));
      if (index % 6) return;
      this.comment(4, { entityType: 'COMMENT', entityId: comment.id }, 'Skriv till mig så ordnar vi det.', ago(12));
      this.comment(((index * 5 + 9) % 38) + 2, target, REMARKS[(index + 1) % 4], ago(20));
    });
  }

  marksOn = (marks: Mark[], target: Target) => marks.filter(isOn(target));

  hasMark = (marks: Mark[], studentId: number, target: Target) =>
    this.marksOn(marks, target).some((mark) => mark.studentId === studentId);

  /** Safe to repeat; says whether it was new. */
  mark(marks: Mark[], studentId: number, { entityType, entityId }: Target) {
    if (this.hasMark(marks, studentId, { entityType, entityId })) return false;
    marks.unshift({ id: this.world.nextId(), studentId, entityType, entityId });
    return true;
  }

  commentsOn = (target: Target) => this.comments.filter(isOn(target));

  comment(studentId: number, { entityType, entityId }: Target, content: string, created = serverTime()) {
    const comment = { id: this.world.nextId(), studentId, entityType, entityId, content, created };
    this.comments.unshift(comment);
    return comment;
  }
}
