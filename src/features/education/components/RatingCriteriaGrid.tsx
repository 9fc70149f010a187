/*
 * Fills the tiles of CriterionTiles with a translated name and a row of stars for each criterion
 * of the given kind. It holds no scores itself: they come in as a prop, and a press hands the
 * caller a new object to pass back.
 */
import { StyleSheet, View } from 'react-native';
import { RatingStars } from '#/components/chips/RatingStars';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { RatedKind, Scores } from '../types';
import { CriterionTiles } from './CriterionTiles';

interface Props {
  type: RatedKind;
  /**
   * Looked up by criterion id. A press copies the object and replaces one entry, so the scores
   * already given to other criteria are kept and the caller's object is not changed.
   */
  scores: Scores;
  /** Makes the stars an input. */
  setScores?: (scores: Scores) => void;
  /**
   * When left out, the default of CriterionTiles applies, which puts two tiles in a row.
   */
  tileWidth?: number;
}

/** Stars for everything that is rated. */
export function RatingCriteriaGrid({ type, scores, setScores, tileWidth }: Props) {
  const { t } = useTranslation();
  return (
    <CriterionTiles
      type={type}
      width={tileWidth}
      drawTile={({ id }) => (
        <View style={styles.tile}>
          <CustomText bold size="large" textAlign="center">
            {t.dynamic(`general.RATING_MODEL.${type}.${id}`)}
          </CustomText>
          <RatingStars
            score={scores[id]}
            size={27}
            onPressStar={setScores && ((star) => setScores({ ...scores, [id]: star }))}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5, backgroundColor: color.whiteShadeDark },
});
