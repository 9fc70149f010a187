import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { getCurrentRoute, navigationRef } from '#/core/navigation/navigationRef';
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
        params: { screen: 'Company', params: { companyId: '17' }, initial: false, merge: false },
      },
    },
  ],
  ['zeltora://Chat/5', { root: 'ChatGroups', params: { screen: 'Chat', params: { chatGroupId: '5' }, merge: false } }],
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

test('a link into another chat leads there from within the chats', async () => {
  const Main = createStackNavigator();
  const Chats = createStackNavigator();
  const Nothing = () => null;
  const ChatStack = () => (
    <Chats.Navigator UNSTABLE_router={returningRouter}>
      <Chats.Screen name="ChatGroups" component={Nothing} />
      <Chats.Screen name="Chat" component={Nothing} />
    </Chats.Navigator>
  );
  jest.spyOn(console, 'warn').mockImplementation();
  await drawPage(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator UNSTABLE_router={returningRouter}>
        <Main.Screen name="App" component={Nothing} />
        <Main.Screen name="ChatGroups" component={ChatStack} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate('ChatGroups', { screen: 'Chat', params: { chatGroupId: 5, name: 'Five' } }));
  act(() => openDeepLink('zeltora://Chat/7'));
  expect(getCurrentRoute()).toMatchObject({ name: 'Chat', params: { chatGroupId: '7' } });
  expect(getCurrentRoute()?.params).not.toHaveProperty('name');
});
