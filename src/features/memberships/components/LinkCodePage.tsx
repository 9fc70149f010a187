/*
 * Asks for the link code and lets it be submitted once it is long enough. The code itself belongs
 * to the caller, which passes it in with its setter, so it outlives this page when another one
 * takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CodeInput } from '#/components/inputs/CodeInput';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import { FormScrollView } from '#/platform/window/keyboard';

interface Props {
  code: string;
  setCode: (code: string) => void;
  /**
   * Locks the input as well as marking the button as busy, so the code on screen stays the one
   * that was sent.
   */
  loading: boolean;
  onSubmit: () => void;
}

/**
 * Sets both the number of cells and the least length for submitting: five characters leave the
 * button disabled, six enable it.
 */
const LENGTH = 6;

export function LinkCodePage({ code, setCode, loading, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center">
          {t('userMemberships.enterLinkCodeTitle')}
        </CustomText>
        <CustomText textAlign="center">{t('userMemberships.enterLinkCodeText')}</CustomText>
        <CustomText bold>{`${t('userMemberships.linkCode')}:`}</CustomText>
        <LockedWhile isSaving={loading}>
          <CodeInput value={code} setValue={setCode} numOfCells={LENGTH} keyboardType="default" />
        </LockedWhile>
      </FormScrollView>
      <SubmitButtonBar
        submitText={t('general.actions.linkMembership')}
        buttonSize="gigantic"
        disabled={code.length < LENGTH}
        loading={loading}
        onSubmit={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, padding: 20, paddingBottom: BOTTOM_BAR_SPACE },
});
