import { useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { University } from '#/components/icons/University';
import { OnboardingSelectInput } from '#/components/inputs/OnboardingSelectInput';
import { type FieldProps, useField } from '#/components/inputs/useField';
import { SelectGenericSlideUp } from '#/components/sheets/SelectGenericSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { UNIVERSITY_LIST } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import { UniversityActions } from '#/features/education/actions';
import { useTranslation } from '#/i18n';

interface Props<Fields extends FieldValues> extends FieldProps<Fields> {
  placeholder: string;
  /** Called when the student picks another university than before. */
  onChange?: () => void;
}

/** A form's university: a list with the id of the chosen one, or an empty list. */
export function SelectUniversityInput<Fields extends FieldValues>({
  name,
  control,
  placeholder,
  onChange,
}: Props<Fields>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<number[], Fields>({ name, control });
  const [chosen] = field.value;

  const select = ([id]: SelectionId[]) => {
    const universityId = Number(id);
    field.onChange([universityId]);
    dispatch(UniversityActions.onGetUniversityRequest({ universityId }));
    if (universityId !== chosen) onChange?.();
  };

  return (
    <>
      <OnboardingSelectInput
        ref={field.boxRef}
        icon={<University size={30} color={color.white} />}
        textValue={UNIVERSITY_LIST.find(({ id }) => id === chosen)?.label ?? placeholder}
        onPress={() => slideUp.current?.show()}
      />
      <SelectGenericSlideUp
        slideUpRef={slideUp}
        title={t('onboarding.verify.universitySlideUp.title')}
        data={UNIVERSITY_LIST}
        selected={field.value}
        onSelect={select}
        submitText={t('general.actions.select')}
      />
    </>
  );
}
