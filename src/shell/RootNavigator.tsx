import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { enableScreens } from 'react-native-screens';
import { useAppSelector } from '#/core/hooks';
import { navigationRef } from '#/core/navigation/navigationRef';
import { returningRouter } from '#/core/navigation/stackRouter';
import { getNextOnboardingStep } from '#/features/auth/onboardingSteps';
import { NotificationHandler } from '#/features/notifications/components/NotificationHandler';
import { initialLink, onLink } from '#/platform/pages/links';
import { onBack } from '#/platform/window/backKey';
import { openDeepLink, openWaitingLink } from './deepLinks';
import { type ScreenName, screens } from './screensIndex';
import { ChatStackNavigator, SettingsStackNavigator } from './stackNavigators';
import { MainTabNavigator } from './tabs/MainTabNavigator';
import { useSplash } from './useSplash';

// In a browser the keyboard would otherwise go on through the tabs behind the one in front.
enableScreens();

const Stack = createStackNavigator();

const ONBOARDING_SCREENS: ScreenName[] = [
  'Welcome',
  'GetMagicLink',
  'UseMagicLink',
  'LoginMagicLink',
  'Login',
  'Signup',
  'Verify',
  'Verify2',
  'HandleCourses',
  'VerifyExam',
  'SelectHobbies',
  'SelectZelClubs',
  'BuddyRecommendations',
  'BrowserScreen',
  'UpdateAppScreen',
];

/** Without it a long list makes its screen longer, and what stands below the list leaves the window. */
const FULL_HEIGHT = { flex: 1 };

async function openFirstLink() {
  const link = await initialLink();
  if (link) openDeepLink(link, true);
}

/** The navigation library hears the system's way back on phones only. */
function closeTopScreen() {
  const canClose = navigationRef.isReady() && navigationRef.canGoBack();
  if (canClose) navigationRef.goBack();
  return canClose;
}

export function RootNavigator() {
  useSplash();
  useEffect(() => onBack(closeTopScreen), []);
  useEffect(() => onLink(openDeepLink), []);
  const isOnboarded = useAppSelector(
    ({ authentication, user }) => getNextOnboardingStep(authentication, user.current) === null,
  );
  useEffect(() => {
    if (isOnboarded) void openWaitingLink();
  }, [isOnboarded]);

  return (
    <NavigationContainer ref={navigationRef} onReady={openFirstLink} documentTitle={{ formatter: () => 'Zeltora' }}>
      {isOnboarded ? <MainStack /> : <OnboardingStack />}
    </NavigationContainer>
  );
}

function MainStack() {
  return (
    <>
      <Stack.Navigator
        initialRouteName="App"
        screenOptions={{ headerShown: false, cardStyle: FULL_HEIGHT }}
        UNSTABLE_router={returningRouter}
      >
        <Stack.Screen name="App" component={MainTabNavigator} />
        <Stack.Screen name="ChatGroups" component={ChatStackNavigator} />
        <Stack.Screen name="Settings" component={SettingsStackNavigator} />
        <Stack.Screen name="Error" component={screens.Error} />
      </Stack.Navigator>
      <NotificationHandler />
    </>
  );
}

function OnboardingStack() {
  return (
    <Stack.Navigator
      initialRouteName="Welcome"
      screenOptions={{ headerShown: false, gestureEnabled: false, cardStyle: FULL_HEIGHT }}
      UNSTABLE_router={returningRouter}
    >
      {ONBOARDING_SCREENS.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Stack.Navigator>
  );
}
