import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { screens } from '../screensIndex';
import {
  FeedStackNavigator,
  NotificationsStackNavigator,
  ProfileStackNavigator,
  ZelClubStackNavigator,
} from '../stackNavigators';
import { MyTabNavigator } from './MyTabNavigator';

const Tab = createBottomTabNavigator();

const PREPARE_AFTER = 1000;

export function MainTabNavigator() {
  // The other tabs open at once when their code is there; the feed comes first.
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const name of ['ZelClubTab', 'Notifications', 'RootProfile'] as const) void screens[name].prepare?.();
    }, PREPARE_AFTER);
    return () => clearTimeout(timer);
  }, []);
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
