import type { Middleware } from '@reduxjs/toolkit';
import { act } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestAction } from '#/core/requests/actions';
import { USER } from '#/core/requests/actionTypes';
import { RequestError } from '#/core/requests/RequestError';
import { createStore, getState, type Reducers, setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { userReducer } from '#/features/profile/userSlice';
import { authenticationReducer } from '../../authenticationSlice';
import { pushNextStep } from '../../pushNextStep';
import { Verify2Screen } from './Verify2Screen';

let onFetchedHTML: (html: string) => void;

jest.mock('../components/AntagningVerificationSlideUp', () => ({
  AntagningVerificationSlideUp: (props: { onFetchedHTML: typeof onFetchedHTML }) => {
    onFetchedHTML = props.onFetchedHTML;
    return null;
  },
}));
jest.mock('expo-status-bar', () => ({ StatusBar: () => null }));
jest.mock('#/core/navigation/useBackKey', () => ({ useBackKey: () => {} }));
jest.mock('#/core/navigation/useLeave', () => ({ useLeadOn: () => (open: () => void) => open() }));
jest.mock('../../pushNextStep', () => ({ pushNextStep: jest.fn() }));

const COURSES = `<div class="credential-wrapper"><h2>KTH</h2><table class="table-desktop"><tbody>
  <tr><td scope="row">Algebra</td><td>A1</td></tr></tbody></table></div>`;
const baseInfo = { expectedExam: 'VT2028', program: 'Juridik', institutionId: 7, zelProgramId: 27 };

let syncs: RequestAction[] = [];
const keepSyncs: Middleware = () => (next) => (action) => {
  if ((action as RequestAction).type === USER.SYNC_COURSES_REQUEST) syncs.push(action as RequestAction);
  return next(action);
};

async function openStep(hasSetHobbies: boolean) {
  syncs = [];
  jest.mocked(pushNextStep).mockClear();
  const reducers = { authentication: authenticationReducer, user: userReducer } as unknown as Reducers;
  const start = authenticationReducer(undefined, { type: 'start' });
  const store = createStore(reducers, keepSyncs, {
    authentication: { ...start, baseInfo, instance: { authToken: 'token', hasSetHobbies } },
  });
  setAppStore(store);
  const insets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
  await drawPage(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={insets}>
        <Verify2Screen {...({} as ScreenProps<'Verify2'>)} />
      </SafeAreaProvider>
    </Provider>,
  );
}

test('a new student goes through the courses before they are sent', async () => {
  await openStep(false);
  await act(async () => onFetchedHTML(COURSES));
  expect(syncs).toEqual([]);
  expect(getState().authentication.handleCourses).toHaveLength(1);
  expect(pushNextStep).toHaveBeenCalledTimes(1);
});

test.each([
  ['courses of a student who skips that step', true, COURSES, 1],
  ['a page without courses', false, '', 0],
])('%s: sent at once, and only an answer verifies', async (_, hasSetHobbies, html, institutions) => {
  await openStep(hasSetHobbies);
  await act(async () => onFetchedHTML(html));
  expect(syncs[0].params).toMatchObject(baseInfo);
  expect(syncs[0].params).toHaveProperty('antagningInstitutions.length', institutions);

  await act(async () => syncs[0].cb?.(new RequestError('no connection')));
  expect(getState().authentication.instance?.verified).toBeFalsy();
  expect(pushNextStep).not.toHaveBeenCalled();

  await act(async () => onFetchedHTML(html));
  await act(async () => syncs[1].cb?.(null, {}));
  expect(getState().authentication.instance?.verified).toBe(true);
  expect(pushNextStep).toHaveBeenCalledTimes(1);
});
