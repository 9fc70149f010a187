import { Separator as Line } from '#/components/lists/Separator';
import { color } from '#/components/theme';

/** The line above what one can do with a card. */
export const Separator = ({ margin = 7 }: { margin?: number }) => (
  <Line margin={margin} thickness={1} color={color.monochromeLight} />
);
