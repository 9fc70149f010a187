import type { StyleProp, TextStyle } from 'react-native';
import type { TextLook } from './textStyle';

export interface ZeltoraTextProps extends Pick<TextLook, 'size' | 'figmaSize' | 'fontSize'> {
  children: string;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Where the gradient begins and ends, in fractions of the text's box. */
  fadeStart?: { x: number; y: number };
  fadeEnd?: { x: number; y: number };
}
