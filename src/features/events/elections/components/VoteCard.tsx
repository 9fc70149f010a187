/*
 * Shows one of three things, by what useBallot reports for the event: the small success card, a
 * line that no vote was cast, or the load status with a retry.
 */
import { StyleSheet, View } from 'react-native';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import { useBallot } from '../useBallot';
import { VoteSuccessCard } from './VoteSuccessCard';

/** Shows that the student has voted, and not how. */
export function VoteCard({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  // hasBallot is looked at first, so a ballot that is already known shows whatever the state of
  // the load.
  const { hasBallot, state, load } = useBallot(zelEventId);
  return (
    <View style={styles.page}>
      {hasBallot ? (
        <VoteSuccessCard zelEventId={zelEventId} small />
      ) : state === 'done' ? (
        <CustomText textAlign="center">{t('zelElection.hasNotVoted')}</CustomText>
      ) : (
        <LoadStatus state={state} onRetry={load} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch', padding: 10 } });
