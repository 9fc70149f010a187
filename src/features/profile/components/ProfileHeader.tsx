/*
 * Stacks the head of a profile: the word cloud, the top of a white card drawn over its lower part,
 * and the picture over both. In the card's corner stands an edit button on the own profile, or a
 * handle button where there is a tie to another student that can be undone. The handle button
 * opens a sheet through its ref, and the sheet's first button ends that tie through
 * `useBuddyChanges`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { HandleButton } from '#/components/buttons/HandleButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import { useBuddyChanges } from '../useBuddyChanges';
import { EditSectionButton } from './EditSectionButton';
import { ZelCloudNames } from './ZelCloudNames';

/** The word cloud, the picture, and what one can do with the student. */
export function ProfileHeader({ isCurrentUser, userObject }: Omit<SectionProps, 'navigation'>) {
  const { t } = useTranslation();
  const sheet = useRef<SlideUpHandle>(null);
  // The hook below needs a number even while the record has no id yet, hence the 0.
  const { buddyRelation, fullName, id = 0 } = userObject;
  const { part } = useBuddyChanges(id, buddyRelation);
  // These are the two relations that the sheet has words for: being buddies, and a request of
  // one's own that still waits. With any other relation the sheet can't be opened from here.
  const canHandle = !isCurrentUser && (buddyRelation === 'BUDDY' || buddyRelation === 'PENDING_REQUEST');

  // Both cases run the same `part`; only the text of the button tells removing a buddy from taking
  // back a request. The sheet is closed first, as it isn't tied to the relation and would
  // otherwise stay open.
  const remove = () => {
    sheet.current?.setModalVisible(false);
    part();
  };

  // The picture comes after the card so that it is painted over it. Its wrapper takes no presses
  // itself ('box-none'), so they reach what lies beneath, while the picture can still be pressed.
  return (
    <View>
      <ZelCloudNames userObject={userObject} />
      <View style={styles.cardTop}>
        {canHandle && <HandleButton onPress={() => sheet.current?.setModalVisible(true)} />}
        {isCurrentUser && <EditSectionButton type="zelProfile" />}
      </View>
      <View style={styles.avatar} pointerEvents="box-none">
        <AvatarWithBorder
          expandModal
          pictureUrl={userObject.pictureUrl}
          name={fullName}
          size={140}
          borderWidth={6}
          isActive={userObject.active}
        />
      </View>
      <BasicButtonSlideUp
        slideUpRef={sheet}
        title={t('profile.handleStudent')}
        buttons={[
          {
            type: 'delete',
            text: t(
              buddyRelation === 'BUDDY'
                ? 'profile.buddyRequest.removeBuddy'
                : 'profile.buddyRequest.cancelBuddyRequest',
            ),
            onPress: remove,
          },
          { type: 'cancel', text: t('general.actions.cancel'), onPress: () => sheet.current?.setModalVisible(false) },
        ]}
      />
    </View>
  );
}

/**
 * The negative margin equals the height, so the card's top covers the last 70 of the cloud and
 * adds no height of its own. The two must change together, or the card slides off the cloud's
 * lower edge.
 */
const styles = StyleSheet.create({
  cardTop: {
    height: 70,
    marginTop: -70,
    marginHorizontal: constant.SCREEN_PADDING,
    padding: constant.CARD_PADDING,
    alignItems: 'flex-end',
    borderTopLeftRadius: constant.CARD_BORDER_RADIUS,
    borderTopRightRadius: constant.CARD_BORDER_RADIUS,
    backgroundColor: color.white,
  },
  avatar: { position: 'absolute', bottom: 0, alignSelf: 'center' },
});
