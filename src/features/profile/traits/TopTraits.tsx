/*
 * Shows a student's foremost traits as bars and, if anybody gave some, a few of the givers' faces
 * with a button to the full list. Everything comes from the student's record, and nothing is
 * fetched here. The number of givers is a field apart from the faces and decides whether that part
 * shows.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { BasicButton } from '#/components/buttons/BasicButton';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import { TraitBars } from './TraitBars';

/** As many as leave room for the link to all of them. */
const SHOWN_GIVERS = 5;
/**
 * TraitBars has four colors, so more than four would leave a bar without one. The first ones are
 * taken, in the order of the record.
 */
const SHOWN_TRAITS = 4;

/** What buddies say of the student, and who they are. */
export function TopTraits({ userObject, navigation }: Pick<SectionProps, 'userObject' | 'navigation'>) {
  const { t } = useTranslation();
  const {
    topGivenCharacteristics = [],
    characteristicGivers = [],
    numberOfCharacteristicGivers = 0,
    fullName,
  } = userObject;
  // The comparison gives false and not a bare 0, which React Native can't draw outside a text.
  return (
    <View style={styles.column}>
      <CustomText>{t('userProfile.zelTraits.title')}</CustomText>
      <TraitBars traits={topGivenCharacteristics.slice(0, SHOWN_TRAITS)} />
      {numberOfCharacteristicGivers > 0 && (
        <>
          <Separator />
          <CustomText>{t('userProfile.zelTraits.zelBuddiesThatGiven')}</CustomText>
          <View style={styles.givers}>
            <AvatarList data={characteristicGivers.slice(0, SHOWN_GIVERS)} avatarSize={40} borderWidth={2} />
            {numberOfCharacteristicGivers > 4 && (
              <BasicButton
                text={t('profile.students.seeAll', { count: numberOfCharacteristicGivers })}
                onPress={() =>
                  navigation.push('CharacteristicGivers', { studentId: Number(userObject.studentId), name: fullName })
                }
              />
            )}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  givers: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
