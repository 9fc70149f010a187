import { CustomModal } from '#/components/containers/CustomModal';
import { askInTurn } from '#/core/askInTurn';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { FreshForm } from '../../components/FreshForm';
import { QuestionsForm, type QuestionsFormProps } from './QuestionsForm';

/** Every change gives a ticket's questions another number, so the ticket is asked for it first. */
const askForQuestions = (productOfferId: number) =>
  askInTurn<ProductOfferDTO>(
    (cb) => ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb),
    (offer) => {
      const dynamicInfoId = offer?.dynamicInfo?.dynamicInfoId;
      return dynamicInfoId
        ? (cb) => ZelProductActions.onGetDynamicInfoRequest({ dynamicInfoId, productOfferId }, cb)
        : undefined;
    },
  );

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
