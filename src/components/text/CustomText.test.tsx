/*
 * Draws a text with autoLink inside a real stack navigator, taps its links and checks where each
 * one leads. The page is drawn before each test and the target screens are empty, since only the
 * route's name and params matter.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { getCurrentRoute, navigationRef } from '#/core/navigation/navigationRef';
import { drawPage } from '#/core/testing/drawPage';
import { settings } from '#/platform/settings';
import { CustomText } from './CustomText';

const Stack = createStackNavigator();
const Nothing = () => null;
const openUrl = jest.fn();

/**
 * One user, one company, one page of the app's own host and one foreign address.
 */
const TEXT =
  'Hej @[Åsa Öberg](user:12) och @[Bolaget AB](company:3), se zeltora.test/ZelEvent/42 eller www.fest.se/a?b=1';

const Feed = () => (
  <CustomText autoLink openUrl={openUrl}>
    {TEXT}
  </CustomText>
);

// ownPage compares links with this host, so it must match the one in TEXT.
jest.replaceProperty(settings, 'webHost', 'https://zeltora.test');

beforeEach(() =>
  drawPage(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Feed" component={Feed} />
        {['Profile', 'Company', 'SingleZelEvent'].map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  ),
);

const links = () => [...document.querySelectorAll<HTMLElement>('[role="link"], a')];
/**
 * The label must match in full; if no link has it, nothing is tapped and the checks afterwards
 * fail.
 */
const tap = (text: string) =>
  act(async () =>
    links()
      .find((link) => link.textContent === text)
      ?.click(),
  );

// Ids from mentions are numbers, while the one from an address stays a string.
test.each([
  ['@Åsa Öberg', 'Profile', { userId: 12, name: 'Åsa Öberg' }],
  ['@Bolaget AB', 'Company', { companyId: 3, name: 'Bolaget AB' }],
  ['zeltora.test/ZelEvent/42', 'SingleZelEvent', { zelEventId: '42' }],
])('%s opens %s', async (text, name, params) => {
  await tap(text);
  expect(getCurrentRoute()).toMatchObject({ name, params });
});

test("other pages are the caller's to open, with the link as it was written", async () => {
  await tap('www.fest.se/a?b=1');
  expect(getCurrentRoute()?.name).toBe('Feed');
  expect(openUrl).toHaveBeenCalledWith('www.fest.se/a?b=1');
});
