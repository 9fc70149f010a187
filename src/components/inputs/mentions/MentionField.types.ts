import type { Ref } from 'react';
import type { StyleProp, TextInput, TextStyle, ViewStyle } from 'react-native';

export interface MentionFieldProps {
  ref?: Ref<TextInput>;
  /** With the markup of its mentions. */
  value: string;
  onChange?: (value: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  accessibilityLabel?: string;
  editable?: boolean;
  /** Fill, border and height. */
  boxStyle: StyleProp<ViewStyle>;
  /** Font and inner space. */
  textStyle: StyleProp<TextStyle>;
}
