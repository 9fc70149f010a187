import { Area } from './area';
import { campuses, metadata } from './lists';

export interface Club {
  id: number;
  name: string;
  about: string;
  institutionId: number;
  metadataIds: number[];
  parentId?: number;
  companyIds: number[];
  /** Who runs it, with the role that each has given oneself. */
  users: { id: number; studentId: number; role: string }[];
  membersExclusive: boolean;
  /** Where its money goes; this also settles whose payment sheet the app shows. */
  seller: { stripeAccountId: string } | { sumUpMerchantId: string };
}

const CLUBS: [name: string, about: string][] = [
  ['Blåklinten', 'Kören och orkestern som spelar på varje vårbal.'],
  ['Norra Nationen', 'Nationen för dig från norr, och för alla som längtar dit.'],
  ['Datasektionen Noll', 'Vi räknar från noll. Pluggkvällar, spel och hackathon.'],
  ['Ekonomföreningen', 'Möt arbetsgivare, hitta praktik och nya vänner.'],
  ['Klätterklubben', 'Inomhus på vintern, på riktiga berg så fort det går.'],
  ['Ölands vänner', 'Ett litet sällskap med stora kräftskivor. Bara för medlemmar.'],
  ['Nollans Spelförening', 'Brädspel varje torsdag i sektionens källare.'],
];

/** The ready-made students who run a club: the first students, one each, and one who helps in the next. */
const createClubs = (): Club[] =>
  CLUBS.map(([name, about], index) => ({
    id: index + 1,
    name,
    about,
    institutionId: campuses[index].id,
    metadataIds: [metadata[index * 7].id, metadata[index * 7 + 3].id],
    parentId: index === 6 ? 3 : undefined,
    companyIds: [(index % 6) + 1],
    users: [
      { id: index * 2 + 1, studentId: index + 1, role: 'Ordförande' },
      { id: index * 2 + 2, studentId: index + 11, role: index % 2 ? '' : 'Kassör' },
    ],
    membersExclusive: index === 5,
    seller: index % 2 ? { sumUpMerchantId: `merchant-${index + 1}` } : { stripeAccountId: `acct_${index + 1}` },
  }));

export class Clubs extends Area {
  all = createClubs();

  find = (id: number | undefined) => this.all.find((club) => club.id === id);

  isRunBy = (studentId: number, clubId: number | undefined) =>
    this.find(clubId)?.users.some((user) => user.studentId === studentId) ?? false;

  /** A members-only club's posts are for its members and those who run it. */
  isOpenTo = (studentId: number, clubId: number | undefined) =>
    !this.find(clubId)?.membersExclusive ||
    this.isRunBy(studentId, clubId) ||
    this.world.memberships.isMember(studentId, clubId);
}
