import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { OnboardingSelectInput } from '#/components/inputs/OnboardingSelectInput';
import { type FieldProps, useField } from '#/components/inputs/useField';
import { SelectGenericSlideUp } from '#/components/sheets/SelectGenericSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { graduationSemesterOptions } from '../graduationSemesterOptions';

interface Props<Fields extends FieldValues> extends FieldProps<Fields> {
  placeholder: string;
}

/** A form's graduation term: a list with the id of the chosen one, or an empty list. */
export function ExpectedExamInput<Fields extends FieldValues>({ name, control, placeholder }: Props<Fields>) {
  const { t } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const [showsPrevious, setShowsPrevious] = useState(false);
  const field = useField<SelectionId[], Fields>({ name, control });
  const { upcomingGradYears, previousGradYears } = graduationSemesterOptions();
  const chosen = [...previousGradYears, ...upcomingGradYears].find(({ id }) => id === field.value[0]);

  return (
    <>
      <OnboardingSelectInput
        icon={<MaterialIcons name="timer" size={30} color={color.white} />}
        textValue={chosen?.label ?? placeholder}
        onPress={() => slideUp.current?.show()}
      />
      <SelectGenericSlideUp
        slideUpRef={slideUp}
        title={t('onboarding.verify.examSlideUp.title')}
        subTitle={t(
          showsPrevious
            ? 'onboarding.verify.examSlideUp.showUpcomingYears'
            : 'onboarding.verify.examSlideUp.showPreviousYears',
        )}
        onPressSubTitle={() => setShowsPrevious(!showsPrevious)}
        data={showsPrevious ? previousGradYears : upcomingGradYears}
        selected={field.value}
        onSelect={field.onChange}
      />
    </>
  );
}
