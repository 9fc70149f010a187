import { CustomModal } from '#/components/containers/CustomModal';
import { useTranslation } from '#/i18n';
import { FreshForm } from '../../components/FreshForm';
import { askForQuestions } from '../askForQuestions';
import { QuestionsForm, type QuestionsFormProps } from './QuestionsForm';

/** Changes what the buyers of a ticket are asked, or asks them nothing more. */
export function EditDynamicInfoModal({ modalVisible, ...form }: QuestionsFormProps & { modalVisible?: boolean }) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible}>
      <FreshForm
        topTitle={t('general.actions.edit')}
        title={t('zelProduct.ticketForm')}
        ask={askForQuestions(form.productOfferId)}
        onClose={form.closeModal}
      >
        <QuestionsForm {...form} />
      </FreshForm>
    </CustomModal>
  );
}
