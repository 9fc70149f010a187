import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { priceText } from '#/core/priceText';
import { type Translation, useTranslation } from '#/i18n';
import { termDate } from '../../priceAndValidity';
import type { PaymentOptionDTO } from '../../types';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  paymentOptions?: PaymentOptionDTO[];
}

/** The ways to pay for an offer, to be read before one applies for it; the choice comes with the payment. */
export function SelectPaymentOptionSlideUp({ slideUpRef, paymentOptions = [] }: Props) {
  const translation = useTranslation();
  const { t } = translation;
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={t('membershipOffers.showPaymentOptions')}
      height={0.6 * WINDOW_HEIGHT}
    >
      <CustomText textAlign="center">{t('membershipOffers.showPaymentOptionsText')}</CustomText>
      <ScrollView contentContainerStyle={styles.list}>
        {paymentOptions.map((option) => (
          <View key={option.paymentOptionId} style={styles.card}>
            <CustomText bold>{option.description}</CustomText>
            <CustomText>{periodText(translation, option)}</CustomText>
            <CustomText>{`${t('membershipOffers.totalPrice')}: ${priceText(option.price)}`}</CustomText>
          </View>
        ))}
      </ScrollView>
    </CustomSlideUp>
  );
}

function periodText({ t, language }: Translation, option: PaymentOptionDTO) {
  if (option.typeOfValid === 'semesters') {
    if (option.numberOfSemesters === 1) return t('membershipOffers.validPeriodOneSemester');
    return t('membershipOffers.validPeriodSemesters', { numOfSemesters: option.numberOfSemesters });
  }
  if (option.typeOfValid !== 'fromTo') return t('membershipOffers.validPeriodUnlimited');
  const [fromDate, toDate] = [option.memberValidFromDate, option.memberValidToDate].map((date) =>
    termDate(date, false, language),
  );
  return t('membershipOffers.validPeriodFromTo', { fromDate, toDate });
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 10 },
  card: { gap: 5, padding: 10, borderRadius: 12, backgroundColor: color.whiteShadeDark },
});
