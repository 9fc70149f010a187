import { CustomModal } from '#/components/containers/CustomModal';
import { QuestionsForm, type QuestionsFormProps } from './QuestionsForm';

/** Asks the buyers of a ticket something. */
export const CreateDynamicInfoModal = ({ modalVisible, ...form }: QuestionsFormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <QuestionsForm {...form} />
  </CustomModal>
);
