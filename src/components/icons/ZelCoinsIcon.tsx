import Svg, { Circle, Path } from 'react-native-svg';
import type { DrawingProps } from './Drawing';
import { glyphs } from './glyphs';

/** A gold coin stamped with the logo, whatever the colour of the text beside it. */
export function ZelCoinsIcon({ size = 20, color: _, ...rest }: DrawingProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" {...rest}>
      <Circle cx={12} cy={12} r={11} fill="#E0A104" />
      <Circle cx={12} cy={12} r={8.8} fill="#FBBC00" />
      <Path
        d={glyphs.logo.line}
        transform="translate(6 6) scale(0.5)"
        stroke="#BD7D09"
        strokeWidth={glyphs.logo.weight}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
