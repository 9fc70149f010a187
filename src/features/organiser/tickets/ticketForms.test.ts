import * as v from 'valibot';
import { layOver } from '#/core/layOver';
import type { TicketTypeDTO } from '#/features/events/types';
import type { ProductOfferDTO } from '#/features/shop/types';
import { setLanguage, t } from '#/i18n';
import { FIELD_RULES } from '../fieldRules';
import {
  formatDynamicInfoValues,
  getDynamicInfoDefaultValues,
  getDynamicInfoValidationSchema,
  newQuestion,
} from '../questions/questionForm';
import {
  formatTicketValues,
  getTicketDefaultValues,
  getTicketValidationSchema,
  type TicketTypeForm,
} from '../spare/ticketTypeForm';
import {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
  type TicketOfferForm,
} from './ticketOfferForm';

/** The first that each field is told. */
const refusals = (schema: v.GenericSchema, values: object) => {
  const { issues = [] } = v.safeParse(schema, values, { message: 'Mandatory' });
  return Object.fromEntries(issues.map((issue) => [v.getDotPath(issue), issue.message] as const).reverse());
};

beforeAll(() => setLanguage('en'));

describe('a ticket', () => {
  const choir = { id: 1, zelClubId: 1, zelClubName: 'Kören' };
  const productOffer: ProductOfferDTO = {
    productOfferId: 5,
    label: 'Student',
    price: 250,
    productBase: { productBaseId: 7, name: 'Student', description: 'Middag och dans' },
    productSalesType: 'FIXED',
    numberOfProducts: 30,
    maxProductsPerUser: 2,
    // This very hour is skipped in New York.
    productSalesFromDate: '2027-03-14 02:30:15',
    productSalesToDate: '2027-03-20 12:00:00',
    productCode: 'bal1',
    hasOnlyForMembershipOffers: true,
    onlyForZelClubs: [choir],
    onlyForMembershipOffers: [{ id: 11, membershipOfferId: 11 }],
    shareAble: true,
  };
  const stored = getProductOfferTicketDefaultValues({ productOffer });
  const limits = { eventEndDate: '2027-03-20 23:00:00', minNumberOfAllowedTickets: 12, maxNumberOfAllowedTickets: 40 };

  test('goes back as it came, but for its new name', () => {
    const values = { ...stored, name: 'Studentbiljett' };
    expect(refusals(getProductOfferTicketValidationSchema(t, limits), values)).toEqual({});
    expect(formatProductOfferTicketValues({ values, productOffer })).toEqual({
      label: 'Studentbiljett',
      productSalesType: 'FIXED',
      numberOfProducts: 30,
      maxProductsPerUser: 2,
      price: 250,
      productSalesFromDate: '2027-03-14 02:30:15',
      productSalesToDate: '2027-03-20 12:00:00',
      hasQrCode: false,
      productCode: 'BAL1',
      hasCustomStripe: false,
      stripeText: '',
      stripeColor: '',
      shareAble: true,
      webSales: false,
      onlyForZelClubs: [{ zelClubId: 1 }],
      onlyForMembershipOffers: [{ membershipOfferId: 11 }],
      productBase: { productBaseId: 7, name: 'Studentbiljett', description: 'Middag och dans' },
    });
  });

  test('is sent without what its switches hide', () => {
    const off = { ticketIsFree: true, ticketTypeType: false, onlyForMembers: false, ticketCodeNeeded: false };
    const seller = { entityType: 'ZEL_EVENT', entityId: 3 };
    expect(
      formatProductOfferTicketValues({ values: { ...stored, ...off }, parentEntityId: 1, ...seller }),
    ).toMatchObject({
      ...seller,
      price: 0,
      productSalesType: 'FLOATING',
      numberOfProducts: 0,
      productCode: '',
      onlyForZelClubs: [],
      onlyForMembershipOffers: [],
      productBase: { entityType: 'ZEL_CLUB', entityId: 1, productType: 'TICKET' },
    });
  });

  test.each([
    ['12,00', 12],
    ['1 200', 1200],
    ['12\u00a0000.00', 12000],
    ['1\u202f234\u202f567 ', 1234567],
  ])('costs what was typed as %j', (ticketPrice, price) => {
    const values = { ...stored, ticketPrice };
    expect(refusals(getProductOfferTicketValidationSchema(t, limits), values)).toEqual({});
    expect(formatProductOfferTicketValues({ values, productOffer }).price).toBe(price);
  });

  const isFloating = { ticketTypeType: false, totalNumberOfTickets: 'many' };
  const tooFew = 'Cannot be lower than sold tickets of this ticket type';
  const tooMany = 'Cannot be more than sold tickets + number of tickets left for the event';
  const afterEvent = 'Ticket sales cannot be after event has ended';
  test('keeps what each buyer may have, also where its event has no room left', () => {
    const full = { maxNumberOfAllowedTickets: 0, allowedPerUser: 2 };
    const values = { ...stored, ...isFloating, name: 'Studentbiljett' };
    expect(refusals(getProductOfferTicketValidationSchema(t, full), values)).toEqual({});
    expect(refusals(getProductOfferTicketValidationSchema(t, full), { ...values, maxTicketsPerUser: '3' })).toEqual({
      maxTicketsPerUser: tooMany,
    });
  });

  test('of which none has been sold is not measured by what was', () => {
    const values = { ...stored, totalNumberOfTickets: '0' };
    expect(refusals(getProductOfferTicketValidationSchema(t, {}), values)).toMatchObject({
      totalNumberOfTickets: 'Must be at least 1',
    });
  });

  test.each<[Partial<TicketOfferForm>, object]>([
    [
      { name: ' ', description: '', ticketDate: null, ticketEndDate: null, maxTicketsPerUser: '' },
      {
        name: 'Mandatory',
        description: 'Mandatory',
        ticketDate: 'Mandatory',
        ticketEndDate: 'Mandatory',
        maxTicketsPerUser: 'Must be a number',
      },
    ],
    [{ totalNumberOfTickets: '11' }, { totalNumberOfTickets: tooFew }],
    [{ totalNumberOfTickets: '12' }, {}],
    [{ totalNumberOfTickets: '41' }, { totalNumberOfTickets: tooMany }],
    [{ maxTicketsPerUser: '31' }, { maxTicketsPerUser: expect.stringContaining('fixed number') }],
    [{ ...isFloating, maxTicketsPerUser: '40' }, {}],
    [{ ...isFloating, maxTicketsPerUser: '41' }, { maxTicketsPerUser: tooMany }],
    [{ ticketPrice: '9' }, { ticketPrice: 'Must be at least 10' }],
    [{ ticketPrice: '12,00' }, {}],
    [{ ticketPrice: '12,50' }, { ticketPrice: 'Prices are in whole kronor' }],
    [{ ticketPrice: '12.5' }, { ticketPrice: 'Prices are in whole kronor' }],
    // Thousands: what follows the first sign would be cut off.
    [{ ticketPrice: '12,500' }, { ticketPrice: 'Must be a number' }],
    [{ ticketPrice: '1 20' }, { ticketPrice: 'Must be a number' }],
    [{ ticketPrice: '9', ticketIsFree: true }, {}],
    [{ ticketEndDate: new Date(2027, 2, 20, 23, 0) }, {}],
    [{ ticketEndDate: new Date(2027, 2, 20, 23, 1) }, { ticketEndDate: afterEvent }],
    [{ ticketEndDate: new Date(2027, 2, 13) }, { ticketEndDate: 'End date must be after start date' }],
    [{ onlyForMembershipOffers: [] }, { onlyForMembershipOffers: expect.stringContaining('at least one') }],
    [{ ticketCode: 'bal' }, { ticketCode: 'The code needs 4 characters' }],
    [{ hasCustomStripe: true }, { stripeText: 'Mandatory', stripeColor: 'Mandatory' }],
  ])('with %j', (change, expected) => {
    expect(refusals(getProductOfferTicketValidationSchema(t, limits), { ...stored, ...change })).toEqual(expected);
  });
});

