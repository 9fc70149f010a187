/*
 * Shows a web page under a header whose address follows what has been loaded. The url from the
 * route decides which page is opened; the address in state feeds only the header, so a change to
 * it doesn't open the page anew. Closing asks for the subscription again when the route names one,
 * then goes back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { AddressBar } from '#/components/text/AddressBar';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '#/features/profile/actions';
import { WebView } from '#/platform/pages/WebView';
import { isWebPage } from '#/platform/pages/WebView.types';

/** An outside page inside the app, with its address in sight. */
export function BrowserScreen({ route, navigation }: ScreenProps<'BrowserScreen'>) {
  const { url, subscriptionId, forgetsVisitor } = route.params;
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Starts as the url asked for and is replaced by what onLoadEnd reports; if that is empty, the
  // header falls back to url.
  const [address, setAddress] = useState(url);

  const close = () => {
    // What was done on the partner's page may have changed the subscription.
    if (subscriptionId) dispatch(UserActions.onGetUserSubscriptionAndSyncRequest({ subscriptionId }));
    // Doesn't wait for the outcome of the request, so a slow answer can't hold the page open.
    navigation.goBack();
  };

  // A url that isWebPage turns down leaves the space below the header empty, and the visitor can
  // still close it.
  return (
    <View style={styles.screen}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={close}
        actionButtonsWidth={50}
        centerItem={<AddressBar address={address || url} />}
      />
      <ScreenContainer paddingHorizontal={0} bottomPadding={false} style={[styles.page, { paddingBottom: bottom }]}>
        {isWebPage(url) && <WebView url={url} forgetsVisitor={forgetsVisitor} namesApp onLoadEnd={setAddress} />}
      </ScreenContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: { alignItems: 'stretch', paddingHorizontal: 0, backgroundColor: color.white },
});
