import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** Lies over the form: only verified students rate, and read what others think. */
export function RatingVerificationGate({ onGetVerified }: { onGetVerified: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.gate}>
      <CustomIcon name="verified-not" size={120} color={color.verifiedRed} />
      <CustomText bold size="huge" textAlign="center">
        {t('verification.youAreNotVerifiedTitle')}
      </CustomText>
      <CustomText textAlign="center">{t('verification.getVerifiedToRate')}</CustomText>
      <BasicButton
        size="gigantic"
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('subscription.getVerified')}
        onPress={onGetVerified}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gate: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 10,
    backgroundColor: 'rgba(255,255,255,0.96)',
  },
});
