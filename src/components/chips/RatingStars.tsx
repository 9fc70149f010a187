import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  score?: number;
  size?: number;
  /** The score beside the stars, or under them with the number of ratings. */
  ratingRight?: boolean;
  ratingUnder?: boolean;
  numOfRatings?: number;
  /** Makes the stars an input. */
  onPressStar?: (star: number) => void;
}

function starGlyph(score: number, star: number) {
  const fill = score - star + 1;
  if (fill >= 0.75) return 'star';
  return fill > 0.25 ? 'star-half' : 'star-border';
}

const ONE_DECIMAL = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

/** Five stars for a score out of 5. */
export function RatingStars({ score = 0, size = 24, ratingRight, ratingUnder, numOfRatings, onPressStar }: Props) {
  const { language } = useTranslation();
  const outOfFive = () => `${score.toLocaleString(language)}/${(5).toLocaleString(language, ONE_DECIMAL)}`;
  return (
    <View style={styles.column}>
      <View style={styles.row} accessibilityRole={onPressStar ? 'radiogroup' : undefined}>
        {[1, 2, 3, 4, 5].map((star) => {
          const glyph = <MaterialIcons name={starGlyph(score, star)} size={size} color={color.verifiedGreen} />;
          if (!onPressStar) return <View key={star}>{glyph}</View>;
          return (
            <Pressable
              key={star}
              accessibilityRole="radio"
              accessibilityLabel={`${star}/5`}
              aria-checked={score === star}
              onPress={() => onPressStar(star)}
            >
              {glyph}
            </Pressable>
          );
        })}
        {ratingRight && (
          <CustomText bold figmaSize={12} style={styles.right}>
            {score.toLocaleString(language, ONE_DECIMAL)}
          </CustomText>
        )}
      </View>
      {ratingUnder && (
        <CustomText size="medium" bold={!numOfRatings}>
          {numOfRatings ? `${outOfFive()} (${numOfRatings} ratings)` : `(${outOfFive()})`}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  right: { marginLeft: 5 },
});
