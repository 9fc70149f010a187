import {
  getDateDiffFromNow,
  getMonthDayFromDTString,
  getMonthFromDTString,
  getTimeFromDateTime,
  getYearFromDTString,
} from '#/core/dateTimeUtils';
import { priceText } from '#/core/priceText';
import { type Translate, type Translation, useTranslation } from '#/i18n';
import type { MemberRecord, MembershipOfferDTO, MembershipValidity, PaymentOptionDTO } from './types';

type Priced = Pick<MembershipOfferDTO, 'membershipIsFree' | 'paymentOptions'>;
type Terms = Omit<MembershipValidity, 'typeOfValid'> & {
  /** "multiple": each way to pay has its own; "member": from the day it was granted. */
  typeOfValid?: MembershipValidity['typeOfValid'] | 'multiple' | 'member';
};

/** In whole kronor; the service writes some prices as texts. */
const wholePrice = ({ price }: PaymentOptionDTO) => Number.parseInt(String(price), 10);

function priceOf({ membershipIsFree, paymentOptions = [] }: Priced) {
  if (membershipIsFree) return { key: 'membershipIsFree' } as const;
  const priced = paymentOptions.filter((option) => Number.isFinite(wholePrice(option)));
  if (priced.length === 0) return null;
  if (paymentOptions.length === 1) return { key: 'priceTitle', price: priced[0].price } as const;
  return { key: 'fromPriceTitle', price: Math.min(...priced.map(wholePrice)) } as const;
}

/** What an offer costs, in a word or two. Of an offer without any price there is nothing to say. */
export function useMembershipOfferInfoSelector(offer: Priced) {
  const { t } = useTranslation();
  const price = priceOf(offer);
  return {
    getPriceText: () => (price ? t(`membershipOffers.${price.key}`, price) : ''),
    getPriceTextShort: () => (price ? t(`membershipOffers.${price.key}Short`, price) : ''),
  };
}

/** "3 Sep 2026"; the month in full where there is room. */
export const termDate = (text: string | null | undefined, isShort: boolean, language: string) =>
  text
    ? `${getMonthDayFromDTString(text)} ${getMonthFromDTString(text, isShort, language)} ${getYearFromDTString(text)}`
    : '';

/** For how long an offer is good: where there are several ways to pay, that is not settled yet. */
export const offerTerms = ({ paymentOptions = [], ...offer }: Partial<MembershipOfferDTO>): Terms => {
  if (offer.membershipIsFree) return offer;
  return paymentOptions.length === 1 ? paymentOptions[0] : { typeOfValid: 'multiple' };
};

export function validityText(
  { t, language }: Translation,
  { typeOfValid, numberOfSemesters, memberValidFromDate, memberValidToDate }: Terms,
  { isShort = true, startTime = '' } = {},
) {
  const [from, toDate] = [memberValidFromDate, memberValidToDate].map((date) => termDate(date, isShort, language));
  const fromDate = from && `${from}${startTime}`;
  switch (typeOfValid) {
    case 'member':
      return toDate
        ? t('membershipOffers.validBetween', { fromDate, toDate })
        : t('membershipOffers.validUnlimitedFrom', { fromDate });
    case 'fromTo':
      if (fromDate && toDate) return t('membershipOffers.validBetween', { fromDate, toDate });
      if (fromDate) return t('membershipOffers.validFrom', { fromDate });
      return toDate && t('membershipOffers.validTo', { toDate });
    case 'semesters':
      if (numberOfSemesters === 1) return t('membershipOffers.validOneSemester');
      return t('membershipOffers.validSemesters', { numOfSemesters: numberOfSemesters });
    case 'unlimited':
      return t('membershipOffers.validUnlimited');
    case 'multiple':
      return t('membershipOffers.validSelectedUponPayment');
    default:
      return '';
  }
}

/** Once granted, a membership has terms of its own; until then those of its offer count. */
const GRANTED: string[] = ['MEMBER', 'CANCELLED_BANNED', 'CANCELLED_TERMINATED', 'CANCELLED_EXPIRED'];
const isGranted = ({ zelMemberStatus }: Partial<MemberRecord>) => GRANTED.includes(zelMemberStatus ?? '');

export function memberPriceText(t: Translate, member: Partial<MemberRecord>) {
  const { paymentOptions, membershipIsFree } = member.membershipOffer ?? {};
  if (isGranted(member) ? member.membershipIsFree : membershipIsFree) return t('membershipOffers.membershipIsFree');
  if (member.price) return priceText(member.price);
  if (member.zelMemberStatus === 'MEMBER') return t('membershipOffers.membershipPrePaid');
  const price = priceOf({ paymentOptions });
  return price ? t(`membershipOffers.${price.key}`, price) : '';
}

const DAY = 24 * 60 * 60 * 1000;

export function memberValidityText(translation: Translation, member: Partial<MemberRecord>) {
  const { approvedDate, expireDate, membershipOffer } = member;
  const terms: Terms = isGranted(member)
    ? { typeOfValid: 'member', memberValidFromDate: approvedDate, memberValidToDate: expireDate }
    : offerTerms(membershipOffer ?? {});
  // Who has just been let in may have to show that it was in time.
  const isRecent = approvedDate && getDateDiffFromNow(approvedDate) > -14 * DAY;
  const startTime = isRecent ? ` (${getTimeFromDateTime(terms.memberValidFromDate ?? '')})` : '';
  return validityText(translation, terms, { startTime });
}
