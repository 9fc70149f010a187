import type { Control } from 'react-hook-form';
import { useTranslation } from '#/i18n';
import { FormSection } from '../../components/FormSection';
import type { QuestionForm } from '../questionForm';
import { QuestionFields } from './QuestionFields';

/** The questions to a ticket's buyers. */
export function EditDynamicInfoView({ control }: { control: Control<QuestionForm> }) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('zelEvent.editZelEvent.formCardTitle')}>
      <QuestionFields control={control} darkMode />
    </FormSection>
  );
}
