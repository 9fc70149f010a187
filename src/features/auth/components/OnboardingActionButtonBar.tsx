import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  onSubmit: () => void;
  /** "Move on" if absent. */
  submitText?: string;
  loading?: boolean;
  backgroundColor?: string;
}

const TOP = 15;

/** How much of the screen's bottom the bar covers; lists end with a space of that height. */
export function useActionBarHeight() {
  const { bottom } = useSafeAreaInsets();
  return TOP + constant.BUTTON_HEIGHTS.gigantic + Math.max(15, 5 + bottom);
}

/** The one way on, at the bottom of a step. */
export function OnboardingActionButtonBar({
  onSubmit,
  submitText,
  loading,
  backgroundColor = 'rgba(255,255,255,0.6)',
}: Props) {
  const { t } = useTranslation();
  const height = useActionBarHeight();
  return (
    <View style={[styles.bar, { height, backgroundColor }]}>
      <BasicButton
        size="gigantic"
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={submitText ?? t('general.actions.moveOn')}
        loading={loading}
        onPress={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: TOP, paddingHorizontal: 30 },
});
