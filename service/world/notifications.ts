/*
 * Keeps what students are told about each other's doings, in one list for all receivers. News
 * enters through tell, which stamps it and stores it as unseen, and is read back per receiver
 * through of. The sample data goes the same way, and needs the posts to be there first, because it
 * looks up one of them.
 */
import { Area } from './area';
import { minutesAgo, serverTime } from './time';

/** What one student hears of what another did. */
export interface Notification {
  id: number;
  studentId: number;
  byStudentId?: number;
  /** In both languages: the receiver's own is shown. */
  text: { sv: string; en: string };
  /** The screen of the app that tells more. */
  opens?: { screen: string; params: object };
  picture?: string;
  created: string;
  seen: boolean;
}

type News = Pick<Notification, 'text' | 'opens' | 'picture'>;

export class Notifications extends Area {
  all: Notification[] = [];

  override fill() {
    const { posts, reactions } = this.world;
    const post = posts.all.findLast(
      ({ kind, studentId, clubId }) => kind === 'STUDENT_POST' && studentId === 1 && !clubId,
    );
    const target = { entityType: 'STUDENT_POST', entityId: post?.id ?? 0 };
    const old = { sv: 'gillar ditt inlägg', en: 'likes your post' };
    // Students 2 to 31 like the post, the first 600 minutes ago and the last 600 + 29 * 350 =
    // 10750.
    for (let index = 0; index < 30; index++) {
      reactions.mark(reactions.likes, index + 2, target);
      const opens = { screen: 'PostScreen', params: target };
      // Works because tell returns the very object that it stored.
      this.tell(1, index + 2, { text: old, opens }, minutesAgo(600 + index * 350)).seen = true;
    }
    const text = { sv: 'vill bli buddy med dig', en: 'wants to be your buddy' };
    this.tell(1, 33, { text, opens: { screen: 'Profile', params: { userId: 33 } } }, minutesAgo(55));
  }

  /** Newest first. */
  of = (studentId: number) =>
    this.all
      .filter((entry) => entry.studentId === studentId)
      .sort((a, b) => b.created.localeCompare(a.created) || b.id - a.id);

  tell(studentId: number, byStudentId: number | undefined, news: News, created = serverTime()) {
    const entry = { id: this.world.nextId(), studentId, byStudentId, ...news, created, seen: false };
    // Nobody hears of their own doings, yet the caller still gets an entry back.
    if (studentId !== byStudentId) this.all.push(entry);
    return entry;
  }
}
