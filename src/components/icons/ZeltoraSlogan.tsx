/*
 * Sets the slogan as live text in the brand font, centred in a wide, low box that scales with
 * `size`.
 */
import Svg, { Text } from 'react-native-svg';
import { brandFont } from '#/components/theme';
import type { DrawingProps } from './Drawing';

const WIDTH = 627.5;
const HEIGHT = 78.22;

interface Props extends DrawingProps {
  /** Size of the letters in a box 627.5 units wide. */
  fontSize?: number;
}

/**
 * `size` is the width: 50 gives a height of about 6.2. `fontSize` counts in view box units, so its
 * default of 50 then appears about 4 high.
 */
export function ZeltoraSlogan({ size = 50, color = '#c5c6c6', fontSize = 50, ...rest }: Props) {
  return (
    <Svg width={size} height={(size * HEIGHT) / WIDTH} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} {...rest}>
      <Text
        x={WIDTH / 2}
        y={60.01}
        textAnchor="middle"
        fill={color}
        fontFamily={brandFont}
        fontSize={fontSize}
        fontWeight="700"
      >
        Show your passion
      </Text>
    </Svg>
  );
}
