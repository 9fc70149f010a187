/*
 * Shows what other students have worked with, one column for each entry, and ends with a button to
 * add an experience of one's own. The button opens a modal; submitting there leads to the current
 * user's profile, scrolled to the portfolio. Whether the modal is open is the card's only state.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { MultiplePortfolio } from '#/features/profile/components/MultiplePortfolio';
import { AddExperienceModal } from '#/features/profile/editing/components/AddExperienceModal';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import { Separator } from '../components/Separator';
import type { FeedItemOf } from '../types';

/** What other students have worked with. */
export function WorkExperienceInspirations({ item }: { item: FeedItemOf<'workExperienceInspirations'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Needed just for the way to the own profile after submitting; the columns come from the feed
  // item alone.
  const { studentId, fullName } = useAppSelector((state) => state.user.current);
  // Set by the button and cleared through `closeModal`. `onSubmit` merely navigates and leaves
  // this flag untouched, so the modal has to call `closeModal` as well in order to close.
  const [isAdding, setAdding] = useState(false);
  // Without entries the button goes too, not just the strip. The return has to come after the
  // hooks, which React needs in the same order on every draw.
  if (!item.objects?.length) return null;
  // An entry without a student keeps its column but loses the row with picture and name. Missing
  // experiences become an empty list, as `MultiplePortfolio` is handed a list in every case.
  return (
    <CardWithTab type="zelInspirations" coins>
      <CardHeader text={t('workExperienceInspirations.subtitle')} />
      <CardStrip>
        {item.objects.map(({ id, student, workExperiences }) => (
          <View key={id} style={styles.column}>
            {student && (
              <View style={styles.student}>
                <Avatar
                  pictureUrl={student.pictureUrl}
                  size={25}
                  name={student.fullName}
                  onPress={() => navigateToUser(student)}
                />
                <CustomText bold numberOfLines={1} onPress={() => navigateToUser(student)}>
                  {student.fullName}
                </CustomText>
              </View>
            )}
            <MultiplePortfolio workExperiences={workExperiences ?? []} />
          </View>
        ))}
      </CardStrip>
      <Separator margin={12} />
      <BasicButton
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('workExperienceInspirations.buttonText')}
        icon={<MaterialIcons name="add" size={20} color={color.white} />}
        onPress={() => setAdding(true)}
      />
      <AddExperienceModal
        modalVisible={isAdding}
        closeModal={() => setAdding(false)}
        onSubmit={() => navigation.push('Profile', { userId: studentId, name: fullName, scrollToPortfolio: true })}
      />
    </CardWithTab>
  );
}

const styles = StyleSheet.create({
  column: { gap: 7 },
  student: { flexDirection: 'row', alignItems: 'center', gap: 7 },
});
