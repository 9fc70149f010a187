/*
 * Draws two outlined coins, each as an edge with an elliptical face painted over it. The box is
 * square but the art is wide, so at 14 the coins span 14 by about 7.7, centred vertically.
 */
import Svg, { Ellipse, Path } from 'react-native-svg';

interface Props {
  size?: number;
  color?: string;
  strokeColor?: string;
  /**
   * In units of the view box, so it shrinks with the icon.
   */
  strokeWidth?: number;
}

/** Two coins, one tipped up against one that lies flat. */
export function ZelCoinsIconSolid({
  size = 14,
  color = 'rgb(220,220,220)',
  strokeColor = '#fff',
  strokeWidth = 0.5,
}: Props) {
  const paint = { fill: color, stroke: strokeColor, strokeWidth };
  return (
    <Svg width={size} height={size} viewBox="0 0 67.48 36.95">
      <Path d="M7.15 29.11l4.73 3.69A16 7-52 0 0 31.58 7.59l-4.73-3.69z" {...paint} />
      <Ellipse cx={17} cy={16.5} rx={16} ry={7} transform="rotate(-52 17 16.5)" {...paint} />
      <Path d="M28.5 21l0 7A19 7.5 0 0 0 66.5 28l0-7z" {...paint} />
      <Ellipse cx={47.5} cy={21} rx={19} ry={7.5} {...paint} />
    </Svg>
  );
}
