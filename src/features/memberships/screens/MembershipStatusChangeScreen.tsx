/*
 * Tells the student how one membership stands now, with the club's message where there is one and
 * a button for the next step. The id comes from the route, the memberships are loaded afresh, and
 * the record is then read through useOwnMembership. Nothing of the record is shown before that
 * load is done.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ClubMessage } from '../components/ClubMessage';
import { UserMembershipActionButton } from '../components/UserMembershipActionButton';
import { useOwnMembership } from '../useOwnMembership';

/** What a notification about one of the student's memberships leads to. */
export function MembershipStatusChangeScreen({ route, navigation }: ScreenProps<'MembershipStatusChange'>) {
  const { t } = useTranslation();
  const { zelMemberId, notificationObject } = route.params ?? {};
  // An id given directly wins over the one in the notification, and text becomes a number: "57"
  // gives 57. With neither, the id is 0.
  const id = Number(zelMemberId ?? notificationObject?.entityId ?? 0);
  const { state, load } = useLoad(String(id), (cb) => UserActions.onGetCurrentMembershipsRequest({}, cb));
  const member = useOwnMembership(id);
  // The empty defaults let the reasons be trimmed below when the record has none.
  const { zelMemberStatus, zelClub, membershipOffer, feedbackReason = '', cancelledReason = '' } = member;
  const zelClubName = zelClub?.zelClubName;
  // The club of the offer comes first, then the one on the record. With neither, the avatar cannot
  // be pressed.
  const zelClubId = membershipOffer?.zelClub?.id ?? member.zelClubId;

  // What is stored may be the very status that has changed, and the club may have removed the membership since.
  if (state !== 'done' || !zelMemberStatus) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  // The title's key is built from the status, so MEMBER reads becomeMember.STATUS_MEMBER and a new
  // status needs a text of that name. Each reason shows only in its own status, as a record may
  // still carry one from earlier, and one made of blanks is left out.
  return (
    <ScreenContainer scrollable paddingHorizontal={10} style={styles.screen}>
      <View style={styles.column}>
        <Avatar
          size={100}
          pictureUrl={zelClub?.logo?.medium}
          name={zelClubName}
          onPress={zelClubId ? () => navigation.push('ZelClub', { name: zelClubName, zelClubId }) : undefined}
          containerStyle={styles.centred}
        />
        <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center">
          {t.dynamic(`becomeMember.STATUS_${zelMemberStatus}`, { zelClubName })}
        </CustomText>
        {zelMemberStatus === 'PENDING_USER_FEEDBACK' && feedbackReason.trim() !== '' && (
          <ClubMessage text={feedbackReason} backgroundColor={color.slateLight} />
        )}
        {zelMemberStatus === 'CANCELLED_DECLINED' && cancelledReason.trim() !== '' && (
          <ClubMessage isRefusal text={cancelledReason} backgroundColor={color.slateLight} />
        )}
        <UserMembershipActionButton zelMemberId={id} />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  column: { gap: 20, paddingTop: 20 },
  centred: { alignSelf: 'center' },
});
