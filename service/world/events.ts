import { Area } from './area';
import { drawn } from './pictures';
import type { Seller } from './shop';
import { inDays, serverTime } from './time';

export interface CampusEvent {
  id: number;
  name: string;
  description: string;
  place: string;
  /** An event that is not published yet may lack one. */
  picture?: ReturnType<typeof drawn>;
  /** Who arranges it, one of the two, and who else does. */
  clubId?: number;
  companyId?: number;
  otherClubIds: number[];
  otherCompanyIds: number[];
  hobbyIds: number[];
  promoterStudentIds: number[];
  start: string;
  end: string;
  /** It is published. */
  visible: boolean;
  /** For members only even though its club is open to all. */
  membersExclusive: boolean;
  /** How many tickets there may be of all kinds, and whether the app sells them. */
  totalNumberOfTickets: number;
  ticketsHandledByZeltora: boolean;
  /** From when to when its members vote: it is an election. */
  voting?: { from: string; to: string };
}

type Entry = [name: string, place: string, more?: Partial<CampusEvent>];

const evening = (days: number) => ({ start: inDays(days, 18), end: inDays(days, 23) });
const voting = (from: number, to: number) => ({ voting: { from: inDays(from, 8), to: inDays(to, 20) } });

/** The next one is not today. */
const untilWednesday = ((9 - new Date(serverTime().slice(0, 10)).getUTCDay()) % 7) + 1;

/** One after the other in the coming weeks, by the first seven clubs in turn, unless an entry says otherwise. */
const EVENTS: Entry[] = [
  ['Glöggmingel', 'Kårhuset'],
  ['Bal på slottet', 'Slottet'],
  ['Pubkväll', 'Källaren'],
  ['Tentaplugg med fika', 'Biblioteket, plan 3'],
  ['Skogsloppet', 'Elljusspåret'],
  ['Sittning', 'Sjöstugan'],
  ['Brädspelsnatt', 'Källaren', { start: inDays(0, 0), end: inDays(1, 6) }],
  ['Arbetsmarknadsdag', 'Aulan', { otherClubIds: [4], otherCompanyIds: [1, 2, 3, 4, 5, 6], totalNumberOfTickets: 500 }],
  ['Årsmöte med val', 'Stora salen', voting(-1, 6)],
  ['Extra möte med val', 'Datasalen', voting(3, 10)],
  ['Maskerad', 'Källaren', { clubId: 1, ...evening(-20) }],
  ['Kvällskonsert', 'Domkyrkan', { clubId: 1, visible: false }],
  ['Stor frukost', '', { clubId: 1, visible: false, description: '' }],
  ['Körens middag', 'Nationshuset', { clubId: 2, membersExclusive: true, ...evening(5) }],
  [
    'Lunchföreläsning: så bygger vi vindkraft som håller i hundra år, med frågestund och smörgås',
    'Hörsal 2 och www.example.com/direkt',
    { clubId: undefined, companyId: 2, promoterStudentIds: [12], start: inDays(9, 12), end: inDays(9, 13) },
  ],
  ...Array.from(
    { length: 12 },
    (_, week): Entry => [
      `Onsdagspub ${week + 1}`,
      'Nationshuset',
      { clubId: 2, ...evening(week * 7 + untilWednesday) },
    ],
  ),
];

const newEvent = (id: number): CampusEvent => ({
  id,
  name: '',
  description: '',
  place: '',
  otherClubIds: [],
  otherCompanyIds: [],
  hobbyIds: [],
  promoterStudentIds: [],
  ...evening(7),
  visible: false,
  membersExclusive: false,
  totalNumberOfTickets: 0,
  ticketsHandledByZeltora: true,
});

const createEvents = () =>
  EVENTS.map(([name, place, more], index): CampusEvent => {
    const clubId = more?.clubId ?? (index % 7) + 1;
    return {
      ...newEvent(index + 1),
      name,
      picture: drawn('photo', 951 + index),
      place,
      description: `${name} är öppet för alla som pluggar. Ta med en vän!`,
      clubId,
      hobbyIds: [56 + index, 76],
      promoterStudentIds: [clubId],
      visible: true,
      totalNumberOfTickets: 200,
      ...evening(index * 4 + 2),
      ...more,
    };
  });

export class Events extends Area {
  all = createEvents();

  /** Many hands at one of them. */
  override fill() {
    this.all[7].promoterStudentIds.push(11, 21, 22, 23, 24, 25);
  }

  find = (id: number | undefined) => this.all.find((event) => event.id === id);

  /** An event takes along what was posted about it and what nobody has bought. */
  remove(gone: CampusEvent) {
    const { posts, shop } = this.world;
    const isOther = ({ entityType, entityId }: Seller) => entityType !== 'ZEL_EVENT' || entityId !== gone.id;
    this.all = this.all.filter((event) => event !== gone);
    posts.all = posts.all.filter(({ eventId }) => eventId !== gone.id);
    for (const offer of shop.offers) if (!isOther(offer)) shop.withdraw(offer);
    shop.groups = shop.groups.filter(isOther);
  }

  create = (clubId: number) => ({ ...newEvent(this.world.nextId()), clubId });

  isForMembers = ({ clubId, membersExclusive }: CampusEvent) =>
    membersExclusive || (this.world.clubs.find(clubId)?.membersExclusive ?? false);

  isRunBy = (studentId: number, { clubId, promoterStudentIds }: CampusEvent) =>
    promoterStudentIds.includes(studentId) || this.world.clubs.isRunBy(studentId, clubId);

  isOpenTo = (studentId: number, event: CampusEvent) =>
    this.isRunBy(studentId, event) ||
    (event.visible && (!this.isForMembers(event) || this.world.memberships.isMember(studentId, event.clubId)));

  /** What there is for a student to see, the next first; what was over by the time is left out. */
  listedFor = (studentId: number, from = serverTime()) =>
    this.all
      .filter((event) => event.end >= from && this.isOpenTo(studentId, event))
      .sort((a, b) => a.start.localeCompare(b.start));
}
