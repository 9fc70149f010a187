import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomModal } from '#/components/containers/CustomModal';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { useWayBack } from '#/components/containers/wayBack';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { unasked, useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { useSend } from '#/core/useSend';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { useHoldOnChange } from '#/platform/window/secondTap';
import { ChatActions } from '../actions';
import { StudentPicker } from './StudentPicker';

interface Props {
  visible: boolean;
  closeModal: () => void;
}

/** A new chat: with one student at once, with several under a name. */
export function CreateChatModal({ visible, closeModal }: Props) {
  return (
    <CustomModal visible={visible} backgroundColor="rgba(255,255,255,0.97)">
      <NewChat closeModal={closeModal} />
    </CustomModal>
  );
}

function NewChat({ closeModal }: Pick<Props, 'closeModal'>) {
  const { t } = useTranslation();
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;
  const [chosen, setChosen] = useState<StudentSmallDTO[]>([]);
  const [isNaming, setNaming] = useState(false);
  useHoldOnChange(isNaming);
  const [name, setName] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [create, busy] = useSend(ChatActions.onCreateChatGroupRequest);
  const leave = useLeave({ isBusy: busy, isChanged: chosen.length > 0 });
  const leadOn = useLeadOn();
  useWayBack(() => leave(closeModal));

  const cancel = () => leave(closeModal, unasked);

  const send = () =>
    create(
      {
        chatGroupParticipants: [...chosen.map(({ id }) => id), ownId].map((studentId) => ({ student: { studentId } })),
        ...(chosen.length > 1 && { name, multiChat: 1 }),
      },
      {
        onDone: (group) => {
          closeModal();
          if (group) leadOn(() => navigateToChatScreen(group.chatGroupId, group.name));
        },
      },
    );
  const goOn = () => {
    setMissing(chosen.length === 0);
    if (chosen.length === 1) send();
    else if (chosen.length > 1) setNaming(true);
  };
  const createNamed = () => {
    setMissing(name.trim() === '');
    if (name.trim() !== '') send();
  };

  return (
    <View style={styles.page}>
      <CustomText bold fontSize={28} textAlign="center">
        {t('chat.createChatModal.title')}
      </CustomText>
      {isNaming ? (
        <Page
          heading={t('chat.createChatModal.inputTitle')}
          isMissing={isMissing && name.trim() === ''}
          submitText={t('chat.createChatModal.createChat')}
          busy={busy}
          onCancel={cancel}
          onSubmit={createNamed}
        >
          <View style={styles.name}>
            <CustomTextInput
              value={name}
              onChange={setName}
              placeholder={t('chat.createChatModal.inputPlaceholder')}
              accessibilityLabel={t('chat.createChatModal.inputTitle')}
            />
          </View>
        </Page>
      ) : (
        <Page
          heading={t('chat.createChatModal.chooseParticipants')}
          isMissing={isMissing && chosen.length === 0}
          submitText={t('general.actions.next')}
          busy={busy}
          onCancel={cancel}
          onSubmit={goOn}
        >
          <StudentPicker
            chosen={chosen}
            onAdd={(student) => setChosen([...chosen, student])}
            onRemove={(student) => setChosen(chosen.filter(({ id }) => id !== student.id))}
          />
        </Page>
      )}
    </View>
  );
}

interface PageProps {
  heading: string;
  /** What the page asks for was left out: its heading says so. */
  isMissing: boolean;
  submitText: string;
  busy: boolean;
  onCancel: () => void;
  onSubmit: () => void;
  children: ReactNode;
}

function Page({ heading, isMissing, submitText, busy, onCancel, onSubmit, children }: PageProps) {
  const { t } = useTranslation();
  return (
    <>
      <CustomText size="large" textAlign="center" color={isMissing ? color.red : color.gray}>
        {heading}
      </CustomText>
      <LockedWhile isSaving={busy} style={styles.content}>
        {children}
      </LockedWhile>
      <View style={styles.buttons}>
        <BasicButton size="large" text={t('general.actions.cancel')} onPress={onCancel} />
        <BasicButton
          size="large"
          text={submitText}
          buttonColor={color.azureBlue}
          textColor={color.white}
          loading={busy}
          onPress={onSubmit}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, paddingTop: 20 },
  content: { flex: 1 },
  name: { padding: 15 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 10, padding: 15 },
});
