/*
 * Joins four stacks as tabs under the custom bar. Their order matters, since MyTabNavigator finds
 * a route by the index of its own tab table. The tab headers are off because the stacks draw their
 * own.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  FeedStackNavigator,
  NotificationsStackNavigator,
  ProfileStackNavigator,
  ZelClubStackNavigator,
} from '../stackNavigators';
import { MyTabNavigator } from './MyTabNavigator';

const Tab = createBottomTabNavigator();

export function MainTabNavigator() {
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <MyTabNavigator {...props} />}
    >
      <Tab.Screen name="FeedTab" component={FeedStackNavigator} />
      <Tab.Screen name="ZelClubsTab" component={ZelClubStackNavigator} />
      <Tab.Screen name="NotificationsTab" component={NotificationsStackNavigator} />
      <Tab.Screen name="ProfileTab" component={ProfileStackNavigator} />
    </Tab.Navigator>
  );
}
