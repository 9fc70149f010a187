/*
 * Lists the people who run a club or promote an event, and lets those among them add and remove
 * others. The same list has two modes: normally it offers the add and edit buttons, and while
 * editing each row gets a red remove button instead. The component changes nothing in `admins`
 * itself; additions and removals go out through `onAdd` and `onRemove`, and the list follows when
 * the parent passes new props.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { EditButton } from '#/components/buttons/EditButton';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { BuddyList } from '#/features/profile/components/BuddyList';
import type { StudentLook } from '#/features/profile/components/BuddyListItem';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { confirmRemoveAdmin } from '../confirmRemoveAdmin';
import { AddButton } from './AddButton';
import { SelectUserView } from './SelectUserView';

interface Props extends Pick<StudentLook, 'subInfo'> {
  /**
   * Does two jobs: it is shown as the heading with the number of admins, and it decides between
   * club and event.
   */
  title: 'zelOwners' | 'zelPromoters';
  admins: StudentSmallDTO[];
  /** The student is one of them, and so may name others and remove them. */
  isAdmin: boolean;
  onAdd: (student: StudentSmallDTO) => void;
  onRemove: (studentId: number) => void;
  /** Stands beside the student's own name. Beside the others' then stands what one can do about being buddies. */
  ownButton?: ReactNode;
}

/** Who runs a club, or promotes an event. */
export function AdminList({ title, admins, isAdmin, subInfo, onAdd, onRemove, ownButton }: Props) {
  const { t } = useTranslation();
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  const search = useRef<SlideUpHandle>(null);
  const [wantsEditing, setEditing] = useState(false);
  // Derived from both, so editing ends in the same render in which the student stops being an
  // admin, whatever `wantsEditing` still says.
  const isEditing = wantsEditing && isAdmin;
  const isClub = title === 'zelOwners';
  // Puts the student's own row first for an admin: with own id 7, the ids 4, 7, 9 become 7, 4, 9.
  // The others keep their order because the sort is stable. The copy matters, as `sort` would
  // otherwise reorder the parent's array in place.
  const ownFirst = isAdmin ? [...admins].sort((a, b) => Number(b.id === ownId) - Number(a.id === ownId)) : admins;

  // Removing goes through `confirmRemoveAdmin`, which gets the whole list along with the id; the
  // parent hears of it only when the inner `onRemove` is called.
  const remove = (studentId: number) =>
    confirmRemoveAdmin({
      admins,
      studentId,
      isClub,
      onRemove: () => {
        // Students who remove themselves also leave editing. Otherwise `wantsEditing` would stay
        // true, and the list would open in editing mode if they were named again while it is still
        // mounted.
        if (studentId === ownId) setEditing(false);
        onRemove(studentId);
      },
    });

  // These buttons are built on each render but placed in the header only for an admin. Adding
  // opens the sheet through its ref, so no state here tracks whether it is open.
  const buttons = isEditing ? (
    <BasicButton
      buttonColor={color.azureBlue}
      textColor={color.white}
      text={t('general.actions.done')}
      onPress={() => setEditing(false)}
    />
  ) : (
    <>
      <AddButton onPress={() => search.current?.show()} />
      <EditButton onPress={() => setEditing(true)} />
    </>
  );

  // The search sheet sits beside the list, not inside it, and gets the current `admins` and the
  // parent's `onAdd` directly.
  return (
    <>
      <BuddyList
        vertical
        studentList={ownFirst}
        subInfo={subInfo}
        header={
          <View style={styles.header}>
            <CustomText accessibilityRole="header" bold size="large">
              {`${title} (${admins.length})`}
            </CustomText>
            {isAdmin && <View style={styles.buttons}>{buttons}</View>}
          </View>
        }
        renderActionButton={({ id, fullName }) =>
          isEditing ? (
            <BasicButton
              buttonColor={color.red}
              accessibilityLabel={`${t('general.actions.remove')} ${fullName}`}
              icon={<MaterialIcons name="close" size={22} color={color.white} />}
              onPress={() => remove(id)}
            />
          ) : (
            // `null` leaves the place to the buddy button.
            Boolean(ownButton) && (isAdmin && id === ownId ? ownButton : null)
          )
        }
      />
      <CustomSlideUp slideUpRef={search} title={t('SelectUserSlideUp.titleDefault')} height={0.8 * WINDOW_HEIGHT}>
        <SelectUserView isClub={isClub} showCurrentAdmins={false} admins={admins} onAddAdmin={onAdd} />
      </CustomSlideUp>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  buttons: { alignItems: 'flex-end', gap: 10 },
});
