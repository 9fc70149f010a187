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
    const old = { sv: 'gillar ditt inlägg', en: 'likes your post' };
    for (let index = 0; index < 30; index++) {
      const opens = { screen: 'Profile', params: { userId: index + 2 } };
      this.tell(1, index + 2, { text: old, opens }, minutesAgo(600 + index * 700)).seen = true;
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
    if (studentId !== byStudentId) this.all.push(entry);
    return entry;
  }
}
