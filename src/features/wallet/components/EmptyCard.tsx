import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { cardSize, FULL_CARD } from './cardSize';

interface Props {
  onAddCard?: () => void;
  addIsLoading?: boolean;
  /** The bank has not yet said yes to a card that was just saved. */
  status?: 'EMPTY' | 'NOT_VERIFIED';
  cardWidth?: number;
  showAddCard?: boolean;
}

/** Stands where a payment card will be. */
export function EmptyCard({
  onAddCard,
  addIsLoading = false,
  status = 'EMPTY',
  cardWidth = FULL_CARD,
  showAddCard = true,
}: Props) {
  const { t } = useTranslation();
  // Its words, enlarged, may need more than a card's height.
  const { height: minHeight, ...card } = cardSize(cardWidth);
  const shape = [styles.card, card, { minHeight }];
  if (status === 'NOT_VERIFIED') {
    return (
      <View style={[shape, styles.unverified]}>
        <StatusText type="red" text={t('zelProduct.cardNotVerified')} />
        <CustomText fontSize={22}>•••• XXXX</CustomText>
      </View>
    );
  }
  return (
    <View style={shape}>
      <CustomIcon name="credit-card" size={50} color={color.azureBlue} />
      <CustomText bold size="large">
        {t('general.actions.addPaymentCard')}
      </CustomText>
      <CustomText size="medium" textAlign="center">
        {t('zelWallet.saveCardForQuickerCheckout')}
      </CustomText>
      {showAddCard && (
        <CustomButton type="blue" text={t('zelProduct.addCard')} loading={addIsLoading} onPress={onAddCard} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 12, backgroundColor: color.white },
  unverified: { alignItems: 'flex-start', justifyContent: 'space-between', padding: 15 },
});
