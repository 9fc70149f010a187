import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { OnboardingSelectInput } from '#/components/inputs/OnboardingSelectInput';
import { type FieldProps, useField } from '#/components/inputs/useField';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { semesterLabel } from '../graduationSemesterOptions';
import { SemesterSlideUp } from './SemesterSlideUp';

interface Props<Fields extends FieldValues> extends FieldProps<Fields> {
  placeholder: string;
}

/** A form's graduation term: a list with the id of the chosen one, or an empty list. */
export function ExpectedExamInput<Fields extends FieldValues>({ name, control, placeholder }: Props<Fields>) {
  const { t } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<SelectionId[], Fields>({ name, control });
  const [chosen] = field.value;

  return (
    <>
      <OnboardingSelectInput
        ref={field.boxRef}
        icon={<MaterialIcons name="timer" size={30} color={color.white} />}
        textValue={chosen ? semesterLabel(String(chosen), t) : placeholder}
        onPress={() => slideUp.current?.show()}
      />
      <SemesterSlideUp
        slideUpRef={slideUp}
        title={t('onboarding.verify.examSlideUp.title')}
        selected={field.value}
        onSelect={field.onChange}
      />
    </>
  );
}
