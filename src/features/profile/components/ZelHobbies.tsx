/*
 * Draws the student's hobbies as tiles, two to a row, and below them the students who share them.
 * On the own profile the edit button opens a sheet with the hobbies known to the store. Saving
 * sends the picks, and `onDone` then closes the sheet and asks for the current user again. The
 * tiles are drawn from `userObject`, not from the picks, so a change shows only when that record
 * changes.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { BasicImage } from '#/components/images/BasicImage';
import { Separator } from '#/components/lists/Separator';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { CustomText } from '#/components/text/CustomText';
import { wordSize } from '#/components/text/wordSize';
import { CUSTOM_TEXT_SIZES, color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { askForCurrent, MetadataActions, UserActions } from '../actions';
import type { SectionProps } from '../sections';
import { BuddyList } from './BuddyList';

const GAP = 7;
/**
 * Used both for the veil's padding and for the width a name may fill, so the text size follows
 * when it changes.
 */
const VEIL_PADDING = 6;
/**
 * Two tiles and one gap fill the width inside the card. With a window of 390, a card padding of 15
 * and a screen padding of 10, say, 390 - 30 - 20 - 7 is 333, so a tile is 166.5 wide.
 */
const TILE = (WINDOW_WIDTH - 2 * constant.CARD_PADDING - 2 * constant.SCREEN_PADDING - GAP) / 2;

/** What the student likes, and who likes the same. */
export function ZelHobbies({ isCurrentUser, userObject }: SectionProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [update, isSaving] = useSend(UserActions.onUpdateHobbiesRequest);
  const picker = useRef<SlideUpHandle>(null);
  const allHobbies = useAppSelector((state) => state.metadata.hobbies.list);
  const { studentHobbies = [], relatedHobbyStudents = [] } = userObject;

  // The service's own name is the fallback for the translation. `hobbyName` stays beside `name`
  // because the tile compares the description with it, and leaves out a description that merely
  // repeats it.
  const hobbies = studentHobbies.map((hobby) => ({
    ...hobby,
    name: t.dynamic(`general.tagList.${hobby.hobbyId}`, hobby.hobbyName),
  }));

  // The sheet opens without waiting for the list and fills once the store has it. After a failed
  // request the list is still empty, so the next opening asks again.
  const openPicker = () => {
    if (allHobbies.length === 0) dispatch(MetadataActions.onGetHobbiesRequest({}, tellFailure));
    picker.current?.setModalVisible(true);
  };

  const save = (picks: SelectionId[]) => {
    // An empty choice is refused with an alert and nothing is sent. The sheet stays open because
    // `closeOnSubmit` is off.
    if (picks.length === 0) {
      showAlert(t('general.text.error'), t('zelProfile.atLeastOneHobbyWarning'));
      return;
    }
    // The sheet's ids may not be numbers, so each is converted: picks of '3' and '8' are sent as
    // `{ hobbyId: 3 }` and `{ hobbyId: 8 }`.
    update(
      picks.map((hobbyId) => ({ hobbyId: Number(hobbyId) })),
      {
        // Closing here and not on submit keeps the sheet and its loading state in view while the
        // request runs.
        onDone: () => {
          picker.current?.setModalVisible(false);
          // Who else likes the same comes with the student alone.
          dispatch(UserActions.onGetCurrentUserRequest());
        },
      },
    );
  };

  return (
    <CardWithHeader
      type="zelHobbies"
      itemRight={isCurrentUser && <EditButton text={false} of="zelHobbies" onPress={openPicker} />}
    >
      {studentHobbies.length === 0 ? (
        <CustomText size="gigantic" textAlign="center">
          {t('userProfile.zelHobbies.emptyText')}
        </CustomText>
      ) : (
        <View style={styles.column}>
          <CustomText>{t('userProfile.zelHobbies.iLike')}</CustomText>
          <View style={styles.grid}>
            {hobbies.map(({ hobbyId, name, hobbyName, image, description }) => (
              <View key={hobbyId} style={styles.tile}>
                <BasicImage pictureUrl={image} resizeMode="cover" style={StyleSheet.absoluteFill} />
                <View style={styles.veil}>
                  <CustomText
                    bold
                    fontSize={wordSize(name, { largest: CUSTOM_TEXT_SIZES.default, width: TILE - 2 * VEIL_PADDING })}
                    color={color.white}
                    textAlign="center"
                  >
                    {name}
                  </CustomText>
                  {Boolean(description) && description !== hobbyName && (
                    <CustomText size="small" color={color.white} textAlign="center">
                      {description}
                    </CustomText>
                  )}
                </View>
              </View>
            ))}
          </View>
          <Separator />
          {relatedHobbyStudents.length > 0 && (
            <>
              <CustomText>{t('userProfile.zelHobbies.otherLikes')}</CustomText>
              <CardBodyContainerFullWidth>
                <BuddyList studentIdList={relatedHobbyStudents} pictureSize={70} />
              </CardBodyContainerFullWidth>
            </>
          )}
        </View>
      )}
      {isCurrentUser && (
        <SelectSlideUp
          slideUpRef={picker}
          title={t('userProfile.zelHobbies.editTitle')}
          submitText={t('general.actions.save')}
          data={allHobbies.map(({ hobbyId, hobbyName }) => ({
            id: hobbyId,
            label: t.dynamic(`general.tagList.${hobbyId}`, hobbyName),
          }))}
          selected={studentHobbies.map(({ hobbyId }) => hobbyId)}
          refresh={askForCurrent}
          multiSelect
          maxNumToSelect={4}
          closeOnSubmit={false}
          submitLoading={isSaving}
          onSelect={save}
        />
      )}
    </CardWithHeader>
  );
}

/**
 * A tile has a least height, not a fixed one, so a long description can stretch it; the veil grows
 * to cover it. `overflow: 'hidden'` clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: { width: TILE, minHeight: TILE / 1.4, borderRadius: 12, overflow: 'hidden' },
  veil: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: VEIL_PADDING,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
});
