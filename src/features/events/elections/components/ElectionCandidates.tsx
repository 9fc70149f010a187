/*
 * Loads an election and the candidates of one post and lists them under a header. The requests
 * fill the store, and the list reads the post from there; what each row and the header look like
 * is left to the caller. Until there is something to list, the empty space shows the progress, a
 * retry or the news that nobody stands.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { together, useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../../actions';
import { useElection } from '../useElection';

interface Props {
  zelEventId: number;
  electionPostId: number;
  header: ReactElement;
  /**
   * The index counts from 0 in the order of candidateIds.
   */
  renderCandidate: (candidateId: number, index: number) => ReactElement;
}

/** All who stand for a post, to read about. */
export function ElectionCandidates({ zelEventId, electionPostId, header, renderCandidate }: Props) {
  const { t } = useTranslation();
  // Despite its name, useScreenPadding is a value for the container and not a hook to call.
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  const candidates = useLoad(String(electionPostId), (cb) =>
    ZelEventActions.onGetElectionPostCandidatesRequest({ electionPostId }, cb),
  );
  // A title is the sign that the post itself is in the store. Without it, header and candidates
  // are both held back, so the list counts as empty and shows the load status.
  const { title, candidateIds } = useAppSelector(({ electionPost }) => electionPost.items[electionPostId]) ?? {};
  // One state and one retry stand for both requests.
  const { state, load } = together(useElection(zelEventId), candidates);
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding}>
      <FlatList
        data={title ? candidateIds : []}
        keyExtractor={String}
        renderItem={({ item, index }) => renderCandidate(item, index)}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.page, { paddingBottom: 10 + addedPadding }]}
        ListHeaderComponent={title ? header : null}
        ListEmptyComponent={
          state === 'done' ? (
            <CustomText textAlign="center">{t('zelElection.noCandidates')}</CustomText>
          ) : (
            <LoadStatus state={state} onRetry={load} />
          )
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  page: { gap: 10, padding: 10 },
});
