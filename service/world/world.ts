import { randomBytes } from 'node:crypto';
import { Refusal, serverTime } from '../http';
import { clubs } from './clubs';
import { characteristics, courses, hobbies, institutions, programs } from './lists';
import { createPeople, newStudent } from './people';
import { type Board, type Comment, companies, createPosts, type Mark, type Post } from './posts';
import type { Friendship, GivenTraits, LinkToken, Mail, Student } from './types';

const summarise = ({ id, firstName, lastName, pictureUrl }: Student) => ({
  id,
  studentId: id,
  firstName,
  lastName,
  fullName: `${firstName} ${lastName}`.trim(),
  pictureUrl,
  userType: 'STUDENT',
});

const sized = (address: string) => ({ small: address, medium: address, large: address, default: address });

/** All that the service knows. Counts, relations and flags are worked out for whoever asks. */
export class World {
  students = createPeople();
  friendships: Friendship[] = [];
  givenTraits: GivenTraits[] = [{ giverId: 2, receiverId: 1, characteristicIds: [23, 25] }];
  comments: Comment[] = [];
  likes: Mark[] = [];
  follows: Mark[] = [];
  reports: Mark[] = [];
  posts: Post[];
  boards: Board[];
  mails: Mail[] = [];
  links = new Map<string, LinkToken>();
  tokens = new Map<string, number>();
  activationCodes = new Map([
    ['ZEL123', false],
    ['USED99', true],
  ]);
  uploads = new Map<string, { type: string; bytes: Buffer }>();
  private lastId = 100_000;

  constructor() {
    const { posts, boards } = createPosts();
    this.posts = posts;
    this.boards = boards;
    for (const { id } of this.students.slice(0, 30)) {
      for (const other of [(id % 30) + 1, ((id + 6) % 30) + 1]) {
        if (!this.friendship(id, other)) this.friendships.push({ requesterId: id, friendId: other, approved: true });
      }
    }
    this.friendships.push({ requesterId: 33, friendId: 1, approved: false });
    for (const post of posts.slice(0, 60)) {
      const target = { entityType: post.kind, entityId: post.id };
      for (let count = post.id % 5; count > 0; count--) this.mark(this.likes, count * 3 + 2, target);
      if (post.id % 2) this.comment(((post.id * 3) % 38) + 2, target, 'Vad kul! Jag är gärna med.');
      if (post.id % 6 === 1) {
        const { id } = this.comment(((post.id * 5) % 38) + 2, target, 'Hur anmäler man sig?');
        this.comment(4, { entityType: 'COMMENT', entityId: id }, 'Skriv till mig så ordnar vi det.');
      }
    }
  }

  nextId = () => ++this.lastId;

  keepUpload(type: string, bytes: Buffer) {
    const address = `/media/upload/${this.nextId()}`;
    this.uploads.set(address, { type, bytes });
    return address;
  }

  // Accounts

  newToken(student: Student) {
    const token = randomBytes(24).toString('hex');
    this.tokens.set(token, student.id);
    return token;
  }

  studentByToken = (token: string) => this.findStudent(this.tokens.get(token));
  findStudent = (id: number | undefined) => this.students.find((student) => student.id === Number(id));
  findByEmail = (email: string) => this.students.find((student) => student.email === email.trim().toLowerCase());

  student(id: string | number) {
    const student = this.findStudent(Number(id));
    if (!student) throw new Refusal(404, 'NOT_FOUND');
    return student;
  }

