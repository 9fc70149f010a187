/*
 * Draws an offer as a picture or as a stylised ticket, depending on its product type. The caller's
 * style comes last in both cases, so it can set the size and override the frame. For a ticket, the
 * notches are painted in the colour behind it, which makes them look cut out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomImage } from '#/components/images/CustomImage';
import { color } from '#/components/theme';
import type { ProductOfferDTO } from '../types';

interface Props {
  offer: Partial<ProductOfferDTO>;
  /** Of what lies behind: a ticket has notches. */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** What is for sale, large: every ticket is drawn alike, a product has its own picture. */
export function OfferArt({ offer: { productBase }, backgroundColor = color.white, style }: Props) {
  // An offer without a product base also ends here and is drawn as a product without a picture
  // address.
  if (productBase?.productType !== 'TICKET') {
    return (
      <View style={[styles.frame, style]}>
        <CustomImage pictureUrl={productBase?.image?.default} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </View>
    );
  }
  return (
    <ZeltoraGradientWrapper style={[styles.frame, styles.ticket, style]}>
      {[0, 1, 2].map((bar) => (
        <View key={bar} style={styles.bar} />
      ))}
      <View style={[styles.notch, styles.left, { backgroundColor }]} />
      <View style={[styles.notch, styles.right, { backgroundColor }]} />
    </ZeltoraGradientWrapper>
  );
}

/**
 * Each circle sits 10 outside the edge, and the frame's hidden overflow cuts that half off. The
 * top margin of -10 centres it on the 50% line.
 */
const NOTCH = 20;

const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden' },
  ticket: { alignItems: 'center', justifyContent: 'space-evenly' },
  bar: { width: 8, height: 15, borderRadius: 3, backgroundColor: color.white },
  notch: {
    position: 'absolute',
    top: '50%',
    width: NOTCH,
    height: NOTCH,
    marginTop: -NOTCH / 2,
    borderRadius: NOTCH / 2,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
});
