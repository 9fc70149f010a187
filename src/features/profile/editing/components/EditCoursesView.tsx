import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useCloseScreen } from '#/core/navigation/useCloseScreen';
import { useLeave } from '#/core/navigation/useLeave';
import { useSend } from '#/core/useSend';
import { EditCoursesList } from '#/features/auth/components/EditCoursesList';
import { CourseActions } from '#/features/education/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { UpdateCoursesButton } from '../../components/UpdateCoursesButton';
import type { StudentCourseDTO } from '../../types';
import { type CourseMarks, groupCourses, isChanged, marksOf, toCoursesRequest, withChanges } from '../courseChanges';
import { SaveBar } from './SaveBar';

/** Which courses the student wants to be known for, and which nobody else sees. */
export function EditCoursesView({ paddingBottom }: { paddingBottom: number }) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const courses = useAppSelector((state) => state.user.current.studentCourses) ?? [];
  const [save, saving] = useSend(CourseActions.onUpdateStudentCoursesRequest);
  const [changes, setChanges] = useState<StudentCourseDTO[]>([]);
  const { important, others, hidden } = groupCourses(courses);
  const stored = marksOf(courses);
  const marks = marksOf(withChanges(courses, changes));
  const isEdited = isChanged(marks, stored);
  useLeave({ isBusy: saving, isChanged: isEdited });
  const mark = (change: Partial<CourseMarks>) =>
    setChanges((before) => toCoursesRequest({ ...marksOf(withChanges(courses, before)), ...change }, stored));

  const submit = () =>
    save(
      { courses: toCoursesRequest(marks, stored), isOnBoarding: false, isMultipleEdit: true },
      {
        onDone: close,
        onFailed: () => showAlert(t('userProfile.zelCourses.editCoursesView.errorMessage')),
      },
    );

  return (
    <View style={styles.page}>
      <LockedWhile isSaving={saving} style={styles.list}>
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
      </LockedWhile>
      {isEdited && (
        <SaveBar paddingBottom={paddingBottom} loading={saving} onUndo={() => setChanges([])} onSubmit={submit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, paddingHorizontal: constant.SCREEN_PADDING },
  header: { gap: 10, paddingVertical: 10 },
});
