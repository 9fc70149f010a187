import { StyleSheet, View, type ViewProps } from 'react-native';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { constant } from '#/components/theme';

/** A part of a long page. One that cannot be drawn leaves the others standing. */
export const PageSection = ({ onLayout, children }: Pick<ViewProps, 'onLayout' | 'children'>) => (
  <View style={styles.section} onLayout={onLayout}>
    <ErrorBoundary>{children}</ErrorBoundary>
  </View>
);

const styles = StyleSheet.create({ section: { marginHorizontal: constant.SCREEN_PADDING } });
