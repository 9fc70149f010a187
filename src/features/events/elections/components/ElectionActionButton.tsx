/*
 * Chooses what a person can do about an election from the event and the club membership in the
 * store. The cases are tried in a fixed order: a vote already cast leads to its ticket, a missing
 * membership to the offers, an election without posts shows nothing, and otherwise voting begins.
 * Each step is a push to another screen.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { selectCurrentUserClubMemberStatus } from '#/core/selectors';
import { useTranslation } from '#/i18n';

/** The vote, or what stands before or after it. */
export function ElectionActionButton({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const { electionPostIds, loggedInUserHasVoted, zelClub } =
    useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]) ?? {};
  // The fallback to 0 gives the selector a number even before the event is loaded. Hooks have to
  // run in the same order on each render, so the selector cannot wait behind a return.
  const { zelClubId = 0, zelClubName: name } = zelClub ?? {};
  const { zelMemberStatus } = useAppSelector((state) => selectCurrentUserClubMemberStatus(state, { zelClubId }));

  // Must stay ahead of the membership check, so that somebody who voted and has since left the
  // club still reaches the ticket.
  if (loggedInUserHasVoted) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('zelElection.hasVoted')}
        onPress={() => push('ElectionVoteTicket', { zelEventId })}
        style={styles.centred}
      >
        <StatusText type="green" iconType="check" text={t('zelElection.hasVoted')} />
      </Pressable>
    );
  }
  // Any other status, or none at all, leads to the membership offers.
  if (zelMemberStatus !== 'MEMBER') {
    return (
      <View style={styles.column}>
        <CustomButton
          type="blue"
          text={t('general.actions.becomeMember')}
          onPress={() => push('MembershipOffers', { name, zelClubId })}
        />
        <CustomText fontStyle="italic" textAlign="center" color={color.slate}>
          {t('zelElection.membershipRequiredToVote')}
        </CustomText>
      </View>
    );
  }
  // Voting starts at the first post in the event's own order: with [30, 10] it opens 30. A missing
  // or empty list draws no button.
  const electionPostId = electionPostIds?.[0];
  if (!electionPostId) return null;
  return (
    <CustomButton
      type="blue"
      text={t('zelElection.vote')}
      iconLeft={<MaterialIcons name="how-to-vote" size={18} color={color.white} />}
      onPress={() => push('BeginElectionVote', { zelEventId, electionPostId })}
      style={styles.centred}
    />
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  column: { alignItems: 'center', gap: 5 },
});
