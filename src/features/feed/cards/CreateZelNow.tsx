/*
 * Shows a strip with the current user's picture beside a field that isn't typed in here: a touch
 * on it opens the modal. The one piece of state is whether that modal is open; the touch sets it
 * and the modal clears it through `closeModal`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { CustomText } from '#/components/text/CustomText';
import { brandFont, color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { CreateZelNowModal } from '../components/CreateZelNowModal';

/** Invites to write a short post. */
export function CreateZelNow() {
  const { t } = useTranslation();
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.strip}>
      <CustomText bold size="large" color={TAB_COLORS.zelNow ?? color.slate} style={{ fontFamily: brandFont }}>
        {t('zelNow.title')}
      </CustomText>
      <View style={styles.row}>
        <Avatar pictureUrl={pictureUrl} size={35} />
        <View style={styles.input}>
          <CustomInputViewWithTouch placeholder={t('zelNow.inputPlaceholder')} onPress={() => setOpen(true)} />
        </View>
      </View>
      <CreateZelNowModal modalVisible={isOpen} closeModal={() => setOpen(false)} />
    </View>
  );
}

/**
 * The strip is as wide as the window, and the negative margin pulls it out over the side padding
 * of its parent. It counts on a parent padded by `SCREEN_PADDING`; with another padding it would
 * sit off to one side.
 */
const styles = StyleSheet.create({
  strip: {
    width: WINDOW_WIDTH,
    marginHorizontal: -constant.SCREEN_PADDING,
    padding: 10,
    gap: 7,
    backgroundColor: color.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
});
