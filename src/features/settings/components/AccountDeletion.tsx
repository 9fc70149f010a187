/*
 * Takes the student through deleting the account in steps that each need a press: the button in
 * the row, a confirmation sheet, a sheet of reasons, and a last question before the request is
 * sent. Success closes the reasons, clears local storage and resets the badge. Failure leaves the
 * reasons open, so another try can start from there.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { type TextKey, useTranslation } from '#/i18n';
import { setBadge } from '#/platform/badge';
import { storage } from '#/platform/storage/storage';
import { showAlert } from '#/platform/window/alert';
import { ExpandableRow } from './ExpandableRow';

/**
 * The keys are sent to the server as the reason, so renaming one changes the request. Their order
 * is the order of the buttons. satisfies checks the texts against the known translation keys,
 * while as const keeps the exact keys for AccountDeletionReason.
 */
const REASONS = {
  NOT_STUDENT_ANYMORE: 'settingsScreen.deleteAccount.reasons.notStudentAnymore',
  PROBLEM_GETTING_STARTED: 'settingsScreen.deleteAccount.reasons.problemGettingStarted',
  DID_NOT_FOUND_BUDDIES: 'settingsScreen.deleteAccount.reasons.didNotFindBuddies',
  NO_TIME_TO_USE_APP: 'settingsScreen.deleteAccount.reasons.noTimeToUseApp',
  CREATE_A_NEW_ACCOUNT: 'settingsScreen.deleteAccount.reasons.createANewAccount',
  OTHER: 'settingsScreen.deleteAccount.reasons.other',
} as const satisfies Record<string, TextKey>;

export type AccountDeletionReason = keyof typeof REASONS;

export function AccountDeletion() {
  const { t } = useTranslation();
  const confirmation = useRef<SlideUpHandle>(null);
  const reasons = useRef<SlideUpHandle>(null);
  // Remembers which reason was pressed, so that only its button shows the loading state while
  // isDeleting is true.
  const [chosen, setReason] = useState<AccountDeletionReason>();
  const [send, isDeleting] = useSend(UserActions.onDeleteCurrentUserRequest);

  // Hides the first sheet before showing the next, so the two do not stay open together.
  const askForReason = () => {
    confirmation.current?.hide();
    reasons.current?.show();
  };

  const askOnceMore = (reason: AccountDeletionReason) => {
    // A press on any reason is ignored while a deletion is on its way, as the sheet stays open
    // until the answer comes.
    if (isDeleting) return;
    askBefore(
      t('settingsScreen.deleteAccount.removeAccount'),
      t('settingsScreen.deleteAccount.body'),
      () => deleteAccount(reason),
      t('settingsScreen.deleteAccount.removeAccount'),
    );
  };

  // Runs from the callback given to askBefore, not directly from the press on a reason.
  const deleteAccount = (reason: AccountDeletionReason) => {
    setReason(reason);
    send(
      { reason },
      {
        onDone: () => {
          reasons.current?.hide();
          // Not awaited, and a failure is swallowed: the account is already deleted by now, so an
          // error here must not look like a failed deletion.
          storage.clear().catch(() => undefined);
          setBadge(0);
        },
        onFailed: (error) => {
          // Both the status and the code must match. A 409 with another code is told through
          // tellFailure like other errors.
          const isSubscriber = error.responseStatus === 409 && error.responseCode === 'ACTIVE_SUBSCRIPTION';
          if (isSubscriber) {
            showAlert(t('general.text.error'), t('general.error.cannotDeleteAccountWithActiveSubscription'));
          } else tellFailure(error);
        },
      },
    );
  };

  return (
    <>
      <ExpandableRow title={t('settingsScreen.handleAccount')}>
        <CustomText>{t('settingsScreen.deleteAccount.body')}</CustomText>
        <BasicButton
          text={t('settingsScreen.deleteAccount.removeAccount')}
          buttonColor={color.white}
          textColor={color.red}
          onPress={() => confirmation.current?.show()}
          style={styles.button}
        />
      </ExpandableRow>
      <BasicButtonSlideUp
        slideUpRef={confirmation}
        title={t('settingsScreen.deleteAccount.confirmDialogText')}
        buttons={[
          { text: t('settingsScreen.deleteAccount.removeAccount'), type: 'delete', onPress: askForReason },
          { text: t('general.actions.cancel'), type: 'cancel', onPress: () => confirmation.current?.hide() },
        ]}
      />
      <BasicButtonSlideUp
        slideUpRef={reasons}
        title={t('settingsScreen.deleteAccount.reasons.confirmDialogText')}
        buttons={(Object.keys(REASONS) as AccountDeletionReason[]).map((reason) => ({
          text: t(REASONS[reason]),
          type: 'cancel',
          loading: isDeleting && chosen === reason,
          onPress: () => askOnceMore(reason),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 10 } });
