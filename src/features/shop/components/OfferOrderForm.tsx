import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { BOTTOM_BAR_SPACE, BottomBar } from '#/components/containers/BottomBar';
import { FormFields } from '#/components/containers/FormFields';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLeave } from '#/core/navigation/useLeave';
import { getState } from '#/core/store';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { type AddedOffer, ZelProductActions } from '../actions';
import { checkProductOfferStatus } from '../offerStatus';
import { CART_ORDERS } from '../orders/productOrderSlice';
import type { OrderDTO } from '../types';
import { useFillCart } from '../useFillCart';
import { useOfferStatus } from '../useOfferStatus';
import { OfferArt } from './OfferArt';
import { TILE_GAP } from './OfferTile';
import { ProductOfferStatusSection } from './ProductOfferStatusSection';
import { ProductOfferTile } from './ProductOfferTile';

interface Props {
  productOfferId: number;
  /** The cart holds it already: it can be taken out when it can't be had any more. */
  isUpdate?: boolean;
  /** Also says what is not limited and not required. */
  showsAllConditions?: boolean;
  /** Without what it needs and what goes with it, and only ever to be added. */
  isAlone?: boolean;
  /** What the cart is to hold unless the buyer changes it. */
  selected?: AddedOffer[];
  /** Below the terms. */
  children?: ReactNode;
  /** Whether all is there that the cart needs to know. */
  checkAnswers?: () => Promise<boolean>;
  /** Called with what the cart holds now of that seller; without an order nothing had changed. */
  onDone: (order?: OrderDTO) => void;
}

/** An offer, with what it needs and what goes with it. All that is chosen here goes into the cart together. */
export function OfferOrderForm({
  productOfferId,
  isUpdate = false,
  showsAllConditions,
  isAlone = false,
  selected = [],
  children,
  checkAnswers,
  onDone,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { offer, status } = useOfferStatus(productOfferId);
  // Whoever comes back from the till has bought some of it: less may be left, and less may be bought.
  const wanted = useIsFocused() ? String(productOfferId) : null;
  const { state, load } = useLoad(wanted, (cb) => ZelProductActions.onGetProductOfferRequest({ productOfferId }, cb));
  useLoad(wanted, (cb) => ZelProductActions.onGetProductOfferRelatedOffersRequest({ productOfferId }, cb));
  // What is chosen is a change to the cart, which another device may have changed too.
  useLoad(wanted, (cb) => ZelProductActions.onGetOrdersRequest({ orderStatuses: CART_ORDERS }, cb));
  const [fill, filling] = useFillCart(offer, { onDone, onBought: load });
  useLeave({ isBusy: filling });
  const count = useAppSelector(({ productOffer }) =>
    Object.values(productOffer.selection).reduce((sum, { quantitySelected = 0 }) => sum + quantitySelected, 0),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another offer begins with a choice of its own
  useEffect(() => {
    const clear = () => void dispatch(ZelProductActions.onClearProductOfferSelectionRequest());
    clear();
    for (const { productOffer, quantity } of selected) {
      const { quantityInOrder } = checkProductOfferStatus({ state: getState(), ...productOffer });
      dispatch(
        ZelProductActions.onUpdateProductOfferSelectionRequest({
          ...productOffer,
          quantityInOrder,
          quantitySelected: quantity - quantityInOrder,
        }),
      );
    }
    // Nor does a screen underneath go on with what was given up here.
    return clear;
  }, [dispatch, productOfferId]);

  const { requiredProductOfferIds, relatedProductOfferIds = [] } = offer;
  // Only an answer about this very offer names what it requires.
  if (!requiredProductOfferIds && state !== 'done') {
    return (
      <ScreenContainer bottomPadding={false}>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }

  const { isUnavailable, totalProductsSelected, quantityInOrder } = status;
  const isDisabled = isUpdate
    ? isUnavailable && totalProductsSelected > 0
    : isUnavailable || (totalProductsSelected === 0 && quantityInOrder === 0);
  const isInCart = !isAlone && (isUpdate || quantityInOrder > 0);

  const send = async () => {
    if (!checkAnswers || (await checkAnswers())) await fill();
  };
  const tiles = (title: string, ids: number[]) =>
    !isAlone &&
    ids.length > 0 && (
      <View style={styles.section}>
        <View style={styles.heading}>
          {!status.hasRequiredProducts && <MaterialCommunityIcons name="alert-circle" size={22} color={color.red} />}
          <CustomText bold size="huge" accessibilityRole="header">
            {title}
          </CustomText>
        </View>
        <View style={styles.tiles}>
          {ids.map((id) => (
            <ProductOfferTile key={id} productOfferId={id} hasRequiredProducts={status.hasRequiredProducts} />
          ))}
        </View>
      </View>
    );

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <FormFields isSaving={filling} style={styles.page}>
        <View style={styles.offer}>
          <OfferArt
            offer={offer}
            style={offer.productBase?.productType === 'TICKET' ? styles.ticket : styles.picture}
          />
          <View style={styles.terms}>
            <ProductOfferStatusSection productOfferId={productOfferId} showsAllConditions={showsAllConditions} />
          </View>
        </View>
        {children}
        {tiles(t('zelProduct.requirements'), requiredProductOfferIds ?? [])}
        {tiles(t('zelProduct.relatedProducts'), relatedProductOfferIds)}
      </FormFields>
      <BottomBar style={styles.bar}>
        <CustomButton
          type="blue"
          size="mega"
          text={t(isInCart ? 'zelProduct.updateCart' : 'zelProduct.addToCart')}
          subText={isInCart ? undefined : t('zelProduct.numberOfProducts', { count })}
          loading={filling}
          disabled={isDisabled}
          onPress={() => void send()}
        />
      </BottomBar>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: BOTTOM_BAR_SPACE },
  offer: { backgroundColor: color.white },
  ticket: { height: 0.3 * WINDOW_WIDTH, margin: 10, marginBottom: 0, borderRadius: 20 },
  picture: { height: 0.5 * WINDOW_WIDTH, borderRadius: 0 },
  terms: { padding: 15 },
  section: { gap: 10, paddingTop: 20, paddingHorizontal: TILE_GAP },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP },
  bar: { alignItems: 'center' },
});
