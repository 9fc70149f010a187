import type { Control } from 'react-hook-form';
import { type KeyboardTypeOptions, View } from 'react-native';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useField } from '#/components/inputs/useField';
import { MEMBER_PARAMETERS_OBJECT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { SEXES } from '../../sexes';
import type { MemberParameterValues, ParameterField, ParameterKey } from '../memberParameterForm';
import { LockedField } from './LockedField';

interface Props {
  parameter: ParameterKey;
  control: Control<MemberParameterValues>;
}

const KEYBOARDS: Partial<Record<ParameterKey, KeyboardTypeOptions>> = {
  EMAIL: 'email-address',
  // The only one with a "+" on iPhones.
  PHONE_NUMBER: 'phone-pad',
  STUDY_PACE_PERCENTAGE: 'numeric',
  ADDRESS_POST_CODE: 'numeric',
};

/** One of the things that a club asks its applicants for. */
export function MemberParameterField({ parameter, control }: Props) {
  const { t } = useTranslation();
  const hasOfficialId = useAppSelector(({ user }) => Boolean(user.current.personOfficialId));
  const field = MEMBER_PARAMETERS_OBJECT[parameter] as ParameterField;

  if (field === 'sex') {
    return (
      <FormSelectInput
        control={control}
        name={field}
        header={t('becomeMember.sex')}
        slideUpHeader={t('becomeMember.sex')}
        placeholder={t('general.actions.selectAnswerPlaceholder')}
        data={Object.entries(SEXES).map(([id, key]) => ({ id, label: t(key) }))}
      />
    );
  }
  if (field === 'firstName' || field === 'lastName' || (field === 'personOfficialId' && hasOfficialId)) {
    return <LockedFormField field={field} control={control} />;
  }
  return (
    <FormTextInput
      control={control}
      name={field}
      header={t(`becomeMember.${field}`)}
      placeholder={t('general.actions.writeAnswerPlaceholder')}
      multiline={false}
      keyboardType={KEYBOARDS[parameter]}
    />
  );
}

interface LockedProps extends Pick<Props, 'control'> {
  field: 'firstName' | 'lastName' | 'personOfficialId';
}

function LockedFormField({ field, control }: LockedProps) {
  const { boxRef, value, error } = useField<string, MemberParameterValues>({ control, name: field });
  return (
    <View ref={boxRef}>
      <LockedField field={field} value={value} error={error} />
    </View>
  );
}
