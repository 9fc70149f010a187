import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';
import { color } from '#/components/theme';
import { pickText, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { courseKey, MOST_FAVOURITES } from '../courseMarks';
import type { AntagningCourse } from '../types';
import { EditCourseRow } from './EditCourseRow';

/** A course on the student's profile. */
export interface StudentCourse {
  studentCourseId: number;
  course: { titleSv?: string; titleEn?: string; courseCode?: string };
}

type Key = string | number;

interface Row {
  key: Key;
  title?: string;
  code?: string;
}

interface Looks {
  itemBackgroundColor?: string;
  itemHiddenColor?: string;
  itemButtonColor?: string;
}

interface Props<RowKey extends Key> extends Looks {
  /** Keys of the favourites; the setters get whole new lists. */
  interesting: RowKey[];
  setInteresting?: (keys: RowKey[]) => void;
  hidden: RowKey[];
  setHidden?: (keys: RowKey[]) => void;
  header?: ReactElement;
  footer?: ReactElement;
}

type PortalCourses = Props<string> & { isOnBoarding: true; data: AntagningCourse[] };
type ProfileCourses = Props<number> & { isOnBoarding?: false; data: StudentCourse[] };

/** Courses to mark as favourites or to hide; never both at once. */
export function EditCoursesList(props: PortalCourses | ProfileCourses) {
  const { t, language } = useTranslation();
  const { header, footer, itemBackgroundColor = color.white, itemHiddenColor = 'rgba(180,180,180,0.3)' } = props;
  const { itemButtonColor = color.whiteShadeDark } = props;
  // Both kinds of keys are handled alike; the caller gets back the kind that it gave.
  const { interesting, hidden, setInteresting, setHidden } = props as unknown as Props<Key>;

  const rows: Row[] = props.isOnBoarding
    ? props.data
        // A table without rows leaves a course without a name.
        .filter(courseKey)
        .map((course) => ({ key: courseKey(course), title: course.courseName, code: course.courseCode }))
    : props.data.map(({ studentCourseId, course }) => ({
        key: studentCourseId,
        title: pickText(language, course.titleSv, course.titleEn),
        code: course.courseCode,
      }));

  const toggleInteresting = (key: Key) => {
    if (interesting.includes(key)) {
      setInteresting?.(interesting.filter((other) => other !== key));
      return;
    }
    if (interesting.length >= MOST_FAVOURITES) {
      showAlert(t('onboarding.favouritesAreFull'));
      return;
    }
    if (hidden.includes(key)) setHidden?.(hidden.filter((other) => other !== key));
    setInteresting?.([...interesting, key]);
  };

  const toggleHidden = (key: Key) => {
    if (hidden.includes(key)) {
      setHidden?.(hidden.filter((other) => other !== key));
      return;
    }
    if (interesting.includes(key)) setInteresting?.(interesting.filter((other) => other !== key));
    setHidden?.([...hidden, key]);
  };

  return (
    <FlatList
      data={rows}
      // Two universities may list the same code.
      keyExtractor={({ key }, index) => `${index} ${key}`}
      extraData={[interesting, hidden]}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: { key, title, code } }) => (
        <EditCourseRow
          title={title}
          code={code}
          isInteresting={interesting.includes(key)}
          isHidden={hidden.includes(key)}
          onInteresting={() => setInteresting && toggleInteresting(key)}
          onHide={() => setHidden && toggleHidden(key)}
          backgroundColor={hidden.includes(key) ? itemHiddenColor : itemBackgroundColor}
          buttonColor={itemButtonColor}
        />
      )}
    />
  );
}

const Gap = () => <View style={{ height: 10 }} />;
