/*
 * Holds the heights and colour schemes that buttons look up by name. The name types are derived
 * from the tables, so a new size or scheme is one new entry. Schemes are best read through
 * buttonScheme, which falls back to the default where a bare lookup could give undefined.
 */
import { color } from '#/components/theme';

/**
 * Heights from which CustomButton also works out corner radius, padding and glyph size: 40 gives a
 * pill a radius of 20.
 */
export const BUTTON_SIZE = { small: 25, medium: 30, default: 33, large: 40, huge: 45, gigantic: 50, mega: 60 } as const;
export type ButtonSize = keyof typeof BUTTON_SIZE;

/**
 * One background for each state, but a single ink for label, icon and spinner in all of them.
 */
interface Scheme {
  face: string;
  pressed: string;
  disabled: string;
  ink: string;
}

const clear = 'transparent';

/**
 * The satisfies check keeps the entries' own keys, which ButtonType needs; a Record annotation
 * would widen them to string. The zeltora face is clear because CustomButton puts a gradient
 * there.
 */
export const BUTTON_TYPES = {
  default: { face: color.whiteShadeDark, pressed: color.monochrome, disabled: color.slateLight, ink: color.grayDark },
  blue: { face: color.azureBlue, pressed: color.azureBlueLight, disabled: color.azureBlueWhite, ink: color.white },
  green: { face: color.green, pressed: color.greenLight, disabled: color.greenLight, ink: color.white },
  red: { face: color.red, pressed: color.redDark, disabled: color.redTransparent, ink: color.white },
  zeltora: { face: clear, pressed: clear, disabled: 'rgba(1,1,1,0.5)', ink: color.white },
  transparentLight: { face: clear, pressed: color.slateLight, disabled: clear, ink: color.grayDark },
  transparentLightAction: { face: clear, pressed: color.slateLight, disabled: clear, ink: color.azureBlue },
  transparentDark: { face: clear, pressed: color.grayDark, disabled: clear, ink: color.slateLight },
  transparentDarkAction: { face: clear, pressed: color.grayDark, disabled: clear, ink: color.azureBlue },
  white: { face: color.white, pressed: color.slateLight, disabled: color.slateLight, ink: color.grayDark },
  whiteAction: {
    face: color.white,
    pressed: color.slateLight,
    disabled: color.slateLightTransparent,
    ink: color.azureBlue,
  },
  transparentLightRed: { face: clear, pressed: color.slateLight, disabled: clear, ink: color.red },
  transparentWhite: { face: clear, pressed: color.white, disabled: clear, ink: color.grayDark },
} satisfies Record<string, Scheme>;

export type ButtonType = keyof typeof BUTTON_TYPES;

/** A server may name a type that this version of the app does not know. */
export const buttonScheme = (type: ButtonType): Scheme =>
  Object.hasOwn(BUTTON_TYPES, type) ? BUTTON_TYPES[type] : BUTTON_TYPES.default;
