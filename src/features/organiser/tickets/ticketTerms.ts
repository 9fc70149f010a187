import * as v from 'valibot';
import { pickerDate, pickerText } from '#/core/dateTimeUtils';
import type { Translate } from '#/i18n';
import { type Banner, bannerFields, bannerRules } from '../banner';
import { countOf, isCount } from '../count';
import { type MemberAccess, memberAccessFields } from '../memberAccess';
import { priceRules } from '../price';
import { type FormOf, rule } from '../rule';

const date = v.nullable(v.date());

/** What every ticket is sold on. Numbers are held as they are typed; what a switch hides is kept, and not sent. */
export const ticketTermsFields = {
  ...bannerFields,
  ...memberAccessFields,
  name: v.pipe(v.string(), v.regex(/\S/)),
  description: v.pipe(v.string(), v.regex(/\S/)),
  ticketIsFree: v.boolean(),
  ticketPrice: v.string(),
  /** It has a number of its own. Others sell until the event is full. */
  ticketTypeType: v.boolean(),
  totalNumberOfTickets: v.string(),
  maxTicketsPerUser: v.string(),
  /** The sale begins, and ends. */
  ticketDate: date,
  ticketEndDate: date,
  ticketCodeNeeded: v.boolean(),
  ticketCode: v.string(),
};

export type TicketTerms = FormOf<typeof ticketTermsFields>;

/** What the event leaves room for. A limit that nobody knows is left to the service. */
export interface TicketLimits {
  eventEndDate?: string;
  /** That have been sold already. */
  minNumberOfAllowedTickets?: number;
  /** Those, and what is left in the event. */
  maxNumberOfAllowedTickets?: number;
  /** What a ticket that is changed allows each buyer. That may stay, however full its event has become. */
  allowedPerUser?: number | null;
}

export const newTicketTerms: Omit<TicketTerms, keyof Banner | keyof MemberAccess> = {
  name: '',
  description: '',
  ticketIsFree: true,
  ticketPrice: '0',
  ticketTypeType: false,
  totalNumberOfTickets: '0',
  maxTicketsPerUser: '',
  ticketDate: null,
  ticketEndDate: null,
  ticketCodeNeeded: false,
  ticketCode: '',
};

export const typedNumber = (count: number | null | undefined) => String(count || '');
export const storedDate = (text: string | null | undefined) => (text ? pickerDate(text) : null);

const CODE_LENGTH = 4;

export function ticketTermsRules<Form extends TicketTerms>(t: Translate, limits: TicketLimits) {
  const { eventEndDate, minNumberOfAllowedTickets: sold = 0, maxNumberOfAllowedTickets: most = Infinity } = limits;
  const mostPerUser = Math.max(most, limits.allowedPerUser ?? 0);
  const notANumber = t('general.inputError.mustBeNumber');
  const tooMany = t('editEventView.ticketsPerUserMaximumFloating');
  const isBeforeEnd = (picked: Date | null) =>
    !picked || !eventEndDate || pickerText(picked) <= pickerText(pickerDate(eventEndDate));
  return [
    ...bannerRules<Form>(t),
    ...priceRules<Form>(t, 'ticketPrice', ({ ticketIsFree, ticketPrice }) => (ticketIsFree ? null : ticketPrice)),
    rule<Form>(
      'totalNumberOfTickets',
      ({ ticketTypeType, totalNumberOfTickets: total }) => !ticketTypeType || isCount(total),
      notANumber,
    ),
    rule<Form>(
      'totalNumberOfTickets',
      ({ ticketTypeType, totalNumberOfTickets: total }) => !ticketTypeType || countOf(total) >= Math.max(1, sold),
      sold ? t('general.inputError.minimumNumberNoCount') : t('general.inputError.minimumNumber', { count: 1 }),
    ),
    rule<Form>(
      'totalNumberOfTickets',
      ({ ticketTypeType, totalNumberOfTickets: total }) => !ticketTypeType || countOf(total) <= most,
      tooMany,
    ),
    rule<Form>('maxTicketsPerUser', ({ maxTicketsPerUser }) => isCount(maxTicketsPerUser), notANumber),
    rule<Form>(
      'maxTicketsPerUser',
      ({ maxTicketsPerUser }) => countOf(maxTicketsPerUser) >= 1,
      t('general.inputError.minimumNumber', { count: 1 }),
    ),
    rule<Form>(
      'maxTicketsPerUser',
      ({ ticketTypeType, totalNumberOfTickets: total, maxTicketsPerUser }) =>
        !ticketTypeType || !isCount(total) || countOf(maxTicketsPerUser) <= countOf(total),
      t('editEventView.ticketsPerUserMaximumFixed'),
    ),
    rule<Form>(
      'maxTicketsPerUser',
      ({ ticketTypeType, maxTicketsPerUser }) => ticketTypeType || countOf(maxTicketsPerUser) <= mostPerUser,
      tooMany,
    ),
    rule<Form>('ticketDate', ({ ticketDate }) => ticketDate !== null),
    rule<Form>('ticketDate', ({ ticketDate }) => isBeforeEnd(ticketDate), t('editEventView.ticketSalesNotAfterEvent')),
    rule<Form>('ticketEndDate', ({ ticketEndDate }) => ticketEndDate !== null),
    rule<Form>(
      'ticketEndDate',
      ({ ticketDate, ticketEndDate }) =>
        !ticketDate || !ticketEndDate || pickerText(ticketDate) <= pickerText(ticketEndDate),
      t('general.inputError.endDateMustBeAfterStart'),
    ),
    rule<Form>(
      'ticketEndDate',
      ({ ticketEndDate }) => isBeforeEnd(ticketEndDate),
      t('editEventView.ticketSalesNotAfterEvent'),
    ),
    rule<Form>(
      'onlyForMembershipOffers',
      ({ onlyForMembers, onlyForMembershipOffers }) => !onlyForMembers || onlyForMembershipOffers.length > 0,
      t('editEventView.minimumOneOfferWarning'),
    ),
    // A buyer has exactly so many cells to fill.
    rule<Form>(
      'ticketCode',
      ({ ticketCodeNeeded, ticketCode }) => !ticketCodeNeeded || ticketCode.length === CODE_LENGTH,
      t('zelProduct.codeTooShort', { count: CODE_LENGTH }),
    ),
  ];
}
