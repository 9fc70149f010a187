import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

export function LinkSuccessPage({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <MaterialCommunityIcons name="check-circle" size={100} color={color.green} />
      <CustomText bold size="huge" textAlign="center">
        {t('userMemberships.successfulLinkingText')}
      </CustomText>
      <SubmitButtonBar submitText={t('general.actions.okay')} onSubmit={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 20 },
});
