/*
 * Fills the window with a gradient, an apology that includes the support email from the settings,
 * and one button that leads to the App route. The button navigates by name instead of going back,
 * so it doesn't depend on a screen lying beneath this one.
 */
import { StatusBar } from 'expo-status-bar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CentredPage } from '#/components/containers/CentredPage';
import { ClearOfEdges } from '#/components/containers/windowInsets';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';

/** Where links that lead nowhere end. */
export function ErrorScreen({ navigation }: ScreenProps<'Error'>) {
  const { t } = useTranslation();
  // The gradient is outside ClearOfEdges, so colour reaches the edges while the text and button
  // are inset. The light status bar keeps its icons readable next to the white text's background.
  return (
    <ZeltoraGradientWrapper style={{ flex: 1 }}>
      <StatusBar style="light" animated />
      <ClearOfEdges>
        <CentredPage
          button={
            <BasicButton
              buttonColor={color.white}
              size="huge"
              text={t('shell.close')}
              onPress={() => navigation.navigate('App')}
            />
          }
        >
          <CustomText size="ultra" textAlign="center" color={color.white}>
            {t('shell.error.title')}
          </CustomText>
          <CustomText size="gigantic" textAlign="center" color={color.white}>
            {t('shell.error.text', { email: settings.supportEmail })}
          </CustomText>
        </CentredPage>
      </ClearOfEdges>
    </ZeltoraGradientWrapper>
  );
}
