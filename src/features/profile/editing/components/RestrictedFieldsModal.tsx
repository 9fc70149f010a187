import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm, useFormState } from 'react-hook-form';
import { InformationCard } from '#/components/cards/InformationCard';
import { FormModal } from '#/components/containers/FormModal';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppSelector } from '#/core/hooks';
import { getState } from '#/core/store';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import { type IdentityForm, identityOf, identitySchema } from '../identityForm';

interface Props {
  modalVisible: boolean;
  closeModal: () => void;
}

/** Changes names and identity number, after a warning that it works only once. */
export function RestrictedFieldsModal({ modalVisible, closeModal }: Props) {
  const { t } = useTranslation();
  const student = useAppSelector((state) => state.user.current);
  const { allowedToChangeRestrictedFields } = student;
  const isAllowed = allowedToChangeRestrictedFields === true;
  const [change, changing] = useSend(UserActions.onSetUserRestrictedInfoRequest);
  const { control, handleSubmit, reset } = useForm<IdentityForm>({
    resolver: valibotResolver(identitySchema),
    defaultValues: identityOf(student),
  });
  const { isDirty } = useFormState({ control });

  const close = () => {
    closeModal();
    reset(identityOf(getState().user.current));
  };
  const save = handleSubmit((identity) =>
    askBefore(
      t('general.text.warning'),
      t('profile.editProfile.restrictedFieldsWarning'),
      () => change({ ...identity, allowedToChangeRestrictedFields }, { onDone: close }),
      t('general.actions.continue'),
    ),
  );

  return (
    <FormModal
      visible={modalVisible}
      topTitle={student.fullName}
      title={t('general.actions.editProfile')}
      loading={changing}
      isChanged={isDirty}
      onSubmit={save}
      onClose={close}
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
    </FormModal>
  );
}
