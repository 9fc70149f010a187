/*
 * Draws a toplist of coins with up to four places, for the whole country or for one institution,
 * depending on the kind of feed item. The best students come with the item, while the reader's own
 * row is put together from the store and the position in the item. That row is added below when
 * the reader stands outside the top.
 */
import { StyleSheet, View } from 'react-native';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { ToplistRow } from '../components/ToplistRow';
import type { FeedItemOf } from '../types';

/** How many places are always shown. */
const TOP = 4;

/** Who has the most coins, and where the student stands. */
export function ZelCoinsRating({ item }: { item: FeedItemOf<'totalZelCoinsRating' | 'institutionZelCoinsRating'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The own row is built from these, so its coins are those in the store, while its place is the
  // one the feed item gives.
  const { id, fullName, pictureUrl, zelCoins } = useAppSelector((state) => state.user.current);
  // Without an object all of these are undefined. A missing `loggedInPosition` becomes 0, which is
  // below both limits further down, so neither dots nor own row appear.
  const {
    firstPosition,
    secondPosition,
    thirdPosition,
    fourthPosition,
    loggedInPosition = 0,
    institution,
  } = item.object ?? {};
  // The order decides the place, as it is counted from the index. Gaps are kept on purpose: with
  // the second missing, the others still get 1, 3 and 4. The number of entries has to match `TOP`,
  // or the own row could repeat a place or leave one out.
  const best = [firstPosition, secondPosition, thirdPosition, fourthPosition];
  if (!best.some(Boolean)) return null;

  // Position 3 adds nothing, since that student is in the list already. Position 5 adds the own
  // row straight below the fourth, and position 12 puts three dots between them to show that
  // places are skipped. The own row also needs an `id`, which the dots do not.
  return (
    <CardWithTab type="zelCoins">
      <CardHeader showCurrentUserName text={t('zelCoinsRating.subTitle')} />
      <ZeltoraGradientWrapper style={styles.frame}>
        <View style={styles.list}>
          <CustomText bold size="huge" textAlign="center">
            {t('zelCoinsRating.toplist').toUpperCase()}
          </CustomText>
          {item.feedPostType === 'totalZelCoinsRating' ? (
            <CustomText textAlign="center">{t('general.countries.sweden')}</CustomText>
          ) : (
            institution && (
              <CustomText
                textAlign="center"
                onPress={() =>
                  navigation.push('University', { universityId: institution.id, name: institution.institutionName })
                }
              >
                {institution.institutionName}
              </CustomText>
            )
          )}
          <View style={styles.rule} />
          {best.map((student, index) => student && <ToplistRow key={student.id} student={student} place={index + 1} />)}
          {loggedInPosition > TOP + 1 && (
            <View style={styles.gap}>
              {[0, 1, 2].map((dot) => (
                <View key={dot} style={styles.dot} />
              ))}
            </View>
          )}
          {loggedInPosition > TOP && id && (
            <View style={styles.own}>
              <ToplistRow
                student={{ id, studentId: id, fullName, pictureUrl, zelCoins, userType: 'STUDENT' }}
                place={loggedInPosition}
              />
            </View>
          )}
        </View>
      </ZeltoraGradientWrapper>
    </CardWithTab>
  );
}

/**
 * The own row is faded to set it apart from the top places.
 */
const styles = StyleSheet.create({
  frame: { padding: 12, borderRadius: 12 },
  list: { padding: 12, gap: 7, borderRadius: 12, backgroundColor: color.white },
  rule: { height: 1, backgroundColor: color.slate },
  gap: { width: 35, alignItems: 'center', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: color.slate },
  own: { opacity: 0.5 },
});
