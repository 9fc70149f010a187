/*
 * Shows the close button, the expiry message and, once the store holds an expireDate for the
 * order, the running time. The date is read from the store by orderId, and CountDownText does the
 * counting. Nothing here acts when the time is up; the only way out it offers is goBack.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DismissKeyboardWrapper } from '#/components/containers/DismissKeyboardWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { CountDownText } from './CountDownText';

interface Props {
  orderId: number;
  goBack?: () => void;
}

/** Fills a stack's header with what is left of a reservation. */
export function CheckoutTitle({ orderId, goBack }: Props) {
  const { t } = useTranslation();
  // Undefined while the order isn't in the store or has no date; the message then stands without a
  // time below it.
  const expireDate = useAppSelector(({ productOrder }) => productOrder.items[orderId]?.expireDate);
  return (
    <DismissKeyboardWrapper>
      <View style={styles.title}>
        <View style={styles.side}>
          <CustomButton round type="transparentLight" iconType="close" onPress={goBack} />
        </View>
        <View style={styles.middle}>
          <CustomText size="small" color={color.grayWhite} numberOfLines={1}>
            {t('zelEvent.buyTicket.expireMessage')}
          </CustomText>
          {expireDate && <CountDownText endDate={expireDate} />}
        </View>
        <View style={styles.side} />
      </View>
    </DismissKeyboardWrapper>
  );
}

/**
 * The empty right side is as wide as the one with the button, 58 each, which keeps the text in the
 * middle of the header.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', backgroundColor: color.red },
  side: { width: 58, alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center' },
});
