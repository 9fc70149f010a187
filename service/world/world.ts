import { randomBytes } from 'node:crypto';
import { notFound } from '../errors';
import { createClubs, createCompanies, createEvents } from './campus';
import { createCourses } from './lists';
import { createPeople, newStudent } from './people';
import { createBoards, createPosts } from './posts';
import { fillWorld } from './start';
import { serverTime } from './time';
import type {
  ChatGroup,
  Comment,
  CompanyInterest,
  Friendship,
  GivenTraits,
  LinkToken,
  Mail,
  Mark,
  Member,
  PostKind,
  Rating,
  Student,
  Subscription,
  Target,
} from './types';

const isOn =
  ({ entityType, entityId }: Target) =>
  (entry: Target) =>
    entry.entityType === entityType && entry.entityId === Number(entityId);

/** All that the service knows. What the app is shown of it, `views/` works out for whoever asks. */
export class World {
  students = createPeople();
  friendships: Friendship[] = [];
  givenTraits: GivenTraits[] = [];
  courses = createCourses();
  ratings: Rating[] = [];

  clubs = createClubs();
  events = createEvents();
  members: Member[] = [];
  companies = createCompanies();
  companyInterests: CompanyInterest[] = [];
  subscriptions: Subscription[] = [];

  boards = createBoards();
  posts = createPosts(this.boards);
  comments: Comment[] = [];
  likes: Mark[] = [];
  follows: Mark[] = [];
  reports: Mark[] = [];
  chatGroups: ChatGroup[] = [];

  mails: Mail[] = [];
  links = new Map<string, LinkToken>();
  /** Bearer tokens and whose they are. */
  tokens = new Map<string, number>();
  /** Each with whether it has been used. */
  activationCodes = new Map([
    ['ZEL123', false],
    ['ZEL456', false],
    ['USED99', true],
  ]);
  /** Addresses that belong to accounts which are not students'. */
  employerEmails = ['rekrytering@norrsken.example'];
  uploads = new Map<string, { type: string; bytes: Buffer }>();
  private lastId = 100_000;

  constructor() {
    fillWorld(this);
  }

  nextId = () => ++this.lastId;

  async keepUpload(file: File) {
    const address = `/media/upload/${this.nextId()}`;
    this.uploads.set(address, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
    return address;
  }

  // Accounts

  newToken({ id }: Student) {
    const token = randomBytes(24).toString('hex');
    this.tokens.set(token, id);
    return token;
  }

  findStudent = (id: number | undefined) => this.students.find((student) => student.id === id);
  findByToken = (token: string) => this.findStudent(this.tokens.get(token));
  findByEmail = (email: string) => this.students.find((student) => student.email === email.trim().toLowerCase());

  student(id: unknown) {
    const student = this.findStudent(Number(id));
    if (!student) throw notFound();
    return student;
  }

  addStudent(email: string, provider: string) {
    const student = newStudent(this.nextId(), email.trim().toLowerCase(), provider);
    this.students.push(student);
    return student;
  }

  removeStudent({ id }: Student) {
    const isOther = (entry: { studentId?: number }) => entry.studentId !== id;
    this.students = this.students.filter((student) => student.id !== id);
    this.friendships = this.friendships.filter(({ requesterId, friendId }) => requesterId !== id && friendId !== id);
    this.givenTraits = this.givenTraits.filter(({ giverId, receiverId }) => giverId !== id && receiverId !== id);
    this.posts = this.posts.filter(isOther);
    this.boards = this.boards.filter(isOther);
    this.comments = this.comments.filter(isOther);
    this.likes = this.likes.filter(isOther);
    this.follows = this.follows.filter(isOther);
    this.reports = this.reports.filter(isOther);
    this.members = this.members.filter(isOther);
    this.ratings = this.ratings.filter(isOther);
    this.companyInterests = this.companyInterests.filter(isOther);
    for (const club of this.clubs) club.users = club.users.filter(isOther);
    for (const [token, owner] of this.tokens) if (owner === id) this.tokens.delete(token);
  }

  sendLink(email: string, use: LinkToken['use'], origin: string) {
    const token = randomBytes(16).toString('hex');
    this.links.set(token, { email: email.trim().toLowerCase(), use });
    const path = ['UseMagicLink', use, email.trim(), token].map(encodeURIComponent).join('/');
    this.mails.unshift({
      to: email.trim(),
      subject: use === 'login' ? 'Logga in på Zeltora' : 'Skapa ditt konto på Zeltora',
      link: `${origin}/?link=${encodeURIComponent(`zeltora://${path}`)}`,
      sent: serverTime(),
    });
  }

  // Buddies and traits

  friendship = (a: number, b: number) =>
    this.friendships.find(
      ({ requesterId, friendId }) => (requesterId === a && friendId === b) || (requesterId === b && friendId === a),
    );

  buddyIds = (id: number) =>
    this.friendships
      .filter(({ requesterId, friendId, approved }) => approved && (requesterId === id || friendId === id))
      .map(({ requesterId, friendId }) => (requesterId === id ? friendId : requesterId));

  givers = (id: number) => this.givenTraits.filter(({ receiverId }) => receiverId === id);

  // Posts, and what people do with them

  post(id: unknown, kind: PostKind) {
    const post = this.posts.find((entry) => entry.id === Number(id) && entry.kind === kind);
    if (!post) throw notFound();
    return post;
  }

  boardsOf = (studentId: number) =>
    this.boards.filter((board) => board.studentId === studentId).sort((a, b) => a.position - b.position);

  marksOn = (marks: Mark[], target: Target) => marks.filter(isOn(target));

  hasMark = (marks: Mark[], studentId: number, target: Target) =>
    this.marksOn(marks, target).some((mark) => mark.studentId === studentId);

  /** Safe to repeat. */
  mark(marks: Mark[], studentId: number, { entityType, entityId }: Target) {
    if (this.hasMark(marks, studentId, { entityType, entityId })) return;
    marks.unshift({ id: this.nextId(), studentId, entityType, entityId: Number(entityId) });
  }

  commentsOn = (target: Target) => this.comments.filter(isOn(target));

  comment(studentId: number, { entityType, entityId }: Target, content: string, created = serverTime()) {
    const comment = { id: this.nextId(), studentId, entityType, entityId: Number(entityId), content, created };
    this.comments.unshift(comment);
    return comment;
  }

  // Clubs

  runsClub = (studentId: number, clubId: number | undefined) =>
    this.clubs.some(({ id, users }) => id === clubId && users.some((user) => user.studentId === studentId));

  isMember = (studentId: number, clubId: number | undefined) =>
    this.members.some(
      (member) => member.studentId === studentId && member.clubId === clubId && member.status === 'MEMBER',
    );

  /** A members-only club's posts are for its members and those who run it. */
  maySeeClub = (studentId: number, clubId: number | undefined) =>
    !this.clubs.find(({ id }) => id === clubId)?.membersExclusive ||
    this.runsClub(studentId, clubId) ||
    this.isMember(studentId, clubId);
}
