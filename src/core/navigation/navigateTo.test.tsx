import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { closeScreen } from './closeScreen';
import { navigateToChatScreen, navigateToUser } from './navigateTo';
import { getCurrentRoute, navigate, navigationRef, push } from './navigationRef';
import { useAppNavigation } from './routes';
import { returningRouter } from './stackRouter';

const Main = createStackNavigator();
const Feed = createStackNavigator();
const Chats = createStackNavigator();
const Nothing = () => null;

let fromFeed: ReturnType<typeof useAppNavigation>;
function FeedScreen() {
  fromFeed = useAppNavigation();
  return null;
}
let fromProfile: ReturnType<typeof useAppNavigation>;
function ProfileScreen() {
  fromProfile = useAppNavigation();
  return null;
}

const FeedStack = () => (
  <Feed.Navigator UNSTABLE_router={returningRouter}>
    <Feed.Screen name="Feed" component={FeedScreen} />
    <Feed.Screen name="Profile" component={ProfileScreen} />
  </Feed.Navigator>
);

let fromChats: ReturnType<typeof useAppNavigation>;
function ChatGroupsScreen() {
  fromChats = useAppNavigation();
  return null;
}

const ChatStack = () => (
  <Chats.Navigator UNSTABLE_router={returningRouter}>
    <Chats.Screen name="ChatGroups" component={ChatGroupsScreen} />
    <Chats.Screen name="Chat" component={Nothing} />
    <Chats.Screen name="Profile" component={Nothing} />
  </Chats.Navigator>
);

/** The names of the screens in front, from the main stack inwards. */
function front() {
  const main = navigationRef.getRootState();
  const inner = main?.routes.at(-1);
  return [inner?.name, ...(inner?.state?.routes.map(({ name }) => name) ?? [])].join(' ');
}

beforeEach(() => {
  // The library warns of the chats' own stack, which has its first screen's name.
  jest.spyOn(console, 'warn').mockImplementation();
  return drawPage(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={returningRouter}>
        <Main.Screen name="App" component={FeedStack} />
        <Main.Screen name="ChatGroups" component={ChatStack} />
        <Main.Screen name="Error" component={Nothing} />
      </Main.Navigator>
    </NavigationContainer>,
  );
});

const open = (...steps: (() => void)[]) => {
  for (const step of steps) act(step);
};
const student = { id: 2, userType: 'STUDENT', fullName: 'Bo' };

test('a chat opens above the tabs, and what is opened from it stays among the chats', () => {
  open(() => navigateToChatScreen(5, null));
  expect(front()).toBe('ChatGroups Chat');
  open(
    () => navigateToChatScreen(6, 'Six'),
    () => navigateToUser(student),
  );
  expect(front()).toBe('ChatGroups Chat Profile');
  open(() => navigateToChatScreen(7));
  expect(front()).toBe('ChatGroups Chat Profile Chat');
  expect(getCurrentRoute()?.params).toMatchObject({ chatGroupId: 7, name: '' });
});

test('a chat opens from a profile that the list of chats led to', () => {
  open(
    () => push('ChatGroups'),
    () => navigateToUser(student),
    () => navigateToChatScreen(5, 'Five'),
  );
  expect(front()).toBe('ChatGroups ChatGroups Profile Chat');
});

test('`navigate` returns to the open screen, whatever lies over it, and lays the new parameters over its own', () => {
  open(
    () => navigateToUser(student),
    () => push('Error'),
    () => navigate('App'),
  );
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  expect(front()).toBe('App Feed Profile');
  open(
    () => push('Feed'),
    () => navigate('Profile', { userId: 3 }),
  );
  expect(front()).toBe('App Feed Profile');
  expect(getCurrentRoute()?.params).toMatchObject({ userId: 3, name: 'Bo' });
});

test('the arrow of the first screen of an inner stack closes the stack', () => {
  open(
    () => push('ChatGroups'),
    () => fromChats.goBack(),
  );
  expect(front()).toBe('App Feed');
});

test('a screen that an answer closes is closed though others cover it, and nothing is once it is gone', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  open(() => navigateToUser(student));
  const profile = fromProfile;
  const close = () => closeScreen(profile);
  open(
    () => navigateToUser({ ...student, id: 3 }),
    () => push('Error'),
    close,
    close,
  );
  expect(front()).toBe('Error');
  open(() => navigationRef.goBack());
  expect(front()).toBe('App Feed Profile');
  expect(getCurrentRoute()?.params).toMatchObject({ userId: 3 });
  // Where a stack has nothing to go back to, the one around it keeps what is in front.
  open(
    () => push('ChatGroups'),
    () => closeScreen(fromFeed),
  );
  expect(front()).toBe('ChatGroups ChatGroups');
  log.mockRestore();
});

test('only students and employers have a page', () => {
  open(() => navigateToUser({ id: 3, userType: 'ZEL_CLUB', fullName: 'Club' }));
  expect(front()).toBe('App Feed');
});

test('a screen opens once, however often it is asked for on the way', () => {
  const openStudent = (userId: number) => () => fromFeed.push('Profile', { userId, name: 'Bo' });
  open(openStudent(2), openStudent(2));
  expect(front()).toBe('App Feed Profile');
  open(openStudent(3));
  expect(front()).toBe('App Feed Profile Profile');
  open(
    () => navigateToUser({ ...student, id: 4 }),
    () => navigationRef.setParams({ name: 'Bosse' }),
    () => navigateToUser({ ...student, id: 4 }),
  );
  expect(front()).toBe('App Feed Profile Profile Profile');
});
