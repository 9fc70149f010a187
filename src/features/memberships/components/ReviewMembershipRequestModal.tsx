/*
 * Shows a club one membership request and sends back its answer. The outer component mounts the
 * form once the request has an id. The form keeps the chosen answer and the written reasons in its
 * own state, and one table of answers drives the buttons, the reason field, the check before
 * sending and the body that goes out. What the service replies decides whether the form closes or
 * stays open for another try. The applicant's part above the answers is read-only and shows the
 * fields that the offer asks for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { CustomModal } from '#/components/containers/CustomModal';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { MEMBER_PARAMETERS_OBJECT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useLeave } from '#/core/navigation/useLeave';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { personOf } from '#/features/clubs/personOf';
import type { MembershipReviewAnswer } from '#/features/clubs/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { FormScrollView } from '#/platform/window/keyboard';
import { expandAddressInformation, type ParameterField } from '../application/memberParameterForm';
import { SEXES } from '../sexes';
import type { ZelMemberDTO } from '../types';

interface FormProps {
  closeModal: () => void;
  zelClubId: number;
  membershipRequest: ZelMemberDTO;
  /** Gets the record as it stands after the answer. */
  onSuccess?: (member: ZelMemberDTO) => void;
  /** The request is not what it was: somebody has answered it already, or its student has withdrawn it. */
  onOutdated?: () => void;
}

interface Props extends Omit<FormProps, 'membershipRequest'> {
  modalVisible?: boolean;
  /**
   * May be absent or incomplete while nothing is chosen. The form is mounted only when zelMemberId
   * is there, and the cast to a full record rests on that. The id is also the key, so another
   * request gets a fresh form instead of the reasons written for the previous one.
   */
  membershipRequest?: Partial<ZelMemberDTO>;
}

/** A club looks at one student's request and approves it, asks for more, or declines. Each opening starts anew. */
export function ReviewMembershipRequestModal({ modalVisible = false, membershipRequest, ...form }: Props) {
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      {membershipRequest?.zelMemberId && (
        <ReviewForm
          key={membershipRequest.zelMemberId}
          membershipRequest={membershipRequest as ZelMemberDTO}
          {...form}
        />
      )}
    </CustomModal>
  );
}

/** The answers by the status that they lead to. A refusal, or a wish for more, has to say why. */
const ANSWERS = {
  MEMBER: null,
  PENDING_USER_FEEDBACK: {
    text: 'requestUpdatedInfo',
    field: 'feedbackReason',
    placeholder: 'provideRequestUpdatedInfoMessage',
    missing: 'requestUpdateInfoError',
  },
  CANCELLED_DECLINED: {
    text: 'declineRequest',
    field: 'cancelledReason',
    placeholder: 'provideDeclineRequestMessage',
    missing: 'declineRequestError',
  },
} as const;
type Answer = keyof typeof ANSWERS;

