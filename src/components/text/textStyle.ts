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

/** Keeps the rings and dots of a hidden line's Å and Ö from showing under a clamped text. */
const LINE_HEIGHT = 1.3;

export const textStyle = (look: TextLook): StyleProp<TextStyle> => [
  {
    color: look.color || color.grayDark,
    fontFamily: textFont,
    fontSize: fontSizeOf(look),
    lineHeight: Math.round(fontSizeOf(look) * LINE_HEIGHT),
    fontWeight: look.bold ? 'bold' : 'normal',
    textAlign: look.textAlign ?? 'auto',
    fontStyle: look.fontStyle ?? 'normal',
  },
  look.style,
];
