import { Platform } from 'react-native';

/** The look's shared vocabulary: colours, shadows and sizes, fixed for the whole run. */
export const color = {
  monochrome: 'rgba(204,204,204,1)',
  monochromeLight: 'rgba(227,227,227,1)',
  monochromeShade: 'rgba(197,197,197,1)',
  blackWhite: 'rgb(45,45,45)',
  blackLight: 'rgb(35,35,35)',
  blackMediumLight: 'rgb(25,25,25)',
  black: 'rgb(1,1,1)',
  blueGreenLight: '#F0FCFA',
  blueGreenLightTransparent: 'rgba(240, 252, 250, 0.92)',
  verifiedPurple: '#B981EC',
  verifiedGreen: '#8AE6DA',
  verifiedRed: '#F4B8B7',
  grayWhite: 'rgb(166, 166, 166)',
  grayLight: 'rgb(110, 110, 110)',
  gray: 'rgb(90, 90, 90)',
  grayDark: 'rgb(70, 70, 70)',
  white: 'rgb(255,255,255)',
  whiteShade: 'rgba(250,250,250,1)',
  whiteShadeDark: 'rgba(244,244,244,1)',
  zeltoraDarkBlue: 'rgb(7, 152, 237)',
  zeltoraMediumDarkBlue: 'rgb(51, 178, 230)',
  zeltoraMediumBlue: 'rgb(72,191,227)',
  zeltoraMediumLightBlue: 'rgb(95, 204, 224)',
  zeltoraLightBlue: 'rgb(138, 230, 218)',
  zeltoraDangerStart: 'rgb(238, 9, 121)',
  zeltoraDangerEnd: 'rgb(255,106,0)',
  zeltoraTagColor: 'rgb(41,172,232)',
  slateLight: 'rgb(238, 238, 238)',
  slateLightTransparent: 'rgba(238, 238, 238, 0.8)',
  slateLightDiff: 'rgb(221,221,221)',
  slate: 'rgb(173, 178 ,182)',
  slateShade: 'rgb(159,165,170)',
  slateDark: 'rgb(130,130,130)',
  azureBlueExtraWhite: 'rgb(230,243,255)',
  azureBlueWhite: 'rgb(204, 230, 255)',
  azureBlueLight: 'rgb(106, 193, 244)',
  azureBlue: 'rgb(7, 151, 237)',
  azureBlueDark: 'rgb(0, 94, 181)',
  azureBlueOverlay: 'rgba(7, 151, 237, 0.5)',
  cream: '#C5B7AF',
  navyBlueLight: 'rgb(66, 103, 178)',
  navyBlue: 'rgb(59,89,152)',
  skyBlue: '#9dd6eb',
  tiffanyBlue: 'rgb(138,230,218)',
  green: '#03AC13',
  greenLight: 'rgb(97,223,159)',
  greenWhite: 'rgb(182,240,211)',
  greenDark: 'rgb(6,103,54)',
  yellow: 'rgb(248,200, 34)',
  yellowWhite: 'rgb(252,233, 167)',
  yellowLight: 'rgb(255, 220, 116)',
  yellowDark: 'rgb(149,120, 20)',
  red: 'rgb(251,62,70)',
  redWhite: 'rgb(254,216,224)',
  redDark: 'rgb(151,37,42)',
  redTransparent: 'rgba(251,62,70,0.5)',
  error: 'rgb(252,31,74)',
  orange: 'rgb(255,128,0)',
  yellowTransparent: 'rgba(248,200, 34, 0.6)',
  transparent: 'transparent',
  transparentBright: 'rgba(110, 100, 100, 1)',
  transparentLight: 'rgba(204, 204, 204, 0.28)',
  transparentShade: 'rgba(0, 0, 0, 0.44)',
  transparentFade: 'rgba(0, 0, 0, 0.03)',
  transparentDark: 'rgba(0, 0, 0, 0.57)',
  slateLightOpacity50: 'rgba(238, 238, 238, 0.5)',
  transparentDarkGrey: 'rgba(35,35,35,0.97)',
  backgroundColor: 'rgb(238, 238, 238)',
  buttonBackground: 'rgba(250,250,250,1)',
  buttonShadow: 'rgb(110, 110, 110)',
  shadow: 'rgb(110, 110, 110)',
  headingText: 'rgb(173, 178 ,182)',
  text: 'rgb(90, 90, 90)',
  tint: 'rgb(7, 151, 237)',
} as const;

export const shadow = {
  small: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.15,
    shadowRadius: 3,
    elevation: 3,
  },
  medium: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 4.5,
    elevation: 5,
  },
  large: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.35,
    shadowRadius: 6,
    elevation: 7,
  },
} as const;

export const constant = {
  BUTTON_HEIGHTS: { small: 22, smallMedium: 28, medium: 33, default: 33, large: 40, huge: 50, gigantic: 60 },
  BOTTOM_BAR_HEIGHT: 50,
  ACTIVE_OPACITY: 0.5,
  CARD_PADDING: 10,
  CARD_BORDER_RADIUS: 13,
  SCREEN_PADDING: 7,
} as const;

/** The general scale of font sizes. */
export const TEXT_SIZE = {
  xxs: 11,
  xs: 12,
  s: 13,
  m: 14,
  l: 15,
  xl: 16,
  xxl: 18,
  xxxl: 20,
  '4xl': 24,
  '5xl': 28,
} as const;

/** The named sizes by which components and screens size their texts. */
export const CUSTOM_TEXT_SIZES = {
  tiny: 10,
  small: 12,
  medium: 14,
  default: 16,
  large: 18,
  huge: 20,
  gigantic: 22,
  mega: 24,
  ultra: 28,
} as const;

export type TextSize = keyof typeof CUSTOM_TEXT_SIZES;

/** From a font size of the design drawings to the one that the app uses. */
export const FIGMA_TEXT_SIZE: Record<number, number> = {
  9: 11,
  10: 12,
  11: 13,
  12: 14,
  13: 15,
  14: 16,
  15: 17,
  16: 18,
  18: 20,
  24: 26,
};

/** The face of the brand words. Its own font file is not ours to ship, so a heavy face of the system stands in. */
export const brandFont = Platform.select({
  // Put together from what the machine has, in public/index.html.
  web: 'Brand, sans-serif',
  ios: 'AvenirNext-Heavy',
  default: 'sans-serif-black',
});
