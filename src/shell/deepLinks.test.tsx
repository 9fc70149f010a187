import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState, usePreventRemove } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { navigationRef, push } from '#/core/navigation/navigationRef';
import { returningRouter } from '#/core/navigation/stackRouter';
import { drawPage } from '#/core/testing/drawPage';
import { openDeepLink, targetOfLink } from './deepLinks';

test.each([
  [
    'zeltora://Company/17',
    {
      root: 'App',
      params: {
        screen: 'FeedTab',
        params: { screen: 'Company', params: { companyId: '17' }, initial: false },
      },
    },
  ],
  ['zeltora://Chat/5', { root: 'ChatGroups', params: { screen: 'Chat', params: { chatGroupId: '5' } } }],
  [
    'zeltora://UseMagicLink/login/%C3%A5sa%40uni.se/a%2Fb',
    { root: 'UseMagicLink', params: { useMethod: 'login', email: 'åsa@uni.se', inputToken: 'a/b' } },
  ],
  ['zeltora://', null],
  ['zeltora://no/such/path', { root: 'Error' }],
  ['zeltora://ZelClub/..%2F..%2Fapi', { root: 'Error' }],
  ['zeltora://Chat/%E0%A4%A', { root: 'Error' }],
  ['https://elsewhere.example/Chat/5', null],
])('%s', (link, target) => {
  expect(targetOfLink(link)).toEqual(target);
});

describe('while the app runs', () => {
  const Main = createStackNavigator();
  const Tabs = createBottomTabNavigator();
  const Stack = createStackNavigator();
  const Nothing = () => null;
  const ask = jest.fn();

  function Form() {
    usePreventRemove(true, ask);
    return null;
  }
  const stack = (first: string) => () => (
    <Stack.Navigator initialRouteName={first} UNSTABLE_router={returningRouter}>
      {[first, 'Chat', 'Company'].map((name) => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
      <Stack.Screen name="EditProfile" component={Form} />
    </Stack.Navigator>
  );
  const [FeedStack, ProfileStack, ChatStack] = ['Feed', 'RootProfile', 'ChatGroups'].map(stack);
  const App = () => (
    <Tabs.Navigator>
      <Tabs.Screen name="FeedTab" component={FeedStack} />
      <Tabs.Screen name="ProfileTab" component={ProfileStack} />
    </Tabs.Navigator>
  );

  /** The screens of the stack in front. */
  function front() {
    let state = navigationRef.getRootState() as NavigationState | undefined;
    for (let inner = state; inner; inner = inner.routes[inner.index].state as NavigationState | undefined)
      state = inner;
    return state?.routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));
  }
  const open = (...links: string[]) => {
    for (const link of links) act(() => openDeepLink(`zeltora://${link}`));
  };

  beforeEach(async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    await drawPage(
      <NavigationContainer ref={navigationRef}>
        <Main.Navigator UNSTABLE_router={returningRouter}>
          <Main.Screen name="App" component={App} />
          <Main.Screen name="ChatGroups" component={ChatStack} />
          <Main.Screen name="Error" component={Nothing} />
        </Main.Navigator>
      </NavigationContainer>,
    );
  });

  test('a link opens on top of what is there, also of the same page, but not of the same chat', () => {
    open('Company/17', 'Company/17');
    expect(front()).toEqual(['Feed', 'Company 17', 'Company 17']);
    open('Chat/5', 'Chat/7', 'Chat/7');
    expect(front()).toEqual(['Chat 5', expect.stringMatching(/^Chat 7/)]);
  });

  test('a link that leads nowhere stands in the way of no other', () => {
    open('no/such/page', 'Company/17');
    expect(front()).toEqual(['Feed', 'Company 17']);
  });

  test('a form asks before a link to the first screen of its tab closes it, and no other link does', () => {
    open('RootProfile');
    act(() => push('EditProfile'));
    open('Chat/5', 'Feed');
    expect(ask).not.toHaveBeenCalled();
    expect(front()).toEqual(['Feed']);
    open('RootProfile');
    expect(ask).toHaveBeenCalled();
    expect(front()).toEqual(['RootProfile', 'EditProfile']);
  });
});
