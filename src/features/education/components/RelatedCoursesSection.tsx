/*
 * Shows a sideways strip of the courses related to one course, read from the course slice. The
 * section takes only an id and requests nothing, so it appears once the stored course has related
 * courses. Each tile has two separate press areas, one that opens the related course and one that
 * opens its university.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { CourseDTO, Id } from '../types';

/** Courses like this one. */
export function RelatedCoursesSection({ courseId }: { courseId: Id }) {
  const { t } = useTranslation();
  // The course may not be in the store yet, and the optional access then gives undefined instead
  // of throwing.
  const relatedCourses = useAppSelector(({ course }) => course.items[courseId]?.relatedCourses);
  // Missing, null and empty lists all hide the whole card, its header included. The return stands
  // after the hooks, which must run in the same order on every render.
  if (!relatedCourses?.length) return null;
  return (
    <CardWithHeader type="zelCourses">
      <View style={styles.column}>
        <CustomText>{t('course.zelCourses.title')}</CustomText>
        <CardBodyContainerFullWidth>
          <FlatList
            horizontal
            data={relatedCourses}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <RelatedCourse course={item} />}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
          />
        </CardBodyContainerFullWidth>
      </View>
    </CardWithHeader>
  );
}

/**
 * The type is taken from the elements of CourseDTO's own list, so it follows any change there.
 * NonNullable is needed because the list may be absent.
 */
function RelatedCourse({ course }: { course: NonNullable<CourseDTO['relatedCourses']>[number] }) {
  // The push puts a further page on top of the current one, so a student can go from course to
  // related course and come back step by step.
  const navigation = useAppNavigation();
  // The new names are those of the Course route's parameters, which lets the press handler pass
  // them in shorthand.
  const { id: courseId, title: name, courseCode, institution } = course;
  return (
    <View style={styles.tile}>
      <Pressable
        accessibilityRole="link"
        onPress={() => navigation.push('Course', { courseId, name })}
        style={styles.course}
      >
        <CustomText size="huge">{name}</CustomText>
        <CustomText color={color.slateDark}>{courseCode}</CustomText>
      </Pressable>
      {institution && (
        <Pressable
          accessibilityRole="link"
          onPress={() =>
            navigation.push('University', { universityId: institution.id, name: institution.institutionName })
          }
          style={styles.institution}
        >
          <Avatar pictureUrl={institution.smallImageUrl} size={30} />
          <CustomText size="small" style={styles.shrinks}>
            {institution.institutionName}
          </CustomText>
        </Pressable>
      )}
    </View>
  );
}

/**
 * A tile takes 0.6 of the window, 240 of 400 for example, so that part of the next one shows and
 * invites scrolling. The strip's padding belongs to the content, so tiles can scroll to the card's
 * very edge. The course part grows, which keeps the university at the foot when tiles are
 * stretched to one height.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  strip: { gap: 10, paddingHorizontal: constant.CARD_PADDING },
  tile: { width: 0.6 * WINDOW_WIDTH, borderRadius: 12, backgroundColor: color.whiteShadeDark },
  course: { flexGrow: 1, gap: 5, padding: 12 },
  institution: { flexDirection: 'row', alignItems: 'center', gap: 7, padding: 12, paddingTop: 0 },
  shrinks: { flexShrink: 1 },
});
