import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WebSlideUp } from '#/components/sheets/WebSlideUp';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import { PRIVACY_URL, TERMS_URL } from '#/core/legalPages';
import { AuthenticationActions } from '#/features/auth/actions';
import { LanguageSelector } from '#/features/auth/components/LanguageSelector';
import { useTranslation } from '#/i18n';
import { AccountDeletion } from './AccountDeletion';

export function AccountSettingsCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const terms = useRef<SlideUpHandle>(null);
  const privacy = useRef<SlideUpHandle>(null);

  return (
    <>
      <CardWithHeader type={t('settingsScreen.language')} showIcon={false}>
        <LanguageSelector />
      </CardWithHeader>
      <CardWithHeader type={t('settingsScreen.yourAccount')} showIcon={false}>
        <View style={styles.buttons}>
          <BasicButton
            size="large"
            text={t('general.actions.logout')}
            onPress={() => dispatch(AuthenticationActions.onResetRequest())}
          />
          <BasicButton size="large" text={t('settingsScreen.toc')} onPress={() => terms.current?.show()} />
          <BasicButton size="large" text={t('settingsScreen.privacyPolicy')} onPress={() => privacy.current?.show()} />
        </View>
        <View style={styles.divider} />
        <AccountDeletion />
      </CardWithHeader>
      <WebSlideUp slideUpRef={terms} url={TERMS_URL} height={0.8 * WINDOW_HEIGHT} />
      <WebSlideUp slideUpRef={privacy} url={PRIVACY_URL} height={0.8 * WINDOW_HEIGHT} />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  divider: { height: 1, marginTop: 15, marginBottom: 5, backgroundColor: color.slateLight },
});
