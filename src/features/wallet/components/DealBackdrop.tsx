import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomImage } from '#/components/images/CustomImage';
import { WINDOW_WIDTH } from '#/core/constants';
import type { ProductDetailDTO } from '#/features/shop/types';

interface Props {
  details: ProductDetailDTO[];
  /** How far the gallery in front of it is scrolled, and how wide its cards are. */
  scrollX: SharedValue<number>;
  cardWidth: number;
}

/** Behind a deal's gallery: each card has a picture there, and they pass in the other direction. */
export function DealBackdrop({ details, scrollX, cardWidth }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.square}>
      {details.map(({ productDetailId, backgroundImage }, place) => (
        <Passing key={productDetailId} place={place} scrollX={scrollX} cardWidth={cardWidth}>
          {backgroundImage?.default}
        </Passing>
      ))}
      <LinearGradient colors={['rgba(255,255,255,0)', 'white']} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(1,1,1,0.6)', 'rgba(1,1,1,0)']}
        style={[styles.shade, { height: WINDOW_WIDTH + top }]}
      />
    </View>
  );
}

interface PassingProps extends Omit<Props, 'details'> {
  place: number;
  children?: string;
}

function Passing({ place, scrollX, cardWidth, children }: PassingProps) {
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: (scrollX.get() - place * cardWidth) * (WINDOW_WIDTH / cardWidth) }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, shift]}>
      <CustomImage pictureUrl={children} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: WINDOW_WIDTH,
    height: WINDOW_WIDTH,
    overflow: 'hidden',
  },
  shade: { position: 'absolute', top: 0, left: 0, right: 0 },
});
