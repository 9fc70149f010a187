/*
 * Draws one student as a row: picture, name with an optional line under it, and an action at the
 * end. The caller can replace the line and the action or switch off navigation; otherwise the row
 * shows the buddies in common and, for students only, the buddy button.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useTranslation } from '#/i18n';
import type { StudentSmallDTO } from '../types';
import { BuddyButton } from './BuddyButton';
import type { StudentLook } from './BuddyListItem';

export function BuddyRow({
  item,
  pictureSize,
  subInfo,
  renderActionButton,
  disableNavigation,
  onGetVerified,
}: StudentLook & { item: StudentSmallDTO }) {
  const { t } = useTranslation();
  // The picture, the name and the line share this handler, so leaving it undefined takes the press
  // from all three at once.
  const open = disableNavigation ? undefined : () => navigateToUser(item);
  // With oneself one has all in common.
  const inCommon = item.buddyRelation && item.numberOfCommonBuddies;
  // A given `subInfo` decides alone: if it returns undefined there is no line, and the count isn't
  // used instead. A count of 0 stays 0 here, which is why the line is turned into a Boolean below;
  // a bare 0 outside a text element would make React Native fail.
  const line = subInfo ? subInfo(item) : inCommon && t('profile.students.inCommon', { count: inCommon });
  // With `??`, null or undefined from `renderActionButton` brings the buddy button back, while
  // false leaves the end of the row empty.
  return (
    <View style={styles.row}>
      <Avatar
        pictureUrl={item.pictureUrl}
        additionalPictureUrl={item.userType === 'STUDENT' ? undefined : item.company?.pictureUrl}
        size={pictureSize}
        name={item.fullName}
        onPress={open}
      />
      <View style={styles.texts}>
        <CustomText bold numberOfLines={1} onPress={open}>
          {item.fullName}
        </CustomText>
        {Boolean(line) && (
          <CustomText size="medium" numberOfLines={1} color={color.grayLight} onPress={open}>
            {line}
          </CustomText>
        )}
      </View>
      {renderActionButton?.(item) ??
        (item.userType === 'STUDENT' && (
          <BuddyButton
            text={false}
            buddyRelation={item.buddyRelation}
            studentId={item.id}
            onGetVerified={onGetVerified}
          />
        ))}
    </View>
  );
}

/**
 * The texts take all the width that is left, which pushes the action to the end of the row and
 * makes long names end in dots.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
