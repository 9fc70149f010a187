import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { CreateZelNowModal } from './CreateZelNowModal';

interface Props {
  placeholder: string;
  /** Of whom the post will be. */
  pictureUrl: string | null | undefined;
  /** Where it goes, see `CreateZelNowModal`. */
  zelClubId?: number;
  zelEventId?: number;
}

/** Invites to write a short post: looks like a field, and opens the form. */
export function PostInput({ placeholder, pictureUrl, ...place }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row}>
      <Avatar pictureUrl={pictureUrl} size={35} />
      <View style={styles.input}>
        <CustomInputViewWithTouch placeholder={placeholder} onPress={() => setOpen(true)} />
      </View>
      <CreateZelNowModal modalVisible={isOpen} closeModal={() => setOpen(false)} pictureUrl={pictureUrl} {...place} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
});
