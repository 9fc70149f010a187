import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, type TextSize } from '#/components/theme';
import { ZeltoraGradientWrapper } from './ZeltoraGradientWrapper';

interface Props {
  stripeText?: string;
  stripeColor?: string;
  length?: number;
  width?: number;
  opacity?: number;
  zeltoraGradient?: boolean;
  textSize?: TextSize;
}

/** A diagonal ribbon over the top right corner of the card that holds it. */
export function CustomStripe({
  stripeText,
  stripeColor,
  length = 180,
  width = 40,
  opacity = 1,
  // Organisers may leave the colour out, and white words need something behind them.
  zeltoraGradient = !stripeColor,
  textSize = 'default',
}: Props) {
  const ribbon = [
    styles.ribbon,
    { width: length, height: width, top: length / 2 - 1.5 * width, right: -width },
    !zeltoraGradient && { backgroundColor: stripeColor },
  ];
  const Ribbon = zeltoraGradient ? ZeltoraGradientWrapper : View;
  return (
    <View pointerEvents="none" style={[styles.corner, { width: length, height: length, opacity }]}>
      <Ribbon style={ribbon}>
        <CustomText bold color={color.white} size={zeltoraGradient ? textSize : 'default'}>
          {stripeText}
        </CustomText>
      </Ribbon>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, overflow: 'hidden' },
  ribbon: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.85,
    transform: [{ rotate: '45deg' }],
  },
});
