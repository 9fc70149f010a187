import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useWindowInsets } from '#/components/containers/windowInsets';

interface Props {
  /** The sheet has a height of its own; its content, often a list, then scrolls by itself. */
  isFixed: boolean;
  paddingHorizontal: number;
  paddingTop?: number;
  children: ReactNode;
}

/** What stands in a sheet. Where it makes the sheet as high as itself, it scrolls once the window is full. */
export function SheetContent({ isFixed, children, ...padding }: Props) {
  const { bottom } = useWindowInsets();
  if (isFixed) return <View style={[styles.fixed, padding, { marginBottom: bottom }]}>{children}</View>;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[padding, { paddingBottom: bottom }]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fixed: { flexGrow: 1, flexShrink: 1 } });
