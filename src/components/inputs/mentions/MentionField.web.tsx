import { StyleSheet, Text, TextInput, View } from 'react-native';
import { textFont } from '#/components/text/textFont';
import { color } from '#/components/theme';
import type { MentionFieldProps } from './MentionField.types';
import { mentionPieces, shownText, storeEdit } from './mentions';

/**
 * A browser's text field has one colour for all its text. So the text is drawn behind the field, names in blue, and the
 * field's own is transparent; the drawn text also makes the field as high as its content.
 */
export function MentionField({ value, onChange, boxStyle, textStyle, ...input }: MentionFieldProps) {
  const shown = shownText(value);
  return (
    <View style={[styles.box, boxStyle]}>
      <View>
        <Text aria-hidden style={[textStyle, styles.drawn]}>
          {mentionPieces(value).map((piece, index) => (
            <Text key={index} style={piece.isMention && { color: color.azureBlue }}>
              {piece.shown}
            </Text>
          ))}
          {/* Gives an empty last line its height. */}
          {'\u200b'}
        </Text>
        <TextInput
          {...input}
          multiline
          value={shown}
          onChangeText={(edited) => onChange?.(storeEdit(value, edited))}
          placeholderTextColor={color.grayWhite}
          style={[textStyle, StyleSheet.absoluteFill, styles.field]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'scroll' },
  // In the field's own face, or the caret would stand beside the letters.
  drawn: { pointerEvents: 'none', fontFamily: textFont },
  // The browser's own properties are unknown to the toolkit's types.
  field: { color: 'transparent', caretColor: color.azureBlue, overflow: 'hidden' } as object,
});
