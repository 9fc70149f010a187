import { execFileSync } from 'node:child_process';
import * as v from 'valibot';
import {
  type ClubForm,
  formatClubValues,
  getClubDefaultValues,
  getClubValidationSchema,
} from '#/features/clubs/editing/clubForm';
import type { StoredClub } from '#/features/clubs/types';
import {
  type EventForm,
  formatEventValues,
  getEventDefaultValues,
  getEventValidationSchema,
} from '#/features/events/editing/eventForm';
import type { ZelEventDTO } from '#/features/events/types';
import { setLanguage, t } from '#/i18n';

/** The first that each field is told. */
const refusals = (schema: v.GenericSchema, values: object) => {
  const { issues = [] } = v.safeParse(schema, values, { message: 'Mandatory' });
  return Object.fromEntries(issues.map((issue) => [v.getDotPath(issue), issue.message] as const).reverse());
};
const student = (id: number) => ({ id, studentId: id, fullName: `Student ${id}` });
const logo = { small: '/s.png', default: '/d.png' };
const picked = { uri: 'blob:1', type: 'image/jpeg', name: '1.jpg' };

beforeAll(() => setLanguage('en'));

describe('a club', () => {
  const club: StoredClub = {
    id: 7,
    zelClubName: 'Kören',
    about: 'Vi sjunger.',
    logo,
    headerLogo: logo,
    metadatas: [{ id: 4, metadataId: 4, metadataName: 'Musik', metadataNameEn: 'Music' }],
    zelClubUsers: [
      { id: 31, student: student(2) },
      { id: 32, student: student(1) },
    ],
    companies: [{ id: 5, companyId: 5 }],
    membersExclusive: false,
    visible: true,
  };

  test('goes back as it came, but for its new name', () => {
    const values = { ...getClubDefaultValues({ club }), zelClubName: 'Kören Blå' };
    expect(refusals(getClubValidationSchema(t), values)).toEqual({});
    expect(formatClubValues({ values })).toEqual({
      zelClubName: 'Kören Blå',
      about: 'Vi sjunger.',
      // Pictures without a name are never sent.
      logo: { type: 'existing', uri: '/d.png' },
      headerLogo: { type: 'existing', uri: '/d.png' },
      metadataIds: [4],
      zelClubUserIds: [2, 1],
      companyIds: [5],
      membersExclusive: false,
      visible: true,
    });
  });

  test('that is new under a private one is private, and so at once visible to its members', () => {
    const values = getClubDefaultValues({ currentUser: student(9), parentMembersExclusive: true });
    expect(formatClubValues({ values })).toMatchObject({ membersExclusive: true, visible: true, zelClubUserIds: [9] });
  });

  test.each<[Partial<ClubForm>, object]>([
    [{ logo: '' }, { logo: 'Mandatory' }],
    [
      { headerLogo: {}, zelClubName: '  ' },
      { headerLogo: 'Mandatory', zelClubName: 'Mandatory' },
    ],
    [
      { about: '', metadataIds: [] },
      { about: 'Mandatory', metadataIds: 'Must be at least 1' },
    ],
    [{ zelClubUsers: [] }, { zelClubUsers: 'Mandatory' }],
    [{ logo: picked, companies: [] }, {}],
  ])('with %j', (change, expected) => {
    expect(refusals(getClubValidationSchema(t), { ...getClubDefaultValues({ club }), ...change })).toEqual(expected);
  });
});

