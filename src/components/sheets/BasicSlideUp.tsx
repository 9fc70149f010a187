/*
 * Wraps the caller's content in a Sheet, with an optional title and subtitle above it. The
 * platform sets the defaults: on iOS the sheet is dragged and has no pill, elsewhere it has the
 * pill and no drag. The props not named here go on to Sheet, and a given height also tells
 * SheetContent that its size is fixed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { appPlatform } from '#/platform/device';
import { Sheet, type SheetProps } from './Sheet';
import { SheetContent } from './SheetContent';
import { useSlideUp } from './SlideUpHandle';

const onIos = appPlatform === 'ios';

/**
 * `onOpen` is taken out, so sheets of this kind cannot be given one; `children` is taken out to be
 * declared anew as plain nodes.
 */
export interface BasicSlideUpProps extends Omit<SheetProps, 'onOpen' | 'children'> {
  title?: string;
  subTitle?: string;
  /** Side padding of the content, 10 if absent. */
  containerPaddingHorizontal?: number;
  showCloseButton?: boolean;
  children?: ReactNode;
}

/** The first-generation sheet: a pill or a drag closes it, by the habits of the platform. */
export function BasicSlideUp({
  title,
  subTitle,
  containerPaddingHorizontal = 10,
  gestureEnabled = onIos,
  showCloseButton = !onIos,
  children,
  ...sheet
}: BasicSlideUpProps) {
  // The space around the heading as a whole. Without the drag, a title with a subtitle has 15
  // above it, 10 between the two and 15 below the subtitle; a title alone has 15 on both sides.
  const space = gestureEnabled ? 10 : 15;
  // Off iOS a sheet that can be dragged shows the pill even when `showCloseButton` is false; on
  // iOS the pill comes only when asked for. The spread follows `label`, so a label from the caller
  // wins over the title.
  return (
    <Sheet label={title} gestureEnabled={gestureEnabled} {...sheet}>
      {!onIos && <View style={styles.top} />}
      {(showCloseButton || (gestureEnabled && !onIos)) && <ClosePill />}
      <SheetContent isFixed={sheet.height !== undefined} paddingHorizontal={containerPaddingHorizontal} paddingTop={10}>
        {title ? (
          <CustomText
            accessibilityRole="header"
            bold
            size="gigantic"
            style={[styles.centred, { marginTop: space, marginBottom: subTitle ? 10 : space }]}
          >
            {title}
          </CustomText>
        ) : null}
        {subTitle ? (
          <CustomText size="medium" color={color.grayLight} style={[styles.centred, { marginBottom: space }]}>
            {subTitle}
          </CustomText>
        ) : null}
        {children}
      </SheetContent>
    </Sheet>
  );
}

/**
 * A component of its own, so that useSlideUp is called beneath the Sheet and not in BasicSlideUp,
 * which stands above it.
 */
function ClosePill() {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  return (
    <Pressable
      onPress={hide}
      style={styles.pill}
      accessibilityRole="button"
      accessibilityLabel={t('general.actions.close')}
    >
      <Ionicons name="caret-down" size={25} color={color.gray} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  top: { height: 10 },
  pill: {
    width: 90,
    height: 25,
    borderRadius: 12.5,
    marginVertical: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.slateLight,
  },
  centred: { textAlign: 'center' },
});
