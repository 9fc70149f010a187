import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';
import { color } from '#/components/theme';
import { pickText, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import {
  type CourseMarks,
  countFavourites,
  isNamed,
  MOST_FAVOURITES,
  markIn,
  marksFor,
  type NamedCourse,
  withMark,
} from '../courseMarks';
import { EditCourseRow } from './EditCourseRow';

interface Looks {
  itemBackgroundColor?: string;
  itemHiddenColor?: string;
  itemButtonColor?: string;
}

interface Props extends Looks {
  data: NamedCourse[];
  marks: CourseMarks;
  setMarks: (marks: CourseMarks) => void;
  header?: ReactElement;
  footer?: ReactElement;
}

/** Courses to mark as favourites or to hide; never both at once. */
export function EditCoursesList({
  data,
  marks,
  setMarks,
  header,
  footer,
  itemBackgroundColor = color.white,
  itemHiddenColor = 'rgba(180,180,180,0.3)',
  itemButtonColor = color.whiteShadeDark,
}: Props) {
  const { t, language } = useTranslation();

  const toggle = (course: NamedCourse, mark: 'important' | 'hidden') => () => {
    const isMarked = markIn(marks, course) === mark;
    if (mark === 'important' && !isMarked && countFavourites(marks, data) >= MOST_FAVOURITES)
      return showAlert(t('onboarding.favouritesAreFull'));
    setMarks(withMark(marksFor(data, marks), course, isMarked ? 'visible' : mark));
  };

  return (
    <FlatList
      data={data.filter(isNamed)}
      // Two universities may list the same course.
      keyExtractor={(_, index) => String(index)}
      extraData={marks}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: course }) => {
        const mark = markIn(marks, course);
        return (
          <EditCourseRow
            title={course.courseName ?? pickText(language, course.titleSv, course.titleEn)}
            code={course.courseCode}
            isInteresting={mark === 'important'}
            isHidden={mark === 'hidden'}
            onInteresting={toggle(course, 'important')}
            onHide={toggle(course, 'hidden')}
            backgroundColor={mark === 'hidden' ? itemHiddenColor : itemBackgroundColor}
            buttonColor={itemButtonColor}
          />
        );
      }}
    />
  );
}

const Gap = () => <View style={{ height: 10 }} />;