describe('an event', () => {
  const event: ZelEventDTO = {
    id: 3,
    name: 'Vårbal',
    description: 'Frack.',
    eventImage: logo,
    // Clocks in New York skip this hour.
    eventDate: '2027-03-14 02:30:00',
    eventEndDate: '2027-03-14 05:00:00',
    eventPlaceDescription: 'Slottet',
    visible: true,
    totalNumberOfTickets: 200,
    ticketsHandledByZeltora: false,
    hobbies: [{ id: 76 }],
    zelEventPromoters: [{ student: student(7) }, { student: student(12) }],
    additionalZelClubs: [{ id: 4, zelClubId: 4 }],
    additionalCompanies: [{ id: 6 }],
  };
  const unchanged = getEventDefaultValues({ event });
  const later = new Date(2027, 4, 1, 18, 30, 45);

  test('goes back as it came, but for its new name, wherever the phone is', () => {
    expect(formatEventValues({ values: { ...unchanged, name: 'Höstbal' }, event })).toMatchObject({
      name: 'Höstbal',
      description: 'Frack.',
      image: { type: 'existing' },
      eventDate: '2027-03-14 02:30:00',
      eventEndDate: '2027-03-14 05:00:00',
      eventPlaceDescription: 'Slottet',
      visible: true,
      totalNumberOfTickets: 200,
      ticketsHandledByZeltora: 1,
      hobbyIds: [76],
      promoterIds: [7, 12],
      additionalZelClubIds: [4],
      additionalCompanyIds: [6],
    });
  });

  test('has no other organisers once that is switched off, and starts at the full minute', () => {
    const values = { ...unchanged, hasCoOrganizers: false, startDate: later };
    expect(formatEventValues({ values, event })).toMatchObject({
      additionalZelClubIds: [],
      additionalCompanyIds: [],
      eventDate: '2027-05-01 18:30:00',
    });
  });

  const isNew = { isEdit: false };
  const isSold = { isEdit: true, minNumberOfAllowedTickets: 120 };
  const tooFew = expect.stringContaining('already sold');
  test.each<[Partial<EventForm>, Parameters<typeof getEventValidationSchema>[1], object]>([
    [{}, isSold, {}],
    [{ totalNumberOfTickets: '119' }, isSold, { totalNumberOfTickets: tooFew }],
    [{ totalNumberOfTickets: '120' }, isSold, {}],
    [{ totalNumberOfTickets: '1' }, { isEdit: true }, {}],
    [{ totalNumberOfTickets: '0' }, isNew, { totalNumberOfTickets: 'Must be at least 1' }],
    [{ totalNumberOfTickets: '' }, isNew, { totalNumberOfTickets: 'Must be a number' }],
    [{ totalNumberOfTickets: '5001' }, isNew, { totalNumberOfTickets: 'Cannot be more than 5000' }],
    [{ name: ' ', promoterIds: [] }, isNew, { name: 'Mandatory', promoterIds: 'Mandatory' }],
    [{ name: 'å'.repeat(251) }, isNew, { name: 'Cannot contain more than 250 characters' }],
    [{ startDate: null, endDate: null }, isNew, { startDate: 'Mandatory', endDate: 'Mandatory' }],
    [{ startDate: later }, isNew, { endDate: 'End date must be after start date' }],
    [{ startDate: later, endDate: new Date(2027, 4, 1, 18, 30) }, isNew, {}],
    // Only what is to be published has to be complete; what exists already needs a picture.
    [{ visible: false, image: '', description: '', eventPlaceDescription: '' }, isNew, {}],
    [{ visible: false, image: '' }, isSold, { image: 'Mandatory' }],
    [
      { image: {}, description: '', eventPlaceDescription: '' },
      isNew,
      { image: 'Mandatory', description: 'Mandatory', eventPlaceDescription: 'Mandatory' },
    ],
  ])('with %j, %j', (change, limits, expected) => {
    expect(refusals(getEventValidationSchema(t, limits), { ...unchanged, ...change })).toEqual(expected);
  });
});

test('the same in New York', () => {
  if (process.env.TZ_RUN) return;
  const env = { ...process.env, TZ: 'America/New_York', TZ_RUN: '1' };
  execFileSync('npx', ['jest', 'src/features/organiser/(forms|productForms|ticketForms)'], { env, stdio: 'pipe' });
}, 60_000);
