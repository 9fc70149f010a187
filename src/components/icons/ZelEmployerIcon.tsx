/*
 * Draws the blocks and their windows as one path, at a height of 78/87 of the width. The caller's
 * `color` is taken out of the props, so it never reaches the `Svg`. The even-odd rule turns the
 * windows into holes, and the stroke narrows them: a window 6 wide keeps an opening of 3.
 */
import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './Drawing';

const GRAY = '#BEBEBE';

/** Three office blocks, always grey. */
export function ZelEmployerIcon({ size = 30, color: _, ...rest }: DrawingProps) {
  return (
    <Svg width={size} height={(size * 78) / 87} viewBox="0 0 87 78" fill="none" {...rest}>
      <Path
        fill={GRAY}
        fillRule="evenodd"
        stroke={GRAY}
        strokeWidth={3}
        d="M3 25h23v50h-23zM7 31h6v6.5h-6zM16 31h6v6.5h-6zM7 41.5h6v6.5h-6zM16 41.5h6v6.5h-6zM7 52h6v6.5h-6zM16 52h6v6.5h-6zM7 62.5h6v6.5h-6zM16 62.5h6v6.5h-6zM30 3h27v72h-27zM34.5 9h7v7.5h-7zM45.5 9h7v7.5h-7zM34.5 21.5h7v7.5h-7zM45.5 21.5h7v7.5h-7zM34.5 34h7v7.5h-7zM45.5 34h7v7.5h-7zM34.5 46.5h7v7.5h-7zM45.5 46.5h7v7.5h-7zM34.5 59h7v7.5h-7zM45.5 59h7v7.5h-7zM61 38h22v37h-22zM65 44h5.5v7h-5.5zM73.5 44h5.5v7h-5.5zM65 57h5.5v7h-5.5zM73.5 57h5.5v7h-5.5z"
      />
    </Svg>
  );
}
