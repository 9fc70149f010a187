import type { ComponentProps } from 'react';
import { CustomText } from '#/components/text/CustomText';
import { brandFont, color } from '#/components/theme';

/** The large words of the first steps. */
export function BrandText({ style, ...text }: ComponentProps<typeof CustomText>) {
  return (
    <CustomText bold color={color.white} textAlign="center" style={[{ fontFamily: brandFont }, style]} {...text} />
  );
}
