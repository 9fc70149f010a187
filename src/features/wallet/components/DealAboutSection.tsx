import { View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { useAppNavigation } from '#/core/navigation/routes';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';

export function DealAboutSection({ deal: { productOfferId, productBase } }: { deal: ProductOfferDTO }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <View style={{ gap: 10, padding: 15 }}>
      <CustomText bold size="large" accessibilityRole="header">
        {t('zelProduct.aboutTheOffer')}
      </CustomText>
      <CustomText>{productBase?.description}</CustomText>
      <CustomButton
        text={t('zelProduct.showActivationInstructions')}
        onPress={() => navigation.push('ActivationInstructions', { productOfferId, onPay: 'CHECKOUT' })}
        style={{ alignSelf: 'center' }}
      />
    </View>
  );
}
