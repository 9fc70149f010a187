/*
 * Draws one offer as a white card: picture, one-line name, price, an optional ribbon and whatever
 * the caller puts in as children. The tile reads nothing from the store, so the caller passes the
 * offer in, and a partial one will do. Whether it can be pressed hangs on the handler alone.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { priceText } from '#/core/priceText';
import type { ProductOfferDTO } from '../types';
import { OfferArt } from './OfferArt';

/** Two of them and three gaps fill a row. */
export const TILE_GAP = 10;
/**
 * In a window 390 wide this gives (390 - 30) / 2 = 180, and the picture, less the padding on both
 * sides, is 166 high.
 */
export const TILE_WIDTH = (WINDOW_WIDTH - 3 * TILE_GAP) / 2;
const PADDING = 7;

interface Props {
  offer: Partial<ProductOfferDTO>;
  onPress?: () => void;
  disabled?: boolean;
  /** Below the price, or over the whole tile. */
  children?: ReactNode;
}

/** An offer among others. */
export function OfferTile({ offer, onPress, disabled, children }: Props) {
  const { label, price = 0, hasCustomStripe, stripeColor, stripeText } = offer;
  const content = (
    <>
      <OfferArt offer={offer} style={styles.art} />
      <CustomText bold numberOfLines={1}>
        {label}
      </CustomText>
      <CustomText>{priceText(price)}</CustomText>
      {hasCustomStripe && <CustomStripe stripeColor={stripeColor} stripeText={stripeText} length={110} width={25} />}
      {children}
    </>
  );
  // Without a handler the tile is a plain view, so that controls among the children, such as a
  // stepper, take their own presses and don't sit inside another button. Here disabled has no
  // effect.
  if (!onPress) return <View style={styles.tile}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${priceText(price)}`}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed, disabled && styles.dimmed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, padding: PADDING, gap: 3, borderRadius: 12, backgroundColor: color.white },
  dimmed: { opacity: 0.6 },
  pressed: { opacity: 0.9, transform: [{ scale: 0.97 }] },
  art: { height: TILE_WIDTH - 2 * PADDING, marginBottom: 4 },
});
