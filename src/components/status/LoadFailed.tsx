import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { FAILURE_TEXTS } from '#/core/requests/tellFailure';
import type { LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';

interface Props {
  /** How it went; an answer that held nothing means that there is nothing any more. A lost connection, if absent. */
  state?: Exclude<LoadState, 'loading'>;
  onRetry: () => void;
  /** In place of what is said of every such failure. */
  text?: string;
  color?: string;
}

/** Stands where something did not come, and lets it be asked for again where that can help. */
export function LoadFailed({ state = 'failed', onRetry, text, color }: Props) {
  const { t } = useTranslation();
  const outcome = state === 'done' ? 'gone' : state;
  const canRetry = outcome === 'failed';
  return (
    <View style={styles.column}>
      <CustomText color={color} textAlign="center">
        {text ?? t(FAILURE_TEXTS[outcome])}
      </CustomText>
      {canRetry && <BasicButton text={t('general.actions.tryAgain')} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 15, padding: 15 } });
