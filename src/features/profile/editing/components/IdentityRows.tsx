import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { identityOf, isIdentityLocked } from '../identityForm';
import { RestrictedFieldsModal } from './RestrictedFieldsModal';

const ROWS = [
  {
    field: 'firstName',
    header: 'profile.editProfile.basicInfo.firstnameHeader',
    placeholder: 'profile.editProfile.basicInfo.firstnamePlaceholder',
  },
  {
    field: 'lastName',
    header: 'profile.editProfile.basicInfo.surnameHeader',
    placeholder: 'profile.editProfile.basicInfo.surnamePlaceholder',
  },
  {
    field: 'personOfficialId',
    header: 'becomeMember.personOfficialId',
    placeholder: 'general.actions.enterInfoPlaceholder',
  },
] as const;

/** Names and identity number: they are changed in a form of their own, and only once. */
export function IdentityRows() {
  const { t } = useTranslation();
  const student = useAppSelector((state) => state.user.current);
  const [isChanging, setChanging] = useState(false);
  const identity = identityOf(student);
  const isLocked = isIdentityLocked(student);
  const open = () =>
    isLocked
      ? showAlert(t('general.text.info'), t('profile.editProfile.hasChangedRestrictedFieldsAlert'))
      : setChanging(true);

  return (
    <>
      {ROWS.map(({ field, header, placeholder }) => (
        <CustomInputViewWithTouch
          key={field}
          header={t(header)}
          padding={9}
          value={identity[field]}
          showValue={identity[field] !== ''}
          placeholder={t(placeholder)}
          icon={<MaterialIcons name={isLocked ? 'lock' : 'lock-open'} size={20} color={color.grayWhite} />}
          onPress={open}
        />
      ))}
      <RestrictedFieldsModal modalVisible={isChanging} closeModal={() => setChanging(false)} />
    </>
  );
}
