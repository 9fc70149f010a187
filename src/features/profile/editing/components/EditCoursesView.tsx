import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useStayUntilSaved } from '#/core/navigation/useStayUntilSaved';
import { useSend } from '#/core/useSend';
import { EditCoursesList } from '#/features/auth/components/EditCoursesList';
import { CourseActions } from '#/features/education/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { UpdateCoursesButton } from '../../components/UpdateCoursesButton';
import { type CourseMarks, groupCourses, isChanged, marksOf, toCoursesRequest } from '../courseChanges';
import { SaveBar } from './SaveBar';

/** Which courses the student wants to be known for, and which nobody else sees. */
export function EditCoursesView({ paddingBottom }: { paddingBottom: number }) {
  const { t } = useTranslation();
  const courses = useAppSelector((state) => state.user.current.studentCourses) ?? [];
  const [save, saving] = useSend(CourseActions.onUpdateStudentCoursesRequest);
  /** The marks as they will be. Nothing as long as all are as they were, so that new courses bring their own. */
  const [edited, setEdited] = useState<CourseMarks | null>(null);
  const leave = useStayUntilSaved(saving, edited !== null);
  const { important, others, hidden } = groupCourses(courses);
  const stored = marksOf(courses);
  const marks = edited ?? stored;
  const mark = (change: Partial<CourseMarks>) =>
    setEdited((before) => {
      const next = { ...(before ?? stored), ...change };
      return isChanged(next, stored) ? next : null;
    });

  const submit = () =>
    save(
      { courses: toCoursesRequest(marks, stored), isOnBoarding: false, isMultipleEdit: true },
      {
        onDone: leave,
        onFailed: () => showAlert(t('userProfile.zelCourses.editCoursesView.errorMessage')),
      },
    );

  return (
    <View style={styles.page}>
      <View style={styles.list}>
        <EditCoursesList
          data={[...important, ...others, ...hidden].map(({ studentCourseId, course = {} }) => ({
            studentCourseId,
            course,
          }))}
          interesting={marks.important}
          setInteresting={(ids) => mark({ important: ids })}
          hidden={marks.hidden}
          setHidden={(ids) => mark({ hidden: ids })}
          header={
            <View style={styles.header}>
              <CustomText accessibilityRole="header" bold size="large">
                {t('userProfile.zelCourses.editCoursesView.title')}
              </CustomText>
              <UpdateCoursesButton />
            </View>
          }
          footer={<View style={{ height: paddingBottom + 10 }} />}
        />
      </View>
      {edited && (
        <SaveBar paddingBottom={paddingBottom} loading={saving} onCancel={() => setEdited(null)} onSubmit={submit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, paddingHorizontal: constant.SCREEN_PADDING },
  header: { gap: 10, paddingVertical: 10 },
});
