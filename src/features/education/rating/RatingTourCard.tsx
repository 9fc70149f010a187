import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { RATING_MODEL } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTour } from '#/features/profile/useTour';
import { useTranslation } from '#/i18n';
import type { RatedKind } from '../types';
import { TILE_WIDTH } from './CriterionTiles';
import { RatingCriteriaGrid } from './RatingCriteriaGrid';

const SAMPLE = [5, 3, 2, 1, 5];

/** Tells the student once that there is something to rate. */
export function RatingTourCard({ type }: { type: RatedKind }) {
  const { t } = useTranslation();
  const name = useAppSelector(({ user }) => user.current.firstName);
  const { take } = useTour(`${type}-rating`);
  const texts = type === 'course' ? 'course' : 'university';
  const scores = Object.fromEntries(RATING_MODEL[type].map(({ id }, index) => [id, SAMPLE[index]]));
  return (
    <CardWithHeader type="zelRating" zeltoraBackground>
      <View style={styles.column}>
        <View style={styles.box}>
          <CustomText bold size="large" textAlign="center">
            {t(`${texts}.zelRating.tourCard.title`, { name })}
          </CustomText>
          <RatingCriteriaGrid type={type} scores={scores} tileWidth={TILE_WIDTH - 10} />
        </View>
        <CustomText bold textAlign="center" color={color.white}>
          {t(`${texts}.zelRating.tourCard.body`)}
        </CustomText>
        <BasicButton
          buttonColor={color.white}
          text={t('university.zelRating.tourCard.buttonText')}
          onPress={take}
          style={styles.button}
        />
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  box: { gap: 10, paddingVertical: 10, paddingHorizontal: 5, borderRadius: 12, backgroundColor: color.white },
  button: { alignSelf: 'center' },
});
