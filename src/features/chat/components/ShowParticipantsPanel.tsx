import { Pressable, StyleSheet } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { namesOf } from '../namesOf';
import { selectParticipants } from '../selectors';
import type { ChatTarget } from '../types';

/** Everybody in a chat at a glance. */
export function ShowParticipantsPanel({ chatGroupId }: ChatTarget) {
  const navigation = useAppNavigation();
  const students = useAppSelector((state) => selectParticipants(state, { chatGroupId })).map(({ student }) => student);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.push('ChatParticipantsScreen', { chatGroupId })}
      style={styles.panel}
    >
      <AvatarList
        data={students}
        total={students.length}
        maxNumber={3}
        avatarSize={80}
        borderWidth={3}
        navigateOnPress={false}
      />
      <CustomText bold size="mega" textAlign="center" color={color.gray}>
        {namesOf(students)}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10, padding: 20, borderBottomWidth: 1, borderColor: color.slateLight },
});
