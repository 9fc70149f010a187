/*
 * Shows one deal with its buy button, under a header that fades in as the page scrolls. The deal
 * is read from the store by id, and a load at each focus brings it up to date. `scrollY` ties the
 * two halves together: `DealPage` writes it while scrolling and the header takes its opacity from
 * it. Buying goes straight to an order for an active student, and by way of the verification
 * screen for anyone else.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { Carousel } from '#/components/containers/Carousel';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { AnimatedDefaultNavigationHeader } from '#/components/headers/AnimatedDefaultNavigationHeader';
import { Separator } from '#/components/lists/Separator';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { isLost, useLoad } from '#/core/useLoad';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { DealAboutSection } from '../components/DealAboutSection';
import { DealBackdrop } from '../components/DealBackdrop';
import { DealDetailCard } from '../components/DealDetailCard';
import { DealMerchantsSection } from '../components/DealMerchantsSection';
import { DealTermsSection } from '../components/DealTermsSection';
import { canBuyDeal } from '../dealRules';
import { useDealOrder } from '../useDealOrder';

/**
 * Three quarters of the window, which leaves an eighth on either side for the `peek` of the
 * carousel: on a window 400 wide, 300 for the card and 50 at each edge.
 */
const CARD = 0.75 * WINDOW_WIDTH;

/** A monthly subscription for active students, and the way to buy it. */
export function ZelDealScreen({ route, navigation }: ScreenProps<'ZelDeal'>) {
  const { t } = useTranslation();
  // A route parameter can arrive as text, so it is made a number once, before the store, the
  // request and the order use it.
  const productOfferId = Number(route.params.productOfferId);
  // The function given to `useState` runs only at the first render, so one value lives as long as
  // the screen. A new one at each render would cut the header off from the scrolling.
  const [scrollY] = useState(() => new Animated.Value(0));
  const deal = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  const isActiveStudent = useAppSelector(({ user }) => user.current.studentStatus === 'ACTIVE');
  // Asked for at each return: whoever has just bought it may not buy another.
  const { state, load } = useLoad(useIsFocused() ? String(productOfferId) : null, (cb) =>
    ZelProductActions.onGetProductOfferRequest({ productOfferId }, cb),
  );
  const { addDealToOrder, adding } = useDealOrder(productOfferId);
  // A deal in the store may lack its details, so before the load is done it is shown only if it
  // has some. After 'done' it is shown even without them. A state that `isLost` accepts hides the
  // deal although the store still holds it.
  const isShown = deal && !isLost(state) && (state === 'done' || Boolean(deal.productBase?.productDetails?.length));
  // Faint over the deal's picture, and in full sight where there is none.
  const over = (from: number) =>
    scrollY.interpolate({ inputRange: [50, 200], outputRange: [from, 1], extrapolate: 'clamp' });

  // The `popCount` of 1 stands for the verification screen pushed here, so closing that one leads
  // back to this deal. The direct way has no screen between, and `useDealOrder` then starts from
  // its default of 0.
  const buy = () => {
    if (isActiveStudent) addDealToOrder();
    else navigation.push('VerifyForProductOffer', { productOfferId, popCount: 1 });
  };

  // With the deal in sight the header starts at opacity 0 and its touch parts at 0.4. Scrolled to
  // 125, halfway between 50 and 200, they stand at 0.5 and 0.7, and from 200 on both stay at 1.
  // Without a deal both ends of the range are 1, so the way back is in full view beside the load
  // status.
  return (
    <>
      <ScreenContainer paddingHorizontal={0} bottomPadding={false} style={styles.page}>
        {isShown ? (
          <>
            <DealPage deal={deal} isActiveStudent={isActiveStudent} scrollY={scrollY} />
            <ActionButtonBar
              buttonText={t('zelProduct.buyForXPerMonth', { price: deal.price ?? 0 })}
              containerBackgroundColor="rgba(255,255,255,0.9)"
              disabled={!canBuyDeal(deal)}
              loading={adding}
              onPress={buy}
            />
          </>
        ) : (
          <LoadStatus state={state} onRetry={load} />
        )}
      </ScreenContainer>
      <View style={styles.header}>
        <AnimatedDefaultNavigationHeader
          opacity={over(isShown ? 0 : 1)}
          touchOpacity={over(isShown ? 0.4 : 1)}
          bottomTitle={deal?.label}
          onPressLeft={() => navigation.goBack()}
        />
      </View>
    </>
  );
}

/**
 * `scrollY` belongs to the screen. The page only writes to it, and the header outside the page
 * reads it.
 */
interface DealPageProps {
  deal: ProductOfferDTO;
  isActiveStudent: boolean;
  scrollY: Animated.Value;
}

/**
 * Two kinds of scroll value meet here and can't be exchanged: `scrollY` is an `Animated.Value` of
 * React Native, driven by the page itself, and `scrollX` a shared value of Reanimated, which the
 * carousel, the backdrop and the cards have in common.
 */
function DealPage({ deal, isActiveStudent, scrollY }: DealPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const scrollX = useSharedValue(0);
  // A missing base or missing details become an empty list, and then the carousel is left out
  // while the sections below still show.
  const details = deal.productBase?.productDetails ?? [];
  // The throttle of 16 milliseconds lets through about 60 scroll events a second, enough for a
  // smooth fade. The top padding leaves room above the cards: with an inset of 50 and a window 400
  // wide, the content starts at 210.
  return (
    <Animated.ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false })}
      contentContainerStyle={{ paddingTop: top + 0.4 * WINDOW_WIDTH, paddingBottom: BOTTOM_BAR_SPACE + bottom }}
    >
      <DealBackdrop details={details} scrollX={scrollX} cardWidth={CARD} />
      {details.length > 0 && (
        <Carousel width={CARD} gap={0} peek={WINDOW_WIDTH / 8} dots="growing" scrollX={scrollX}>
          {details.map((detail, place) => (
            <DealDetailCard
              key={detail.productDetailId}
              detail={detail}
              place={place}
              scrollX={scrollX}
              cardWidth={CARD}
            />
          ))}
        </Carousel>
      )}
      <Separator />
      <DealTermsSection deal={deal} isActiveStudent={isActiveStudent} />
      <Separator />
      <DealAboutSection deal={deal} />
      <Separator />
      <DealMerchantsSection deal={deal} />
    </Animated.ScrollView>
  );
}

/**
 * The header is taken out of the layout and laid over the page, so the content can scroll beneath
 * it while it fades in.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
