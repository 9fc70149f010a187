/*
 * Tests that an unsaved choice in the courses editor survives when the courses change underneath
 * it. The service answers when a test tells it to, and a stack navigator can put another page over
 * the editor, so a test sets the exact order of saving, leaving and answering. `showAgain`
 * prepares both and leaves one unsaved change behind.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import { drawPage, find } from '#/core/testing/drawPage';
import { updateCourses } from '#/features/auth/verification/updateCourses';
import { slowService } from '#/shell/testing/slowService';
import { UserActions } from '../../actions';
import { EditCoursesView } from './EditCoursesView';

const Steps = createStackNavigator();
/**
 * Lets a test push a page and go back from outside the drawn tree.
 */
const steps = createNavigationContainerRef();

/** Each update gives the courses new ids, and opens them to everybody. */
const record = (firstId: number, ...visible: boolean[]) => ({
  id: 1,
  studentId: 1,
  studentCourses: visible.map((isVisible, place) => ({
    studentCourseId: firstId + place,
    visible: isVisible,
    course: { id: place, titleSv: `Kurs ${place}` },
  })),
});

/**
 * The async `act` lets the updates that follow a press settle before the next step.
 */
const press = (label: string) => act(async () => find(`[aria-label="${label}"]`).click());
const openOther = () => act(async () => steps.dispatch(StackActions.push('Other')));

/** The editor of a student who hides the first of two courses, where it was just shown again. */
async function showAgain() {
  const service = slowService();
  // Gives course 1 as hidden and course 2 as visible. The cast is needed because the record has
  // just a few fields of a real user.
  service.store.dispatch(UserActions.onGetCurrentUserSuccess(record(1, false, true) as never));
  await drawPage(
    <Provider store={service.store}>
      <NavigationContainer ref={steps}>
        <Steps.Navigator>
          <Steps.Screen name="Editor">{() => <EditCoursesView paddingBottom={0} />}</Steps.Screen>
          <Steps.Screen name="Other">{() => null}</Steps.Screen>
        </Steps.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Shows the first course again in the editor, without saving it.
  await press('Dold');
  return service;
}

test('a course that is shown again, though not saved, stays so through an update', async () => {
  const { call } = await showAgain();
  await openOther();
  // The promise is wrapped in a list because `act` would otherwise wait for it, and it cannot
  // settle before the two calls below are answered.
  const [update] = await act(async () => [updateCourses({ antagningInstitutions: [] })]);
  // The ids 1 and 2 become 3 and 4, and both courses are visible.
  await act(() => call('/api/student/courses').answer(record(3, true, true)));
  await act(() => call('updateStudentCourses').answer(''));
  await act(() => update);
  await act(async () => steps.goBack());

  await press('Spara');
  // The refresh reports the first course as hidden again, so the student's choice has to win over
  // it.
  await act(() => call('/api/student/current').answer(record(3, false, true)));
  // The choice was made under id 1 and must be sent under the new id 3.
  expect(call('updateStudentCourses').body).toEqual([{ studentCourseId: 3, important: false, visible: true }]);
});

test('who opens another page while the courses are saved keeps what another phone has hidden', async () => {
  const { call } = await showAgain();
  await press('Spara');
  await openOther();
  // The answer arrives while the other page is on top, and has the second course hidden too.
  await act(() => call('/api/student/current').answer(record(1, false, false)));
  // Course 1 keeps the student's choice, while course 2 follows the refresh and not the visible
  // state the editor started with.
  expect(call('updateStudentCourses').body).toEqual([
    { studentCourseId: 1, important: false, visible: true },
    { studentCourseId: 2, important: false, visible: false },
  ]);
});
