import { useRef, useState } from 'react';
import { ScrollView, type TextInput, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/SelectMentionBar';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { tellFailure } from '#/core/tellFailure';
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
  const dispatch = useAppDispatch();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState(content);
  const [errorMessage, setErrorMessage] = useState('');
  const [saving, setSaving] = useState(false);

  const close = () => {
    closeModal();
    setText(content);
    setErrorMessage('');
  };
  const save = () => {
    if (text.trim() === '') {
      setErrorMessage(t('general.inputError.cannotBeEmpty'));
      return;
    }
    setErrorMessage('');
    setSaving(true);
    dispatch(
      CommentActions.onUpdateCommentRequest({ entityId: commentId, content: text }, (error) => {
        setSaving(false);
        if (error) tellFailure(error);
        else closeModal();
      }),
    );
  };

  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white} onShow={() => field.current?.focus()}>
      <DefaultNavigationHeader
        leftIsClose
        // Words on their way are kept until the service has them.
        onPressLeft={saving ? closeModal : close}
        topTitle={t('general.actions.edit')}
        bottomTitle={t('general.text.comment')}
        actionButtonsWidth={90}
        centerPadding={0}
        rightItem={
          <CustomButton
            type="transparentLightAction"
            text={t('general.actions.save')}
            loading={saving}
            onPress={save}
          />
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 10, flexGrow: 1 }}>
        <CustomTextInput
          ref={field}
          mention
          value={text}
          onChange={setText}
          placeholder={t('zelNow.inputPlaceholder')}
          error={errorMessage}
          errorMessage={errorMessage}
        />
        <View>
          <SelectMentionBar atBottom text={text} onSelect={setText} inputRef={field} />
        </View>
      </ScrollView>
    </CustomModal>
  );
}