  addStudent(email: string, provider: string) {
    const student = newStudent(this.nextId(), email.trim().toLowerCase(), provider);
    student.pictureUrl = '/media/student/0.svg';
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

  relation(viewer: Student, id: number) {
    const friendship = this.friendship(viewer.id, id);
    if (!friendship) return 'NOT_BUDDY';
    if (friendship.approved) return 'BUDDY';
    return friendship.requesterId === viewer.id ? 'PENDING_REQUEST' : 'PENDING_RESPONSE';
  }

  buddyIds = (id: number) =>
    this.friendships
      .filter(({ requesterId, friendId, approved }) => approved && (requesterId === id || friendId === id))
      .map(({ requesterId, friendId }) => (requesterId === id ? friendId : requesterId));

  small(viewer: Student, id: number) {
    const student = this.findStudent(id);
    if (!student) return null;
    const theirs = new Set(this.buddyIds(id));
    return {
      ...summarise(student),
      active: id % 3 === 0,
      buddyRelation: this.relation(viewer, id),
      numberOfCommonBuddies: this.buddyIds(viewer.id).filter((buddy) => theirs.has(buddy)).length,
      primaryInstitution: institutions.find((institution) => institution.id === student.institutionId),
    };
  }

  smalls = (viewer: Student, ids: number[]) =>
    ids.map((id) => this.small(viewer, id)).filter((entry) => entry !== null);

  relatedIds = (student: Student) =>
    this.students
      .filter(({ id, firstName }) => id !== student.id && firstName && !this.friendship(student.id, id))
      .sort(
        (a, b) =>
          Number(b.institutionId === student.institutionId) - Number(a.institutionId === student.institutionId) ||
          a.id - b.id,
      )
      .map(({ id }) => id);

  givers = (id: number) => this.givenTraits.filter(({ receiverId }) => receiverId === id);

  full(viewer: Student, student: Student) {
    const { id, info } = student;
    const given = this.givers(id).flatMap(({ characteristicIds }) => characteristicIds);
    const traits = (ids: number[]) => characteristics.filter((characteristic) => ids.includes(characteristic.id));
    const boards = this.boardsOf(id).map((board) => this.board(viewer, board));
    return {
      ...info,
      ...this.small(viewer, id),
      email: student.email,
      studentStatus: student.studentStatus,
      numberOfBuddies: this.buddyIds(id).length,
      notApprovedBuddiesResponses: this.friendships
        .filter(({ friendId, approved }) => friendId === id && !approved)
        .map(({ requesterId }) => ({ friend: this.small(viewer, id), requester: this.small(viewer, requesterId) })),
      relatedHobbyStudents: this.smalls(
        viewer,
        this.students
          .filter((other) => other.id !== id && other.hobbyIds.some((hobby) => student.hobbyIds.includes(hobby)))
          .slice(0, 10)
          .map((other) => other.id),
      ),
      studentVisits: this.smalls(viewer, student.visitorIds).map((visitor) => ({ visitor })),
      studentHobbies: student.hobbyIds.map((hobbyId) => hobbies.find((hobby) => hobby.hobbyId === hobbyId)),
      characteristics: traits(student.characteristicIds),
      topGivenCharacteristics: traits(given)
        .map((characteristic) => {
          const count = given.filter((trait) => trait === characteristic.id).length;
          return { characteristic, count, percentage: count / this.givers(id).length };
        })
        .sort((a, b) => b.count - a.count),
      characteristicGivers: this.smalls(
        viewer,
        this.givers(id).map(({ giverId }) => giverId),
      ),
      numberOfCharacteristicGivers: this.givers(id).length,
      loggedInHasGivenCharacteristic: this.givers(id).some(({ giverId }) => giverId === viewer.id),
      inspirationCollections: boards,
      numberOfInspirations: boards.reduce((sum, board) => sum + board.inspirations.length, 0),
      workExperiences: student.workExperiences,
      studentCourses: student.courses.map(({ courseId, ...flags }) => ({
        ...flags,
        course: courses.find((course) => course.id === courseId),
      })),
      institutions: institutions
        .filter((institution) => institution.id === student.institutionId)
        .map((institution) => ({ ...institution, institutionId: institution.id })),
      expectedExam: student.expectedExam,
      program: student.program,
      zelProgram: programs.find((program) => program.id === student.zelProgramId),
      allowedToChangeRestrictedFields: student.allowedToChangeRestrictedFields,
      hasChangedRestrictedFields: !student.allowedToChangeRestrictedFields,
      zelCoins: 40 + this.buddyIds(id).length * 10 + this.givers(id).length * 15,
      zelCloudNames: [],
      takenTours: student.takenTours,
      inviteCodes: [],
    };
  }

  // Marks, comments and posts

  hasMark = (marks: Mark[], studentId: number, { entityType, entityId }: Pick<Mark, 'entityType' | 'entityId'>) =>
    marks.some(
      (mark) => mark.studentId === studentId && mark.entityType === entityType && mark.entityId === Number(entityId),
    );

  mark(marks: Mark[], studentId: number, { entityType, entityId }: Pick<Mark, 'entityType' | 'entityId'>) {
    if (!this.hasMark(marks, studentId, { entityType, entityId })) {
      marks.unshift({ id: this.nextId(), studentId, entityType, entityId: Number(entityId) });
    }
  }

  marksOn = (marks: Mark[], { entityType, entityId }: Pick<Mark, 'entityType' | 'entityId'>) =>
    marks.filter((mark) => mark.entityType === entityType && mark.entityId === Number(entityId));

  comment(studentId: number, target: Pick<Comment, 'entityType' | 'entityId'>, content: string) {
    const comment = {
      id: this.nextId(),
      studentId,
      content,
      created: serverTime(),
      entityType: target.entityType,
      entityId: Number(target.entityId),
    };
    this.comments.unshift(comment);
    return comment;
  }

  commentsOn = ({ entityType, entityId }: Pick<Comment, 'entityType' | 'entityId'>) =>
    this.comments.filter((comment) => comment.entityType === entityType && comment.entityId === Number(entityId));

  private counts(viewer: Student, target: Pick<Mark, 'entityType' | 'entityId'>) {
    return {
      targetEntityType: target.entityType,
      numberOfLikes: this.marksOn(this.likes, target).length,
      numberOfComments: this.commentsOn(target).length,
      loggedInUserLiked: this.hasMark(this.likes, viewer.id, target),
      loggedInUserHasReported: this.hasMark(this.reports, viewer.id, target),
    };
  }

  commentView = (viewer: Student, comment: Comment) => ({
    ...comment,
    ...this.counts(viewer, { entityType: 'COMMENT', entityId: comment.id }),
    commentId: comment.id,
    student: this.small(viewer, comment.studentId),
  });

  postView(viewer: Student, post: Post) {
    const { id, kind, pictures } = post;
    const board = this.boards.find((entry) => entry.id === post.boardId);
    const club = clubs.find((entry) => entry.id === post.zelClubId);
    return {
      ...this.counts(viewer, { entityType: kind, entityId: id }),
      id,
      studentPostId: kind === 'STUDENT_POST' ? id : undefined,
      inspirationId: kind === 'INSPIRATION' ? id : undefined,
      caption: post.caption,
      created: post.created,
      important: post.important,
      fromAdmin: post.asClub ?? false,
      student: post.studentId && this.small(viewer, post.studentId),
      zelClub: club,
      company: companies.find((company) => company.id === post.companyId),
      imageUrl: pictures[0],
      image: pictures.length === 1 ? sized(pictures[0]) : undefined,
      images: pictures.length > 1 ? pictures.map(sized) : undefined,
      hobbies: hobbies.filter(({ hobbyId }) => post.hobbyIds.includes(hobbyId)),
      inspirationCollection: board && { id: board.id, inspirationCollectionId: board.id, title: board.title },
      likes: this.marksOn(this.likes, { entityType: kind, entityId: id }).map((like) => ({
        id: like.id,
        student: { id: like.studentId },
      })),
    };
  }

  feedItem(viewer: Student, post: Post) {
    const kinds = {
      STUDENT_POST: 'studentPost',
      INSTAGRAM_POST: 'instagramPost',
      COMPANY_POST: 'companyPost',
      INSPIRATION: 'inspiration',
    };
    return { feedPostType: kinds[post.kind], object: this.postView(viewer, post) };
  }

  post(id: unknown, kind: Post['kind']) {
    const post = this.posts.find((entry) => entry.id === Number(id) && entry.kind === kind);
    if (!post) throw new Refusal(404, 'NOT_FOUND');
    return post;
  }

  boardsOf = (studentId: number) =>
    this.boards.filter((board) => board.studentId === studentId).sort((a, b) => a.position - b.position);

  board(viewer: Student, board: Board) {
    const hobby = hobbies.find(({ hobbyId }) => hobbyId === board.hobbyId);
    return {
      id: board.id,
      inspirationCollectionId: board.id,
      title: board.title,
      caption: board.caption,
      hobby: hobby && { hobbyId: hobby.hobbyId, hobbyName: hobby.hobbyName },
      inspirations: this.posts
        .filter((post) => post.kind === 'INSPIRATION' && post.boardId === board.id)
        .map((post) => this.postView(viewer, post)),
      student: board.studentId ? this.small(viewer, board.studentId) : undefined,
      company: companies.find((company) => company.id === board.companyId),
    };
  }
}
