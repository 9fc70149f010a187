import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  /** The way back, where there is one. */
  onPressLeft?: () => void;
  centerItem?: ReactNode;
  backgroundColor?: string;
  bottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The top row of a sheet that has pages: a way back, what it is about, and the control that closes the sheet. */
export function NavigationHeader({ onPressLeft, centerItem, backgroundColor, bottomBorder = false, style }: Props) {
  const { t } = useTranslation();
  const { dismiss } = useSlideUp();
  return (
    <View style={[styles.header, { backgroundColor }, bottomBorder && styles.rule, style]}>
      {onPressLeft ? (
        <RoundButton glyph="chevron-back" label={t('general.actions.goBack')} onPress={onPressLeft} />
      ) : (
        <View style={styles.side} />
      )}
      <View style={styles.center}>{centerItem}</View>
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
      style={({ pressed }) => [styles.side, styles.button, pressed && { backgroundColor: color.monochrome }]}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Ionicons name={glyph} size={24} color={color.grayDark} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 50,
    paddingHorizontal: 10,
    gap: 10,
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 1,
  },
  rule: { borderBottomWidth: 1.5, borderColor: color.slateLight },
  center: { flex: 1, justifyContent: 'center' },
  side: { width: 30, height: 30, borderRadius: 15 },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.slateLight },
});
