import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CampusScene } from '#/components/icons/illustrations/CampusScene';
import { WINDOW_WIDTH } from '#/core/constants';
import { OnboardingBackground } from '../../components/OnboardingBackground';
import { StepIndicator, type StepIndicatorProps } from '../../components/StepIndicator';

/** The ground of the first two steps. */
export function OnboardingStep({ children, ...indicator }: StepIndicatorProps & { children: ReactNode }) {
  return (
    <OnboardingBackground>
      <View style={styles.picture} pointerEvents="none">
        <CampusScene width={WINDOW_WIDTH} />
      </View>
      <View style={styles.indicator}>
        <StepIndicator {...indicator} />
      </View>
      {children}
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  indicator: { paddingHorizontal: 15 },
});
