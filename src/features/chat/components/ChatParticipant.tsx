import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { BuddyButton } from '#/features/profile/components/BuddyButton';
import type { StudentSmallDTO } from '#/features/profile/types';

interface Props {
  item: StudentSmallDTO;
  pictureSize?: number;
  onGetVerified: () => void;
}

export function ChatParticipant({ item, pictureSize = 50, onGetVerified }: Props) {
  const isStudent = item.userType === 'STUDENT';
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" onPress={() => navigateToUser(item)} style={styles.person}>
        <Avatar
          pictureUrl={item.pictureUrl}
          size={pictureSize}
          additionalPictureUrl={isStudent ? undefined : item.company?.pictureUrl}
        />
        <CustomText bold style={styles.name}>
          {item.fullName}
        </CustomText>
      </Pressable>
      {isStudent && (
        <BuddyButton
          buddyRelation={item.buddyRelation}
          studentId={item.id}
          text={false}
          showChatButton={false}
          onGetVerified={onGetVerified}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10, paddingHorizontal: 15 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
