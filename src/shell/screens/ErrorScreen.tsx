import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';

/** Where links that lead nowhere end. */
export function ErrorScreen({ navigation }: ScreenProps<'Error'>) {
  const { t } = useTranslation();
  return (
    <ZeltoraGradientWrapper style={styles.screen}>
      <StatusBar style="light" animated />
      <CustomText size="ultra" color={color.white}>
        {t('shell.error.title')}
      </CustomText>
      <CustomText size="gigantic" color={color.white} style={styles.centred}>
        {t('shell.error.text', { email: settings.supportEmail })}
      </CustomText>
      <View style={styles.button}>
        <BasicButton
          buttonColor={color.white}
          size="huge"
          text={t('shell.close')}
          onPress={() => navigation.navigate('App')}
        />
      </View>
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  centred: { textAlign: 'center' },
  button: { marginTop: 30, alignItems: 'center' },
});
