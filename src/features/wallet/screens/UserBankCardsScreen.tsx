import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonCore } from '#/components/buttons/ButtonCore';
import { CustomButton } from '#/components/buttons/CustomButton';
import { BOTTOM_BAR_SPACE, BottomBar } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useLoad } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { EmptyCard } from '../components/EmptyCard';
import { UserCard } from '../components/UserCard';
import { WarningBanner } from '../components/WarningBanner';
import type { SavedCardDTO } from '../types';
import { useAddCard } from '../useAddCard';

const isActive = ({ savedCardStatus }: SavedCardDTO) => savedCardStatus === 'ACTIVE';

/** The student's payment cards. Where a purchase or a subscription has led here, one of them pays it from then on. */
export function UserBankCardsScreen({ route, navigation }: ScreenProps<'UserBankCards'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const push = usePushOnce();
  const { orderId, subscriptionId, popCount = 1, returns = false } = route.params ?? {};
  const isPaying = Boolean(orderId ?? subscriptionId);
  const cards = useAppSelector(({ user }) => user.savedCards);
  const { state, load } = useLoad('cards', (cb) => UserActions.onGetUserSavedCardsRequest({}, cb), cards.length > 0);
  // Saved or ticked here last: it pays for this, whichever pays for the rest.
  const [wantedId, setWantedId] = useState<number>();
  const { addCard, adding } = useAddCard((card) => setWantedId(card?.savedCardId));
  const [updateOrder, updatingOrder] = useSend(ZelProductActions.onUpdateOrderRequest);
  const [updateSubscription, updatingSubscription] = useSend(UserActions.onUpdateUserSubscriptionRequest);
  const active = cards.filter(isActive);
  const tickedId = (isPaying && wantedId) || cards.find(({ selected }) => selected)?.savedCardId;
  const paying = active.find(({ savedCardId }) => savedCardId === tickedId) ?? active[0];
  const isWaiting = isPaying && wantedId !== undefined && !active.some((card) => card.savedCardId === wantedId);

  const goOn = () => {
    if (!paying) return;
    const { savedCardId } = paying;
    const onDone = () => {
      if (returns || !orderId) closeScreen(navigation);
      else push('BundlerCheckout', { orderId, popCount: popCount + 1 });
    };
    if (orderId) updateOrder({ orderId, savedCardId }, { onDone });
    else if (subscriptionId) updateSubscription({ subscriptionId, savedCardId }, { onDone });
  };
  const refresh = (
    <CustomButton
      type="blue"
      iconType="refresh"
      text={t('zelProduct.refreshCards')}
      loading={state === 'loading'}
      onPress={load}
      style={styles.refresh}
    />
  );

  return (
    <>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={() => navigation.goBack()}
        bottomTitle={t(isPaying ? 'zelProduct.addCard' : 'zelProduct.userSavedCards')}
        rightItem={
          isPaying ? undefined : <CustomButton round iconType="refresh" loading={state === 'loading'} onPress={load} />
        }
      />
      <ScreenContainer paddingHorizontal={10} bottomPadding={false}>
        <FlatList
          data={cards}
          keyExtractor={({ savedCardId }) => String(savedCardId)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: BOTTOM_BAR_SPACE + 50 + bottom }]}
          renderItem={({ item }) => (
            <CardRow
              savedCardId={item.savedCardId}
              isTicked={item.savedCardId === tickedId}
              onTicked={() => setWantedId(item.savedCardId)}
            />
          )}
          ListEmptyComponent={
            state !== 'done' ? (
              <LoadStatus state={state} onRetry={load} />
            ) : isPaying ? (
              <>
                <EmptyCard status={wantedId ? 'NOT_VERIFIED' : 'EMPTY'} onAddCard={addCard} addIsLoading={adding} />
                {!wantedId && <WarningBanner text={t('zelWallet.saveCardAmountReservationInfo')} style={styles.gap} />}
              </>
            ) : (
              <CustomText bold size="large" textAlign="center" color={color.slateDark} style={styles.none}>
                {t('zelProduct.noSavedCards')}
              </CustomText>
            )
          }
          ListFooterComponent={
            isWaiting ? (
              <View style={styles.gap}>
                <CustomText textAlign="center">{t('zelProduct.ensureNewSavedCardToOrder')}</CustomText>
                {refresh}
              </View>
            ) : null
          }
        />
        <BottomBar style={styles.bar}>
          {(!isPaying || cards.length > 0) && (
            <CustomButton
              type={isPaying ? 'default' : 'blue'}
              size={isPaying ? 'default' : 'gigantic'}
              text={t('zelProduct.addCard')}
              loading={adding}
              onPress={addCard}
            />
          )}
          {isPaying && (
            <CustomButton
              type="blue"
              size="gigantic"
              text={t('general.actions.continue')}
              disabled={!paying || isWaiting}
              loading={updatingOrder || updatingSubscription}
              onPress={goOn}
            />
          )}
        </BottomBar>
      </ScreenContainer>
    </>
  );
}

interface CardRowProps {
  savedCardId: number;
  isTicked: boolean;
  onTicked: () => void;
}

/** A card, and whether it is the one that pays. Whichever is ticked pays from then on unless another is chosen. */
function CardRow({ savedCardId, isTicked, onTicked }: CardRowProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [select, selecting] = useSend(UserActions.onSelectUserSavedCardRequest);
  // The choice may have been made, and only the answer lost.
  const onFailed = (error: RequestError) => {
    tellFailure(error);
    dispatch(UserActions.onGetUserSavedCardsRequest({}));
  };
  return (
    <View style={styles.row}>
      <UserCard pressDisabled savedCardId={savedCardId} cardWidth={WINDOW_WIDTH - 100} />
      <ButtonCore
        label={t(isTicked ? 'general.text.selected' : 'general.actions.select')}
        disabled={isTicked}
        loading={selecting}
        onPress={() => select({ savedCardId }, { onDone: onTicked, onFailed })}
        style={(pressed) => [styles.ring, isTicked && styles.chosen, pressed && styles.pressed]}
      >
        {selecting ? (
          <ActivityIndicator size="small" />
        ) : (
          isTicked && <MaterialIcons name="check" size={26} color={color.white} />
        )}
      </ButtonCore>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 10, paddingTop: 15 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ring: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 3,
    borderColor: color.azureBlue,
  },
  chosen: { backgroundColor: color.azureBlue },
  pressed: { opacity: 0.8, transform: [{ scale: 0.92 }] },
  none: { marginTop: 50 },
  gap: { marginTop: 15 },
  refresh: { alignSelf: 'center', marginTop: 15 },
  bar: { alignItems: 'center', gap: 10 },
});
