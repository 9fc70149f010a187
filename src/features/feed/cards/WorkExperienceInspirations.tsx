import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { SinglePortfolio } from '#/features/profile/components/SinglePortfolio';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import { Separator } from '../components/Separator';
import type { FeedItemOf } from '../types';

/** What other students have worked with. */
export function WorkExperienceInspirations({ item }: { item: FeedItemOf<'workExperienceInspirations'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const fullName = useAppSelector((state) => state.user.current.fullName);
  if (!item.objects?.length) return null;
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
            {workExperiences?.map((experience) => (
              <SinglePortfolio key={experience.id} workExperience={experience} />
            ))}
          </View>
        ))}
      </CardStrip>
      <Separator margin={12} />
      <BasicButton
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('workExperienceInspirations.buttonText')}
        icon={<MaterialIcons name="add" size={20} color={color.white} />}
        onPress={() => navigation.push('EditProfile', { type: 'zelPortfolio', name: fullName })}
      />
    </CardWithTab>
  );
}

const styles = StyleSheet.create({
  column: { width: 0.7 * WINDOW_WIDTH, gap: 7 },
  student: { flexDirection: 'row', alignItems: 'center', gap: 7 },
});
