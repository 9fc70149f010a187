import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { buddiesSelector } from '#/core/selectors';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { BuddyActions } from '../actions';
import type { StudentSmallDTO } from '../types';
import { BuddyListItem, type BuddyListItemProps } from './BuddyListItem';

interface Props extends Pick<BuddyListItemProps, 'vertical' | 'subInfo' | 'renderActionButton' | 'disableNavigation'> {
  /** Students who are known already; it wins over `studentList`. */
  studentIdList?: number[];
  /** Records that came with something else: they are made known when the list first shows. */
  studentList?: StudentSmallDTO[];
  pictureSize?: number;
  header?: ReactElement;
  footer?: ReactElement;
  onEndReached?: () => void;
}

/** Students in rows or in a strip of cards, each with what one can do about being buddies. */
export function BuddyList({
  studentIdList = [],
  studentList = [],
  vertical = false,
  pictureSize = 50,
  header,
  footer,
  onEndReached,
  ...item
}: Props) {
  const dispatch = useAppDispatch();
  const getVerified = useRef<SlideUpHandle>(null);
  const known = useAppSelector((state) => state.buddy.list);
  const ids = studentIdList.length > 0 ? studentIdList : studentList.map(({ id }) => id);
  const key = ids.join();
  const students = useAppSelector(
    (state) => buddiesSelector(state, { buddyIdList: ids }),
    (a, b) => a.length === b.length && a.every((student, index) => student === b[index]),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what is not known yet, once for each list
  useEffect(() => {
    const unknown = studentList.filter(({ id }) => !known[id]);
    if (unknown.length > 0) {
      dispatch(BuddyActions.onGetBuddiesSuccess(Object.fromEntries(unknown.map((student) => [student.id, student]))));
    }
  }, [key]);

  if (students.length === 0) return null;
  return (
    <>
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
      <FlatList
        data={students}
        keyExtractor={(student, index) => `${student.id ?? 'unknown'}-${index}`}
        horizontal={!vertical}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={() => <View style={vertical ? styles.line : styles.bar} />}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.4}
        renderItem={({ item: student }) => (
          <BuddyListItem
            {...item}
            item={student}
            vertical={vertical}
            pictureSize={pictureSize}
            onGetVerified={() => getVerified.current?.present()}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: color.slateLight },
  bar: { width: 1, backgroundColor: color.slateLight },
});