describe('questions to buyers', () => {
  const allergy = { ...newQuestion(), questionText: 'Allergi?', questionType: ['STRING' as const], choices: ['Nej'] };
  const drink = { ...allergy, questionText: 'Dryck?', questionType: ['ONE_CHOICE' as const], choices: ['Glögg'] };
  const form = { ticketFormDescription: 'Inför balen', questions: [drink, allergy] };

  test('are sent in their order, and come back as they were', () => {
    const sent = formatDynamicInfoValues({ values: form });
    expect(sent).toEqual({
      description: 'Inför balen',
      questions: [
        {
          questionText: 'Dryck?',
          questionType: 'ONE_CHOICE',
          mandatory: true,
          position: 1,
          choices: [{ value: 'Glögg' }],
        },
        // Choices that were typed before it became a question for a text stay behind.
        { questionText: 'Allergi?', questionType: 'STRING', mandatory: true, position: 2 },
      ],
    });
    expect(getDynamicInfoDefaultValues({ dynamicInfo: sent })).toEqual({
      ...form,
      questions: [
        { ...drink, openedAs: 'Dryck?' },
        { ...allergy, choices: [], openedAs: 'Allergi?' },
      ],
    });
  });

  test.each([
    [{ questionText: 'Dryck till maten?' }, { mandatory: false }],
    [{ mandatory: false }, { questionText: 'Dryck till maten?' }],
  ])('keep what one organiser changes, %j, and another, %j', (mine, others) => {
    const [first, second] = formatDynamicInfoValues({ values: form }).questions;
    const opened = { questions: [first, second] };
    const before = getDynamicInfoDefaultValues({ dynamicInfo: opened });
    const after = { ...before, questions: [{ ...before.questions[0], ...mine }, before.questions[1]] };
    const newest = getDynamicInfoDefaultValues({
      dynamicInfo: { questions: [{ ...first, ...others }, second] },
      opened,
    });
    expect(layOver(newest, { before, after }, FIELD_RULES).questions).toEqual([
      { ...before.questions[0], ...mine, ...others },
      before.questions[1],
    ]);
  });

  const atLeastOne = 'Must be at least 1';
  test.each([
    [form, {}],
    [getDynamicInfoDefaultValues(), { ticketFormDescription: 'Mandatory', 'questions.root': 'Mandatory' }],
    [
      { ...form, questions: [drink, newQuestion()] },
      {
        'questions.1.questionText': 'Mandatory',
        'questions.1.questionType': atLeastOne,
        'questions.1.choices': atLeastOne,
      },
    ],
    [{ ...form, questions: [{ ...drink, choices: [] }] }, { 'questions.0.choices': atLeastOne }],
  ])('%j', (values, expected) => {
    expect(refusals(getDynamicInfoValidationSchema(t), values)).toEqual(expected);
  });
});

