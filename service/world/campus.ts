import { campuses, metadata } from './lists';
import { inDays } from './time';
import type { Club, ClubEvent, Company } from './types';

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
export const createClubs = (): Club[] =>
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
  }));

const EVENTS: [name: string, place: string][] = [
  ['Glöggmingel', 'Kårhuset'],
  ['Vårbal', 'Slottet'],
  ['Pubkväll', 'Källaren'],
  ['Tentaplugg med fika', 'Biblioteket, plan 3'],
  ['Höstloppet', 'Elljusspåret'],
  ['Kräftskiva', 'Sjöstugan'],
  ['Brädspelsnatt', 'Källaren'],
  ['Arbetsmarknadsdag', 'Aulan'],
];

export const createEvents = (): ClubEvent[] =>
  EVENTS.map(([name, place], index) => ({
    id: index + 1,
    name,
    description: `${name} är öppet för alla som pluggar. Ta med en vän!`,
    place,
    clubId: (index % CLUBS.length) + 1,
    hobbyIds: [56 + index * 3, 76],
    promoterIds: [(index % CLUBS.length) + 1],
    start: inDays(index * 4 + 2, 18),
    end: inDays(index * 4 + 2, 23),
  }));

const COMPANIES: [name: string, about: string, headquarters: string][] = [
  ['Norrsken Konsult AB', 'Rådgivning för en hållbar omställning.', 'Kiruna'],
  ['Fjällbruk Energi', 'Vi bygger vindkraft där det blåser.', 'Östersund'],
  ['Skärgårdsbanken', 'Banken för öar och fastland.', 'Norrtälje'],
  ['Tallbarr Digital', 'Appar och tjänster för skogsnäringen.', 'Växjö'],
  ['Lingon & Co', 'Mat av sådant som växer här.', 'Umeå'],
  ['Kvarnen Bygg', 'Studentbostäder i trä.', 'Örebro'],
];

export const createCompanies = (): Company[] =>
  COMPANIES.map(([name, about, headquarters], index) => ({
    id: index + 1,
    name,
    about,
    headquarters,
    employees: 40 * (index + 1) ** 2,
    founded: 1921 + index * 17,
  }));
