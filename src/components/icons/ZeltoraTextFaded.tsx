import { useId } from 'react';
import { Defs, LinearGradient, Stop } from 'react-native-svg';
import { color } from '#/components/theme';
import { Drawing, type DrawingProps } from './Drawing';
import { wordmark } from './wordmark';

/** The name in colours that fade from the dark to the light end of the brand gradient. */
export function ZeltoraTextFaded({ size = 130, ...rest }: Omit<DrawingProps, 'color'>) {
  const fade = useId();
  return (
    <Drawing art={wordmark} size={size} {...rest} color={`url(#${fade})`}>
      <Defs>
        <LinearGradient id={fade} gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="86" y2="0">
          <Stop offset="0" stopColor={color.zeltoraDarkBlue} />
          <Stop offset="1" stopColor={color.zeltoraLightBlue} />
        </LinearGradient>
      </Defs>
    </Drawing>
  );
}
