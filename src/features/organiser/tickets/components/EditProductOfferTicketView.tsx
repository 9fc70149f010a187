import type { Control, UseFormSetValue } from 'react-hook-form';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BannerFields } from '../../components/BannerFields';
import { FormSection } from '../../components/FormSection';
import { MemberAccessFields } from '../../components/MemberAccessFields';
import type { TicketOfferForm } from '../ticketOfferForm';
import type { TicketLimits } from '../ticketTerms';
import { TicketCodeFields } from './TicketCodeFields';
import { TicketNameFields } from './TicketNameFields';
import { TicketPriceFields } from './TicketPriceFields';
import { TicketSalesFields } from './TicketSalesFields';

interface Props extends Omit<TicketLimits, 'eventEndDate'> {
  control: Control<TicketOfferForm>;
  setValue: UseFormSetValue<TicketOfferForm>;
  /** Whoever arranges the event can take card payments. */
  chargesEnabled: boolean;
  isEdit?: boolean;
}

type Switch = 'shareAble' | 'hasCustomStripe' | 'onlyForMembers' | 'hasQrCode' | 'ticketCodeNeeded';

/** The fields of a ticket to an event. */
export function EditProductOfferTicketView({ control, setValue, chargesEnabled, isEdit = false, ...limits }: Props) {
  const { t } = useTranslation();
  const webSales = useFieldValue(control, 'webSales');
  const hasQrCode = useFieldValue(control, 'hasQrCode');
  const hasCode = useFieldValue(control, 'ticketCodeNeeded');
  const turnOff = (...switches: Switch[]) => {
    for (const name of switches) setValue(name, false);
  };
  const webSalesInfo = webSales
    ? t(isEdit ? 'ticket.edit.webSalesWarningActiveEdit' : 'ticket.edit.webSalesWarningActive')
    : isEdit && t('ticket.edit.webSalesWarning');
  return (
    <>
      <FormSection title={t('zelEvent.editZelEvent.ticketInfoCardTitle')}>
        <TicketNameFields control={control} />
        <BannerFields control={control} disabled={webSales} header={t('ticket.edit.hasCustomStripeTitle')} />
        <TicketPriceFields control={control} chargesEnabled={chargesEnabled} />
      </FormSection>
      <FormSection title={t('zelProduct.limitSalesCardTitle')}>
        <TicketSalesFields control={control} {...limits} />
        <FormSwitchInput
          control={control}
          name="webSales"
          darkMode
          disabled={isEdit}
          onTurnOn={() => turnOff('shareAble', 'hasCustomStripe', 'onlyForMembers', 'hasQrCode')}
          header={t('ticket.edit.webSalesHeader')}
        />
        {webSalesInfo && <CustomText color={color.yellow}>{webSalesInfo}</CustomText>}
      </FormSection>
      <FormSection title={t('zelProduct.limitAccessCardTitle')}>
        <FormSwitchInput
          control={control}
          name="shareAble"
          darkMode
          disabled={webSales}
          header={t('ticket.edit.allowSharing')}
        />
        <MemberAccessFields control={control} disabled={webSales} info={t('ticket.edit.onlyForMembershipOffersInfo')} />
        <FormSwitchInput
          control={control}
          name="hasQrCode"
          darkMode
          disabled={hasCode || webSales}
          onTurnOn={() => turnOff('ticketCodeNeeded')}
          header={t('ticket.edit.hasQrCode')}
        />
        {hasCode && !webSales && <CustomText color={color.yellow}>{t('ticket.edit.qrCodeDisabledInfo')}</CustomText>}
        <TicketCodeFields control={control} disabled={hasQrCode} onTurnOn={() => turnOff('hasQrCode')} />
        {hasQrCode && <CustomText color={color.yellow}>{t('ticket.edit.ticketCodeDisabledInfo')}</CustomText>}
      </FormSection>
    </>
  );
}
