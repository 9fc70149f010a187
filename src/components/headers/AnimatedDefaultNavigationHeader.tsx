import Ionicons from '@expo/vector-icons/Ionicons';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HandleButton } from '#/components/buttons/HandleButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { HEADER_HEIGHT_NO_INSET, WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { NavigationHeaderProps } from './DefaultNavigationHeader';

type Fade = Animated.Value | Animated.AnimatedInterpolation<number>;

interface Props
  extends Pick<
    NavigationHeaderProps,
    | 'onPressLeft'
    | 'bottomTitle'
    | 'rightItem'
    | 'rightIsEdit'
    | 'onPressRight'
    | 'darkMode'
    | 'bottomBorder'
    | 'actionButtonsWidth'
    | 'centerPadding'
  > {
  /** From 0, light over the screen's picture, to 1, dark on white. */
  opacity: Fade;
  touchOpacity: Fade;
}

function CloseGlyph({ opacity }: { opacity: Fade }) {
  return (
    <View style={styles.glyph}>
      <Ionicons name="close" size={27.75} color={color.slateLight} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <Ionicons name="close" size={27.75} color={color.grayDark} />
      </Animated.View>
    </View>
  );
}

/** A header over a scrolling screen that fades in as the screen scrolls. */
export function AnimatedDefaultNavigationHeader({
  opacity,
  touchOpacity,
  onPressLeft,
  bottomTitle,
  rightItem,
  rightIsEdit = false,
  onPressRight,
  darkMode = false,
  bottomBorder = true,
  actionButtonsWidth = 33,
  centerPadding = 15,
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { height: HEADER_HEIGHT_NO_INSET + top, paddingTop: top }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.background, bottomBorder && styles.border, { opacity }]} />
      <View style={{ width: actionButtonsWidth }}>
        {/* The way out is in full sight, however faint the button over it still is. */}
        <View aria-hidden style={[styles.close, styles.beneath]}>
          <CloseGlyph opacity={opacity} />
        </View>
        <Animated.View style={{ opacity: touchOpacity }}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('shell.close')}
            onPress={onPressLeft}
            style={({ pressed }) => [styles.close, pressed && { backgroundColor: color.slateLight }]}
          >
            <CloseGlyph opacity={opacity} />
          </Pressable>
        </Animated.View>
      </View>
      <View style={[styles.center, { paddingHorizontal: centerPadding }]}>
        <CustomText accessibilityRole="header" bold numberOfLines={1} color={color.slateLight}>
          {bottomTitle}
        </CustomText>
        <Animated.View
          aria-hidden
          style={[StyleSheet.absoluteFill, styles.center, { opacity, paddingHorizontal: centerPadding }]}
        >
          <CustomText bold numberOfLines={1}>
            {bottomTitle}
          </CustomText>
        </Animated.View>
      </View>
      <View style={[styles.right, { width: actionButtonsWidth }]}>
        {rightItem ??
          (rightIsEdit && (
            <HandleButton buttonColor={darkMode ? color.slateLight : color.grayDark} onPress={onPressRight} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: WINDOW_WIDTH,
    paddingHorizontal: 13,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  background: { backgroundColor: color.white },
  border: { borderBottomWidth: 1.5, borderBottomColor: color.slateLight },
  close: { width: 37, height: 37, borderRadius: 18.5, alignItems: 'center', justifyContent: 'center' },
  beneath: { position: 'absolute' },
  glyph: { top: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
});
