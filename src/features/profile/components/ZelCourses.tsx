/*
 * Lists the student's institutions and then their courses, split by `markOf` into favourites,
 * which are shown in full, and others, which are cut short until expanded. Tapping a row leads to
 * the course or the university. The own profile adds a button for editing in the header and one
 * for updating the courses under the list.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { SeeMoreButton } from '#/components/buttons/SeeMoreButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { markOf } from '#/features/auth/courseMarks';
import { pickText, RichText, useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import type { StudentCourseDTO } from '../types';
import { EditSectionButton } from './EditSectionButton';
import { UpdateCoursesButton } from './UpdateCoursesButton';

/** Where the student has studied, and which courses they want to be known for. */
export function ZelCourses({ isCurrentUser, userObject, navigation }: SectionProps) {
  const { t, language } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // A missing list counts as empty. An institution without an `institutionId` opens by its `id`,
  // through the default in the destructuring below.
  const { institutions = [], studentCourses = [] } = userObject;
  // A course with a mark other than these two lands in neither list and is not drawn. The empty
  // text can therefore appear although `studentCourses` has entries.
  const favourites = studentCourses.filter((entry) => markOf(entry) === 'important');
  // The heading over these gets a `count` of one more than the favourites, so it is 1 exactly when
  // there are no favourites.
  const others = studentCourses.filter((entry) => markOf(entry) === 'visible');
  // Favourites take room from the others, but count as two at least: with none, one or two
  // favourites five others are shown, with four favourites three.
  const limit = 7 - Math.max(2, favourites.length);

  // Draws favourites and others alike. Both sets of rows sit in the same column, and
  // `studentCourseId` is the key that tells them apart.
  const row = ({ course, studentCourseId }: StudentCourseDTO) => {
    const title = pickText(language, course?.titleSv, course?.titleEn);
    // `courseId` wins over `id`. A course with neither is still drawn, but tapping it does
    // nothing.
    const courseId = course?.courseId ?? course?.id;
    return (
      <Pressable
        key={studentCourseId}
        accessibilityRole="button"
        style={styles.course}
        onPress={() => courseId && navigation.push('Course', { courseId, name: title })}
      >
        <CustomText numberOfLines={1}>{title}</CustomText>
      </Pressable>
    );
  };

  return (
    <CardWithHeader
      type="zelCourses"
      coins={isCurrentUser}
      itemRight={isCurrentUser && <EditSectionButton type="zelCourses" />}
    >
      {favourites.length + others.length === 0 ? (
        <CustomText size="gigantic" textAlign="center">
          {t('userProfile.zelCourses.emptyText')}
        </CustomText>
      ) : (
        <View style={styles.column}>
          <CustomText>{t('userProfile.zelCourses.iHaveStudiedAt')}</CustomText>
          {institutions.map(({ id, institutionId = id, institutionName, smallImageUrl }) => (
            <Pressable
              key={id}
              accessibilityRole="button"
              style={styles.institution}
              onPress={() => navigation.push('University', { universityId: institutionId, name: institutionName })}
            >
              <Avatar pictureUrl={smallImageUrl} size={50} />
              <CustomText bold numberOfLines={1} style={styles.shrinks}>
                {institutionName}
              </CustomText>
            </Pressable>
          ))}
          {favourites.length > 0 && (
            <CustomText>
              <RichText
                textKey="userProfile.zelCourses.coursesImInterestedIn"
                tags={{ 0: <CustomText />, 1: <CustomText bold /> }}
              />
            </CustomText>
          )}
          {favourites.map(row)}
          {others.length > 0 && (
            <CustomText>
              {t('userProfile.zelCourses.otherCoursesIHaveStudied', { count: favourites.length + 1 })}
            </CustomText>
          )}
          {(isExpanded ? others : others.slice(0, limit)).map(row)}
          {others.length > limit && <SeeMoreButton seeMore={isExpanded} onPress={() => setExpanded(!isExpanded)} />}
          {isCurrentUser && <UpdateCoursesButton align="center" />}
        </View>
      )}
    </CardWithHeader>
  );
}

/**
 * `shrinks` lets a long institution name give way beside its avatar, so that it is cut to one line
 * within the row.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  institution: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  shrinks: { flexShrink: 1 },
  course: { padding: 10, borderRadius: 5, backgroundColor: color.whiteShadeDark },
});
