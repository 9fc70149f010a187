/*
 * Layers three paths: the outline of the face with a hole inside, then the cap, tassel and eyes,
 * then the stroked smile. A caller's `color` is taken out of the props and has no effect.
 */
import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './Drawing';

const GRAY = '#BEBEBE';

/** A smiling face under a student's cap, always grey. */
export function ZelStudentIcon({ size = 30, color: _, ...rest }: DrawingProps) {
  // The box is square but the art is 65 by 69, so the height decides the scale: at 30 the figure
  // is about 28.3 wide, centred.
  return (
    <Svg width={size} height={size} viewBox="0 0 65 69" fill="none" {...rest}>
      <Path
        fill={GRAY}
        fillRule="evenodd"
        d="M12 27.5v9.5a20.5 20.5 0 0 0 41 0v-9.5c-5.5 3-12.7 4.6-20.5 4.6S17.5 30.5 12 27.5zM16 34.2c5 1.7 10.6 2.5 16.5 2.5S44 35.9 49 34.2v2.8a16.5 16.5 0 0 1-33 0z"
      />
      <Path
        fill={GRAY}
        d="M29.69 4.06Q32.5 3 35.31 4.06L60.19 13.44Q63 14.5 60.21 15.6L35.29 25.4Q32.5 26.5 29.71 25.4L4.79 15.6Q2 14.5 4.81 13.44zM58.5 19h0a1.5 1.5 0 0 1 1.5 1.5v11a1.5 1.5 0 0 1-1.5 1.5h0a1.5 1.5 0 0 1-1.5-1.5v-11a1.5 1.5 0 0 1 1.5-1.5zM55.3 36a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0zM23.3 40.5a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0zM37.3 40.5a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0z"
      />
      <Path
        stroke={GRAY}
        strokeWidth={3}
        strokeLinecap="round"
        d="M26.5 46c3.3 3.3 8.7 3.3 12 0M25.2 44.7l1.3 1.3M39.8 44.7l-1.3 1.3"
      />
    </Svg>
  );
}
