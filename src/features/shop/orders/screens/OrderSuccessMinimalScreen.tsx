import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CentredPage } from '#/components/containers/CentredPage';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useTranslation } from '#/i18n';
import { endOf, paymentTextKey } from '../confirmOrder';

/** Thanks for a purchase. Whichever way one leaves, all its steps close at once. */
export function OrderSuccessMinimalScreen({ route, navigation }: ScreenProps<'OrderSuccessMinimal'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { orderId, popCount = 1, type } = route.params;

  // Goes by itself once the service has confirmed the order.
  const paymentText = useAppSelector((state) => paymentTextKey(state, orderId ?? 0));

  const close = () => navigation.pop(popCount);
  useBackKey(close);

  // Nobody is thanked any more who has heard meanwhile that the payment has ended badly.
  const end = useAppSelector((state) => endOf(orderId ?? 0, state));
  const [wasWaiting] = useState(end === 'waiting');
  const isInVain = useIsFocused() && wasWaiting && !end;
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (isInVain) closeNow();
  }, [isInVain]);

  return (
    <ZeltoraGradientWrapper style={styles.page}>
      <StatusBar style="light" />
      <DefaultNavigationHeader darkMode bottomBorder={false} leftIsClose onPressLeft={close} />
      <CentredPage>
        <CustomText bold fontSize={35} textAlign="center" color={color.white}>
          {t('zelProduct.thanksForYourPurchase')}
        </CustomText>
        <CustomIcon name="happy-shopping-cart" size={80} color={color.white} />
        {paymentText && (
          <CustomText textAlign="center" color={color.white}>
            {t(paymentText)}
          </CustomText>
        )}
      </CentredPage>
      <View style={{ alignItems: 'center', paddingBottom: bottom + 25 }}>
        {type === 'SUBSCRIPTION' ? (
          <CustomButton
            type="white"
            size="gigantic"
            text={t('subscriptions.mySubscriptions')}
            onPress={() => navigation.push('UserSubscriptions', {})}
          />
        ) : (
          <CustomButton
            type="white"
            size="gigantic"
            text={t('zelProduct.showOrder')}
            onPress={() => navigation.push('OrderSuccess', { orderId, popCount: popCount + 1 })}
          />
        )}
      </View>
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
