import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { StatusText } from '#/components/status/StatusText';
import { setFollowed } from '#/features/feed/setFollowed';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';

/** How the student stands to the event. A private one asks nobody for interest. */
export function EventInterest({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { loggedInUserIsPromoter, loggedInUserFollows, membersExclusive } = useEvent(zelEventId);
  const status = (text: string) => <StatusText type="blue" text={text} containerStyle={styles.start} />;
  if (loggedInUserIsPromoter) return status('zelPromoter');
  if (loggedInUserFollows) return status(t('general.actions.showingGenuineInterest'));
  if (membersExclusive) return null;
  return (
    <CustomButton
      type="zeltora"
      text={t('general.actions.showGenuineInterest')}
      onPress={() => setFollowed({ entityId: zelEventId, entityType: 'ZEL_EVENT' })}
      style={styles.start}
    />
  );
}

const styles = StyleSheet.create({ start: { alignSelf: 'flex-start' } });
