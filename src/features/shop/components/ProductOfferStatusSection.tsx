/*
 * Shows the name, price, description and conditions of an offer, with the control that sets how
 * many are chosen. A press changes the selection in the store and not the cart; the new status
 * then comes back through the offer status hook and redraws the count, the reason and the disabled
 * buttons. Where memberships are required, a press on that condition raises a sheet of clubs, and
 * choosing a club leads on to its memberships.
 */
import { useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '#/components/lists/Separator';
import { ClubsSlideUp } from '#/components/sheets/ClubsSlideUp';
import { SlideUpContext, type SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { priceText } from '#/core/priceText';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { clubsOfMemberships, openRequiredMemberships } from '../requiredMemberships';
import { useOfferStatus } from '../useOfferStatus';
import type { OfferCode } from '../verifyOfferCode';
import { OfferConditions } from './OfferConditions';
import { QuantityStepper } from './QuantityStepper';
import { UnlockOfferButton } from './UnlockOfferButton';

interface Props {
  productOfferId: number;
  /** Also says what is not limited and not required. */
  showsAllConditions?: boolean;
}

/** What an offer is, how many of it one takes, and what stands in the way. */
export function ProductOfferStatusSection({ productOfferId, showsAllConditions }: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const dispatch = useAppDispatch();
  const clubs = useRef<SlideUpHandle>(null);
  // The sheet this section may itself be shown in, as opposed to the clubs sheet it opens. Outside
  // a sheet there is nothing to hide.
  const ownSheet = useContext(SlideUpContext);
  const { offer, status } = useOfferStatus(productOfferId);
  const { quantityInOrder, quantitySelected, reason } = status;

  // quantitySelected is a difference from what the order already holds, so it may go below zero:
  // with 2 in the order and nothing selected, one press on minus stores -1. An unlock passes 0,
  // which leaves the number as it is and stores just the code.
  const change = (difference: number, code?: OfferCode) =>
    dispatch(
      ZelProductActions.onUpdateProductOfferSelectionRequest({
        productOfferId,
        quantityInOrder,
        quantitySelected: quantitySelected + difference,
        ...code,
      }),
    );

  // The surrounding sheet is hidden first, so that it doesn't stay over the screen that opens
  // next.
  const showMemberships = (zelClubId: number, name?: string) => {
    ownSheet?.hide();
    openRequiredMemberships(push, offer, { zelClubId, name }, 'TICKET');
  };

  // The stepper shows the total from the status, while its buttons change the selected difference.
  // While the offer is locked the unlock button stands in its place, so no quantity can be chosen
  // here before a code is given.
  return (
    <View style={styles.column}>
      <View style={styles.title}>
        <CustomText bold size="huge" numberOfLines={2} accessibilityRole="header" style={styles.label}>
          {offer.label}
        </CustomText>
        <CustomText bold size="huge">
          {priceText(offer.price)}
        </CustomText>
      </View>
      {Boolean(offer.productBase?.description) && <CustomText>{offer.productBase?.description}</CustomText>}
      <View style={styles.control}>
        {status.isLocked ? (
          <UnlockOfferButton
            productOfferId={productOfferId}
            hasProductCode={offer.hasProductCode}
            onUnlock={(code) => change(0, code)}
          />
        ) : (
          <QuantityStepper
            count={status.totalProductsSelected}
            onSubtract={() => change(-1)}
            onAdd={() => change(1)}
            subtractIsDisabled={status.subtractIsDisabled}
            addIsDisabled={status.addIsDisabled}
          />
        )}
        {reason && (
          <CustomText fontStyle="italic" textAlign="center" color={color.grayLight}>
            {t(reason)}
          </CustomText>
        )}
      </View>
      <Separator />
      <OfferConditions
        offer={offer}
        status={status}
        isComplete={showsAllConditions}
        onPressMemberships={() => clubs.current?.show()}
      />
      <ClubsSlideUp
        slideUpRef={clubs}
        clubs={clubsOfMemberships(offer.onlyForMembershipOffers)}
        subTitle={t('zelProduct.onlyForMembersDescription')}
        onPressClub={showMemberships}
      />
    </View>
  );
}

/**
 * The label takes the width that the price leaves, so a long name wraps to its second line and
 * doesn't push the price out.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  label: { flex: 1 },
  control: { alignItems: 'center', gap: 8 },
});
