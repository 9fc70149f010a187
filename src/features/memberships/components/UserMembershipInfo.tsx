/*
 * Renders the name, price and validity of a student's own membership as term lines. Each looks up
 * the record by id and leaves the wording to the shared text helpers.
 */
import { useTranslation } from '#/i18n';
import { memberPriceText, memberValidityText } from '../priceAndValidity';
import { useOwnMembership } from '../useOwnMembership';
import { TermLine } from './TermLine';

interface Props {
  zelMemberId: number;
  /** For dark backgrounds. */
  darkMode?: boolean;
}

export function UserMembershipNameInfo({ zelMemberId, darkMode }: Props) {
  // A record without an offer gives an empty text, as the line needs a string.
  const name = useOwnMembership(zelMemberId).membershipOffer?.name ?? '';
  return <TermLine icon="card-account-details" text={name} darkMode={darkMode} />;
}

export function UserMembershipPriceInfo({ zelMemberId, darkMode }: Props) {
  const { t } = useTranslation();
  return <TermLine icon="cash" text={memberPriceText(t, useOwnMembership(zelMemberId))} darkMode={darkMode} />;
}

export function UserMembershipValidInfo({ zelMemberId, darkMode }: Props) {
  // The validity text takes the whole translation object, where the price needs only t.
  const translation = useTranslation();
  return (
    <TermLine
      icon="calendar"
      text={memberValidityText(translation, useOwnMembership(zelMemberId))}
      darkMode={darkMode}
    />
  );
}
