import { StyleSheet, View } from 'react-native';
import { RatingStars } from '#/components/chips/RatingStars';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { IS_NARROW } from '#/core/constants';
import type { RatedKind, Scores } from '../types';
import { CriterionTiles } from './CriterionTiles';

/** The longest words just fit on the narrowest phones. */
const LABEL_SIZE = IS_NARROW ? 'medium' : 'large';

interface Props {
  type: RatedKind;
  scores: Scores;
  /** Makes the stars an input. */
  setScores?: (scores: Scores) => void;
  tileWidth?: number;
}

/** Stars for everything that is rated. */
export const RatingCriteriaGrid = ({ type, scores, setScores, tileWidth }: Props) => (
  <CriterionTiles
    type={type}
    width={tileWidth}
    drawTile={({ id }, label) => (
      <View style={styles.tile}>
        <CustomText bold size={LABEL_SIZE} textAlign="center">
          {label}
        </CustomText>
        <RatingStars
          score={scores[id]}
          size={25}
          onPressStar={setScores && ((star) => setScores({ ...scores, [id]: star }))}
        />
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5, backgroundColor: color.whiteShadeDark },
});
