/*
 * Turns a list of items into a column of buttons inside a BasicSlideUp. The item's type picks the
 * component: 'zeltora' has one of its own, the others share BasicButton and get their colours from
 * a table. The longest label sets one font size for the BasicButtons, and the number of items sets
 * the least height of the sheet. A press runs the item's handler and nothing else.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { tightSize } from '#/components/buttons/tightSize';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import { color } from '#/components/theme';
import { BasicSlideUp } from './BasicSlideUp';
import { buttonSheetHeight } from './ButtonSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

export interface BasicButtonSlideUpItem {
  text: string;
  type?: 'add' | 'delete' | 'cancel' | 'dark' | 'zeltora' | 'default';
  icon?: ReactNode;
  /** Closes the sheet itself where it should close. */
  onPress?: () => void;
  /**
   * Reaches BasicButton alone, as `icon` does; a 'zeltora' item is drawn without either.
   */
  loading?: boolean;
}

interface BasicButtonSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  buttons?: BasicButtonSlideUpItem[];
  title?: string;
  onClose?: () => void;
}

/**
 * Keyed by the item's type. 'cancel' and 'default' have no entry: spreading the undefined that the
 * lookup gives adds no props, so BasicButton is left to its own colours.
 */
const colors: Record<string, { buttonColor: string; textColor: string }> = {
  add: { buttonColor: color.azureBlue, textColor: color.white },
  delete: { buttonColor: color.red, textColor: color.white },
  dark: { buttonColor: color.grayDark, textColor: color.white },
};

/** The action menu of the first generation. */
export function BasicButtonSlideUp({ slideUpRef, buttons = [], title, onClose }: BasicButtonSlideUpProps) {
  // Whole answers have to fit on the buttons, and all of them in one size.
  const longest = buttons.reduce((longer, { text }) => (text.length > longer.length ? text : longer), '');
  // With labels of 10 and 30 characters, both buttons get the size that tightSize finds for the
  // one of 30. Up to 24 characters this is false, which counts as no style.
  const textStyle = longest.length > 24 && { fontSize: tightSize(17, longest) };
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title}
      onClose={onClose}
      showCloseButton={false}
      minHeight={buttonSheetHeight(buttons.length)}
    >
      <View style={styles.column}>
        {buttons.map(({ text, type = 'default', icon, onPress, loading }, index) => (
          <View key={`${index}-${text}`} style={styles.item}>
            {type === 'zeltora' ? (
              <ZeltoraButton
                size="huge"
                text={text}
                onPress={onPress}
                containerStyle={styles.wide}
                style={styles.wide}
              />
            ) : (
              <BasicButton
                size="huge"
                text={text}
                textStyle={textStyle}
                icon={icon}
                onPress={onPress}
                loading={loading}
                {...colors[type]}
              />
            )}
          </View>
        ))}
      </View>
    </BasicSlideUp>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 20 },
  item: { marginVertical: 5 },
  wide: { width: '100%' },
});
