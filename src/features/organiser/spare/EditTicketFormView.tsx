import type { Control } from 'react-hook-form';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { QuestionFields } from '../questions/components/QuestionFields';
import type { QuestionForm } from '../questions/questionForm';

/** The questions to a ticket's buyers, as a part of the form of the ticket itself. */
export function EditTicketFormView<Form extends QuestionForm>({ control }: { control: Control<Form> }) {
  const { t } = useTranslation();
  return (
    <CardWithHeader
      text={t('zelEvent.editZelEvent.formCardTitle')}
      customBackgroundColor={color.slateLight}
      customTitleColor={color.slate}
    >
      <QuestionFields control={control} />
    </CardWithHeader>
  );
}
