import type { Control } from 'react-hook-form';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useTranslation } from '#/i18n';
import type { TicketTerms } from '../ticketTerms';

/** What a ticket is called, and what one gets for it. */
export function TicketNameFields<Form extends TicketTerms>({ control: form }: { control: Control<Form> }) {
  const { t } = useTranslation();
  // Every form of a ticket has these fields, whatever else it has.
  const control = form as unknown as Control<TicketTerms>;
  return (
    <>
      <FormTextInput
        control={control}
        name="name"
        darkMode
        header={t('ticket.edit.nameTitle')}
        placeholder={t('ticket.edit.namePlaceholder')}
      />
      <FormTextInput
        control={control}
        name="description"
        darkMode
        header={t('ticket.edit.descriptionTitle')}
        placeholder={t('ticket.edit.descriptionPlaceholder')}
      />
    </>
  );
}
