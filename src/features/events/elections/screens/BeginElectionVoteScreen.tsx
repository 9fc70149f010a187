/*
 * Stands at the start of a vote: it shows the instructions and a start button, or the success card
 * if the user already has a ballot. useElection gives the ids of the event's posts, nextBallotStep
 * picks the one to begin with, and the button pushes ElectionVote for it. From there on the voting
 * screens push one another.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { CentredPage } from '#/components/containers/CentredPage';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { nextBallotStep } from '../ballot';
import { VoteSuccessCard } from '../components/VoteSuccessCard';
import { useBallot } from '../useBallot';
import { useElection } from '../useElection';

/** Says how the voting goes before it begins. A notification leads here after the vote too, then to the vote card. */
export function BeginElectionVoteScreen({ route, navigation }: ScreenProps<'BeginElectionVote'>) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Number() gives the hooks a number, also where the route carries the id as text.
  const zelEventId = Number(route.params.zelEventId);
  const { postIds = [], state, load } = useElection(zelEventId);
  // No votes are passed, so this is the first step of the ballot. As long as it yields no
  // electionPostId, as the button's check allows for, the start button stays disabled.
  const { electionPostId } = nextBallotStep(postIds, []);
  // The start button also waits while this loads, so that nobody begins a vote just before a
  // ballot turns up.
  const ballot = useBallot(zelEventId);

  // This return must stay below the hooks. The ballot can become known between two renders, and
  // React needs the same hooks in the same order at each of them.
  if (ballot.hasBallot) {
    return (
      <View style={[styles.screen, styles.voted, { paddingTop: top }]}>
        <CustomButton round iconType="back" onPress={navigation.goBack} style={styles.back} />
        <View style={styles.card}>
          <VoteSuccessCard zelEventId={zelEventId} small />
        </View>
      </View>
    );
  }

  // Only a failed load of the election is shown here, with its retry. The check in onPress repeats
  // the one in disabled, because the type of electionPostId still allows undefined there.
  return (
    <ZeltoraGradientWrapper style={[styles.screen, { paddingTop: top }]}>
      <CustomButton round type="transparentDark" iconType="back" onPress={navigation.goBack} style={styles.back} />
      {/* The bar is clear, so that nothing may lie under it. */}
      <View style={[styles.screen, { marginBottom: BOTTOM_BAR_SPACE + bottom }]}>
        <CentredPage style={{ paddingHorizontal: 40 }}>
          <MaterialIcons name="how-to-vote" size={60} color={color.white} />
          <CustomText accessibilityRole="header" bold size="ultra" textAlign="center" color={color.white}>
            {t('zelElection.voting')}
          </CustomText>
          {(['voteInstructions1', 'voteInstructions2', 'voteInstructions3'] as const).map((key) => (
            <CustomText key={key} bold textAlign="center" color={color.white}>
              {t(`zelElection.${key}`)}
            </CustomText>
          ))}
          {state !== 'loading' && state !== 'done' && <LoadFailed state={state} color={color.white} onRetry={load} />}
        </CentredPage>
      </View>
      <ActionButtonBar
        buttonText={t('zelElection.startVoting')}
        containerBackgroundColor="transparent"
        buttonColor={color.white}
        textColor={color.grayDark}
        // Where the ballot can't be asked for, the vote may go on: a second one is refused when it is cast.
        disabled={!electionPostId || ballot.state === 'loading'}
        onPress={() => electionPostId && navigation.push('ElectionVote', { zelEventId, electionPostId })}
      />
    </ZeltoraGradientWrapper>
  );
}

/**
 * The style screen is used twice when there is no ballot: the outer one fills the window, and the
 * inner one takes what the back button and its own bottom margin leave, where CentredPage stands.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  voted: { backgroundColor: color.white },
  card: { padding: 10 },
  back: { margin: 10, alignSelf: 'flex-start' },
});
