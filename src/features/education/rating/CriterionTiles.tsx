import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { constant } from '#/components/theme';
import { RATING_MODEL, WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { RatedKind } from '../types';

const GAP = 7;
const CARD_WIDTH = WINDOW_WIDTH - 2 * (constant.SCREEN_PADDING + constant.CARD_PADDING);

/** Two of them fill the width of a card. */
export const TILE_WIDTH = Math.floor((CARD_WIDTH - GAP) / 2);

interface Props {
  type: RatedKind;
  width?: number;
  drawTile: (criterion: (typeof RATING_MODEL)[RatedKind][number], label: string) => ReactNode;
}

/** A tile for everything that is rated: two in a row, and the fifth in the middle. */
export function CriterionTiles({ type, width = TILE_WIDTH, drawTile }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.grid}>
      {RATING_MODEL[type].map((criterion) => (
        <View key={criterion.id} style={[styles.tile, { width }]}>
          {/* Blanks beside the line break would push the words off the middle. */}
          {drawTile(criterion, t.dynamic(`general.RATING_MODEL.${type}.${criterion.id}`).replace(/ *\n */, '\n'))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: GAP },
  tile: { height: 120, borderRadius: 12, overflow: 'hidden' },
});
