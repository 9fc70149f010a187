import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CentredPage } from '#/components/containers/CentredPage';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { HighDemandIcon } from '#/components/icons/HighDemandIcon';
import { ReservationAcceptedFastIcon } from '#/components/icons/ReservationAcceptedFastIcon';
import { ReservationAcceptedIcon } from '#/components/icons/ReservationAcceptedIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeave } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { useTranslation } from '#/i18n';
import { ReserveWaiting } from '../components/ReserveWaiting';
import { confirmLeave } from '../confirmLeave';
import { pollOrder } from '../pollOrder';
import { isPaid } from '../productOrderSlice';
import { REFUSED } from '../reservation';
import { useCheckoutStep } from '../useCheckoutStep';

const QUICK = 10;

/** Waits for an order that is being reserved already. */
export function ReserveOrderScreen({ route, navigation }: ScreenProps<'ReserveOrder'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { orderId, popToTop = true } = route.params;
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]);
  const [waiting, setWaiting] = useState(true);
  const [step, setStep] = useState(0);
  const close = () => (popToTop ? navigation.popToTop() : navigation.goBack());
  const { goOn, leave, isBusy } = useCheckoutStep({ close });
  const closeSteps = useLeave({ isBusy });

  const fail = () => {
    tellFailure(new Error('The order was not reserved'));
    close();
  };
  const follow = useEffectEvent(() => {
    const stop = pollOrder({
      orderId,
      attempts: 12,
      longestDelay: 90_000,
      onCheck: (found, { count, isLast }) => {
        const status = found?.orderStatus;
        const isReserved = status === 'ACCEPTED' || (found && isPaid(found));
        if (!isReserved && !isLast && !REFUSED.includes(status ?? '')) {
          setStep(count);
          return;
        }
        stop();
        setWaiting(false);
        if (isReserved) void goOn(orderId, { order: found });
        else fail();
      },
    });
    return stop;
  });
  useEffect(() => follow(), []);

  const isQuick = step < QUICK;
  const accepted =
    `reservePositive${isQuick ? 'Fast' : ''}${(order?.orderItems?.length ?? 0) > 1 ? 'Multiple' : ''}` as const;
  const status = order?.orderStatus;

  return (
    <ZeltoraGradientWrapper style={[styles.page, { paddingBottom: bottom + 15 }]}>
      <DefaultNavigationHeader
        darkMode
        bottomBorder={false}
        actionButtonsWidth={40}
        leftIsClose={!waiting}
        onPressLeft={() => (isBusy ? closeSteps(close) : confirmLeave(() => void leave(orderId)))}
        bottomTitle={t('zelProduct.reserveOrder')}
      />
      {waiting ? (
        <ReserveWaiting step={step} />
      ) : (
        <>
          <CentredPage>
            {status === 'ACCEPTED' && (
              <>
                <Said>{t(`zelEvent.buyTicket.${accepted}`)}</Said>
                {isQuick ? <ReservationAcceptedFastIcon /> : <ReservationAcceptedIcon />}
              </>
            )}
            {status === 'DECLINED' && (
              <>
                <Said>{t('zelEvent.buyTicket.reserveDeclined')}</Said>
                <MaterialCommunityIcons name="alert-octagon" size={98} color={color.white} />
              </>
            )}
            {status === 'OPEN' && (
              <>
                <Said>{t('zelEvent.buyTicket.reserveTimedOut')}</Said>
                <HighDemandIcon />
              </>
            )}
          </CentredPage>
          <View style={styles.bar}>
            {status === 'ACCEPTED' ? (
              <CustomButton
                type="white"
                size="gigantic"
                text={t('general.actions.moveOn')}
                loading={isBusy}
                onPress={() => void goOn(orderId)}
              />
            ) : (
              <CustomButton
                type="white"
                size="gigantic"
                text={t('general.actions.close')}
                onPress={() => navigation.goBack()}
              />
            )}
          </View>
        </>
      )}
    </ZeltoraGradientWrapper>
  );
}

const Said = ({ children }: { children: string }) => (
  <CustomText bold fontSize={32} textAlign="center" color={color.white}>
    {children}
  </CustomText>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { alignItems: 'center' },
});
