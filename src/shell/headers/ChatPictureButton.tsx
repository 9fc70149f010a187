/*
 * A chat group's avatar as a button: what a press does is left wholly to the caller, and screen
 * readers hear the participant screen's title in place of the picture.
 */
import { Pressable } from 'react-native';
import { ChatAvatar } from '#/features/chat/components/ChatAvatar';
import { useTranslation } from '#/i18n';

interface Props {
  chatGroupId: number;
  onPress: () => void;
}

export function ChatPictureButton({ chatGroupId, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('chat.participantScreen.title')}
      onPress={onPress}
      style={{ marginRight: 15 }}
    >
      <ChatAvatar chatGroupId={chatGroupId} size={35} />
    </Pressable>
  );
}
