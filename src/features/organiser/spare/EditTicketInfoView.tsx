import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { type Control, type UseFormSetValue, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BannerFields } from '../components/BannerFields';
import { FormSection } from '../components/FormSection';
import { MemberAccessFields } from '../components/MemberAccessFields';
import { SwitchedFields } from '../components/SwitchedFields';
import { TicketCodeFields } from '../tickets/components/TicketCodeFields';
import { TicketNameFields } from '../tickets/components/TicketNameFields';
import { TicketPriceFields } from '../tickets/components/TicketPriceFields';
import { TicketSalesFields } from '../tickets/components/TicketSalesFields';
import type { TicketLimits } from '../tickets/ticketTerms';
import { CreateTicketFormModal } from './CreateTicketFormModal';
import type { TicketTypeForm } from './ticketTypeForm';

interface FormProps {
  control: Control<TicketTypeForm>;
  setValue: UseFormSetValue<TicketTypeForm>;
}

interface Props extends FormProps, Omit<TicketLimits, 'eventEndDate'> {
  /** Whoever arranges the event can take card payments. */
  chargesEnabled: boolean;
}

/** The fields of a ticket type of the first generation. */
export function EditTicketInfoView({ control, setValue, chargesEnabled, ...limits }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormSection title={t('zelEvent.editZelEvent.ticketInfoCardTitle')}>
        <TicketNameFields control={control} />
        <TicketSalesFields control={control} {...limits} />
        <MemberAccessFields control={control} info={t('ticket.edit.onlyForMembershipOffersInfo')} />
        <BannerFields control={control} header={t('ticket.edit.hasCustomStripeTitle')} />
        <TicketCodeFields control={control} />
        <TicketPriceFields control={control} chargesEnabled={chargesEnabled} />
      </FormSection>
      <Questions control={control} setValue={setValue} />
    </>
  );
}

function Questions({ control, setValue }: FormProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const description = useFieldValue(control, 'ticketFormDescription');
  const questions = useFieldValue(control, 'questions');
  const { errors } = useFormState({ control });
  const isEmpty = description.trim() === '' && questions.length === 0;
  return (
    <FormSection
      title={t('ticket.edit.formTitle')}
      titleColor={errors.ticketFormDescription || errors.questions ? color.red : undefined}
    >
      <CustomText color={color.slate} style={styles.motivation}>
        {t('ticket.edit.ticketFormMotivation')}
      </CustomText>
      <SwitchedFields control={control} name="addTicketForm" header={t('zelEvent.editZelEvent.addTicketForm')}>
        {!isEmpty && (
          <CustomTextInput darkMode disabled header={t('ticket.edit.formDescriptionTitle')} value={description} />
        )}
        {questions.map(({ questionText }, index) => {
          const title = `${t('ticket.edit.question')} ${index + 1}`;
          return <CustomTextInput key={title} darkMode disabled header={title} value={questionText} />;
        })}
        <View style={styles.button}>
          <BasicButton
            buttonColor={color.azureBlue}
            textColor={color.white}
            text={t(isEmpty ? 'ticket.edit.createForm' : 'ticket.edit.editForm')}
            icon={<MaterialIcons name={isEmpty ? 'add' : 'edit'} size={20} color={color.white} />}
            onPress={() => setOpen(true)}
          />
        </View>
      </SwitchedFields>
      <CreateTicketFormModal
        modalVisible={isOpen}
        closeModal={() => setOpen(false)}
        control={control}
        setValue={setValue}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({ motivation: { fontStyle: 'italic' }, button: { alignItems: 'center' } });
