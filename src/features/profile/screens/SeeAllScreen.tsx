/*
 * Lists the students of a course if the route has a `courseId`, and otherwise those of a
 * university, each through a request of its own.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { UserActions } from '../actions';
import { StudentPages } from '../components/StudentPages';

/** The service knows no other for these lists. */
const PAGE_SIZE = 10;

/** The students of a course or of a university. */
export function SeeAllScreen({ route }: ScreenProps<'SeeAll'>) {
  // Ids may be text here, hence Number() below. A `courseId` wins if both are given.
  const { courseId, universityId } = route.params;
  return courseId ? (
    <CourseStudents courseId={Number(courseId)} />
  ) : (
    <UniversityStudents universityId={Number(universityId)} />
  );
}

function CourseStudents({ courseId }: { courseId: number }) {
  // No size goes with the request; only StudentPages is told it.
  const pages = usePages(UserActions.onGetAllStudentInCourseRequest, { courseId });
  return <StudentPages pages={pages} pageSize={PAGE_SIZE} idOf={({ id }) => id} />;
}

function UniversityStudents({ universityId }: { universityId: number }) {
  const pages = usePages(UserActions.onGetAllStudentInInstitutionRequest, { universityId });
  return <StudentPages pages={pages} pageSize={PAGE_SIZE} idOf={({ id }) => id} />;
}
