import type { Control } from 'react-hook-form';
import { FormColorSelectInput } from '#/components/inputs/FormColorSelectInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useTranslation } from '#/i18n';
import { type Banner, stripeColorOptions } from '../banner';
import { SwitchedFields } from './SwitchedFields';

interface Props<Form extends Banner> {
  control: Control<Form>;
  header: string;
  disabled?: boolean;
}

/** The word or two across a ticket or a product. */
export function BannerFields<Form extends Banner>({ control: form, header, disabled }: Props<Form>) {
  const { t } = useTranslation();
  // Every such form has these fields, whatever else it has.
  const control = form as unknown as Control<Banner>;
  return (
    <SwitchedFields control={control} name="hasCustomStripe" disabled={disabled} header={header}>
      <FormTextInput
        control={control}
        name="stripeText"
        darkMode
        multiline={false}
        header={t('ticket.edit.customStripeTextTitle')}
        placeholder={t('ticket.edit.customStripeTextPlaceholder')}
      />
      <FormColorSelectInput
        control={control}
        name="stripeColor"
        darkMode
        header={t('ticket.edit.customStripeColorTitle')}
        placeholder={t('ticket.edit.customStripeColorPlaceholder')}
        slideUpHeader={t('ticket.edit.selectColor')}
        data={stripeColorOptions}
      />
    </SwitchedFields>
  );
}