function ReviewForm({ closeModal, zelClubId, membershipRequest, onSuccess, onOutdated }: FormProps) {
  const { t } = useTranslation();
  const { zelMemberId, membershipOffer } = membershipRequest;
  // An offer that is missing or lacks the flag counts as one to be paid, so the approve button
  // then announces a request for payment.
  const isFree = membershipOffer?.membershipIsFree === true;
  const [answer, setAnswer] = useState<Answer>();
  // Each reason has its own entry, so switching between the answers loses no text. Only the entry
  // that belongs to the chosen answer is sent.
  const [reasons, setReasons] = useState({ feedbackReason: '', cancelledReason: '' });
  const [review, reviewing] = useSend(ZelClubActions.onUpdateMemberStatusAndReasonRequest);
  // Spaces alone don't count as written, but text under an answer that is no longer chosen does.
  // Choosing an answer without writing leaves the form unchanged.
  const isWritten = Object.values(reasons).some((reason) => reason.trim() !== '');
  const leave = useLeave({ isBusy: reviewing, isChanged: isWritten });

  // Checks the chosen answer, builds the body and sends it. The form closes after success or an
  // outdated request; any other failure leaves it open with its text.
  const send = () => {
    if (!answer) return;
    const reason = ANSWERS[answer];
    // MEMBER has null in the table and skips this check. For the other two, a reason of only
    // spaces trims to nothing and brings up the alert instead of a request.
    if (reason && reasons[reason.field].trim() === '') {
      showAlert(t(`becomeMember.${reason.missing}Title`), t(`becomeMember.${reason.missing}Text`));
      return;
    }
    const body: MembershipReviewAnswer = { zelClubId, zelMemberId, zelMemberStatus: answer };
    // With CANCELLED_DECLINED chosen, the body gets cancelledReason alone, even if feedbackReason
    // was filled in before. The text goes out as typed, not trimmed.
    if (reason) body[reason.field] = reasons[reason.field];
    review(body, {
      onDone: (member) => {
        // An answer without a record still counts as done: the callback is skipped, but the modal
        // closes.
        if (member) onSuccess?.(member);
        closeModal();
      },
      onFailed: ({ isRefusal, responseStatus = 0 }) => {
        // A refusal with 409 means that the request is outdated; a refusal with 503, or a failure
        // that is no refusal, does not. A refusal without a status falls back to 0 and so counts
        // as outdated too.
        const isOutdated = isRefusal && responseStatus < 500;
        const text = isOutdated ? 'requestOutdatedText' : 'errorHandleRequestText';
        showAlert(t('becomeMember.errorHandleRequestTitle'), t(`becomeMember.${text}`));
        // Staying open here keeps the answer and the reason for another try.
        if (!isOutdated) return;
        onOutdated?.();
        closeModal();
      },
    });
  };

  return (
    <>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={() => leave(closeModal)}
        topTitle="zelClub"
        bottomTitle={t('zelClub.reviewRequest')}
      />
      <FormScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <LockedWhile isSaving={reviewing} style={styles.fields}>
          <Applicant {...membershipRequest} />
          <Separator margin={5} />
          {(Object.keys(ANSWERS) as Answer[]).map((name) => {
            const reason = ANSWERS[name];
            // The same key serves twice: declineRequest labels the button, and with "Text"
            // appended it gives the explanation under the chosen one. Approval has no entry of its
            // own in the table, so its key depends on the price.
            const text = reason?.text ?? (isFree ? 'approveRequest' : 'approveAndRequestPayment');
            const isChosen = name === answer;
            return (
              <View key={name} style={styles.answer}>
                <BasicButton
                  size="large"
                  text={t(`becomeMember.${text}`)}
                  buttonColor={isChosen ? color.azureBlue : color.slateLight}
                  textColor={isChosen ? color.white : color.gray}
                  onPress={() => setAnswer(name)}
                  style={styles.centred}
                />
                {isChosen && <CustomText textAlign="center">{t(`becomeMember.${text}Text`)}</CustomText>}
                {isChosen && reason && (
                  <CustomTextInput
                    value={reasons[reason.field]}
                    onChange={(value) => setReasons({ ...reasons, [reason.field]: value })}
                    placeholder={t(`becomeMember.${reason.placeholder}`)}
                  />
                )}
              </View>
            );
          })}
        </LockedWhile>
      </FormScrollView>
      <ActionButtonBar
        buttonText={t('general.actions.sendResponse')}
        disabled={!answer}
        loading={reviewing}
        onPress={send}
      />
    </>
  );
}

/** Who wants to become a member, of what, and what they have told the club. */
function Applicant(request: ZelMemberDTO) {
  const { t } = useTranslation();
  // The request's own copy of the offer serves only where the store has no parameters for it.
  // Without an offer the lookup uses id 0, under which the store keeps nothing.
  const { membershipOffer } = request;
  const { fullName, pictureUrl, primaryInstitution } = personOf(request);
  // The club's offers may not have come.
  const asked = useAppSelector(
    ({ membership }) =>
      membership.items[membershipOffer?.membershipOfferId ?? 0]?.memberParameters ?? membershipOffer?.memberParameters,
  );
  // Gives a field as text: a missing value becomes empty, and a sex that SEXES knows is
  // translated, while an unknown one appears as it was recorded.
  const written = (field: ParameterField) => {
    const value = String(request[field] ?? '');
    return field === 'sex' && value in SEXES ? t(SEXES[value as keyof typeof SEXES]) : value;
  };
  return (
    <>
      <Avatar size={100} pictureUrl={pictureUrl} containerStyle={styles.centred} />
      <CustomText accessibilityRole="header" bold size="huge" textAlign="center">
        {fullName}
      </CustomText>
      <CustomText textAlign="center">{primaryInstitution?.institutionName}</CustomText>
      <CustomTextInput
        disabled
        header={t('becomeMember.selectedMembershipOffer')}
        value={membershipOffer?.name ?? ''}
      />
      {expandAddressInformation(asked).map((parameter) => {
        // The demanded parameter is mapped to the name of the record's field, which then serves as
        // React key, as translation key and for reading the value.
        const field = MEMBER_PARAMETERS_OBJECT[parameter] as ParameterField;
        return <CustomTextInput key={field} disabled header={t(`becomeMember.${field}`)} value={written(field)} />;
      })}
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 10, paddingBottom: BOTTOM_BAR_SPACE },
  fields: { gap: 10 },
  answer: { gap: 8 },
  centred: { alignSelf: 'center' },
});
