import { randomBytes } from 'node:crypto';
import { Area } from './area';
import { campuses, metadata } from './lists';
import { drawn } from './pictures';
import { serverTime } from './time';

export interface ClubUser {
  id: number;
  studentId: number;
  role: string;
  fromDate?: string;
  toDate?: string;
}

export interface Club {
  id: number;
  name: string;
  about: string;
  institutionId: number;
  metadataIds: number[];
  parentId?: number;
  /** Its sponsors. */
  companyIds: number[];
  /** Who runs it, with the role that each has given oneself. */
  users: ClubUser[];
  membersExclusive: boolean;
  /** It is published. */
  visible: boolean;
  /** The national student records are asked about its applicants. */
  ladokVerification: boolean;
  logo: ReturnType<typeof drawn>;
  headerLogo: ReturnType<typeof drawn>;
  /** Where its money goes; this also settles whose payment sheet the app shows. */
  seller: { stripeAccountId: string } | { sumUpMerchantId: string };
  /** It can take card payments. */
  chargesEnabled: boolean;
  /** The secret of the link that lets people in. */
  inviteHash: string;
}

const CLUBS: [name: string, about: string, more?: Partial<Club>][] = [
  [
    'Blåklinten',
    'Kören och orkestern som spelar på varje vårbal. Vi övar på tisdagar och torsdagar i Kapellet, åker på turné varje höst och tar emot nya röster hela året. Du behöver inte kunna läsa noter, men du får gärna vilja lära dig. Mer om oss finns på www.example.com, och våra inspelningar går att låna av notvarden.',
  ],
  ['Norra Nationen', 'Nationen för dig från norr, och för alla som längtar dit.'],
  ['Datasektionen Noll', 'Vi räknar från noll. Pluggkvällar, spel och hackathon.', { ladokVerification: true }],
  ['Ekonomföreningen', 'Möt arbetsgivare, hitta praktik och nya vänner.', { companyIds: [1, 2, 3, 4, 5, 6] }],
  ['Klätterklubben', 'Inomhus på vintern, på riktiga berg så fort det går.'],
  [
    'Ölands vänner',
    'Ett litet sällskap med stora kräftskivor. Bara för medlemmar.',
    { membersExclusive: true, visible: true },
  ],
  [
    'Nollans Spelförening',
    'Brädspel varje torsdag i sektionens källare.',
    { parentId: 3, institutionId: campuses[2].id },
  ],
  [
    'Blåklintens brassorkester',
    'Under uppbyggnad: vi letar trumpeter.',
    { parentId: 1, institutionId: campuses[0].id, visible: false },
  ],
];

/** The ready-made students who run a club: the first students, one each, and one who helps in the next. */
const createClubs = (): Club[] =>
  CLUBS.map(([name, about, more], index) => ({
    ...newClub(index + 1, name),
    about,
    institutionId: campuses[index].id,
    metadataIds: [metadata[index * 7].id, metadata[index * 7 + 3].id],
    companyIds: [(index % 6) + 1],
    users: [
      { id: index * 2 + 1, studentId: name === 'Blåklintens brassorkester' ? 1 : index + 1, role: 'Ordförande' },
      { id: index * 2 + 2, studentId: index + 11, role: index % 2 ? '' : 'Kassör' },
    ],
    chargesEnabled: name !== 'Blåklintens brassorkester',
    seller: index % 2 ? { sumUpMerchantId: `merchant-${index + 1}` } : { stripeAccountId: `acct_${index + 1}` },
    ...more,
  }));

const newClub = (id: number, name: string): Club => ({
  id,
  name,
  about: '',
  institutionId: campuses[0].id,
  metadataIds: [],
  companyIds: [],
  users: [],
  membersExclusive: false,
  visible: true,
  ladokVerification: false,
  logo: drawn('club', id),
  headerLogo: drawn('photo', 900 + id),
  seller: { stripeAccountId: `acct_${id}` },
  chargesEnabled: false,
  inviteHash: randomBytes(12).toString('base64url'),
});

export class Clubs extends Area {
  all = createClubs();

  /** Some clubs have more hands than a row of pictures shows, and each club has invited everybody. */
  override fill() {
    for (const studentId of [21, 22, 23, 24, 25]) this.addUser(this.all[0], studentId, 'Notvard');
    for (const { name, inviteHash } of this.all.slice(0, 6)) {
      this.world.accounts.send('alla@student.example', `${name} bjuder in dig`, `zeltora://JoinZelClub/${inviteHash}`);
    }
  }

  add(name: string) {
    const club = newClub(this.world.nextId(), name);
    this.all.push(club);
    return club;
  }

  addUser({ users }: Club, studentId: number, role = '') {
    if (users.some((user) => user.studentId === studentId)) return;
    users.push({ id: this.world.nextId(), studentId, role, fromDate: role ? serverTime() : undefined });
  }

  find = (id: number | undefined) => this.all.find((club) => club.id === id);

  isRunBy = (studentId: number, clubId: number | undefined) =>
    this.find(clubId)?.users.some((user) => user.studentId === studentId) ?? false;

  /** A members-only club's posts are for its members and those who run it. */
  isOpenTo = (studentId: number, clubId: number | undefined) =>
    !this.find(clubId)?.membersExclusive ||
    this.isRunBy(studentId, clubId) ||
    this.world.memberships.isMember(studentId, clubId);

  /** Clubs that are not published yet are for those who run them. */
  listedFor = (studentId: number) => this.all.filter(({ id, visible }) => visible || this.isRunBy(studentId, id));
}
