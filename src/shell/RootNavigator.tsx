import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { enableScreens } from 'react-native-screens';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { navigationRef } from '#/core/navigation/navigationRef';
import { returningRouter } from '#/core/navigation/stackRouter';
import { getNextOnboardingStep } from '#/features/auth/onboardingSteps';
import { NotificationHandler } from '#/features/chat/components/NotificationHandler';
import { UserActions } from '#/features/profile/actions';
import { initialLink, onLink } from '#/platform/links';
import { hideSplash } from '#/platform/splash';
import { openDeepLink } from './deepLinks';
import { type ScreenName, screens } from './screensIndex';
import { ChatStackNavigator, SettingsStackNavigator } from './stackNavigators';
import { MainTabNavigator } from './tabs/MainTabNavigator';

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

const SPLASH_LIMIT = 10_000;

/** The boot picture stays until it is known whether this student still has steps to take, but never for long. */
function useSplash() {
  const dispatch = useAppDispatch();
  const studentId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const [askedAbout] = useState(studentId);
  const isKnown = useAppSelector(({ authentication: { instance }, user: { current } }) => {
    if (!instance?.authToken) return true;
    const knowsExam = instance.hasSetExpectedExam === true || Boolean(current.expectedExam);
    return knowsExam && (typeof instance.hasSetHobbies === 'boolean' || Boolean(current.studentHobbies));
  });
  // Nothing is heard any more of a student who was signed out meanwhile.
  const isSettled = isKnown || studentId !== askedAbout;

  useEffect(() => {
    if (isSettled) {
      hideSplash();
      return;
    }
    const limit = setTimeout(hideSplash, SPLASH_LIMIT);
    dispatch(UserActions.onGetCurrentUserRequest({}, hideSplash));
    return () => clearTimeout(limit);
  }, [isSettled, dispatch]);
}

async function openFirstLink() {
  const link = await initialLink();
  if (link) openDeepLink(link);
}

export function RootNavigator() {
  useSplash();
  useEffect(() => onLink(openDeepLink), []);
  const isOnboarded = useAppSelector(
    ({ authentication, user }) => getNextOnboardingStep(authentication, user.current) === null,
  );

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
