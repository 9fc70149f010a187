import { randomInt } from 'node:crypto';
import { Area } from './area';
import { minutesAgo } from './time';

/** One or several people who stand for a post together. */
export interface Candidacy {
  id: number;
  /** Without one it is called after its people. */
  name?: string;
  text: string;
  studentIds: number[];
}

export interface ElectionPost {
  id: number;
  eventId: number;
  title: string;
  description: string;
  voteType: 'ONE' | 'MULTI' | 'RANKED';
  /** How many a ballot may name, where it may name several. */
  numberOfMultiVotes?: number;
  candidacies: Candidacy[];
}

interface Choice {
  candidateId: number;
}

/** What a ballot says about one post. */
export interface BallotItem {
  electionPost: { electionPostId: number };
  candidate?: Choice;
  multiCandidates?: Choice[];
  rankedCandidates?: { candidate: Choice; position: number }[];
  notVoted?: true;
}

export interface Ballot {
  /** What the voter gets to keep. */
  id: string;
  eventId: number;
  studentId: number;
  items: BallotItem[];
}

const candidacies = (postId: number, ...entries: [text: string, studentIds: number[], name?: string][]) =>
  entries.map(([text, studentIds, name], index) => ({ id: postId * 100 + index + 1, name, text, studentIds }));

const createPosts = (): ElectionPost[] => [
  {
    id: 1,
    eventId: 9,
    title: 'Ordförande',
    description:
      'Leder styrelsens möten och talar för nationen utåt. Uppdraget tar ungefär tio timmar i veckan under hela läsåret, och du får en vecka bredvid den förra ordföranden innan du tar över. Du behöver inte ha suttit i en styrelse förut, men det är bra om du har arrangerat något större.',
    voteType: 'ONE',
    candidacies: candidacies(
      1,
      [
        'Jag har hållit i vårbalen två år i rad och vill att fler ska få plats på dansgolvet. Nationen ska vara till för dig som kom hit i går lika mycket som för dig som aldrig tänker flytta. Därför vill jag öppna köket varje kväll, hitta en lokal med hiss och ge varje ny medlem en fadder. Pengarna finns: vi hyr ut för lite, och vi köper kaffe för dyrt.',
        [6],
      ],
      ['Kassör i dag, ordförande i morgon.', [11]],
      ['Vi delar på uppdraget, så att någon av oss alltid svarar.', [16, 21]],
    ),
  },
  {
    id: 2,
    eventId: 9,
    title: 'Ledamöter',
    description: 'Två platser i styrelsen.',
    voteType: 'MULTI',
    numberOfMultiVotes: 2,
    candidacies: candidacies(
      2,
      ['Jag kan ritningar, el och vatten.', [26]],
      ['Norrlänning i Skåne. Det säger väl allt?', [3]],
      ['Jag vill ha fler vegetariska middagar.', [4]],
      ['', [5]],
      ['Tidigare festerist och revisor.', [7]],
      ['Ny här, och nyfiken.', [8]],
    ),
  },
  {
    id: 3,
    eventId: 9,
    title: 'Tema för vårbalen',
    description: 'Förslagen får poäng efter sin plats på din lista.',
    voteType: 'RANKED',
    candidacies: candidacies(
      3,
      ['Vitt, blått och väldigt kallt.', [9], 'Norrsken'],
      [
        'Lampor i träden och en orkester på vattnet.',
        [10, 12],
        'En natt på Venedigs kanaler, med gondoler, masker och lyktor',
      ],
      ['Kom som du var när du var sju.', [13], 'Kalas'],
      ['Allt som glittrar.', [14], 'Disko'],
      ['Sill, nubbe och allsång.', [15], 'Skärgård'],
    ),
  },
  {
    id: 4,
    eventId: 10,
    title: 'Driftansvarig',
    description: 'Ser till att kaffemaskinen är uppkopplad.',
    voteType: 'ONE',
    candidacies: candidacies(4, ['Jag har startat om den två gånger.', [2]]),
  },
];

/** Who can be voted for, and the ballots that were cast: one a student and election, never changed. */
export class Elections extends Area {
  posts = createPosts();
  ballots: Ballot[] = [];

  override fill() {
    const text = { sv: 'Röstningen till styrelsen är öppen', en: 'The voting for the board is open' };
    const opens = { screen: 'BeginElectionVote', params: { zelEventId: 9, electionPostId: 1 } };
    this.world.notifications.tell(1, undefined, { text, opens }, minutesAgo(90)).seen = true;
  }

  postsOf = (eventId: number) => this.posts.filter((post) => post.eventId === eventId);

  ballotOf = (studentId: number, eventId: number) =>
    this.ballots.find((ballot) => ballot.studentId === studentId && ballot.eventId === eventId);

  /** Whether it speaks of every post of the election once, and names only who stands for it. */
  isWhole(eventId: number, items: BallotItem[]) {
    const posts = this.postsOf(eventId);
    return (
      items.length === posts.length &&
      posts.every((post) => {
        const item = items.find(({ electionPost }) => electionPost.electionPostId === post.id);
        return item && isValid(post, item);
      })
    );
  }

  cast(studentId: number, eventId: number, items: BallotItem[]) {
    const ballot = { id: String(randomInt(100_000, 1_000_000)), eventId, studentId, items };
    this.ballots.push(ballot);
    return ballot;
  }
}

function isValid({ voteType, numberOfMultiVotes = 0, candidacies }: ElectionPost, item: BallotItem) {
  const { candidate, multiCandidates, rankedCandidates, notVoted } = item;
  if ([candidate, multiCandidates, rankedCandidates, notVoted].filter(Boolean).length !== 1) return false;
  const areTheirs = (choices: Choice[]) =>
    new Set(choices.map(({ candidateId }) => candidateId)).size === choices.length &&
    choices.every(({ candidateId }) => candidacies.some(({ id }) => id === candidateId));

  if (voteType === 'RANKED') {
    return (
      rankedCandidates?.length === candidacies.length &&
      areTheirs(rankedCandidates.map((entry) => entry.candidate)) &&
      rankedCandidates.every(({ position }, index) => position === index + 1)
    );
  }
  if (notVoted) return true;
  if (voteType === 'ONE') return candidate !== undefined && areTheirs([candidate]);
  return (
    multiCandidates !== undefined &&
    multiCandidates.length > 0 &&
    multiCandidates.length <= numberOfMultiVotes &&
    areTheirs(multiCandidates)
  );
}
