import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { SearchField } from '#/components/inputs/SearchField';
import { PagedList } from '#/components/lists/PagedList';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { ask } from '#/core/requests/ask';
import { dispatch } from '#/core/store';
import { usePages } from '#/core/usePages';
import { useSearch } from '#/core/useSearch';
import { UserActions } from '#/features/profile/actions';
import type { BuddyFriendshipDTO, StudentSmallDTO } from '#/features/profile/types';
import { t, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { useHoldOnChange, useHoldOnLoss } from '#/platform/window/secondTap';
import { ChatActions } from '../actions';

/** How many a chat holds, the student included. */
const MOST_PARTICIPANTS = 15;

export const tellFull = () =>
  showAlert(t('general.text.error'), t('chat.maxNumberParticipantsReached', { count: MOST_PARTICIPANTS }));

interface Props {
  chosen: StudentSmallDTO[];
  onAdd: (student: StudentSmallDTO) => void;
  onRemove: (student: StudentSmallDTO) => void;
}

const friendshipKey = ({ friend, requester }: BuddyFriendshipDTO) => `${friend.id}-${requester.id}`;

/** Finds students to chat with: one's buddies, or anybody by name. */
export function StudentPicker({ chosen, onAdd, onRemove }: Props) {
  const { t } = useTranslation();
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  const buddies = usePages(UserActions.onGetApprovedBuddiesRequest, { studentId: ownId, size: 20 }, friendshipKey);
  const students = useAppSelector((state) => state.chat.availableChatGroupParticipants);
  const search = useSearch(
    (searchValue) => ask(ChatActions.onSearchAvailableChatGroupParticipantsRequest, { searchValue }),
    () => dispatch(ChatActions.onResetSearchAvailableChatGroupParticipantsRequest()),
  );
  useHoldOnLoss(chosen.length);
  // Their strip moves the rows down.
  useHoldOnChange(chosen.length > 0);
  const typed = search.text.trim().toLowerCase();
  const isChosen = (student: StudentSmallDTO) => chosen.some(({ id }) => id === student.id);

  const toggle = (student: StudentSmallDTO) => {
    if (isChosen(student)) onRemove(student);
    else if (chosen.length + 1 >= MOST_PARTICIPANTS) tellFull();
    else onAdd(student);
  };
  const row = (student: StudentSmallDTO) => (
    <SelectableBuddyRow buddy={student} selected={isChosen(student)} onPressBuddy={toggle} />
  );
  // What was found narrows as the student types on. Once the service has answered it knows best: "strom" finds Ström.
  const found = (search.result ? students : []).filter(
    ({ id, fullName }) => id !== ownId && (!search.loading || fullName?.toLowerCase().includes(typed)),
  );

  return (
    <View style={styles.column}>
      <View style={styles.search}>
        <SearchField searchValue={search.text} setSearchValue={search.setText} containerColor={color.slateLight} />
      </View>
      {chosen.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.strip}
        >
          {chosen.map((student) => (
            <SelectedBuddyChip key={student.id} buddy={student} onPressBuddy={onRemove} />
          ))}
        </ScrollView>
      )}
      <View style={styles.line} />
      {typed === '' ? (
        <PagedList
          pages={buddies}
          keyExtractor={friendshipKey}
          renderItem={({ item: { friend, requester } }) => row(friend.id === ownId ? requester : friend)}
          empty={t('chat.createChatModal.search.emptyListText')}
        />
      ) : found.length === 0 && (search.loading || search.failed) ? (
        <LoadStatus state={search.failed ? 'failed' : 'loading'} onRetry={() => search.setText(search.text)} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {found.map((student) => (
            <View key={student.id}>{row(student)}</View>
          ))}
          {found.length === 0 && (
            <CustomText size="large" textAlign="center" style={styles.nobody}>
              {t('general.emptyListMessage.search')}
            </CustomText>
          )}
        </ScrollView>
      )}
    </View>
  );
}

interface RowProps {
  buddy: StudentSmallDTO;
  onPressBuddy: (buddy: StudentSmallDTO) => void;
}

export function SelectableBuddyRow({ buddy, onPressBuddy, selected }: RowProps & { selected: boolean }) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={selected}
      accessibilityLabel={buddy.fullName}
      onPress={() => onPressBuddy(buddy)}
      style={styles.row}
    >
      <Avatar pictureUrl={buddy.pictureUrl} size={46} />
      <CustomText bold size="large" color={color.gray} style={styles.name}>
        {buddy.fullName}
      </CustomText>
      {selected && (
        <View style={styles.check}>
          <MaterialIcons name="check" size={15} color={color.white} />
        </View>
      )}
    </Pressable>
  );
}

export function SelectedBuddyChip({ buddy, onPressBuddy }: RowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.chip}>
      <Avatar pictureUrl={buddy.pictureUrl} size={42} name={buddy.fullName} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('chat.removeStudent', { name: buddy.fullName })}
        hitSlop={12}
        onPress={() => onPressBuddy(buddy)}
        style={styles.cross}
      >
        <MaterialIcons name="close" size={15} color={color.gray} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'stretch' },
  search: { flexDirection: 'row', padding: 10 },
  strip: { flexGrow: 0, flexShrink: 0, paddingHorizontal: 10, paddingTop: 4, marginBottom: 8 },
  line: { height: 1, backgroundColor: color.slateLight },
  nobody: { padding: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 15 },
  name: { flex: 1 },
  check: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
  chip: { marginRight: 12 },
  cross: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.slateLight,
  },
});
