import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { isLimitReached } from '../dealRules';

interface Props {
  deal: ProductOfferDTO;
  isActiveStudent: boolean;
}

/** Who can have a deal, how often and until when. */
export function DealTermsSection({ deal, isActiveStudent }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { productOfferId, maxProductsPerUser } = deal;
  const isReached = isLimitReached(deal);
  const limit = isReached
    ? t('zelProduct.xSubscriptionsPerStudentReached', { count: maxProductsPerUser })
    : (maxProductsPerUser ?? null) === null
      ? t('zelProduct.noLimit')
      : t('zelProduct.xSubscriptionsPerStudent', { count: maxProductsPerUser });

  return (
    <View style={styles.section}>
      <CustomText bold size="large" accessibilityRole="header">
        {t('zelProduct.terms')}
      </CustomText>
      <Term
        label={t('zelProduct.studyRequirements')}
        isUnmet={!isActiveStudent}
        action={
          !isActiveStudent && (
            <BasicButton
              buttonColor={color.transparent}
              icon={<MaterialIcons name="info-outline" size={22} color={color.gray} />}
              accessibilityLabel={t('subscription.getVerified')}
              onPress={() => navigation.push('VerifyForProductOffer', { productOfferId })}
            />
          )
        }
      >
        {t('zelProduct.onlyForActiveStudents')}
      </Term>
      <Term label={t('zelProduct.quantity')} isUnmet={isReached}>
        {limit}
      </Term>
      <Term label={t('zelProduct.valid')}>{t('zelProduct.salesPeriodUnlimited')}</Term>
      <Term label={t('zelProduct.other')}>{t('subscription.ensureNoActiveSubscription')}</Term>
    </View>
  );
}

interface TermProps {
  label: string;
  isUnmet?: boolean;
  action?: ReactNode;
  children: string;
}

function Term({ label, isUnmet = false, action, children }: TermProps) {
  const ink = isUnmet ? color.red : color.gray;
  return (
    <View style={styles.term}>
      <CustomText color={ink} style={styles.label}>{`${label}:`}</CustomText>
      <CustomText color={ink} style={styles.text}>
        {children}
      </CustomText>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, padding: 15 },
  term: { flexDirection: 'row', gap: 10 },
  label: { width: 115 },
  text: { flex: 1 },
});
