import { useState } from 'react';
import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { DeleteButton } from '../../components/DeleteButton';
import { useOrganiserForm } from '../../useOrganiserForm';
import { askForQuestions } from '../askForQuestions';
import { formatDynamicInfoValues, getDynamicInfoDefaultValues, getDynamicInfoValidationSchema } from '../questionForm';
import { EditDynamicInfoView } from './EditDynamicInfoView';

export interface QuestionsFormProps {
  closeModal: () => void;
  /** The ticket whose buyers are asked. */
  productOfferId: number;
}

/** What the buyers of a ticket are asked: new, or as far as it is known by now. */
export function QuestionsForm({ closeModal, productOfferId }: QuestionsFormProps) {
  const { t } = useTranslation();
  const dynamicInfo = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.dynamicInfo);
  const { dynamicInfoId } = dynamicInfo ?? {};
  const [opened] = useState(dynamicInfo);
  const isEdit = Boolean(opened?.dynamicInfoId);
  const [remove, removing] = useSend(ZelProductActions.onDeleteDynamicInfoRequest);
  const { control, frame } = useOrganiserForm({
    schema: getDynamicInfoValidationSchema(t),
    // Questions that somebody has removed meanwhile are asked anew by whoever saves them here.
    getDefaults: () => getDynamicInfoDefaultValues({ dynamicInfo: dynamicInfo ?? opened, opened }),
    request: dynamicInfoId
      ? ZelProductActions.onUpdateDynamicInfoRequest
      : ZelProductActions.onCreateDynamicInfoRequest,
    format: (values) => ({
      ...formatDynamicInfoValues({ values }),
      productOfferId,
      ...(dynamicInfoId && { dynamicInfoId }),
    }),
    confirm: ({ questions }, send) => {
      const known = getDynamicInfoDefaultValues({ dynamicInfo, opened }).questions.map(({ openedAs }) => openedAs);
      const removed = questions.filter(({ openedAs }) => openedAs !== undefined && !known.includes(openedAs));
      if (removed.length === 0) return send();
      showAlert(t('zelProduct.questionsRemoved'), removed.map(({ questionText }) => questionText).join('\n'), [
        { text: t('general.actions.cancel'), style: 'cancel' },
        { text: t('general.actions.save'), onPress: send },
      ]);
    },
    onDone: closeModal,
    failure: t('general.errorMessages.couldNotSaveChanges'),
    conflict: t('zelProduct.ticketFormChanged'),
    refresh: askForQuestions(productOfferId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t(isEdit ? 'general.actions.edit' : 'general.actions.create')}
      title={t('zelProduct.ticketForm')}
      submitText={t(isEdit ? 'general.actions.save' : 'general.actions.create')}
      {...frame}
      locked={removing}
      onClose={closeModal}
    >
      <EditDynamicInfoView control={control} />
      {isEdit && (
        <DeleteButton
          text={t('zelProduct.deleteDynamicInfo')}
          question={t('zelProduct.confirmDeleteDynamicInfo')}
          deleteInformation={{ deleteAble: true }}
          loading={removing}
          disabled={frame.loading}
          onDelete={() => remove({ productOfferId }, { onDone: closeModal })}
        />
      )}
    </FormFrame>
  );
}
