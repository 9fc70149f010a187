import type { Middleware } from '@reduxjs/toolkit';
import { act, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestAction } from '#/core/requests/actions';
import { USER } from '#/core/requests/actionTypes';
import { createStore, type Reducers, setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { UpdateCoursesScreen } from './UpdateCoursesScreen';

let onFetchedHTML: (html: string) => void;

jest.mock('../components/AntagningVerificationSlideUp', () => ({
  AntagningVerificationSlideUp: (props: { onFetchedHTML: typeof onFetchedHTML }) => {
    onFetchedHTML = props.onFetchedHTML;
    return null;
  },
}));
jest.mock('#/components/containers/ScreenContainer', () => ({
  ScreenContainer: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('expo-status-bar', () => ({ StatusBar: () => null }));

test('closes after the courses were sent', async () => {
  let sync: RequestAction | undefined;
  const keepSync: Middleware = () => (next) => (action) => {
    if ((action as RequestAction).type === USER.SYNC_COURSES_REQUEST) sync = action as RequestAction;
    return next(action);
  };
  const reducers = { metadata: () => ({}), user: () => ({ current: {}, courseMarks: {} }) } as unknown as Reducers;
  const store = createStore(reducers, keepSync);
  setAppStore(store);
  const navigation = { dispatch: jest.fn() };
  const insets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
  await drawPage(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={insets}>
        <UpdateCoursesScreen {...({ navigation } as unknown as ScreenProps<'UpdateCourses'>)} />
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => onFetchedHTML(''));
  await act(async () => sync?.cb?.(null, {}));
  expect(sync).toBeDefined();
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
});
