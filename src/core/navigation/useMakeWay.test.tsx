import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, useState } from 'react';
import { drawPage } from '../testing/drawPage';
import { navigationRef, push } from './navigationRef';
import { useMakeWay, watchFront } from './useMakeWay';

const Stack = createStackNavigator();
const Nothing = () => null;

test('a form is told to make way once for each page that comes in front, and not while its own page loads', async () => {
  const close = jest.fn();
  let open = () => {};
  function Form() {
    const [isOpen, setOpen] = useState(false);
    open = () => setOpen(true);
    useMakeWay(isOpen, close);
    return null;
  }
  await drawPage(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="ZelClub" component={Form} />
        <Stack.Screen name="SingleZelEvent" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const isStillHere = watchFront();
  await act(async () => navigationRef.setParams({ name: 'Loading' } as never));
  expect(isStillHere()).toBe(true);
  await act(async () => open());
  expect(isStillHere()).toBe(false);
  await act(async () => navigationRef.setParams({ name: 'Loaded' } as never));
  expect(close).toHaveBeenCalledTimes(0);
  await act(async () => push('SingleZelEvent', { zelEventId: 8 }));
  // Who keeps the form is left alone while that page loads.
  await act(async () => navigationRef.setParams({ name: 'Loaded' } as never));
  expect(close).toHaveBeenCalledTimes(1);
  // Another page of the same kind takes its place.
  await act(async () => navigationRef.setParams({ zelEventId: 9 } as never));
  expect(close).toHaveBeenCalledTimes(2);
});
