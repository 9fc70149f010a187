import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { ZelProductActions } from '../actions';
import { useOfferStatus } from '../useOfferStatus';
import { AddProductToOrderSlideUp } from './AddProductToOrderSlideUp';
import { OfferTile } from './OfferTile';

interface Props {
  productOfferId: number;
  /** False while what it stands beside still needs a ticket. */
  hasRequiredProducts: boolean;
}

/** Something that goes with an offer, or that it needs; a press lets one choose how many. */
export function ProductOfferTile({ productOfferId, hasRequiredProducts }: Props) {
  const dispatch = useAppDispatch();
  const slideUp = useRef<SlideUpHandle>(null);
  const [opening, setOpening] = useState(false);
  const { offer, status } = useOfferStatus(productOfferId);
  const isMissing = !hasRequiredProducts && offer.productBase?.productType === 'TICKET';
  const count = status.totalProductsSelected;

  // Where it was listed less is known of it than the choice needs.
  const open = () => {
    setOpening(true);
    dispatch(
      ZelProductActions.onGetProductOfferRequest({ productOfferId }, () => {
        setOpening(false);
        slideUp.current?.show();
      }),
    );
  };

  return (
    <>
      <OfferTile offer={offer} disabled={opening} onPress={open}>
        {(isMissing || count > 0) && (
          <View style={[styles.badge, isMissing && { backgroundColor: color.red }]}>
            <CustomText bold color={color.white}>
              {isMissing ? '!' : String(count)}
            </CustomText>
          </View>
        )}
      </OfferTile>
      <AddProductToOrderSlideUp slideUpRef={slideUp} productOfferId={productOfferId} />
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -8,
    right: -5,
    minWidth: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
});
