import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type FormScrollViewProps = Pick<
  ScrollViewProps,
  'children' | 'style' | 'contentContainerStyle' | 'showsVerticalScrollIndicator'
>;

export interface AboveKeyboardProps {
  children: ReactNode;
  /** What is kept free at the bottom while no keyboard is shown. */
  bottomInset?: number;
  style?: StyleProp<ViewStyle>;
}
