import { Area } from './area';
import { inDays } from './time';

export interface ClubEvent {
  id: number;
  name: string;
  description: string;
  place: string;
  clubId: number;
  hobbyIds: number[];
  promoterStudentIds: number[];
  start: string;
  end: string;
  /** From when to when its members vote: it is an election. */
  voting?: { from: string; to: string };
}

/** Elections say in how many days the voting opens and closes. */
const EVENTS: [name: string, place: string, voting?: [from: number, to: number]][] = [
  ['Glöggmingel', 'Kårhuset'],
  ['Vårbal', 'Slottet'],
  ['Pubkväll', 'Källaren'],
  ['Tentaplugg med fika', 'Biblioteket, plan 3'],
  ['Höstloppet', 'Elljusspåret'],
  ['Kräftskiva', 'Sjöstugan'],
  ['Brädspelsnatt', 'Källaren'],
  ['Arbetsmarknadsdag', 'Aulan'],
  ['Vårmöte med val', 'Stora salen', [-1, 6]],
  ['Höstmöte med val', 'Datasalen', [3, 10]],
];

const createEvents = (): ClubEvent[] =>
  EVENTS.map(([name, place, voting], index) => ({
    id: index + 1,
    name,
    description: `${name} är öppet för alla som pluggar. Ta med en vän!`,
    place,
    clubId: (index % 7) + 1,
    hobbyIds: [56 + index * 3, 76],
    promoterStudentIds: [(index % 7) + 1],
    start: inDays(index * 4 + 2, 18),
    end: inDays(index * 4 + 2, 23),
    voting: voting && { from: inDays(voting[0], 8), to: inDays(voting[1], 20) },
  }));

export class Events extends Area {
  all = createEvents();

  find = (id: number | undefined) => this.all.find((event) => event.id === id);
}
