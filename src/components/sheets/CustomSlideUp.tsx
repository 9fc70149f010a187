/*
 * Puts an optional title and subtitle over the caller's content in a Sheet and lays a round close
 * control over the top right corner. That control runs the caller's `onPressClose` and then the
 * sheet's own `hide`. The props not named here go on to Sheet, and a given height also tells
 * SheetContent that its size is fixed.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { type CUSTOM_TEXT_SIZES, color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { Sheet, type SheetProps } from './Sheet';
import { SheetContent } from './SheetContent';
import { useSlideUp } from './SlideUpHandle';

/**
 * `gestureEnabled` is taken out, so whether the sheet can be dragged is left to the default of
 * Sheet.
 */
export interface CustomSlideUpProps extends Omit<SheetProps, 'gestureEnabled' | 'children'> {
  title?: string;
  titleSize?: keyof typeof CUSTOM_TEXT_SIZES;
  subTitle?: string;
  /**
   * Also underlines the subtitle, which is plain text without it.
   */
  onPressSubTitle?: () => void;
  /** For the close control alone, before the sheet hides. */
  onPressClose?: () => void;
  /** Side margin of the content, 10 if absent. */
  containerPaddingHorizontal?: number;
  children?: ReactNode;
}

/** The second-generation sheet: a heading and a close control over the caller's content. */
export function CustomSlideUp({
  title,
  titleSize,
  subTitle,
  onPressSubTitle,
  onPressClose,
  containerPaddingHorizontal = 10,
  children,
  ...sheet
}: CustomSlideUpProps) {
  // The close control comes after the content because later siblings are drawn on top; placed
  // before it, the content could cover it. The spread follows `label`, so a sheet without a title
  // can still bring a label, as CodeInputSlideUp does.
  return (
    <Sheet label={title} {...sheet}>
      <SheetContent isFixed={sheet.height !== undefined} paddingHorizontal={containerPaddingHorizontal}>
        {title ? (
          <CustomText
            accessibilityRole="header"
            bold
            size={titleSize || 'gigantic'}
            style={[styles.title, !subTitle && styles.last]}
          >
            {title}
          </CustomText>
        ) : null}
        {subTitle ? (
          <CustomText
            size="medium"
            color={color.grayLight}
            style={[styles.centred, styles.last, onPressSubTitle && styles.link]}
            onPress={onPressSubTitle}
          >
            {subTitle}
          </CustomText>
        ) : null}
        {children}
      </SheetContent>
      <CloseControl onPress={onPressClose} />
    </Sheet>
  );
}

/**
 * A component of its own, so that useSlideUp is called beneath the Sheet that CustomSlideUp
 * renders.
 */
function CloseControl({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  const close = () => {
    // Runs while the sheet is still up. If it throws, `hide` is not reached and the sheet stays
    // open.
    onPress?.();
    hide();
  };
  return (
    <Pressable
      onPress={close}
      hitSlop={8}
      style={styles.close}
      accessibilityRole="button"
      accessibilityLabel={t('general.actions.close')}
    >
      <MaterialIcons name="close" size={24} color={color.grayLight} />
    </Pressable>
  );
}

/**
 * The control reaches 40 in from the right edge, 10 of offset and 30 of width. A heading starts at
 * 45, its margin of 35 and the usual 10 of the content, so a side margin below 5 would let the two
 * meet.
 */
const styles = StyleSheet.create({
  // Keeps long headings clear of the close control.
  title: { textAlign: 'center', marginTop: 10, marginHorizontal: 35 },
  last: { marginBottom: 10 },
  centred: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.slateLight,
  },
});
