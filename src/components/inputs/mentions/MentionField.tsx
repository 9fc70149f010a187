import { Text, TextInput } from 'react-native';
import { color } from '#/components/theme';
import type { MentionFieldProps } from './MentionField.types';
import { mentionPieces, storeEdit } from './mentions';

/** Shows the names of those mentioned, in blue, and keeps their markup in the value. */
export function MentionField({ value, onChange, boxStyle, textStyle, ...input }: MentionFieldProps) {
  return (
    <TextInput
      {...input}
      multiline
      onChangeText={(edited) => onChange?.(storeEdit(value, edited))}
      placeholderTextColor={color.grayWhite}
      selectionColor={color.azureBlue}
      style={[boxStyle, textStyle]}
    >
      {mentionPieces(value).map(({ shown, isMention }, index) => (
        <Text key={index} style={isMention && { color: color.azureBlue }}>
          {shown}
        </Text>
      ))}
    </TextInput>
  );
}
