/*
 * Draws one student as an upright card: picture, name, institution and the buddy button. The
 * picture and the name lead to the student, the institution to its own page. As long as the record
 * has no full name, grey shapes take the place of all this.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { StudentSmallDTO } from '../types';
import { BuddyButton } from './BuddyButton';
import type { StudentLook } from './BuddyListItem';

/**
 * `BuddyListItem` hands over the whole look, but a card uses only these two parts of it:
 * `subInfo`, `renderActionButton` and `disableNavigation` have an effect in rows alone.
 */
type Props = Pick<StudentLook, 'pictureSize' | 'onGetVerified'> & { item: StudentSmallDTO };

export function BuddyCard({ item, pictureSize = 50, onGetVerified }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const open = () => navigateToUser(item);
  const { primaryInstitution: institution } = item;

  // An empty name counts as missing too. The shapes follow the picture's size: at 50 they are a
  // circle of 50 and bars of 30 and 90, while the one for the button stays at 110 by 33.
  if (!item.fullName) {
    return (
      <View style={styles.card}>
        <View style={[styles.bone, { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 }]} />
        <View style={[styles.bone, { width: pictureSize - 20, height: 18 }]} />
        <View style={[styles.bone, { width: pictureSize + 40, height: 18 }]} />
        <View style={[styles.bone, { width: 110, height: 33 }]} />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <Avatar pictureUrl={item.pictureUrl} size={pictureSize} name={item.fullName} onPress={open} />
      <CustomText bold numberOfLines={1} onPress={open}>
        {item.fullName}
      </CustomText>
      {institution ? (
        <CustomText
          size="large"
          numberOfLines={1}
          color={color.grayLight}
          onPress={() =>
            navigation.push('University', { universityId: institution.id, name: institution.institutionName })
          }
        >
          {institution.institutionName}
        </CustomText>
      ) : (
        <CustomText color={color.gray}>{t('profile.students.notVerified')}</CustomText>
      )}
      <BuddyButton buddyRelation={item.buddyRelation} studentId={item.id} onGetVerified={onGetVerified} />
    </View>
  );
}

/**
 * The greatest width, together with names held to one line, keeps a long name from stretching its
 * card in the strip.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 8, maxWidth: 210 },
  bone: { backgroundColor: color.slateLight, borderRadius: 6 },
});
