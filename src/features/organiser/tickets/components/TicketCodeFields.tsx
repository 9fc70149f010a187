import type { Control } from 'react-hook-form';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { useTranslation } from '#/i18n';
import { CodeField } from '../../components/CodeField';
import type { TicketTerms } from '../ticketTerms';

interface Props<Form extends TicketTerms> {
  control: Control<Form>;
  disabled?: boolean;
  onTurnOn?: () => void;
}

/** A password without which nobody buys the ticket. */
export function TicketCodeFields<Form extends TicketTerms>({ control: form, ...lock }: Props<Form>) {
  const { t } = useTranslation();
  const control = form as unknown as Control<TicketTerms>;
  const isOn = useFieldValue(control, 'ticketCodeNeeded');
  return (
    <>
      <FormSwitchInput
        {...lock}
        control={control}
        name="ticketCodeNeeded"
        darkMode
        header={t('ticket.edit.ticketCodeNeeded')}
      />
      {isOn && <CodeField control={control} name="ticketCode" />}
    </>
  );
}
