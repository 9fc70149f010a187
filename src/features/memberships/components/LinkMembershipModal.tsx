/*
 * Leads the student from entering a code to a linked membership, with a choice in between if the
 * club already has one for them. Two pieces of state pick the page: the duplicate that the server
 * reported, and whether linking is done. The same request serves the first try and the
 * replacement, told apart by whether a duplicate is known. On closing, the memberships and the
 * user are fetched again.
 */
import { useState } from 'react';
import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import type { ActivationCodeResult } from '#/features/clubs/types';
import { UserActions } from '#/features/profile/actions';
import { type TextKey, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { ZelMemberDTO } from '../types';
import { DuplicateMembershipPage } from './DuplicateMembershipPage';
import { LinkCodePage } from './LinkCodePage';
import { LinkSuccessPage } from './LinkSuccessPage';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** A membership from outside the app becomes the student's own by the code that the club has given out. */
export function LinkMembershipModal({ modalVisible = false, closeModal }: Props) {
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      <LinkSteps closeModal={closeModal} />
    </CustomModal>
  );
}

/**
 * Answers that raise an alert and leave the student on the current page, free to try again. They
 * are looked up before the duplicate and success cases are considered.
 */
const REFUSALS: Record<string, TextKey> = {
  WRONG_CODE: 'userMemberships.activationCodeMissing',
  ALREADY_USED: 'userMemberships.activationCodeAlreadyUsed',
};

/** What the modal holds starts anew at each opening. */
function LinkSteps({ closeModal }: Pick<Props, 'closeModal'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isLinked, setLinked] = useState(false);
  /** The student has a membership of the same club already, and can keep only one of the two. */
  const [duplicate, setDuplicate] = useState<ActivationCodeResult>();
  const [activate, activating] = useSend(ZelClubActions.onBecomeZelClubMemberActivationCodeRequest);
  const leave = useLeave({ isBusy: activating });
  const leadOn = useLeadOn();

  // No request has failed here. The failure action is dispatched with an error made on the spot,
  // and the id says which membership was given up.
  const forget = (member: ZelMemberDTO | null | undefined) => {
    const zelMemberId = member?.zelMemberId ?? member?.id;
    const given = new RequestError('The student has given it up');
    dispatch(ZelClubActions.onBecomeZelClubMemberActivationCodeFailure(given, { zelMemberId }));
  };
  const close = () => {
    // Closing while the choice is open means keeping the old membership, whether by the page's
    // button or the header. After a replacement isLinked is true, so the new one is not given up.
    if (duplicate && !isLinked) forget(duplicate.newZelMember);
    // A replacement whose answer was lost may have been made all the same.
    dispatch(UserActions.onGetCurrentMembershipsRequest());
    // A code proves that somebody studies, too.
    dispatch(UserActions.onGetCurrentUserRequest());
    closeModal();
  };
  // The first press sends forceReplace false. From the duplicate page it sends true with the same
  // code, which is still held in state here.
  const link = () =>
    activate(
      { activationCode: code, forceReplace: Boolean(duplicate) },
      {
        // A first DUPLICATE_EXISTS opens the choice. A second one, after the replacement was
        // forced, is told as a failure, since asking again would lead nowhere.
        onDone: (answer) => {
          const refusal = REFUSALS[answer?.status ?? ''];
          if (refusal) showAlert(t('general.text.error'), t(refusal));
          else if (answer?.status !== 'DUPLICATE_EXISTS') {
            if (duplicate) forget(duplicate.existingZelMember);
            leadOn(() => setLinked(true), t('userMemberships.successfulLinkingText'));
          } else if (duplicate) tellFailure(answer);
          else setDuplicate(answer);
        },
      },
    );

  // isLinked is tested first because duplicate stays set after a replacement and would otherwise
  // bring the choice back.
  return (
    <>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={() => leave(close)}
        topTitle="zelMember"
        bottomTitle={t('general.actions.linkMembership')}
      />
      {isLinked ? (
        <LinkSuccessPage onClose={close} />
      ) : duplicate ? (
        <DuplicateMembershipPage result={duplicate} loading={activating} onReplace={link} onKeep={close} />
      ) : (
        <LinkCodePage code={code} setCode={setCode} loading={activating} onSubmit={link} />
      )}
    </>
  );
}
