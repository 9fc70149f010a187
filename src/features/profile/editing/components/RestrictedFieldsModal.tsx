import { valibotResolver } from '@hookform/resolvers/valibot';
import { InformationCard } from '#/components/cards/InformationCard';
import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useRecordForm } from '#/core/useRecordForm';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { askForCurrent, UserActions } from '../../actions';
import { type IdentityForm, identityOf, identitySchema } from '../identityForm';

interface Props {
  modalVisible: boolean;
  closeModal: () => void;
}

/** Changes names and identity number, after a warning that it works only once. */
export const RestrictedFieldsModal = ({ modalVisible, closeModal }: Props) => (
  <CustomModal visible={modalVisible} backgroundColor={color.white}>
    <Form onClose={closeModal} />
  </CustomModal>
);

function Form({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const student = useAppSelector((state) => state.user.current);
  const { allowedToChangeRestrictedFields } = student;
  const isAllowed = allowedToChangeRestrictedFields === true;
  const [change, changing] = useSend(UserActions.onSetUserRestrictedInfoRequest);
  const { control, submit, isAsking, isChanged } = useRecordForm<IdentityForm>({
    resolver: valibotResolver(identitySchema),
    getDefaults: () => identityOf(student),
    record: student,
    refresh: askForCurrent,
    onSubmit: (identity) =>
      askBefore(
        t('general.text.warning'),
        t('profile.editProfile.restrictedFieldsWarning'),
        () => change({ ...identity, allowedToChangeRestrictedFields }, { onDone: onClose }),
        t('general.actions.continue'),
      ),
    onFailed: tellFailure,
  });

  return (
    <FormFrame
      topTitle={student.fullName}
      title={t('general.actions.editProfile')}
      loading={changing || isAsking}
      isChanged={isChanged}
      onSubmit={submit}
      onClose={onClose}
    >
      {!isAllowed && (
        <CustomText bold size="ultra" textAlign="center">
          {t('profile.editProfile.editNameAndPersonId')}
        </CustomText>
      )}
      <InformationCard
        text={t(
          isAllowed
            ? 'profile.editProfile.restrictedFieldsWarningBubbleAllowed'
            : 'profile.editProfile.restrictedFieldsWarningBubble',
        )}
        style={{ backgroundColor: color.whiteShadeDark }}
      />
      <FormTextInput
        control={control}
        name="firstName"
        multiline={false}
        header={t('profile.editProfile.basicInfo.firstnameHeader')}
        placeholder={t('profile.editProfile.basicInfo.firstnamePlaceholder')}
      />
      <FormTextInput
        control={control}
        name="lastName"
        multiline={false}
        header={t('profile.editProfile.basicInfo.surnameHeader')}
        placeholder={t('profile.editProfile.basicInfo.surnamePlaceholder')}
      />
      <FormTextInput
        control={control}
        name="personOfficialId"
        multiline={false}
        header={t('becomeMember.personOfficialId')}
        placeholder={t('general.actions.enterInfoPlaceholder')}
      />
    </FormFrame>
  );
}
