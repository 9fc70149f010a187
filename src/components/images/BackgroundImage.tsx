/*
 * Stacks a tinted layer over a `CustomImage`, which gets the address, blur and empty icon size
 * untouched. The same `style` goes to both, so that they cover the same area.
 */
import type { ImageStyle } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomImage } from './CustomImage';

interface Props {
  pictureUrl?: string | null;
  style?: StyleProp<ViewStyle>;
  overlayOpacity?: number;
  opacityColor?: 'black' | 'white';
  blurRadius?: number;
  emptyIconSize?: number;
  children?: ReactNode;
}

/** A picture that fills its box, under a translucent layer with content on top. */
export function BackgroundImage({ style, overlayOpacity = 0.5, opacityColor = 'black', children, ...picture }: Props) {
  // Gives, for example, `rgba(1,1,1,0.5)` with the defaults.
  const rgb = opacityColor === 'black' ? '1,1,1' : '255,255,255';
  return (
    <View>
      <CustomImage {...picture} resizeMode="cover" style={style as StyleProp<ImageStyle>} />
      <View style={[styles.layer, { backgroundColor: `rgba(${rgb},${overlayOpacity})` }, style]}>{children}</View>
    </View>
  );
}

/**
 * The layer sets no width, so `style` should bring one; otherwise it is only as wide as its
 * content. A background colour in `style` would replace the tint, as it comes later.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 20,
  },
});
