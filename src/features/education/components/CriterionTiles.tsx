import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { constant } from '#/components/theme';
import { RATING_MODEL, WINDOW_WIDTH } from '#/core/constants';
import type { RatedKind } from '../types';

const GAP = 7;
const CARD_WIDTH = WINDOW_WIDTH - 2 * (constant.SCREEN_PADDING + constant.CARD_PADDING);

/** Two of them fill the width of a card. */
export const TILE_WIDTH = Math.floor((CARD_WIDTH - GAP) / 2);

interface Props {
  type: RatedKind;
  width?: number;
  drawTile: (criterion: (typeof RATING_MODEL)[RatedKind][number]) => ReactNode;
}

/** A tile for everything that is rated: two in a row, and the fifth in the middle. */
export const CriterionTiles = ({ type, width = TILE_WIDTH, drawTile }: Props) => (
  <View style={styles.grid}>
    {RATING_MODEL[type].map((criterion) => (
      <View key={criterion.id} style={[styles.tile, { width }]}>
        {drawTile(criterion)}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: GAP },
  tile: { height: 120, borderRadius: 12, overflow: 'hidden' },
});
