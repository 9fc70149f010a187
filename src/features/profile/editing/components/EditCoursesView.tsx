import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import { useAppNavigation } from '#/core/navigation/routes';
import { useLeave } from '#/core/navigation/useLeave';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useEdited } from '#/core/useEdited';
import { useSend } from '#/core/useSend';
import { EditCoursesList } from '#/features/auth/components/EditCoursesList';
import { countFavourites, MOST_FAVOURITES, markOf, marksOf, toCoursesRequest } from '#/features/auth/courseMarks';
import { CourseActions } from '#/features/education/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { askForCurrent } from '../../actions';
import { UpdateCoursesButton } from '../../components/UpdateCoursesButton';
import { SaveBar } from './SaveBar';

/** Which courses the student wants to be known for, and which nobody else sees. */
export function EditCoursesView({ paddingBottom }: { paddingBottom: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const courses = useAppSelector((state) => state.user.current.studentCourses) ?? [];
  const shown = (['important', 'visible', 'hidden'] as const).flatMap((mark) =>
    courses.filter((entry) => markOf(entry) === mark).map(({ course = {} }) => course),
  );
  const [save, saving] = useSend(CourseActions.onUpdateStudentCoursesRequest);
  const stored = marksOf(courses);
  const onFailed = tellFailureAs(t('userProfile.zelCourses.editCoursesView.errorMessage'));
  const { edited, edit, submit, isAsking, isChanged } = useEdited({
    stored,
    // An update of the courses leaves them without marks for a moment.
    isBehind: !useIsFocused(),
    refresh: askForCurrent,
    onFailed,
    onSubmit: (marks) => {
      // Other phones may have favourites of their own.
      if (countFavourites(marks, shown) > MOST_FAVOURITES) return showAlert(t('onboarding.favouritesAreFull'));
      save(
        { courses: toCoursesRequest(courses, marks), isOnBoarding: false, isMultipleEdit: true },
        { onDone: () => closeScreen(navigation), onFailed },
      );
    },
  });
  const isSaving = saving || isAsking;
  useLeave({ isBusy: isSaving, isChanged });

  return (
    <View style={styles.page}>
      <LockedWhile isSaving={isSaving} style={styles.list}>
        <EditCoursesList
          data={shown}
          marks={edited}
          setMarks={edit}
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
      {isChanged && (
        <SaveBar paddingBottom={paddingBottom} loading={isSaving} onUndo={() => edit(stored)} onSubmit={submit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, paddingHorizontal: constant.SCREEN_PADDING },
  header: { gap: 10, paddingVertical: 10 },
});
