import Svg, { Path } from 'react-native-svg';

interface Props {
  /** The length of the two short sides. */
  size: number;
  color: string;
  rotate?: number;
}

/** A triangle with its right angle at the bottom left. */
export function Triangle({ size, color, rotate = 0 }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 1 1" style={{ transform: [{ rotate: `${rotate}deg` }] }}>
      <Path d="M0 0V1H1Z" fill={color} />
    </Svg>
  );
}
