/*
 * Puts together the sheet of actions for one club, built anew on each render from how the student
 * stands to it. Sharing is there for everybody, while the other entries depend on running the
 * club, on its being exclusive or on a membership that can be withdrawn. The sheet is opened from
 * outside through the ref and closed from in here.
 */
import { type RefObject, useState } from 'react';
import { ButtonSlideUp, type ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppNavigation } from '#/core/navigation/routes';
import { setFollowed } from '#/features/feed/setFollowed';
import { useClubStanding } from '#/features/memberships/useClubStanding';
import { useCanWithdraw, useWithdrawal } from '#/features/memberships/useWithdrawal';
import { useTranslation } from '#/i18n';
import { EditClubModal } from '../editing/components/EditClubModal';
import { shareClub } from '../shareClub';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  zelClubId: number;
}

/** What else one can do with a club, and those who run it a little more. */
export function ClubMenu({ slideUpRef, zelClubId }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { club, zelMemberId } = useClubStanding(zelClubId);
  // Hooks cannot be skipped, so 0 stands in when there is no membership; the test of zelMemberId
  // further down then keeps the entry out.
  const canWithdraw = useCanWithdraw(zelMemberId ?? 0);
  const [withdraw, withdrawing] = useWithdrawal();
  const [isEditing, setEditing] = useState(false);
  const close = () => slideUpRef.current?.hide();

  const buttons: ButtonSlideUpItem[] = [];
  if (club.loggedInUserIsZelClubUser) {
    buttons.push({
      text: t('zelClub.handleRequests'),
      onPress: () => {
        close();
        navigation.push('MemberRequests', { name: club.zelClubName, zelClubId });
      },
    });
    buttons.push({
      text: t('zelClub.editZelClub.editInformation'),
      // The modal sits beside the sheet, not inside it, so hiding the sheet does not take the
      // modal along.
      onPress: () => {
        close();
        setEditing(true);
      },
    });
  }
  buttons.push({ text: t('general.actions.share'), onPress: () => shareClub(zelClubId) });
  if (!club.membersExclusive) {
    // Read once so that the look, the text and the value sent agree: a follower sees the 'delete'
    // type and sends false, anybody else sees 'add' and sends true.
    const follows = club.loggedInUserFollows;
    buttons.push({
      type: follows ? 'delete' : 'add',
      text: t(follows ? 'general.actions.unfollow' : 'general.actions.follow'),
      onPress: () => {
        setFollowed({ entityId: zelClubId, entityType: 'ZEL_CLUB' }, !follows);
        close();
      },
    });
  }
  if (zelMemberId && canWithdraw) {
    buttons.push({
      type: 'delete',
      text: t('general.actions.cancelRequest'),
      loading: withdrawing,
      // Closing is handed over as a callback instead of being done at once, which leaves the sheet
      // open to show the loading state.
      onPress: () => withdraw(zelMemberId, close),
    });
  }
  return (
    <>
      <ButtonSlideUp slideUpRef={slideUpRef} title={t('zelClub.editZelClub.title')} buttons={buttons} />
      <EditClubModal modalVisible={isEditing} closeModal={() => setEditing(false)} zelClubId={zelClubId} />
    </>
  );
}
