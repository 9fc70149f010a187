/*
 * Draws one search result as a row that can be pressed, with a picture, a name and details that
 * depend on the kind of result. A press hides the keyboard and hands the result to a function that
 * picks the page by entity type. The row keeps no state of its own; all it shows comes from the
 * result.
 */
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { type AppNavigation, useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { SearchResultDTO } from '../types';

const PICTURE_SIZE = 55;
/**
 * The avatar gets 55 + 2 * 4 = 63 as its size, which counts the ring on both sides. Results
 * without a connection get a transparent ring of the same width, so the names stay in line.
 */
const RING = 4;

/**
 * The routes differ in the name of their id parameter, so each kind needs its own case. There is
 * no default: a new entity type opens nothing until it has a case here.
 */
function open(push: AppNavigation['push'], { entityType, id, name }: SearchResultDTO) {
  switch (entityType) {
    case 'STUDENT':
      return push('Profile', { userId: id, name });
    case 'COMPANY':
      return push('Company', { companyId: id, name });
    case 'INSTITUTION':
      return push('University', { universityId: id, name });
    case 'COURSE':
      return push('Course', { courseId: id, name });
    case 'ZEL_EVENT':
      return push('SingleZelEvent', { zelEventId: id, name });
    case 'ZEL_CLUB':
      return push('ZelClub', { zelClubId: id, name });
  }
}

/** A ring marks what the student has to do with. */
export function SearchResult({ result }: { result: SearchResultDTO }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  // The active flag is read for two kinds: a student gets it shown on the avatar, a course as a
  // green badge.
  const { entityType, name, imageUrl, connected, active, extra } = result;
  const university = extra?.primaryInstitutionName;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => {
        // The keyboard would otherwise stay up from typing while the next page opens.
        Keyboard.dismiss();
        open(push, result);
      }}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: color.slateLight }]}
    >
      <AvatarWithBorder
        pictureUrl={imageUrl}
        size={PICTURE_SIZE + 2 * RING}
        borderWidth={RING}
        borderColor={connected ? color.zeltoraDarkBlue : color.transparent}
        isActive={active && entityType === 'STUDENT'}
      />
      <View style={styles.texts}>
        {university && <CustomText size="small">{university}</CustomText>}
        <CustomText size="large" numberOfLines={2}>
          {name}
        </CustomText>
        {active && entityType === 'COURSE' && (
          <StatusText type="green" size="small" text={t('general.text.active')} containerStyle={styles.badge} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, paddingVertical: 7 },
  texts: { flex: 1 },
  badge: { alignSelf: 'flex-start' },
});
