/*
 * Shows the language choice in one card and, in a second, the buttons for logging out and reading
 * the legal pages, with account deletion below a divider. Logging out dispatches an action, while
 * the legal pages open through useWebPage without leaving the screen.
 */
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { useWebPage } from '#/components/sheets/useWebPage';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { PRIVACY_URL, TERMS_URL } from '#/core/legalPages';
import { AuthenticationActions } from '#/features/auth/actions';
import { LanguageSelector } from '#/features/auth/components/LanguageSelector';
import { useTranslation } from '#/i18n';
import { AccountDeletion } from './AccountDeletion';

export function AccountSettingsCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // openUrl only has something to show if webPage is rendered too, which is why it stands at the
  // end of the tree.
  const { openUrl, webPage } = useWebPage(0.8);
  // Built on each render so that the texts follow the chosen language. The text is also the React
  // key, so no two buttons may share one.
  const buttons = [
    { text: t('general.actions.logout'), onPress: () => dispatch(AuthenticationActions.onResetRequest()) },
    { text: t('settingsScreen.toc'), onPress: () => openUrl(TERMS_URL) },
    { text: t('settingsScreen.privacyPolicy'), onPress: () => openUrl(PRIVACY_URL) },
  ];

  return (
    <>
      <CardWithHeader type={t('settingsScreen.language')} showIcon={false}>
        <LanguageSelector />
      </CardWithHeader>
      <CardWithHeader type={t('settingsScreen.yourAccount')} showIcon={false}>
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <BasicButton key={button.text} size="large" {...button} />
          ))}
        </View>
        <View style={styles.divider} />
        <AccountDeletion />
      </CardWithHeader>
      {webPage}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  divider: { height: 1, marginTop: 15, marginBottom: 5, backgroundColor: color.slateLight },
});
