import type { Control } from 'react-hook-form';
import { useTranslation } from '#/i18n';
import { CodeField } from '../../components/CodeField';
import { SwitchedFields } from '../../components/SwitchedFields';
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
  return (
    <SwitchedFields {...lock} control={control} name="ticketCodeNeeded" header={t('ticket.edit.ticketCodeNeeded')}>
      <CodeField control={control} name="ticketCode" />
    </SwitchedFields>
  );
}
