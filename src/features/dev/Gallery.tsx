import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { emitter } from '#/core/emitter';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { RouteParams } from '#/core/navigation/routes';
import { SelectZelClubsScreen } from '#/features/auth/screens/SelectZelClubsScreen';
import { AddInspirationScreen } from '#/features/auth/spare/AddInspirationScreen';
import { RelatedProductsScreen } from '#/features/shop/orders/screens/RelatedProductsScreen';
import { ReserveOrderScreen } from '#/features/shop/orders/screens/ReserveOrderScreen';
import { AddTicketToOrderScreen } from '#/features/shop/screens/AddTicketToOrderScreen';
import { ProductOfferRequiredMembershipsScreen } from '#/features/shop/screens/ProductOfferRequiredMembershipsScreen';
import { hideSplash } from '#/platform/window/splash';
import { GalleryScreen } from './GalleryScreen';

const Stack = createStackNavigator<RouteParams & { Gallery: undefined; AddInspiration: undefined }>();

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
        <Stack.Screen name="AddTicketToOrder" component={AddTicketToOrderScreen} />
        <Stack.Screen name="ProductOfferRequiredMemberships" component={ProductOfferRequiredMembershipsScreen} />
        <Stack.Screen name="RelatedProducts" component={RelatedProductsScreen} />
        <Stack.Screen name="ReserveOrder" component={ReserveOrderScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
