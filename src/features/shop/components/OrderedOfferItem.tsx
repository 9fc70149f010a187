import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { useOfferStatus } from '../useOfferStatus';
import { OfferTile } from './OfferTile';
import { QuantityStepper } from './QuantityStepper';
import { UnlockOfferButton } from './UnlockOfferButton';

/** An offer on the way to the till: each press changes the order at once. */
export function OrderedOfferItem({ productOfferId }: { productOfferId: number }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { offer, status } = useOfferStatus(productOfferId);
  const { qrCode, productCode } = useAppSelector(({ productOffer }) => productOffer.selection[productOfferId]) ?? {};
  const [add, adding] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  const [subtract, subtracting] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  const { quantityInOrder, addIsDisabled, reason } = status;
  const orderOf = (quantity: number) => [{ productOffer: { productOfferId }, quantity, qrCode, productCode }];
  const addOne = () => add(orderOf(quantityInOrder + 1));

  return (
    <OfferTile offer={offer}>
      <View style={styles.control}>
        {status.isLocked ? (
          <UnlockOfferButton
            productOfferId={productOfferId}
            hasProductCode={offer.hasProductCode}
            onUnlock={(code) =>
              dispatch(ZelProductActions.onUpdateProductOfferSelectionRequest({ productOfferId, ...code }))
            }
          />
        ) : quantityInOrder > 0 ? (
          <QuantityStepper
            count={quantityInOrder}
            onSubtract={() => subtract(orderOf(quantityInOrder - 1))}
            onAdd={addOne}
            subtracting={subtracting}
            adding={adding}
            subtractIsDisabled={adding}
            addIsDisabled={subtracting || addIsDisabled}
          />
        ) : (
          <CustomButton
            type="blue"
            text={t('general.actions.addToOrder')}
            loading={adding}
            disabled={addIsDisabled}
            onPress={addOne}
          />
        )}
        {reason && (
          <CustomText size="medium" fontStyle="italic" textAlign="center" color={color.grayLight}>
            {t(reason)}
          </CustomText>
        )}
      </View>
    </OfferTile>
  );
}

const styles = StyleSheet.create({ control: { alignItems: 'center', gap: 5, marginTop: 5 } });
