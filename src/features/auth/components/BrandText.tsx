import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { brandFont, color } from '#/components/theme';

/** On narrower phones, or enlarged in the phone's settings, the longest words would break. */
const WIDTH = 375;

/** The large words of the first steps. */
export function BrandText({ style, fontSize, ...text }: ComponentProps<typeof CustomText>) {
  const { width, fontScale } = useWindowDimensions();
  return (
    <CustomText
      bold
      color={color.white}
      textAlign="center"
      style={[{ fontFamily: brandFont }, style]}
      fontSize={fontSize && fontSize * Math.min(1, width / fontScale / WIDTH)}
      {...text}
    />
  );
}
