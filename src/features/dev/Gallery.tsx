import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { hideSplash } from '#/platform/splash';
import { GalleryScreen } from './GalleryScreen';

const Stack = createStackNavigator();

/** Stands in place of the app, since parts of the kit ask for a screen around them. */
export default function Gallery() {
  useEffect(() => {
    hideSplash();
  }, []);
  return (
    <NavigationContainer documentTitle={{ formatter: () => 'Kit' }}>
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
        <Stack.Screen name="Gallery" component={GalleryScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
