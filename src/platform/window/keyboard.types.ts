import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type FormScrollViewProps = { ref?: Ref<ScrollView> } & Pick<
  ScrollViewProps,
  'children' | 'style' | 'contentContainerStyle' | 'showsVerticalScrollIndicator' | 'refreshControl'
>;

export interface AboveKeyboardProps {
  children: ReactNode;
  /** What is kept free at the bottom while no keyboard is shown. */
  bottomInset?: number;
  style?: StyleProp<ViewStyle>;
}
