import type { Control } from 'react-hook-form';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { NumberField } from '../../components/NumberField';
import type { TicketTerms } from '../ticketTerms';

interface Props<Form extends TicketTerms> {
  control: Control<Form>;
  /** Whoever arranges the event can take card payments; without them tickets stay free. */
  chargesEnabled: boolean;
}

export function TicketPriceFields<Form extends TicketTerms>({ control: form, chargesEnabled }: Props<Form>) {
  const { t } = useTranslation();
  const control = form as unknown as Control<TicketTerms>;
  const isFree = useFieldValue(control, 'ticketIsFree');
  return (
    <>
      <FormSwitchInput
        control={control}
        name="ticketIsFree"
        darkMode
        disabled={!chargesEnabled}
        header={t('zelEvent.editZelEvent.ticketIsFreeHeader')}
      />
      {!isFree && (
        <NumberField
          control={control}
          name="ticketPrice"
          header={t('zelEvent.editZelEvent.ticketPriceHeaer')}
          placeholder={t('zelEvent.editZelEvent.ticketPricePlaceholder')}
        />
      )}
      {!chargesEnabled && (
        <CustomText color={color.yellow}>{t('zelEvent.editZelEvent.chargesNotEnabledMessage')}</CustomText>
      )}
    </>
  );
}
