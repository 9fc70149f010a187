import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { BOTTOM_BAR_SPACE, BottomBar } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { getState } from '#/core/store';
import { useLoad } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { OfferArt } from '../components/OfferArt';
import { TILE_GAP } from '../components/OfferTile';
import { ProductOfferStatusSection } from '../components/ProductOfferStatusSection';
import { ProductOfferTile } from '../components/ProductOfferTile';
import { changedOffers } from '../offerStatus';
import { useOfferStatus } from '../useOfferStatus';

/** One offer with all that decides whether it can be had; what is chosen here goes into the cart together. */
export function AddProductToOrderScreen({ route, navigation }: ScreenProps<'AddProductToOrder'>) {
  const { t } = useTranslation();
  const { isModal = false, isUpdate = false, isFromCart = false } = route.params;
  const productOfferId = Number(route.params.productOfferId);
  const dispatch = useAppDispatch();
  const { offer, status } = useOfferStatus(productOfferId);
  const { state, load } = useLoad(String(productOfferId), (cb) =>
    ZelProductActions.onGetProductOfferRequest({ productOfferId }, cb),
  );
  const [add, adding] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  const count = useAppSelector(({ productOffer }) =>
    Object.values(productOffer.selection).reduce((sum, { quantitySelected = 0 }) => sum + quantitySelected, 0),
  );

  useEffect(() => {
    if (!isModal) return;
    const clear = () => void dispatch(ZelProductActions.onClearProductOfferSelectionRequest());
    clear();
    dispatch(ZelProductActions.onGetProductOfferRelatedOffersRequest({ productOfferId }));
    // Nor does the screen underneath go on with what was given up here.
    return clear;
  }, [dispatch, isModal, productOfferId]);

  const { requiredProductOfferIds, relatedProductOfferIds = [] } = offer;
  // Only an answer about this very offer names what it requires.
  if (!requiredProductOfferIds && state !== 'done') {
    return (
      <ScreenContainer bottomPadding={false}>
        <LoadStatus failed={state === 'failed'} onRetry={load} />
      </ScreenContainer>
    );
  }

  const { isUnavailable, totalProductsSelected, quantityInOrder } = status;
  const isDisabled = isUpdate
    ? isUnavailable && totalProductsSelected > 0
    : isUnavailable || (totalProductsSelected === 0 && quantityInOrder === 0);
  const isInCart = isUpdate || quantityInOrder > 0;

  const send = () => {
    const offers = changedOffers(getState());
    if (offers.length === 0) {
      navigation.goBack();
      return;
    }
    add(offers, {
      onDone: (order) => {
        dispatch(ZelProductActions.onClearProductOfferSelectionRequest());
        if (isFromCart || !order?.orderItems?.length) navigation.goBack();
        else navigation.push('ShoppingCart', { popCount: 2 });
      },
    });
  };
  const tiles = (title: string, ids: number[]) =>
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
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.offer}>
          <OfferArt
            offer={offer}
            style={offer.productBase?.productType === 'TICKET' ? styles.ticket : styles.picture}
          />
          <View style={styles.terms}>
            <ProductOfferStatusSection productOfferId={productOfferId} />
          </View>
        </View>
        {tiles(t('zelProduct.requirements'), requiredProductOfferIds ?? [])}
        {isModal && tiles(t('zelProduct.relatedProducts'), relatedProductOfferIds)}
      </ScrollView>
      {isModal && (
        <BottomBar style={styles.bar}>
          <CustomButton
            type="blue"
            size="mega"
            text={t(isInCart ? 'zelProduct.updateCart' : 'zelProduct.addToCart')}
            subText={isInCart ? undefined : t('zelProduct.numberOfProducts', { count })}
            loading={adding}
            disabled={isDisabled}
            onPress={send}
          />
        </BottomBar>
      )}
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
