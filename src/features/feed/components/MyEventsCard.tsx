/*
 * Shows a strip of the events recommended to the current user, under a title and, if there are
 * more, a button to the full list. The feed state holds just ids and a count, while the events
 * themselves lie in the zelEvent state, so the two are joined here. With nothing to show the card
 * is left out altogether.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { currentUserSelector } from '#/core/selectors';
import { ZelEventMini } from '#/features/events/components/ZelEventMini';
import { useTranslation } from '#/i18n';
import { CardStrip } from './CardStrip';

/** The student's events, above everybody's posts. */
export function MyEventsCard() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { fullName } = useAppSelector(currentUserSelector);
  const events = useAppSelector(({ zelEvent }) => zelEvent.items);
  // An id whose event is not in the store is dropped, so no empty tile appears. The filter runs
  // outside the selector on purpose: inside, it would return a new array each time and cause a
  // render on every store change.
  const ids = useAppSelector(({ feed }) => feed.userEventRecommendations).filter((id) => events[id]);
  // Goes by the count and not by the ids at hand: a count of 4 with one event loaded still shows
  // the button.
  const hasMore = useAppSelector(({ feed }) => feed.userEventRecommendationsCnt > 1);
  if (ids.length === 0) return null;
  return (
    <Card contentStyle={styles.column}>
      <View style={styles.title}>
        <CustomText accessibilityRole="header" bold>
          {`${t('zelEvent.myEvents')}...`}
        </CustomText>
        {hasMore && (
          <CustomButton
            type="transparentLightAction"
            size="medium"
            text={t('general.actions.showAll')}
            onPress={() => navigation.push('ZelEventRecommendations', { name: fullName })}
          />
        )}
      </View>
      <CardStrip>
        {ids.map((id) => (
          <ZelEventMini key={id} zelEventId={id} showDate horizontal />
        ))}
      </CardStrip>
    </Card>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
