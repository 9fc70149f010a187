import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { WINDOW_INSET_BOTTOM } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '#/features/profile/actions';
import { userAgent } from '#/platform/device';
import { WebView } from '#/platform/WebView';
import { isWebPage } from '#/platform/WebView.types';

/** An outside page inside the app, with its address in sight. */
export function BrowserScreen({ route, navigation }: ScreenProps<'BrowserScreen'>) {
  const { url, subscriptionId } = route.params;
  const dispatch = useAppDispatch();
  const [address, setAddress] = useState(url);

  const close = () => {
    // What was done on the partner's page may have changed the subscription.
    if (subscriptionId) dispatch(UserActions.onGetUserSubscriptionAndSyncRequest({ subscriptionId }));
    navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={close}
        actionButtonsWidth={50}
        centerItem={
          <View style={styles.addressBar}>
            {/^https:/i.test(address || url) && (
              <FontAwesome name="lock" size={18} color={color.slate} style={styles.lock} />
            )}
            <Text selectable numberOfLines={1} style={styles.address}>
              {address || url}
            </Text>
          </View>
        }
      />
      <ScreenContainer paddingHorizontal={0} bottomPadding={false} style={styles.page}>
        {isWebPage(url) && (
          <WebView url={url} userAgent={`${userAgent()} - Zeltora - Android`} onLoadEnd={setAddress} />
        )}
      </ScreenContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  addressBar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    borderRadius: 10,
    paddingHorizontal: 10,
    backgroundColor: color.slateLight,
  },
  lock: { marginRight: 7 },
  address: { flexShrink: 1, fontSize: 16, color: color.grayDark },
  page: {
    alignItems: 'stretch',
    paddingHorizontal: 0,
    paddingBottom: WINDOW_INSET_BOTTOM,
    backgroundColor: color.white,
  },
});
