import { UserActions } from '#/features/profile/actions';
import { slowService } from '#/shell/testing/slowService';
import { finishCourseUpdate, updateCourses } from './updateCourses';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const course = (studentCourseId: number, id: number, marks: object = {}) => ({
  studentCourseId,
  course: { id, titleSv: `Kurs ${id}` },
  ...marks,
});
const record = (...studentCourses: object[]) => ({ id: 1, studentId: 1, studentCourses });

/** The update of a student who hides course 7, up to where its courses have come anew. */
async function begin() {
  const { store, call } = slowService();
  const { payload } = { payload: record(course(1, 7, { visible: false }), course(2, 8, { visible: true })) };
  store.dispatch(UserActions.onGetCurrentUserSuccess(payload as never));
  const update = updateCourses({ antagningInstitutions: [] });
  return { store, call, update, owed: () => store.getState().user.courseMarks };
}

const anew = record(course(3, 7, { visible: true }), course(4, 8, { visible: true }));

test('a hidden course is hidden again when the student is back, where the update was cut short', async () => {
  const { call, update, owed } = await begin();
  await call('courses').answer(anew);
  await call('updateStudentCourses').refuse(403);
  await update;
  expect(owed()).toMatchObject({ 'Kurs 7': 'hidden' });

  void finishCourseUpdate();
  await call('/api/student').answer(anew);
  expect(call('updateStudentCourses').body).toEqual([{ studentCourseId: 3, important: false, visible: false }]);
  await call('updateStudentCourses').answer('');
  expect(owed()).toEqual({});
});

test('who looks into another app during the update comes back to the same marks', async () => {
  const { call, update } = await begin();
  void finishCourseUpdate();
  await call('/api/student/current').answer(record(course(1, 7, { visible: false })));
  await call('/api/student/courses').answer(anew);
  expect(call('updateStudentCourses').body).toEqual([{ studentCourseId: 3, important: false, visible: false }]);
  await call('updateStudentCourses').answer('');
  await update;
});

test('nothing is owed where the service has refused the new courses', async () => {
  const { call, update, owed } = await begin();
  const failed = expect(update).rejects.toThrow();
  await call('courses').refuse(403);
  await failed;
  expect(owed()).toEqual({});
});

test('a course that is hidden before it was ever on the profile is hidden there at once', async () => {
  const { store, call } = slowService();
  store.dispatch(UserActions.onGetCurrentUserSuccess(record() as never));
  const courses = [{ courseCode: 'A1', courseName: 'Kurs 7', courseParts: [] }];
  const update = updateCourses({ antagningInstitutions: [{ courses }] }, { A1: 'hidden', 'Kurs 7': 'hidden' });
  await call('courses').answer(record(course(1, 7, { visible: true })));
  expect(call('updateStudentCourses').body).toEqual([{ studentCourseId: 1, important: false, visible: false }]);
  await call('updateStudentCourses').answer('');
  await update;
  expect(store.getState().user.current.studentCourses).toMatchObject([{ visible: false }]);
});
