import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { showAlert } from '#/platform/window/alert';
import { closeScreen } from './closeScreen';
import { getCurrentRoute, navigationRef, push } from './navigationRef';
import { useAppNavigation } from './routes';
import { returningRouter } from './stackRouter';
import { useLeadOn, useLeave } from './useLeave';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const Stack = createStackNavigator();
const NOTHING = { isBusy: false, isChanged: false };
let open = NOTHING;
let leave: ReturnType<typeof useLeave>;
let closeForm: () => void;
let leadOn: ReturnType<typeof useLeadOn>;
let redraw = () => {};

function Form() {
  leave = useLeave(open);
  leadOn = useLeadOn();
  const navigation = useAppNavigation();
  closeForm = () => closeScreen(navigation);
  // What else on the page holds back is not to ask again.
  useLeave({ isChanged: open.isChanged });
  return null;
}

async function draw(now: Partial<typeof open>) {
  open = { ...NOTHING, ...now };
  await act(async () => redraw());
}

const back = () => act(async () => navigationRef.goBack());
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const asked = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
const close = () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
const shown = () => getCurrentRoute()?.name;

const NO_ANSWER = 'Det har inte kommit något svar än';
const DISCARD = 'Vill du stänga utan att spara?';

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  const page = () => (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={returningRouter}>
        <Stack.Screen name="Feed">{() => null}</Stack.Screen>
        <Stack.Screen name="Profile">{() => null}</Stack.Screen>
        <Stack.Screen name="EditProfile">{() => <Form />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  await drawPage(page());
  redraw = () => navigationRef.setParams({ drawn: Math.random() } as never);
  await act(async () => push('Profile'));
  await act(async () => push('EditProfile'));
});

test('what is changed is asked about once, whoever removes the page, and what is settled not at all', async () => {
  await draw({ isChanged: true });
  await back();
  expect([asked(), shown()]).toEqual([[DISCARD], 'EditProfile']);
  await close();
  expect(shown()).toBe('Profile');

  await act(async () => push('EditProfile'));
  await act(async () => push('Profile'));
  // A push has opened another page over it before it was saved. Closing twice closes nothing more, with a word in the log.
  jest.spyOn(console, 'error').mockImplementation();
  await act(async () => closeForm());
  await act(async () => closeForm());
  expect(asked()).toEqual([DISCARD]);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Feed', 'Profile', 'Profile']);
});

test('what lies over a page that was let go is not asked about again', async () => {
  await draw({ isChanged: true });
  const closeModal = jest.fn();
  const stop = navigationRef.addListener('state', () => leave(closeModal));
  await back();
  await close();
  stop();
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(asked()).toEqual([DISCARD]);
});

test('what was changed may be on its way under the question, or saved', async () => {
  await draw({ isChanged: true });
  await back();
  expect(asked()).toEqual([DISCARD]);
  await draw({ isBusy: true, isChanged: true });
  await close();
  expect(shown()).toBe('EditProfile');
  await wait(10_000);
  expect(asked()).toEqual([DISCARD, NO_ANSWER]);

  await draw({ isChanged: true });
  await back();
  await act(async () => closeForm());
  await close();
  expect(shown()).toBe('Profile');
});

test('who leaves under a sending is asked after ten seconds of it, and let go', async () => {
  await draw({ isBusy: true, isChanged: true });
  await wait(4000);
  await back();
  await back();
  await wait(5900);
  expect(asked()).toEqual([]);
  await wait(100);
  expect([asked(), shown()]).toEqual([[NO_ANSWER], 'EditProfile']);
  await close();
  expect(shown()).toBe('Profile');
});

test('who has asked to leave is let out by the answer, and who looks at another page is led on after that', async () => {
  await draw({ isBusy: true, isChanged: true });
  await back();
  expect(shown()).toBe('EditProfile');
  await act(async () => leadOn(() => push('Feed')));
  expect([asked(), shown()]).toEqual([[], 'Profile']);

  await act(async () => push('EditProfile'));
  await draw({ isBusy: true });
  await act(async () => push('Profile'));
  await act(async () => leadOn(() => push('Feed')));
  expect(shown()).toBe('Profile');
  await back();
  expect(shown()).toBe('Feed');
});

test('an answer takes the question, and what it would have closed stays open', async () => {
  await draw({ isBusy: true });
  await back();
  await draw({});
  await wait(20_000);
  expect(asked()).toEqual([]);

  await draw({ isBusy: true });
  await wait(10_000);
  const closeModal = jest.fn();
  act(() => leave(closeModal));
  await wait(0);
  expect(asked()).toEqual([NO_ANSWER]);
  await draw({ isChanged: true });
  await close();
  expect(closeModal).not.toHaveBeenCalled();
  expect(shown()).toBe('EditProfile');
});