describe('a ticket type of the first generation', () => {
  const question = { questionText: 'Allergi?', questionType: 'STRING', mandatory: true };
  const ticket: TicketTypeDTO = {
    id: 4,
    name: 'Student',
    description: 'Middag',
    ticketTypeType: 'FLOATING',
    maxTicketsPerUser: 2,
    ticketDate: '2027-03-14 02:30:15',
    ticketEndDate: '2027-03-20 12:00:00',
    ticketHasAPrice: true,
    ticketPrice: 250,
    onlyForMembershipOffers: [{ id: 11, membershipOfferId: 11 }],
    // Its questions count, also where nothing stands above them.
    dynamicInfo: { description: '', questions: [question] },
  };
  const stored = getTicketDefaultValues({ ticket });

  test('goes back as it came, with its questions', () => {
    expect(stored.addTicketForm).toBe(true);
    expect(formatTicketValues({ values: stored, ticket })).toMatchObject({
      ticketTypeType: 'FLOATING',
      totalNumberOfTickets: 0,
      maxTicketsPerUser: 2,
      ticketDate: '2027-03-14 02:30:15',
      ticketHasAPrice: true,
      ticketPrice: '250',
      onlyForMembershipOffers: [11],
      dynamicInfo: { description: '', questions: [question] },
    });
  });

  test.each<[Partial<TicketTypeForm>, object]>([
    [{}, { ticketFormDescription: 'Mandatory' }],
    [{ addTicketForm: false, questions: [newQuestion()] }, {}],
    [
      { ticketFormDescription: 'Inför balen', questions: [newQuestion()] },
      expect.objectContaining({ 'questions.0.questionText': 'Mandatory' }),
    ],
  ])('with %j', (change, expected) => {
    expect(refusals(getTicketValidationSchema(t), { ...stored, ...change })).toEqual(expected);
  });
});
