/*
 * Takes the vote on one post and leads on to the next. The answer with the candidates makes the
 * first choice, taps change it through choose, and the next button turns it into a vote item. The
 * items travel in the route params from screen to screen, not in the store, until
 * ElectionVoteTicket gets them all.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { InformationCard } from '#/components/cards/InformationCard';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { together, useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../../actions';
import { type Choice, choose, nextBallotStep, toVoteItem } from '../ballot';
import { ElectionPostHeader } from '../components/ElectionPostHeader';
import { VoteCandidates } from '../components/VoteCandidates';
import { useElection } from '../useElection';

const INSTRUCTIONS = {
  ONE: 'zelElection.selectOneCandidateText',
  MULTI: 'zelElection.selectMultipleCandidatesText',
  RANKED: 'zelElection.rankCandidatesText',
} as const;

/** One post of the ballot. It keeps the choice, so that one can come back to it and change it. */
export function ElectionVoteScreen({ route, navigation }: ScreenProps<'ElectionVote'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // A preview hides the instruction and the next button. Candidates can still be tapped, but the
  // choice goes no further than this screen.
  const { electionVoteItems = [], isPreview = false } = route.params;
  const [zelEventId, electionPostId] = [Number(route.params.zelEventId), Number(route.params.electionPostId)];
  const { postIds, ...election } = useElection(zelEventId);
  const post = useAppSelector(({ electionPost }) => electionPost.items[electionPostId]);
  // Without all candidacies there is nothing to choose from: the ballot must not go on, or it would say "blank".
  const [choice, setChoice] = useState<Choice>();
  // The answer's order is where a ranking starts. An empty answer counts too: it makes a choice
  // with nobody in it, so the screen says that there are no candidates and one can still go on. A
  // failed load leaves choice undefined. It is set before cb, so that the load doesn't end without
  // it.
  const candidates = useLoad(String(electionPostId), (cb) =>
    ZelEventActions.onGetElectionPostCandidatesRequest({ electionPostId }, (error, answer) => {
      if (answer) setChoice({ order: answer.map(({ candidateId }) => candidateId), selected: [] });
      cb(error);
    }),
  );
  const isReady = post && postIds && choice;
  // Undefined while the post isn't stored or when its voteType isn't listed above; then no
  // instruction is shown.
  const instruction = INSTRUCTIONS[post?.voteType as keyof typeof INSTRUCTIONS];

  // Pushing, not replacing, keeps this screen and its choice below the next one. The new item is
  // added to the votes this screen was opened with, so whoever comes back and goes on again votes
  // anew on the posts that follow.
  const goOn = () => {
    if (!isReady) return;
    const next = nextBallotStep(postIds, [toVoteItem(post, choice), ...electionVoteItems]);
    const ballot = { zelEventId, electionVoteItems: next.electionVoteItems };
    if (next.electionPostId) navigation.push('ElectionVote', { ...ballot, electionPostId: next.electionPostId });
    else navigation.push('ElectionVoteTicket', ballot);
  };
  const { state, load } = together(election, candidates);

  // The update works on the choice before it and not on the one last drawn, so two quick taps both
  // count.
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
      >
        <ElectionPostHeader zelEventId={zelEventId} electionPostId={electionPostId} />
        {!isPreview && instruction && (
          <InformationCard text={t(instruction, { count: post?.numberOfMultiVotes ?? 0 })} />
        )}
        {!isReady ? (
          <LoadStatus state={state} onRetry={load} />
        ) : choice.order.length === 0 ? (
          <CustomText textAlign="center">{t('zelElection.noCandidates')}</CustomText>
        ) : (
          <VoteCandidates
            post={post}
            choice={choice}
            onChoose={(event) => setChoice((before) => before && choose(post, before, event))}
          />
        )}
      </ScrollView>
      {!isPreview && <ActionButtonBar buttonText={t('general.actions.next')} disabled={!isReady} onPress={goOn} />}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch' },
  page: { gap: 10, padding: 10 },
});
