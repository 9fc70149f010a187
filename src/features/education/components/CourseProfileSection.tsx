/*
 * Shows a course from its heading down to its links, or a skeleton under the heading until the
 * course itself is loaded. What appears depends on three things: whether there are rounds, whether
 * there is a description, and whether the course is the student's own. Facts, links and
 * requirements are left to components that read the same course from the store by its id. Two
 * sheets, the menu and the requirements, stay mounted at the end of the card and are opened
 * through refs.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { HandleButton } from '#/components/buttons/HandleButton';
import { tightSize } from '#/components/buttons/tightSize';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import { Card } from '#/components/cards/Card';
import { RatingStars } from '#/components/chips/RatingStars';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';
import { useGenuineInterest } from '../useGenuineInterest';
import { CourseFacts } from './CourseFacts';
import { CourseLinks } from './CourseLinks';
import { CourseRequirementsSlideUp } from './CourseRequirementsSlideUp';
import { CourseSkeleton } from './CourseSkeleton';

interface Props {
  courseId: Id;
  /** What whoever opened the page calls the course. */
  title?: string;
}

/** What there is to know of a course, and where to find the rest. */
export function CourseProfileSection({ courseId, title }: Props) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const menu = useRef<SlideUpHandle>(null);
  const requirements = useRef<SlideUpHandle>(null);
  // Decides on the menu handle, the interest button and the check mark line. Both ways of changing
  // the interest call the same toggle.
  const interest = useGenuineInterest(courseId);
  const course = useAppSelector((state) => state.course.items[courseId]);
  // Its rounds may have come before it.
  const isKnown = course?.hasRead !== undefined;
  // The title given by the opener wins, so the heading has text while the course loads and doesn't
  // change when it arrives. An empty title falls back to the stored one.
  const name = title || course?.title;
  // Used by both returns below, so the heading stays in place when the skeleton gives way. The
  // handle waits until the course is known, since the skeleton's card has no menu sheet to open.
  const heading = (
    <View style={styles.row}>
      <CustomText accessibilityRole="header" bold figmaSize={18} style={styles.fills}>
        {name}
      </CustomText>
      {isKnown && interest.isOwn && <HandleButton onPress={() => menu.current?.show()} />}
    </View>
  );
  // All hooks are called above this return, which keeps their order the same once the course
  // arrives. Below it the course is certain to exist, so its fields are read without optional
  // chaining.
  if (!isKnown) {
    return (
      <Card contentStyle={styles.column}>
        {heading}
        <CourseSkeleton />
      </Card>
    );
  }

  // The credit system falls back to an empty string, as the template below would otherwise print
  // the word undefined.
  const { courseCode, credits, creditSystem = '', institution, description, numberOfCourseRatings = 0 } = course;
  // A missing count is treated as no rounds.
  const hasRounds = (course.numberOfCourseEvents ?? 0) > 0;
  // The number is written the way of the student's language: 7.5 with the system hp gives 7.5hp in
  // English and 7,5hp in Swedish. Missing or 0 credits give an empty string, which the line under
  // the heading filters out, so a course with only a code AB12 shows AB12 without a dash after it.
  const size = credits ? `${credits.toLocaleString(language)}${creditSystem}` : '';
  // Without rounds, a notice takes the place of the facts and the links are left out. If the
  // description is missing too, a closing text says so; with rounds, a missing description is
  // passed over. The line about requirements appears only when there are both rounds and a text to
  // show. Comparisons such as > 0 and Boolean() keep a bare 0 or empty string from being rendered,
  // which React Native doesn't allow outside a text element.
  return (
    <Card contentStyle={styles.column}>
      {heading}
      <CustomText figmaSize={12} color={color.slateDark}>
        {[courseCode, size].filter(Boolean).join(' - ')}
      </CustomText>
      {institution && (
        <Pressable
          accessibilityRole="link"
          onPress={() =>
            navigation.push('University', { universityId: institution.id, name: institution.institutionName })
          }
          style={styles.row}
        >
          <Avatar pictureUrl={institution.smallImageUrl} size={35} />
          <CustomText style={styles.fills}>{institution.institutionName}</CustomText>
        </Pressable>
      )}
      {interest.isInterested && (
        <View style={styles.row}>
          <MaterialIcons name="check" size={22} color={color.monochrome} />
          <CustomText fontStyle="italic">{t('general.actions.isGenuineInterested')}</CustomText>
        </View>
      )}
      {interest.isOwn && !interest.isInterested && (
        <ZeltoraButton
          text={t('general.actions.showGenuineInterest')}
          textStyle={styles.interest}
          onPress={interest.toggle}
          containerStyle={styles.left}
        />
      )}
      <CustomText accessibilityRole="header" bold figmaSize={16}>
        {t('course.aboutCourse')}
      </CustomText>
      {numberOfCourseRatings > 0 && (
        <View style={styles.left}>
          <RatingStars ratingRight size={17} score={course.averageScore} />
        </View>
      )}
      <View style={styles.facts}>
        {hasRounds ? (
          <>
            <CourseFacts courseId={courseId} />
            {Boolean(course.elegibilityDescription) && (
              <CustomText
                figmaSize={10}
                textAlign="center"
                onPress={() => requirements.current?.present()}
                style={styles.link}
              >
                {t('course.seeCourseTerms')}
              </CustomText>
            )}
          </>
        ) : (
          <CustomText size="medium">{t('course.missingCourseEvents')}</CustomText>
        )}
      </View>
      {Boolean(description) && (
        <ReadMoreText figmaSize={12} numberOfLines={2}>
          {description}
        </ReadMoreText>
      )}
      {hasRounds && <CourseLinks courseId={courseId} title={name} />}
      {!hasRounds && !description && (
        <CustomText figmaSize={18} textAlign="center">
          {t('course.descriptionMissing')}
        </CustomText>
      )}

      <CourseRequirementsSlideUp slideUpRef={requirements} courseId={courseId} />
      <BasicButtonSlideUp
        slideUpRef={menu}
        title={t('course.zelProfile.manageCourse')}
        buttons={[
          {
            type: interest.isInterested ? 'delete' : 'zeltora',
            text: t(
              interest.isInterested ? 'general.actions.stopShowGenuineInterest' : 'general.actions.showGenuineInterest',
            ),
            // The menu is reached only through the handle, which is drawn for the student's own
            // courses, so the toggle isn't checked again here.
            onPress: () => {
              // Flips whatever the interest is now; the button's type and text are chosen from the
              // same flag, so they tell what the press will do.
              interest.toggle();
              // Hides the sheet right after the toggle, without waiting for an outcome.
              menu.current?.hide();
            },
          },
          { type: 'cancel', text: t('general.actions.cancel'), onPress: () => menu.current?.hide() },
        ]}
      />
    </Card>
  );
}

/**
 * The fills style takes up the rest of a row, which pushes the menu handle to the right edge and
 * lets long names wrap. The left style keeps the button and the stars at their own width, where a
 * column would stretch them.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  fills: { flex: 1 },
  left: { alignSelf: 'flex-start' },
  interest: { fontSize: tightSize(14) },
  facts: { paddingVertical: 10, paddingHorizontal: 5, borderRadius: 12, backgroundColor: color.whiteShadeDark },
  link: { textDecorationLine: 'underline', marginTop: 5 },
});
