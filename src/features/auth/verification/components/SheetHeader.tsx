import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** A way back, where there is one, and the control that closes the sheet. */
export function SheetHeader({ onPressBack }: { onPressBack?: () => void }) {
  const { t } = useTranslation();
  const { dismiss } = useSlideUp();
  return (
    <View style={[styles.header, onPressBack && styles.rule]}>
      {onPressBack ? (
        <RoundButton glyph="chevron-back" label={t('general.actions.goBack')} onPress={onPressBack} />
      ) : (
        <View />
      )}
      <RoundButton glyph="close" label={t('general.actions.close')} onPress={dismiss} />
    </View>
  );
}

interface RoundButtonProps {
  glyph: 'close' | 'chevron-back';
  label: string;
  onPress: () => void;
}

function RoundButton({ glyph, label, onPress }: RoundButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      hitSlop={10}
      style={styles.button}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Ionicons name={glyph} size={24} color={color.grayLight} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 50,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    zIndex: 1,
  },
  rule: { borderBottomWidth: 1.5, borderColor: color.slateLight },
  button: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.slateLight,
  },
});
