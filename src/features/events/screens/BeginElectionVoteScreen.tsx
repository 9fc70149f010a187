import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { useTranslation } from '#/i18n';
import { nextBallotStep } from '../ballot';
import { useElectionPosts } from '../useElectionPosts';

/** Says how the voting goes before it begins. */
export function BeginElectionVoteScreen({ route, navigation }: ScreenProps<'BeginElectionVote'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const push = usePushOnce();
  const zelEventId = Number(route.params.zelEventId);
  const { postIds = [], failed, load } = useElectionPosts(zelEventId);
  const { electionPostId } = nextBallotStep(postIds, []);

  return (
    <ZeltoraGradientWrapper style={[styles.screen, { paddingTop: top }]}>
      <CustomButton round type="transparentDark" iconType="back" onPress={navigation.goBack} style={styles.back} />
      <View style={styles.column}>
        <MaterialIcons name="how-to-vote" size={60} color={color.white} />
        <CustomText accessibilityRole="header" bold size="ultra" textAlign="center" color={color.white}>
          {t('zelElection.voting')}
        </CustomText>
        {(['voteInstructions1', 'voteInstructions2', 'voteInstructions3'] as const).map((key) => (
          <CustomText key={key} bold textAlign="center" color={color.white}>
            {t(`zelElection.${key}`)}
          </CustomText>
        ))}
        {failed && <LoadFailed color={color.white} onRetry={load} />}
      </View>
      <ActionButtonBar
        buttonText={t('zelElection.startVoting')}
        containerBackgroundColor="transparent"
        buttonColor={color.white}
        textColor={color.grayDark}
        disabled={!electionPostId}
        onPress={() => electionPostId && push('ElectionVote', { zelEventId, electionPostId })}
      />
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { margin: 10 },
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    paddingHorizontal: 40,
    paddingBottom: 90,
  },
});
