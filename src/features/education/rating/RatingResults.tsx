import { useEffect } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { holdSecondTap } from '#/platform/window/secondTap';
import type { Rated, RatedKind, RatingEntry } from '../types';
import { CriterionTiles } from './CriterionTiles';
import { OWN_RATING, ratingsOf } from './ratings';

/** What those who were there think of it. */
export function RatingResults({ type, record }: { type: RatedKind; record: Rated }) {
  const { t, language } = useTranslation();
  // They take the place of the form at once.
  useEffect(() => holdSecondTap(), []);
  const comments = ratingsOf(type, record).list.filter(({ extraInfo }) => extraInfo);
  return (
    <>
      <CriterionTiles
        type={type}
        drawTile={({ averageScoreKey, pictureUrl }, label) => (
          <BackgroundImage pictureUrl={pictureUrl} style={styles.picture}>
            <CustomText bold fontSize={50} color={color.white}>
              {(record[averageScoreKey] ?? 0).toLocaleString(language)}
            </CustomText>
            <CustomText bold size="medium" textAlign="center" color={color.white}>
              {label}
            </CustomText>
          </BackgroundImage>
        )}
      />
      {record.hasRated && <CustomText textAlign="center">{t('university.zelRating.youHaveRated')}</CustomText>}
      {comments.length > 0 && (
        <>
          <CustomText accessibilityRole="header" bold>
            {t('university.zelRating.ratingComments')}
          </CustomText>
          <CardBodyContainerFullWidth>
            <FlatList
              horizontal
              data={comments}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => <Evaluation rating={item} />}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.strip}
            />
          </CardBodyContainerFullWidth>
        </>
      )}
    </>
  );
}

function Evaluation({ rating: { id, extraInfo, student } }: { rating: RatingEntry }) {
  const navigation = useAppNavigation();
  const current = useAppSelector(({ user }) => user.current);
  const author = id === OWN_RATING ? current : student;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => author?.id && navigation.push('Profile', { userId: author.id, name: author.fullName })}
      style={styles.comment}
    >
      <Avatar pictureUrl={author?.pictureUrl} size={35} name={author?.fullName} />
      <View style={styles.words}>
        <ReadMoreText numberOfLines={8}>{extraInfo}</ReadMoreText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 120, paddingVertical: 5 },
  strip: { gap: 10, paddingHorizontal: constant.CARD_PADDING },
  comment: {
    maxWidth: 0.6 * WINDOW_WIDTH,
    flexDirection: 'row',
    gap: 7,
    padding: 10,
    borderRadius: 12,
    backgroundColor: color.whiteShadeDark,
  },
  words: { flexShrink: 1 },
});
