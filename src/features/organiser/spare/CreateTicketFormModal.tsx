import { useState } from 'react';
import type { Control, UseFormSetValue } from 'react-hook-form';
import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { color } from '#/components/theme';
import { isEqual } from '#/core/isEqual';
import { useTranslation } from '#/i18n';
import { EditTicketFormView } from './EditTicketFormView';
import type { TicketTypeForm } from './ticketTypeForm';

interface QuestionsProps {
  closeModal: () => void;
  control: Control<TicketTypeForm>;
  setValue: UseFormSetValue<TicketTypeForm>;
}

/** Changes the questions in the form of a ticket, or leaves them as they were. Nothing is sent yet. */
export const CreateTicketFormModal = ({ modalVisible, ...questions }: QuestionsProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible} backgroundColor={color.white}>
    <Questions {...questions} />
  </CustomModal>
);

function Questions({ closeModal, control, setValue }: QuestionsProps) {
  const { t } = useTranslation();
  const now = {
    description: useFieldValue(control, 'ticketFormDescription'),
    questions: useFieldValue(control, 'questions'),
  };
  const [before] = useState(now);
  const discard = () => {
    setValue('ticketFormDescription', before.description);
    setValue('questions', before.questions);
    closeModal();
  };
  return (
    <FormFrame
      topTitle={t('general.actions.add')}
      title="zelForm"
      onSubmit={closeModal}
      isChanged={!isEqual(now, before)}
      onClose={discard}
    >
      <EditTicketFormView control={control} />
    </FormFrame>
  );
}
