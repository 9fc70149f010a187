/*
 * Lays its items out as a column in a CustomSlideUp: one with `isStatus: true` becomes a line of
 * StatusText, the others become a CustomButton. The least height of the sheet is reckoned from the
 * number of items by buttonSheetHeight, which BasicButtonSlideUp uses too. A press runs only the
 * item's own handler, so closing is up to that handler.
 */
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { StatusText, type StatusTextType } from '#/components/status/StatusText';
import { constant } from '#/components/theme';
import { IS_NARROW } from '#/core/constants';
import { CustomSlideUp } from './CustomSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

/** A button, or a line that states a status in its place. */
export type ButtonSlideUpItem =
  | {
      /**
       * Tells the two shapes apart. It is optional here, so plain buttons can leave it out.
       */
      isStatus?: false;
      text: string;
      /**
       * Looked up in `buttonTypes`; a string that is not in there, or none at all, gives the
       * 'default' button.
       */
      type?: string;
      icon?: ReactNode;
      /** Closes the sheet itself where it should close. */
      onPress?: () => void;
      loading?: boolean;
    }
  | { isStatus: true; text: string; type?: StatusTextType };

interface ButtonSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  buttons?: ButtonSlideUpItem[];
  title?: string;
  onClose?: () => void;
  buttonTextContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * `as const` keeps the values as literals, which the button's `type` needs, but narrows the keys
 * as well. Hence the cast to 'add' at the lookup: it changes nothing at run time, and 'cancel'
 * still finds no entry.
 */
const buttonTypes = new Map([
  ['add', 'blue'],
  ['delete', 'red'],
  ['zeltora', 'zeltora'],
] as const);

/** A column of actions. */
export function ButtonSlideUp({
  slideUpRef,
  buttons = [],
  title,
  onClose,
  buttonTextContainerStyle,
}: ButtonSlideUpProps) {
  // Status lines count as buttons in the height. With no items the sum is 0 + 110, which the lower
  // bound raises to 250.
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={title}
      onClose={onClose}
      minHeight={buttonSheetHeight(buttons.length)}
    >
      <View style={styles.column}>
        {buttons.map((item, index) => (
          <View key={`${index}-${item.text}`} style={styles.item}>
            {item.isStatus ? (
              <StatusText size="huge" text={item.text} type={item.type} />
            ) : (
              <CustomButton
                size="huge"
                type={buttonTypes.get(item.type as 'add') ?? 'default'}
                text={item.text}
                iconLeft={item.icon}
                onPress={item.onPress}
                loading={item.loading}
                style={styles.button}
                textContainerStyle={buttonTextContainerStyle}
              />
            )}
          </View>
        ))}
      </View>
    </CustomSlideUp>
  );
}

/** Room for a heading of one line and for each button with its space. */
export const buttonSheetHeight = (buttons: number) =>
  Math.max((constant.BUTTON_HEIGHTS.huge + 10) * buttons + 110, 250);

const styles = StyleSheet.create({
  // The narrowest phones need the room for the labels.
  column: { paddingHorizontal: IS_NARROW ? 5 : 20 },
  item: { marginVertical: 5 },
  button: { width: '100%' },
});
