import { View } from 'react-native';
import { color } from '#/components/theme';

export const Separator = ({ margin = 7 }: { margin?: number }) => (
  <View style={{ height: 1, marginVertical: margin, backgroundColor: color.monochromeLight }} />
);
