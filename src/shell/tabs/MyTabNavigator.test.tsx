/*
 * Checks when an open post form gives way to navigation. The real bar runs in a real navigator
 * with empty screens; the test opens the form, then changes the front route's parameters twice,
 * first in a way that must leave the form open and then in one that must close it. Two tabs are
 * enough, as no tab is pressed.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act } from 'react';
import { Provider } from 'react-redux';
import { navigationRef } from '#/core/navigation/navigationRef';
import { drawPage, find } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import { slowService } from '../testing/slowService';
import { MyTabNavigator } from './MyTabNavigator';

jest.mock('#/components/containers/CustomModal', () => ({
  CustomModal: ({ visible }: { visible: boolean }) => visible && 'Half a post',
}));

const Tab = createBottomTabNavigator();
const Nothing = () => null;

test('the form for a post makes way for what a link or a push opens', async () => {
  const { store } = slowService();
  // The button is found by its English label below.
  setLanguage('en');
  await drawPage(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Tab.Navigator tabBar={(props) => <MyTabNavigator {...props} />}>
          <Tab.Screen name="FeedTab" component={Nothing} />
          <Tab.Screen name="ZelClubsTab" component={Nothing} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => find('[aria-label="Write a post"]').click());
  // The screen beneath may still be loading.
  await act(async () => navigationRef.setParams({ name: 'Loaded' } as never));
  expect(document.body.textContent).toContain('Half a post');
  // Another page of the same kind takes the place of the one in front.
  await act(async () => navigationRef.setParams({ zelEventId: 8 } as never));
  expect(document.body.textContent).not.toContain('Half a post');
});
