/*
 * Lets the buyer set the quantity of an offer in a sheet that works directly on the selection in
 * the store. The quantity is remembered on opening; closing dispatches it again, while saving
 * merely hides the sheet, because the selection already holds the new number. Both paths rest on
 * `onOpen` having run first.
 */
import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { useOfferStatus } from '../useOfferStatus';
import { ProductOfferStatusSection } from './ProductOfferStatusSection';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  productOfferId: number;
}

/** Chooses how many of an offer one takes along with another. Its close control takes the choice back. */
export function AddProductToOrderSlideUp({ slideUpRef, productOfferId }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { quantityInOrder, quantitySelected } = useOfferStatus(productOfferId).status;
  // Taken afresh at each opening. Opened at 2 and raised to 3, the sheet enables saving, and its
  // close control puts 2 back.
  const [before, setBefore] = useState(0);
  // Passes the current `quantityInOrder` along unchanged; only the selected quantity is reset.
  const takeBack = () =>
    dispatch(
      ZelProductActions.onUpdateProductOfferSelectionRequest({
        productOfferId,
        quantityInOrder,
        quantitySelected: before,
      }),
    );
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      height={0.6 * WINDOW_HEIGHT}
      title={t('zelProduct.addToCart')}
      onOpen={() => setBefore(quantitySelected)}
      onPressClose={takeBack}
    >
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" style={styles.content}>
        <ProductOfferStatusSection productOfferId={productOfferId} />
      </ScrollView>
      <SaveBar disabled={quantitySelected === before} />
    </CustomSlideUp>
  );
}

/**
 * A component of its own so that useSlideUp is called inside the sheet that it hides.
 */
function SaveBar({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  return (
    <View style={styles.bar}>
      <CustomButton type="blue" size="large" text={t('general.actions.save')} disabled={disabled} onPress={hide} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1 },
  bar: { alignItems: 'center', paddingVertical: 10 },
});
