/*
 * Draws a filter as a checkbox whose state belongs to the caller: a press only calls onPress, and
 * the look changes for good once active comes back changed. Colours compare active with pressed,
 * so an active pill turns pale under the finger and an inactive one takes the tag colour.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { BUTTON_SIZE, type ButtonSize, type ButtonType } from './buttonTypes';

interface Props {
  text?: string;
  active: boolean;
  onPress?: () => void;
  size?: ButtonSize;
  type?: ButtonType;
  style?: StyleProp<ViewStyle>;
}

/** A pill that turns a filter on and off. Under the finger it already shows what it will be. */
export function FilterButton({ text = '', active, onPress, size = 'medium', type = 'default', style }: Props) {
  const height = BUTTON_SIZE[size];
  // Medium is 30 high, which gives a radius of 15 and a side padding of 12; the zeltora type has
  // no side padding.
  const shape = { height, borderRadius: height / 2, paddingHorizontal: type === 'zeltora' ? 0 : height / 2 - 3 };
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      aria-checked={active}
      onPress={onPress}
      style={({ pressed }) => [
        styles.face,
        shape,
        { backgroundColor: active !== pressed ? color.zeltoraTagColor : color.whiteShadeDark },
        style,
      ]}
    >
      {({ pressed }) => (
        <CustomText bold numberOfLines={1} size={size} color={active !== pressed ? color.white : color.grayDark}>
          {text}
        </CustomText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ face: { alignItems: 'center', justifyContent: 'center' } });
