import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { priceText } from '#/core/priceText';
import { useTranslation } from '#/i18n';
import { TermLine } from '../../components/TermLine';
import { validityText } from '../../priceAndValidity';
import type { PaymentOptionDTO } from '../../types';

interface Props {
  option: PaymentOptionDTO;
  selectedId: number | undefined;
  setSelectedId: (paymentOptionId: number) => void;
}

/** One way to pay a membership, with what it buys. */
export function PaymentOptionItem({ option, selectedId, setSelectedId }: Props) {
  const translation = useTranslation();
  const { t } = translation;
  const { paymentOptionId, description, price } = option;
  const typeOfValid = option.typeOfValid || 'unlimited';
  return (
    <View style={styles.card}>
      <CustomText bold size="large">
        {description}
      </CustomText>
      <TermLine icon="cash" text={priceText(price)} />
      <TermLine icon="calendar" text={validityText(translation, { ...option, typeOfValid }, { isShort: false })} />
      {paymentOptionId === selectedId ? (
        <View style={styles.selected}>
          <MaterialIcons name="check" size={22} color={color.azureBlue} />
          <CustomText fontStyle="italic">{t('general.text.selected')}</CustomText>
        </View>
      ) : (
        <CustomButton
          type="blue"
          text={t('general.actions.select')}
          accessibilityLabel={`${t('general.actions.select')} ${description ?? ''}`}
          onPress={() => setSelectedId(paymentOptionId)}
          style={styles.centred}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 10, borderRadius: 12, backgroundColor: color.white },
  selected: { height: 33, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  centred: { alignSelf: 'center' },
});
