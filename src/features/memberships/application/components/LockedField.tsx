import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

const TEXTS = {
  firstName: { missing: 'general.text.missingFirstName', about: 'Name' },
  lastName: { missing: 'general.text.missingLastName', about: 'Name' },
  personOfficialId: { missing: 'general.text.missingPersonId', about: 'Ladok' },
} as const;

interface Props {
  field: keyof typeof TEXTS;
  value: string;
  error?: unknown;
}

/** Names and identity number are the profile's, where they can be changed once; a tap says so. */
export function LockedField({ field, value, error }: Props) {
  const { t } = useTranslation();
  const hasChanged = useAppSelector(({ user }) => user.current.hasChangedRestrictedFields);
  const { missing, about } = TEXTS[field];
  const reason = hasChanged
    ? t(`becomeMember.hasChangedRestrictedField${about}`)
    : t(`becomeMember.hasNotChangedRestrictedField${about}`);
  return (
    <CustomInputViewWithTouch
      header={t(`becomeMember.${field}`)}
      value={value}
      placeholder={t(missing)}
      showValue={value !== ''}
      icon={<MaterialIcons name="lock" size={20} color={color.grayWhite} />}
      error={error}
      onPress={() => showAlert(t('general.text.info'), reason)}
    />
  );
}
