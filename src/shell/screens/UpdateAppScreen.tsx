/*
 * Draws the page that asks the student to update the app: a white icon, title and text on a
 * gradient, with one button that opens a store page. The screen takes no params and keeps no
 * state; the texts come from the translations, and a press goes through `openStore` to the link
 * helper.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CentredPage } from '#/components/containers/CentredPage';
import { ClearOfEdges } from '#/components/containers/windowInsets';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { appPlatform } from '#/platform/device';
import { openLink } from '#/platform/pages/links';
import { settings } from '#/platform/settings';

/**
 * Anything other than `ios` gets the Play Store address. The settings are read at the press, not
 * when the module loads.
 */
const openStore = () => openLink(appPlatform === 'ios' ? settings.appStoreUrl : settings.playStoreUrl);

export function UpdateAppScreen() {
  const { t } = useTranslation();
  // The icon takes 30% of the window height up to a cap of 230: a height of 700 gives 210, while
  // 800 would give 240 and so gets 230.
  return (
    <ZeltoraGradientWrapper style={styles.screen}>
      <StatusBar style="light" animated />
      <ClearOfEdges>
        <CentredPage
          button={
            <BasicButton
              buttonColor={color.white}
              textColor={color.azureBlue}
              size="gigantic"
              text={t('updateAppScreen.buttonText')}
              onPress={openStore}
            />
          }
        >
          <MaterialIcons name="system-update" size={Math.min(230, 0.3 * WINDOW_HEIGHT)} color={color.white} />
          <CustomText size="ultra" textAlign="center" color={color.white} style={styles.title}>
            {t('updateAppScreen.title')}
          </CustomText>
          <CustomText size="large" textAlign="center" color={color.white} style={styles.body}>
            {t('updateAppScreen.body')}
          </CustomText>
        </CentredPage>
      </ClearOfEdges>
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginTop: 20 },
  body: { marginBottom: 20 },
});
