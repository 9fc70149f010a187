import { Area } from './area';
import { minutesAgo, serverTime } from './time';

export interface ChatMessage {
  id: number;
  studentId: number;
  content: string;
  attachmentUrl?: string;
  /** The id that the writer's phone gave it. */
  hash?: string;
  created: string;
}

export interface ChatGroup {
  id: number;
  name: string;
  isNamed: boolean;
  studentIds: number[];
  /** Newest first. */
  messages: ChatMessage[];
  updated: string;
  /** Who has not opened the chat since its latest message. */
  unreadStudentIds: number[];
  /** Who has not even seen it in the list of chats. */
  unlistedStudentIds: number[];
}

const LINES = [
  'Hej! Hur gick tentan?',
  'Bättre än väntat, tack.',
  'Jag hann med alla frågor i alla fall.',
  'Ska vi ta en fika på torsdag?',
  'Klockan tre på kaféet vid biblioteket?',
  'Perfekt, vi ses där.',
  'Glöm inte anteckningarna från förra föreläsningen.',
  'De ligger på www.example.com/anteckningar',
];

export class Chat extends Area {
  groups: ChatGroup[] = [];

  override fill() {
    this.talk(this.open([1, 5]), 500, 60 * 24);
    this.talk(this.open([1, 4, 7, 9], 'Innebandy på onsdagar'), 30, 60 * 5);
    const latest = this.open([1, 2]);
    this.talk(latest, 6, 8);
    latest.unreadStudentIds = [1];
    latest.unlistedStudentIds = [1];
  }

  /** Everybody in turn, the last message so many minutes ago. */
  private talk(group: ChatGroup, count: number, ago: number) {
    group.messages = Array.from({ length: count }, (_, index) => ({
      id: this.world.nextId(),
      studentId: group.studentIds[Math.floor((count - index) / 2) % group.studentIds.length],
      content: LINES[(count - index - 1) % LINES.length],
      created: minutesAgo(ago + index * 9 + Math.floor(index / 12) * 60),
    }));
    group.updated = group.messages[0].created;
  }

  groupsOf = (studentId: number) =>
    this.groups
      .filter(({ studentIds }) => studentIds.includes(studentId))
      .sort((a, b) => b.updated.localeCompare(a.updated));

  open(studentIds: number[], name = '') {
    const group: ChatGroup = {
      id: this.world.nextId(),
      name,
      isNamed: name !== '',
      studentIds,
      messages: [],
      updated: serverTime(),
      unreadStudentIds: [],
      unlistedStudentIds: [],
    };
    this.groups.push(group);
    return group;
  }

  write(group: ChatGroup, studentId: number, message: Pick<ChatMessage, 'content' | 'hash' | 'attachmentUrl'>) {
    const written = { id: this.world.nextId(), studentId, created: serverTime(), ...message };
    group.messages.unshift(written);
    group.updated = written.created;
    const others = group.studentIds.filter((id) => id !== studentId);
    group.unreadStudentIds = others;
    group.unlistedStudentIds = [...new Set([...group.unlistedStudentIds, ...others])];
    return written;
  }
}
