import { useRef } from 'react';
import type { Control } from 'react-hook-form';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { useField } from '#/components/inputs/useField';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import type { ExperienceForm } from '../experienceForm';
import { SelectEmployerSlideUp } from './SelectEmployerSlideUp';

/** Whom one works for, searched for among the companies. */
export function EmployerField({ control }: { control: Control<ExperienceForm> }) {
  const { t } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<ExperienceForm['employer'], ExperienceForm>({ control, name: 'employer' });
  const { label } = field.value;
  return (
    <>
      <CustomInputViewWithTouch
        ref={field.boxRef}
        darkMode
        header={t('userProfile.zelPortfolio.editExperienceInfo.employerHeader')}
        placeholder={t('userProfile.zelPortfolio.editExperienceInfo.employerPlaceholder')}
        value={label}
        showValue={label !== ''}
        error={field.error}
        onPress={() => slideUp.current?.show()}
      />
      <SelectEmployerSlideUp slideUpRef={slideUp} setCompany={field.onChange} />
    </>
  );
}
