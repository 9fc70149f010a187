import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { emitter } from '#/core/emitter';
import { navigationRef } from '#/core/navigation/navigationRef';
import { AddInspirationScreen } from '#/features/auth/screens/AddInspirationScreen';
import { SelectZelClubsScreen } from '#/features/auth/screens/SelectZelClubsScreen';
import { hideSplash } from '#/platform/splash';
import { GalleryScreen } from './GalleryScreen';

const Stack = createStackNavigator();

/** Most of what can be pressed here leads out of the kit. */
const sayWhereTo = ({ payload }: Readonly<{ payload?: object }>) =>
  emitter.emit('dropdownAlert', { action: 'show', title: 'Opens', message: JSON.stringify(payload) });

/** Stands in place of the app, since parts of the kit ask for a screen around them. */
export default function Gallery() {
  useEffect(() => {
    hideSplash();
  }, []);
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ formatter: () => 'Kit' }} onUnhandledAction={sayWhereTo}>
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
        <Stack.Screen name="Gallery" component={GalleryScreen} />
        <Stack.Screen name="SelectZelClubs" component={SelectZelClubsScreen} />
        <Stack.Screen name="AddInspiration" component={AddInspirationScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
