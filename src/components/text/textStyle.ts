import type { StyleProp, TextStyle } from 'react-native';
import { CUSTOM_TEXT_SIZES, color, FIGMA_TEXT_SIZE, type TextSize } from '#/components/theme';
import { textFont } from './textFont';

export interface TextLook {
  /** A named size; `figmaSize` and `fontSize` win over it. */
  size?: TextSize;
  figmaSize?: number;
  fontSize?: number;
  bold?: boolean;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  fontStyle?: TextStyle['fontStyle'];
  /** Merged last, so its entries win. */
  style?: StyleProp<TextStyle>;
}

export const fontSizeOf = ({ fontSize, figmaSize, size = 'default' }: TextLook) =>
  fontSize || FIGMA_TEXT_SIZE[figmaSize ?? 0] || CUSTOM_TEXT_SIZES[size];

export const textStyle = (look: TextLook): StyleProp<TextStyle> => [
  {
    color: look.color || color.grayDark,
    fontFamily: textFont,
    fontSize: fontSizeOf(look),
    fontWeight: look.bold ? 'bold' : 'normal',
    textAlign: look.textAlign ?? 'auto',
    fontStyle: look.fontStyle ?? 'normal',
  },
  look.style,
];
