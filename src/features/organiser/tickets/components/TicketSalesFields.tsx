import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { Control } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { NumberField } from '../../components/NumberField';
import { countOf } from '../../count';
import type { TicketLimits, TicketTerms } from '../ticketTerms';

interface Props<Form extends TicketTerms> extends Omit<TicketLimits, 'eventEndDate'> {
  control: Control<Form>;
}

/** How many of a ticket there are, and when they are sold. */
export function TicketSalesFields<Form extends TicketTerms>({
  control: form,
  minNumberOfAllowedTickets: sold = 0,
  maxNumberOfAllowedTickets: most = 0,
}: Props<Form>) {
  const { t } = useTranslation();
  const control = form as unknown as Control<TicketTerms>;
  const isFixed = useFieldValue(control, 'ticketTypeType');
  const total = countOf(useFieldValue(control, 'totalNumberOfTickets')) || 0;
  const from = useFieldValue(control, 'ticketDate');
  const to = useFieldValue(control, 'ticketEndDate');
  const title = t('ticket.edit.floatingVsFixedTitle');
  const left = Math.max(0, most - (isFixed ? Math.max(sold, total) : sold));
  return (
    <>
      <View style={styles.row}>
        <FormSwitchInput
          control={control}
          name="ticketTypeType"
          darkMode
          header={t('ticket.edit.ticketTypeTypeTitle')}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('general.text.info')}: ${title}`}
          hitSlop={7}
          onPress={() => showAlert(title, t('ticket.edit.floatingVsFixedInfo'))}
        >
          <MaterialIcons name="info-outline" size={30} color={color.slate} />
        </Pressable>
      </View>
      <View style={styles.counts}>
        <CustomText size="medium" color={color.slate}>
          {t('zelEvent.editTicket.soldTickets', { count: sold })}
        </CustomText>
        <CustomText size="medium" color={color.slate}>
          {t('zelEvent.editTicket.floatingTickets', { count: left })}
        </CustomText>
      </View>
      {isFixed && (
        <NumberField
          control={control}
          name="totalNumberOfTickets"
          header={t('ticket.edit.numberOfTicketsTitle')}
          placeholder={t('ticket.edit.numberOfTicketsPlaceholder')}
        />
      )}
      <NumberField
        control={control}
        name="maxTicketsPerUser"
        header={t('ticket.edit.numberOfTicketsPerUserTitle')}
        placeholder={t('ticket.edit.numberOfTicketsPerUserPlaceholder')}
      />
      <FormDateInput
        control={control}
        name="ticketDate"
        darkMode
        maximumDate={to}
        header={t('zelEvent.editZelEvent.ticketDateHeader')}
      />
      <FormDateInput
        control={control}
        name="ticketEndDate"
        darkMode
        minimumDate={from}
        header={t('zelEvent.editZelEvent.ticketEndDateHeader')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', paddingRight: 8 },
  counts: { marginHorizontal: 8 },
});
