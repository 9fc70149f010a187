import { StyleSheet } from 'react-native';
import { CustomButton, type CustomButtonProps } from '#/components/buttons/CustomButton';

/** The way back out of a step, in its upper left corner. It is white, unless its type says otherwise. */
export const StepArrow = ({ style, ...button }: Pick<CustomButtonProps, 'type' | 'onPress' | 'style'>) => (
  <CustomButton round type="transparentDark" iconType="back" {...button} style={[styles.arrow, style]} />
);

const styles = StyleSheet.create({
  // As high as the bar of the steps, so that it stands in the same place with and without the arrow.
  arrow: { alignSelf: 'flex-start', marginVertical: -16, marginLeft: -10 },
});
