/*
 * Draws the thanks after a vote, with the user's name and picture on one side and the ballot's
 * number on the other. It loads nothing: the user comes from currentUserSelector and the number
 * from the event in the store. VoteCard and BeginElectionVoteScreen show it small,
 * ElectionVoteSuccessScreen in full size.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { ReservationAcceptedIcon } from '#/components/icons/ReservationAcceptedIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { currentUserSelector } from '#/core/selectors';
import { useTranslation } from '#/i18n';

interface Props {
  zelEventId: number;
  small?: boolean;
}

/** Thanks the voter, and names the ballot by its number alone. */
export function VoteSuccessCard({ zelEventId, small = false }: Props) {
  const { t } = useTranslation();
  const { fullName, pictureUrl } = useAppSelector(currentUserSelector);
  // Undefined until the event is stored with its userElectionVote. The card doesn't wait for it
  // and leaves the number's place empty.
  const votingId = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.userElectionVote?.electionVoteId);
  // The full card is 60 higher than the small one: 25 more above and below the icon, and 5 more
  // padding at the top and bottom.
  return (
    <ZeltoraGradientWrapper style={[styles.card, !small && styles.tall]}>
      <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center" color={color.white}>
        {t('zelElection.thanksForVoting')}
      </CustomText>
      <View style={[styles.picture, { marginVertical: small ? 10 : 35 }]}>
        <ReservationAcceptedIcon />
      </View>
      <View style={styles.row}>
        <View style={styles.voter}>
          <CustomText color={color.white}>{t('general.text.name')}</CustomText>
          <View style={styles.name}>
            <Avatar pictureUrl={pictureUrl} size={25} />
            <CustomText bold numberOfLines={2} color={color.white} style={styles.shrinks}>
              {fullName}
            </CustomText>
          </View>
        </View>
        <View style={styles.id}>
          <CustomText color={color.white}>{t('zelElection.votingId')}</CustomText>
          <CustomText bold selectable color={color.white}>
            {votingId}
          </CustomText>
        </View>
      </View>
    </ZeltoraGradientWrapper>
  );
}

/**
 * The voter's column takes the width that the number leaves. A text in a row doesn't shrink by
 * itself in React Native, so without shrinks a long name would run out of its column instead of
 * wrapping.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', padding: 15, borderRadius: 12 },
  tall: { paddingVertical: 20 },
  picture: { alignItems: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 15 },
  voter: { flex: 1, gap: 5 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinks: { flexShrink: 1 },
  id: { alignItems: 'flex-end', gap: 5 },
});
