import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { color, constant } from '#/components/theme';

const HEIGHT = constant.BUTTON_HEIGHTS.large;

export interface PillTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  paddingHorizontal?: number;
  textColor?: string;
  backgroundColor?: string;
}

/** The large one-line field of the first steps. */
export function PillTextInput({
  paddingHorizontal = HEIGHT / 3,
  textColor = color.grayDark,
  backgroundColor = 'rgba(255,255,255,0.6)',
  style,
  ...input
}: PillTextInputProps) {
  return (
    <TextInput
      accessibilityLabel={input.placeholder}
      placeholderTextColor={color.grayWhite}
      selectionColor={color.azureBlue}
      {...input}
      style={[styles.input, { paddingHorizontal, color: textColor, backgroundColor }, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    alignSelf: 'stretch',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingVertical: 0,
    fontSize: 16,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
