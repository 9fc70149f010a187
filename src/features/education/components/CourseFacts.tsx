/*
 * Lays out six facts of a course in a grid of two columns, each an icon, a label and a value. The
 * values are passed on from the store as they are, without translation or formatting; only the
 * labels are translated. The course is read by its id, so the grid redraws when the entry changes.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { Disc } from '#/components/icons/Disc';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';
import { FactLine } from './FactLine';

/**
 * Spread into the icons to keep them alike. The const assertion keeps the object read-only.
 */
const ink = { size: 18, color: color.slateDark } as const;

/** How, where and in what language the course is taught, in the service's words. */
export function CourseFacts({ courseId }: { courseId: Id }) {
  const { t } = useTranslation();
  // The entry may be missing, hence the optional chaining below: the labels and icons are still
  // passed on, with undefined as the value.
  const course = useAppSelector((state) => state.course.items[courseId]);
  // Props common to the six lines; being spread first, they give way to any prop a line sets
  // itself.
  const line = { figmaSize: 9, style: styles.cell };
  return (
    <View style={styles.grid}>
      <FactLine
        {...line}
        icon={<MaterialIcons name="bar-chart" {...ink} />}
        label={t('course.studyLevel')}
        value={course?.educationLevel}
      />
      <FactLine
        {...line}
        icon={
          <Disc size={17} color={color.slateDark}>
            <CustomText bold fontSize={11} color={color.white}>
              %
            </CustomText>
          </Disc>
        }
        label={t('course.studyPace')}
        value={course?.studyPacePercentages}
      />
      <FactLine
        {...line}
        icon={<FontAwesome name="location-arrow" {...ink} />}
        label={t('course.studyType')}
        value={course?.studyTypes}
      />
      <FactLine
        {...line}
        icon={<MaterialCommunityIcons name="web" {...ink} />}
        label={t('course.language')}
        value={course?.languages}
      />
      <FactLine
        {...line}
        icon={<MaterialIcons name="location-on" {...ink} />}
        label={t('course.location')}
        value={course?.studyPlaces}
      />
      <FactLine
        {...line}
        icon={<MaterialCommunityIcons name="counter" {...ink} />}
        label={t('course.courseEvents')}
        value={course?.rounds}
      />
    </View>
  );
}

/**
 * At half the width each, the wrapping row breaks after every second cell, so the six facts make
 * three rows. The right padding lies inside the 50%, since React Native counts padding into the
 * width, and so keeps the columns apart without breaking the grid.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: 8 },
});
