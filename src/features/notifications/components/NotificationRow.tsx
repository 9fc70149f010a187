/*
 * Draws one notification as a row with up to two pictures and two separate tap targets. The
 * record's texts and pictures are split from its navigation fields, which go to `openNavigation`
 * as a pair: a JSON target and the message to show when there is no target. The row keeps no state
 * of its own; whether it looks new follows from `seen` alone.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTimeAgo } from '#/core/useTimeAgo';
import type { StudentZelNotificationDTO } from '../notificationTypes';
import { openNavigation } from '../openNavigation';

/** What somebody did; a tap opens what it is about, one on the picture who did it. */
export function NotificationRow({ item }: { item: StudentZelNotificationDTO }) {
  const { seen, created, zelNotification } = item;
  // `zelNotification` may be null, and the row is then drawn without texts or pictures. `opens`
  // gathers what is left, the two navigation targets and their messages.
  const { header, text, image, displayImage, ...opens } = zelNotification ?? {};
  const ago = useTimeAgo(created, { short: true });
  // With neither a target nor a message `openNavigation` does nothing, so such a row can be tapped
  // without effect.
  const open = () => openNavigation(opens.appNavigation, opens.navigationErrorMessage);
  return (
    <View style={[styles.row, { backgroundColor: seen ? color.white : color.azureBlueWhite }]}>
      {image && (
        <Avatar
          pictureUrl={image.small}
          size={55}
          name={header}
          onPress={() => openNavigation(opens.appNavigationInitiator, opens.navigationInitiatorErrorMessage)}
        />
      )}
      <Pressable accessibilityRole="button" onPress={open} style={styles.news}>
        <View style={styles.texts}>
          <CustomText bold={!seen} color={seen ? color.grayDark : color.gray}>
            {header}
            {ago !== '' && <CustomText size="small" color={color.slateDark}>{` - ${ago}`}</CustomText>}
          </CustomText>
          <CustomText>{text}</CustomText>
        </View>
        {displayImage && <Avatar pictureUrl={displayImage.small} size={50} style={styles.about} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  news: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 75, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  about: { borderRadius: 8 },
});
