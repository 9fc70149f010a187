import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useStore } from 'react-redux';
import { Separator } from '#/components/lists/Separator';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import type { RootState } from '#/core/rootState';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { useHoldOnLoss } from '#/platform/window/secondTap';
import { BuddyActions } from '../actions';
import type { StudentSmallDTO } from '../types';
import { BuddyListItem, type StudentLook } from './BuddyListItem';

interface Props extends Omit<StudentLook, 'onGetVerified'> {
  /** Whoever has the students' records hands them over: those that no list has shown yet are made known. */
  studentList?: StudentSmallDTO[];
  /** For students of whom only the ids are kept; it wins over `studentList`. */
  studentIdList?: number[];
  /** Rows; otherwise a strip of cards. */
  vertical?: boolean;
  header?: ReactElement;
  footer?: ReactElement;
  onEndReached?: () => void;
}

/** Students in rows or in a strip of cards, each with what one can do about being buddies. */
export function BuddyList({
  studentIdList = [],
  studentList = [],
  vertical = false,
  header,
  footer,
  onEndReached,
  ...look
}: Props) {
  const store = useStore<RootState>();
  const getVerified = useRef<SlideUpHandle>(null);
  const ids = studentIdList.length > 0 ? studentIdList : studentList.map(({ id }) => id);

  useHoldOnLoss(ids.length);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what is not known yet, once for each list
  useEffect(() => {
    const known = store.getState().buddy.list;
    const unknown = studentList.filter(({ id }) => !known[id]);
    if (unknown.length > 0) {
      store.dispatch(
        BuddyActions.onGetBuddiesSuccess(Object.fromEntries(unknown.map((student) => [student.id, student]))),
      );
    }
  }, [ids.join()]);

  if (ids.length === 0) return null;
  return (
    <>
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
      <FlatList
        data={ids}
        keyExtractor={(id, index) => `${id}-${index}`}
        horizontal={!vertical}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={vertical ? Separator : Bar}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.4}
        renderItem={({ item: id }) => (
          <BuddyListItem {...look} id={id} vertical={vertical} onGetVerified={() => getVerified.current?.present()} />
        )}
      />
    </>
  );
}

const Bar = () => <View style={{ width: 1, backgroundColor: color.slateLight }} />;
