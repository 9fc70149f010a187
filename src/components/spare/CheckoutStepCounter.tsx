/*
 * Draws a row of numbered circles joined by lines, with the current step's number and text as a
 * heading below. The spacers at both ends take half the flex of a line, which keeps the circles in
 * from the edges.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  numOfSteps: number;
  /** Counted from 1. */
  currentStep: number;
  stepText: string;
}

/** Numbered steps in a row, those done in blue. */
export function CheckoutStepCounter({ numOfSteps, currentStep, stepText }: Props) {
  const steps = Array.from({ length: numOfSteps }, (_, index) => index + 1);
  // Lines are filled up to the current step, circles only before it. At step 2 of 3, circle 1 and
  // the line to 2 are blue; circle 2, the line to 3 and circle 3 are slate.
  const fill = (isDone: boolean) => ({ backgroundColor: isDone ? color.azureBlue : color.slate });
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.end} />
        {steps.map((step) => (
          <Fragment key={step}>
            {step > 1 && <View style={[styles.line, fill(step <= currentStep)]} />}
            <View style={[styles.circle, fill(step < currentStep)]}>
              <CustomText bold color={color.white}>
                {step}
              </CustomText>
            </View>
          </Fragment>
        ))}
        <View style={styles.end} />
      </View>
      <CustomText bold size="huge" textAlign="center" style={styles.text}>
        {`${currentStep}. ${stepText}`}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { flex: 0.5 },
  line: { flex: 1, height: 3 },
  circle: { width: 25, height: 25, borderRadius: 12.5, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10 },
});
