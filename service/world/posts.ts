import { serverTime } from '../http';
import { hobbies } from './lists';

export type PostKind = 'STUDENT_POST' | 'INSTAGRAM_POST' | 'COMPANY_POST' | 'INSPIRATION';

export interface Post {
  id: number;
  kind: PostKind;
  studentId?: number;
  zelClubId?: number;
  companyId?: number;
  /** The board that a picture lies on. */
  boardId?: number;
  caption: string;
  pictures: string[];
  hobbyIds: number[];
  created: string;
  important: boolean;
  asClub?: boolean;
}

export interface Board {
  id: number;
  studentId?: number;
  companyId?: number;
  title: string;
  caption: string;
  hobbyId?: number;
  position: number;
}

export interface Comment {
  id: number;
  entityType: string;
  entityId: number;
  studentId: number;
  content: string;
  created: string;
}

/** Likes, follows and reports alike: one student's mark on one thing. */
export interface Mark {
  id: number;
  studentId: number;
  entityType: string;
  entityId: number;
}

export const companies = [
  'Norrsken Konsult AB',
  'Fjällbruk Energi',
  'Skärgårdsbanken',
  'Tallbarr Digital',
  'Lingon & Co',
  'Kvarnen Bygg',
].map((companyName, index) => ({
  id: index + 1,
  companyId: index + 1,
  companyName,
  pictureUrl: `/media/company/${index + 1}.svg`,
  headerPictureUrl: `/media/companyHeader/${index + 1}.svg`,
}));

const CAPTIONS = [
  'Någon som vill plugga till tentan i statistik på torsdag?',
  'Äntligen klar med kandidatuppsatsen! Tack alla som hejat på.',
  'Säljer kurslitteratur i linjär algebra, knappt öppnad.',
  'Vilken kväll på nationen igår, vi ses nästa vecka igen!',
  'Tips på bra kaféer att sitta och läsa på? Helst med kanelbullar.',
  'Vi söker två till i vårt innebandylag, alla nivåer är välkomna.',
  'Hej @[Märta Öberg](user:2), kolla in det här eventet! Mer på www.zeltora.example/om',
  'Fin soluppgång över campus i morse. Ibland är åttaföreläsningar värda det.',
];

const minutesAgo = (minutes: number) => serverTime(new Date(Date.now() - minutes * 60_000));

/** Enough of every kind that paging is real. */
export function createPosts() {
  const boards: Board[] = [];
  const posts: Post[] = [];
  const add = (post: Partial<Post> & Pick<Post, 'kind'>) => {
    const id = posts.length + 1;
    posts.push({
      id,
      caption: CAPTIONS[id % CAPTIONS.length],
      pictures: [],
      hobbyIds: [],
      created: minutesAgo(id * 37),
      important: false,
      ...post,
    });
  };

  for (let owner = 1; owner <= 20; owner++) {
    for (const place of owner % 3 ? [0, 1] : [0]) {
      const hobby = hobbies[(owner + place * 5) % hobbies.length];
      boards.push({
        id: boards.length + 1,
        studentId: owner,
        title: hobby.hobbyName,
        caption: 'Sådant som får mig att må bra',
        hobbyId: hobby.hobbyId,
        position: place + 1,
      });
    }
  }
  for (let index = 0; index < 320; index++) {
    const studentId = (index % 39) + 1;
    const picture = (count: number) =>
      Array.from({ length: count }, (_, place) => `/media/photo/${index * 5 + place}.svg`);
    if (index % 8 === 3) {
      const board = boards[(index * 3) % boards.length];
      add({ kind: 'INSPIRATION', studentId: board.studentId, boardId: board.id, pictures: picture(1) });
    } else if (index % 8 === 5)
      add({ kind: 'COMPANY_POST', companyId: (index % companies.length) + 1, pictures: picture(1) });
    else if (index % 8 === 7) add({ kind: 'INSTAGRAM_POST', zelClubId: (index % 6) + 1, pictures: picture(1) });
    else {
      add({
        kind: 'STUDENT_POST',
        studentId,
        pictures: picture([0, 1, 3][index % 3]),
        hobbyIds: index % 4 === 0 ? [hobbies[index % hobbies.length].hobbyId] : [],
      });
    }
  }
  return { posts, boards };
}
