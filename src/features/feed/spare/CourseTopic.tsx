/*
 * Draws a course question as a card: who asks, which course, the question itself and a panel for
 * answering. The data comes in whole through `item`, and the parts that may be missing, the
 * institution and the student, are left out one by one.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { Separator } from '../components/Separator';
import type { CourseQuestion } from '../types';
import { RateAnswerPanel } from './RateAnswerPanel';

/** What a student asks about a course. */
export function CourseTopic({ item: { object } }: { item: { object?: CourseQuestion | null } }) {
  const { t } = useTranslation();
  // The course is what the card is about, so without it nothing is drawn; a missing student only
  // costs the large portrait.
  if (!object?.course) return null;
  const { student, course, header } = object;
  return (
    <CardWithTab type="zelQuestions">
      <CardHeader user={student} text={t('courseTopic.subtitle')} />
      <View style={styles.course}>
        <CustomText bold size="large" textAlign="center">
          {course.titleSv}
        </CustomText>
        {course.institution && (
          <CustomText>{t('feed.courseAt', { name: course.institution.institutionName })}</CustomText>
        )}
      </View>
      {student && (
        <AvatarWithBorder
          size={86}
          borderWidth={3}
          pictureUrl={student.pictureUrl}
          name={student.fullName}
          onPress={() => navigateToUser(student)}
          style={styles.student}
        />
      )}
      <View style={styles.question}>
        <CustomText size="huge" textAlign="center">
          {header}
        </CustomText>
      </View>
      <Separator />
      <RateAnswerPanel type="zelQuestions" />
    </CardWithTab>
  );
}

/**
 * The portrait hangs half over the question box: its size is 86, and the bottom margin of -43
 * pulls the box up by half of that. The box's top padding of 50 keeps the text 7 below the
 * overlap. `zIndex` is needed because the box is drawn later and would otherwise cover the lower
 * half. A change of size has to be carried through all three numbers.
 */
const styles = StyleSheet.create({
  course: { alignItems: 'center', marginBottom: 10 },
  student: { alignSelf: 'center', zIndex: 1, marginBottom: -43 },
  question: { padding: 15, paddingTop: 50, borderRadius: 12, backgroundColor: color.whiteShadeDark },
});
