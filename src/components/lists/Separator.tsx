import { View } from 'react-native';
import { color as colors } from '#/components/theme';

interface Props {
  /** Above and below. */
  margin?: number;
  thickness?: number;
  color?: string;
}

/** A line between the rows of a list, or the parts of a page. */
export const Separator = ({ margin = 0, thickness = 1.5, color = colors.slateLight }: Props) => (
  <View style={{ height: thickness, marginVertical: margin, backgroundColor: color }} />
);
