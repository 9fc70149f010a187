import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, createRef } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef, push } from '#/core/navigation/navigationRef';
import { drawPage } from '#/core/testing/drawPage';
import { Sheet } from './Sheet';
import type { SlideUpHandle } from './SlideUpHandle';

const Stack = createStackNavigator();
const insets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test('a sheet that an answer opens does not come over the page that the student has gone on to', async () => {
  const sheet = createRef<SlideUpHandle>();
  await drawPage(
    <SafeAreaProvider initialMetrics={insets}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="ProductOffer">
            {() => (
              <Sheet slideUpRef={sheet}>
                <Text>How many?</Text>
              </Sheet>
            )}
          </Stack.Screen>
          <Stack.Screen name="Cart">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await act(async () => push('Cart' as never));
  await act(async () => sheet.current?.show());
  expect(document.body.textContent).not.toContain('How many?');
  await act(async () => navigationRef.goBack());
  await act(async () => sheet.current?.show());
  expect(document.body.textContent).toContain('How many?');
});
