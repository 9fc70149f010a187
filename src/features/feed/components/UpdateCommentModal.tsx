import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { FormModal } from '#/components/containers/FormModal';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { CommentActions } from '../actions';

interface Props {
  modalVisible: boolean;
  closeModal: () => void;
  commentId: number;
  /** What the comment says now. */
  content?: string;
}

/** Lets a student put an own comment into other words. */
export function UpdateCommentModal({ modalVisible, closeModal, commentId, content = '' }: Props) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  /** The new words, once there are any: the comment itself may change under them. */
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? content;
  const [errorMessage, setErrorMessage] = useState('');
  const [update, saving] = useSend(CommentActions.onUpdateCommentRequest);

  const close = () => {
    closeModal();
    // The service may refuse what is on its way: then it is there to be sent again.
    if (saving) return;
    setTyped(null);
    setErrorMessage('');
  };
  const save = () => {
    if (text.trim() === '') {
      setErrorMessage(t('general.inputError.cannotBeEmpty'));
      return;
    }
    setErrorMessage('');
    const onDone = () => {
      closeModal();
      setTyped(null);
    };
    update({ entityId: commentId, content: text }, { onDone });
  };

  return (
    <FormModal
      visible={modalVisible}
      onShow={() => field.current?.focus()}
      onClose={close}
      topTitle={t('general.actions.edit')}
      title={t('general.text.comment')}
      loading={saving}
      isChanged={text !== content}
      onSubmit={save}
    >
      <CustomTextInput
        ref={field}
        mention
        value={text}
        onChange={setTyped}
        placeholder={t('commentsScreen.input.placeholder')}
        error={errorMessage}
        errorMessage={errorMessage}
      />
      <SelectMentionBar text={text} onSelect={setTyped} inputRef={field} />
    </FormModal>
  );
}
