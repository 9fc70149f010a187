/*
 * Computes the outlines of a fixed list of coins once, when the module loads, and paints them with
 * gradients of the same gold. `shapesOf` turns a coin into a rim and a face, and `shapes` lists
 * them one after the other. A shape's index ties its path to its gradient, so both loops must run
 * over the same list in the same order.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { DrawingProps } from './Drawing';

/**
 * Positions are centres in the 55 by 163 view box, and the tilt is in degrees.
 */
const coins: [x: number, y: number, radius: number, tilt: number][] = [
  [9, 7, 5.6, -35],
  [40, 14, 6.4, 20],
  [27, 21, 5, 62],
  [45, 27, 6.8, -15],
  [15, 34, 5.8, 40],
  [31, 41, 5.6, -60],
  [11, 48, 6.4, 10],
  [42, 54, 5, -35],
  [24, 61, 6.8, 20],
  [47, 68, 5.8, 62],
  [12, 75, 5.6, -15],
  [33, 81, 6.4, 40],
  [13, 88, 5, -60],
  [39, 95, 6.8, 10],
  [26, 102, 5.8, -35],
  [44, 108, 5.6, 20],
  [14, 115, 6.4, 62],
  [35, 122, 5, -15],
  [10, 129, 6.8, 40],
  [41, 135, 5.8, -60],
  [23, 142, 5.6, 10],
  [46, 149, 6.4, -35],
  [16, 156, 5, 20],
];

/**
 * Offsets must rise, as a gradient needs, and be distinct, as they also serve as keys.
 */
const gold: [offset: number, color: string][] = [
  [0, '#BD7D09'],
  [0.01, '#C18108'],
  [0.09, '#E0A104'],
  [0.15, '#F4B501'],
  [0.2, '#FBBC00'],
  [0.25, '#FDCC1F'],
  [0.3, '#FEDA39'],
  [0.35, '#FFE249'],
  [0.39, '#FFE54E'],
  [0.59, '#FBBC00'],
  [0.8, '#BD7D09'],
  [1, '#FBBC00'],
];

/** Rim and face of a coin seen from the side, each with the line along which its gold shines. */
function shapesOf([x, y, radius, tilt]: (typeof coins)[number]) {
  // `Math.cos` and `Math.sin` take radians, while the SVG arc below takes the tilt in degrees.
  const angle = (tilt * Math.PI) / 180;
  const [dx, dy] = [radius * Math.cos(angle), radius * Math.sin(angle)];
  // The two ends of the face's long axis. With a negative tilt `top` lies below `bottom`: the
  // first coin, 9, 7, 5.6, -35, runs from about 4.4, 10.2 to 13.6, 3.8.
  const [left, top, right, bottom] = [x - dx, y - dy, x + dx, y + dy];
  // At right angles to the long axis and 0.28 radii long. It points down the screen as long as the
  // tilt stays between -90 and 90.
  const [sx, sy] = [-dy * 0.28, dx * 0.28];
  const arc = `A${radius} ${radius * 0.55} ${tilt}`;
  // The rim comes first so that the face covers its upper part. Their gradients run in opposite
  // directions, which sets the edge off from the face.
  return [
    {
      d: `M${left} ${top}l${sx} ${sy}${arc} 0 0 ${right + sx} ${bottom + sy}l${-sx} ${-sy}z`,
      shine: { x1: right, y1: bottom, x2: left, y2: top },
    },
    {
      d: `M${left} ${top}${arc} 0 0 ${right} ${bottom}${arc} 0 0 ${left} ${top}z`,
      shine: { x1: left, y1: top, x2: right, y2: bottom },
    },
  ];
}

const shapes = coins.flatMap(shapesOf);

/** A tall strip of falling gold coins. */
export function ZelCoinsMultiple({ size = 40, color: _, ...rest }: DrawingProps) {
  // Prefixes the gradient ids, so that two strips on one web page don't share them.
  const id = useId();
  return (
    <Svg width={size} height={(size * 163) / 55} viewBox="0 0 55 163" fill="none" {...rest}>
      {shapes.map(({ d }, index) => (
        <Path key={index} d={d} fill={`url(#${id}${index})`} />
      ))}
      <Defs>
        {shapes.map(({ shine }, index) => (
          <LinearGradient key={index} id={`${id}${index}`} gradientUnits="userSpaceOnUse" {...shine}>
            {gold.map(([offset, color]) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        ))}
      </Defs>
    </Svg>
  );
}
