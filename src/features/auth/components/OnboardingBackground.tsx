import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';

/** The brand gradient behind a whole screen, with a status bar that can be read on it. */
export function OnboardingBackground({ children }: { children?: ReactNode }) {
  return (
    <ZeltoraGradientWrapper style={styles.screen}>
      <StatusBar style="light" />
      {children}
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
