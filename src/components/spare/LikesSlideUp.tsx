/*
 * Lists the students behind a set of likes under a heading with their count. A tap on a row closes
 * the sheet and then pushes that student's profile on the navigation of the screen that opened it.
 * The sheet is closed from `LikerRow`, because `useSlideUp` works only in components drawn inside
 * the sheet.
 */
import type { Ref } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import type { AppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { BasicSlideUp } from '../sheets/BasicSlideUp';
import { type SlideUpHandle, useSlideUp } from '../sheets/SlideUpHandle';

interface Liker {
  id: number;
  fullName?: string;
  pictureUrl?: string | null;
}

interface LikesSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  height?: number;
  /**
   * The outer `id` is the like's own and keys the row; the profile is opened with `student.id`.
   */
  likes: { id: number; student: Liker }[];
  /** The screen's own, which a chosen student's page is put on. */
  navigation: Pick<AppNavigation, 'push'>;
}

/** Who likes something; a tap opens the student. */
export function LikesSlideUp({ slideUpRef, height = 0.5 * WINDOW_HEIGHT, likes, navigation }: LikesSlideUpProps) {
  const { t } = useTranslation();
  return (
    <BasicSlideUp slideUpRef={slideUpRef} height={height} label={t('general.actions.like')}>
      <CustomText accessibilityRole="header" bold fontSize={26} textAlign="center">
        {t('general.actions.like')}
      </CustomText>
      <CustomText color={color.grayLight} textAlign="center" style={styles.count}>
        {t('shell.likers', { count: likes.length })}
      </CustomText>
      <FlatList
        data={likes}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={likes.length > 0 ? Line : null}
        renderItem={({ item: { student } }) => (
          <LikerRow
            student={student}
            onPress={() => navigation.push('Profile', { userId: student.id, name: student.fullName })}
          />
        )}
      />
    </BasicSlideUp>
  );
}

function LikerRow({ student: { fullName, pictureUrl }, onPress }: { student: Liker; onPress: () => void }) {
  const { hide } = useSlideUp();
  // Hides first, so that the sheet isn't left open over the profile. `push` adds a new page even
  // when the screen below is a profile already.
  const press = () => {
    hide();
    onPress();
  };
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={fullName}
        onPress={press}
        style={({ pressed }) => [styles.row, pressed && { opacity: constant.ACTIVE_OPACITY }]}
      >
        <Avatar pictureUrl={pictureUrl} size={55} />
        <CustomText style={styles.name}>{fullName}</CustomText>
      </Pressable>
      <Line />
    </>
  );
}

/**
 * Drawn under a row, and once more as the list's header when there are likes: three likes give
 * four lines, and an empty list gives none.
 */
const Line = () => (
  <View style={styles.line}>
    <Separator thickness={1} />
  </View>
);

const styles = StyleSheet.create({
  count: { marginBottom: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  name: { flex: 1 },
  line: { marginHorizontal: 10 },
});
