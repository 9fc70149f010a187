/*
 * Draws an offer as a card and exports its cover, price and validity for use elsewhere. The parts
 * take the offer's id rather than the offer, and each looks it up in the store, so they follow
 * changes there without the parent passing anything on. An offer that isn't loaded still gives a
 * card, with empty or default values in place of its data. The action at the foot receives the
 * card's props unchanged.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '#/components/cards/Card';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import {
  getDateDiffFromNow,
  getMonthDayFromDTString,
  getMonthFromDTString,
  getTimeFromDateTime,
} from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { SelectPaymentOptionSlideUp } from '../application/components/SelectPaymentOptionSlideUp';
import { offerTerms, useMembershipOfferInfoSelector, validityText } from '../priceAndValidity';
import type { MembershipOfferDTO } from '../types';
import { MembershipOfferActionButton, type OfferActionProps } from './MembershipOfferActionButton';
import { OfferCover } from './OfferCover';
import { TermLine } from './TermLine';

interface LineProps {
  membershipOfferId: number;
  darkMode?: boolean;
}

/**
 * Stands in for an offer that isn't in the store, so that fields can be read without a check.
 * Being one constant, it keeps its identity between renders.
 */
const UNKNOWN: Partial<MembershipOfferDTO> = {};
/**
 * Gives undefined for an id that the store doesn't have, so each caller needs its own fallback.
 */
const useOffer = (id: number) => useAppSelector(({ membership }) => membership.items[id]);

/** An offer of a club wherever one can be had, with the next step towards it. */
export function MembershipOffer(props: OfferActionProps) {
  const { membershipOfferId } = props;
  // The link to the payment options needs a paid offer with at least two of them: with a single
  // option there is nothing to compare, and the price line stands alone.
  const { description, membershipIsFree, paymentOptions = [] } = useOffer(membershipOfferId) ?? UNKNOWN;
  return (
    <Card style={styles.card} contentStyle={styles.column}>
      <MembershipOfferCover showClubLogo membershipOfferId={membershipOfferId} />
      {Boolean(description) && <ReadMoreText numberOfLines={3}>{description}</ReadMoreText>}
      <MembershipOfferPriceInfo membershipOfferId={membershipOfferId} />
      <MembershipOfferValidInfo membershipOfferId={membershipOfferId} />
      {!membershipIsFree && paymentOptions.length > 1 && <PaymentOptionsLink paymentOptions={paymentOptions} />}
      <MembershipOfferActionButton {...props} />
    </Card>
  );
}

/** What each way to pay costs and buys, before one applies. */
function PaymentOptionsLink({ paymentOptions }: Pick<MembershipOfferDTO, 'paymentOptions'>) {
  const { t } = useTranslation();
  // The sheet is rendered along with the link and opened through this ref, so no state is needed
  // for whether it is open.
  const slideUp = useRef<SlideUpHandle>(null);
  return (
    <>
      <CustomText color={color.azureBlue} onPress={() => slideUp.current?.show()}>
        {t('membershipOffers.showPaymentOptions')}
      </CustomText>
      <SelectPaymentOptionSlideUp slideUpRef={slideUp} paymentOptions={paymentOptions} />
    </>
  );
}

interface CoverProps {
  membershipOfferId: number;
  /**
   * Passed on to the cover, where it stops a press on the club's logo from opening the club.
   */
  touchDisabled?: boolean;
  showClubLogo?: boolean;
}

export function MembershipOfferCover({ membershipOfferId, touchDisabled = false, showClubLogo = false }: CoverProps) {
  const offer = useOffer(membershipOfferId);
  // The sales window needs both dates. An offer with only a start or only an end shows none.
  return (
    <OfferCover offer={offer} showClubLogo={showClubLogo} touchDisabled={touchDisabled}>
      {offer?.salesFromDate && offer.salesToDate && <SalesWindow from={offer.salesFromDate} to={offer.salesToDate} />}
    </OfferCover>
  );
}

/**
 * Day, month and time in that order; of the three, only the month is given the language.
 */
const salesDate = (text: string, language: string) =>
  `${getMonthDayFromDTString(text)} ${getMonthFromDTString(text, false, language)} ${getTimeFromDateTime(text)}`;

function SalesWindow({ from, to }: { from: string; to: string }) {
  const { t, language } = useTranslation();
  // A difference below zero means that the moment has passed. If sales opened two days ago and end
  // in three, hasOpened is true and hasClosed false, so the closing date is shown. With the
  // opening still ahead, the opening date is shown instead. Once the end has passed, icon and text
  // turn red.
  const hasClosed = getDateDiffFromNow(to) < 0;
  const hasOpened = getDateDiffFromNow(from) < 0;
  return (
    <View style={styles.sales}>
      <MaterialCommunityIcons name="clock-outline" size={18} color={hasClosed ? color.red : color.white} />
      {!hasOpened && (
        <CustomText size="medium" color={color.white}>
          {t('membershipOffers.opensDateText', { fromDate: salesDate(from, language) })}
        </CustomText>
      )}
      {hasOpened && !hasClosed && (
        <CustomText size="medium" color={color.white}>
          {t('membershipOffers.closesDateText', { toDate: salesDate(to, language) })}
        </CustomText>
      )}
      {hasClosed && (
        <CustomText size="medium" color={color.red}>
          {t('membershipOffers.hasClosedDateText', { toDate: salesDate(to, language) })}
        </CustomText>
      )}
    </View>
  );
}

export function MembershipOfferPriceInfo({ membershipOfferId, darkMode }: LineProps) {
  // The hook has to run at every render, so a missing offer is replaced by UNKNOWN instead of
  // being skipped.
  const { getPriceText } = useMembershipOfferInfoSelector(useOffer(membershipOfferId) ?? UNKNOWN);
  return <TermLine icon="cash" text={getPriceText()} darkMode={darkMode} />;
}

export function MembershipOfferValidInfo({ membershipOfferId, darkMode }: LineProps) {
  const translation = useTranslation();
  const offer = useOffer(membershipOfferId);
  // Here a missing offer can simply give an empty text, since the terms are worked out by plain
  // functions and not by a hook.
  return (
    <TermLine icon="calendar" text={offer ? validityText(translation, offerTerms(offer)) : ''} darkMode={darkMode} />
  );
}

/**
 * The sales line wraps, so a long date moves below the clock icon on a narrow card instead of
 * being cut off.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 0 },
  column: { gap: 10 },
  sales: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 5 },
});
