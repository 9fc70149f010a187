import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { constant } from '#/components/theme';

/** Lets its content run from one edge of the card to the other. */
export function CardBodyContainerFullWidth({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  return <View style={[style, { marginHorizontal: -constant.CARD_PADDING }]}>{children}</View>;
}
