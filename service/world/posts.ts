import { notFound } from '../errors';
import { Area } from './area';
import { hobbies } from './lists';
import { minutesAgo } from './time';

export type PostKind = 'STUDENT_POST' | 'INSTAGRAM_POST' | 'COMPANY_POST' | 'INSPIRATION';

export interface Post {
  id: number;
  kind: PostKind;
  studentId?: number;
  clubId?: number;
  eventId?: number;
  companyId?: number;
  /** The board that a picture lies on. */
  boardId?: number;
  caption: string;
  pictures: string[];
  hobbyIds: number[];
  created: string;
  important: boolean;
  /** Written by somebody who runs the club, in the club's name. */
  asClub: boolean;
}

export interface Board {
  id: number;
  studentId?: number;
  companyId?: number;
  /** Empty where the board is called after its hobby. */
  title: string;
  caption: string;
  hobbyId?: number;
  position: number;
}

const CAPTIONS: Record<PostKind, string[]> = {
  STUDENT_POST: [
    'Någon som vill plugga till tentan i statistik på torsdag?',
    'Äntligen klar med kandidatuppsatsen! Tack alla som hejat på.',
    'Säljer kurslitteratur i linjär algebra, knappt öppnad.',
    'Vilken kväll på nationen igår, vi ses nästa vecka igen!',
    'Tips på bra kaféer att sitta och läsa på? Helst med kanelbullar.',
    'Vi söker två till i vårt innebandylag, alla nivåer är välkomna.',
    'Hej @[Märta Ström](user:2), har du sett det här? Mer finns på www.example.com',
    'Fin soluppgång över campus i morse. Ibland är åttaföreläsningar värda det.',
  ],
  INSTAGRAM_POST: ['Tack för i lördags! Fler bilder kommer.', 'Nya tröjor har kommit, kom förbi och prova.'],
  COMPANY_POST: [
    'Vi söker sommarpraktikanter. Ansök senast den sista mars!',
    'Hur är det att börja jobba hos oss direkt efter examen? Tre kollegor berättar.',
  ],
  INSPIRATION: ['En helg att minnas', 'Precis så här vill jag ha det', 'Nästa projekt!', ''],
};

/** Student boards first, then one for each company. */
function createBoards() {
  const boards: Board[] = [];
  const add = (owner: Partial<Board>, hobbyIndex: number, position: number) => {
    const { hobbyId } = hobbies[hobbyIndex % hobbies.length];
    boards.push({
      id: boards.length + 1,
      title: '',
      caption: 'Sådant som får oss att må bra',
      hobbyId,
      position,
      ...owner,
    });
  };
  for (let studentId = 1; studentId <= 20; studentId++) {
    add({ studentId }, studentId, 1);
    if (studentId % 3) add({ studentId }, studentId + 5, 2);
  }
  for (let companyId = 1; companyId <= 6; companyId++) add({ companyId, title: 'Livet hos oss' }, companyId * 4, 1);
  return boards;
}

/** Enough of every kind that paging is real, the newest first. */
function createPosts(boards: Board[]) {
  const posts: Post[] = [];
  const count = { STUDENT_POST: 0, INSTAGRAM_POST: 0, COMPANY_POST: 0, INSPIRATION: 0 };
  const add = (kind: PostKind, pictures: number, post: Partial<Post>) => {
    // As on the real service, two things of different kinds can have the same id.
    const id = ++count[kind];
    const number = posts.length;
    posts.push({
      id,
      kind,
      caption: CAPTIONS[kind][id % CAPTIONS[kind].length],
      pictures: Array.from({ length: pictures }, (_, place) => `/media/photo/${number * 3 + place}.svg`),
      hobbyIds: [],
      created: minutesAgo(4 + number * 37),
      important: false,
      asClub: false,
      ...post,
    });
  };

  for (let index = 0; index < 360; index++) {
    const studentId = (index % 39) + 1;
    const round = Math.floor(index / 8);
    const clubId = (round % 7) + 1;
    // The first employer has much more to tell than the others.
    const companyId = round % 2 ? 1 : ((round / 2) % 6) + 1;
    if (index % 8 === 2) add('STUDENT_POST', 1, { studentId: clubId, clubId, asClub: true });
    else if (index % 8 === 4) add('STUDENT_POST', 0, { studentId, clubId, eventId: clubId });
    else if (index % 8 === 5) add('COMPANY_POST', 1, { companyId });
    else if (index % 8 === 7) add('INSTAGRAM_POST', 1, round % 3 ? { clubId } : { companyId });
    else if (index % 2) {
      const { id: boardId, studentId: owner, companyId: employer } = boards[count.INSPIRATION % boards.length];
      add('INSPIRATION', 1, { studentId: owner, companyId: employer, boardId });
    } else
      add('STUDENT_POST', [1, 0, 3][round % 3], { studentId, hobbyIds: [hobbies[index % hobbies.length].hobbyId] });
  }
  return posts;
}

export class Posts extends Area {
  boards = createBoards();
  all = createPosts(this.boards);

  get(id: unknown, kind: PostKind) {
    const post = this.all.find((entry) => entry.id === Number(id) && entry.kind === kind);
    if (!post) throw notFound();
    return post;
  }

  boardsOf = (studentId: number) =>
    this.boards.filter((board) => board.studentId === studentId).sort((a, b) => a.position - b.position);
}
