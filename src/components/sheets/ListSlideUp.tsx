/*
 * Shows rows of a picture and a name in a CustomSlideUp of half the window's height. ClubsSlideUp
 * and ClubsAndCompaniesSlideUp turn their data into its rows. ListRow hides the sheet and then
 * runs the row's handler, so callers need not close it.
 */
import type { Ref } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { CustomSlideUp } from './CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';

interface Row {
  /**
   * Has to be unique among the rows, as FlatList tells them apart by it. It is made a string
   * first, so 1 and '1' would clash.
   */
  key: string | number;
  name: string;
  pictureUrl?: string | null;
  /** Runs once the sheet is on its way out. */
  onPress: () => void;
}

interface ListSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  title: string;
  subTitle?: string;
  rows: Row[];
}

/** What the lists of clubs, students and organisers have in common. */
export function ListSlideUp({ slideUpRef, title, subTitle, rows }: ListSlideUpProps) {
  // The height is fixed so that the list, with `flex: 1`, takes what the headings leave and
  // scrolls inside it instead of growing with its rows.
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={title} height={0.5 * WINDOW_HEIGHT}>
      {subTitle ? <CustomText>{subTitle}</CustomText> : null}
      <FlatList
        data={rows}
        keyExtractor={(row) => String(row.key)}
        renderItem={({ item }) => <ListRow row={item} />}
        ItemSeparatorComponent={Separator}
        style={styles.list}
      />
    </CustomSlideUp>
  );
}

/**
 * A component and not part of `renderItem`, since it calls a hook, and one that has to run beneath
 * the sheet.
 */
function ListRow({ row }: { row: Row }) {
  const { hide } = useSlideUp();
  const press = () => {
    // Comes first because the handler may open another page: the sheet has then already been told
    // to close.
    hide();
    row.onPress();
  };
  return (
    <Pressable
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && { opacity: constant.ACTIVE_OPACITY }]}
      accessibilityRole="button"
      accessibilityLabel={row.name}
    >
      <Avatar pictureUrl={row.pictureUrl} size={35} />
      <CustomText numberOfLines={1} style={styles.name}>
        {row.name}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  name: { flex: 1, marginLeft: 10 },
});
