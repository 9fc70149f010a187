import { useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { ownText } from '../ownTexts';
import { openLink } from './links';
import { isWebPage, type WebViewProps } from './WebView.types';

/** What lies on the phone or runs as a script: no page may have it opened. */
const NEVER_OPENED = /^(javascript|data|blob|file|content|intent):/i;
/** Looks like a page, but is how pages start the app that students sign in with. */
const BANKID = /^https:\/\/app\.bankid\.com\//i;

/** The package's own way asks first whether anything opens the address, and phones deny that for all but web pages. */
function loadsInView(address: string) {
  if ((isWebPage(address) && !BANKID.test(address)) || address.startsWith('about:')) return true;
  if (!NEVER_OPENED.test(address)) void openLink(address);
  return false;
}

export function WebView({
  url,
  namesApp,
  forgetsVisitor,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onLoadFail,
  webViewRef,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [lives, setLives] = useState(1);
  useImperativeHandle(webViewRef, () => ({
    // The phone wants a script to end in a plain value.
    injectJavaScript: (code) => view.current?.injectJavaScript(`${code}\n;true;`),
  }));

  return (
    <NativeWebView<object>
      key={lives}
      ref={view}
      source={isWebPage(url) ? { uri: url } : undefined}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => loadsInView(request.url)}
      applicationNameForUserAgent={namesApp ? '- Zeltora - Android' : undefined}
      // A page that wants a window of its own would leave for the phone's browser.
      setSupportMultipleWindows={false}
      incognito={forgetsVisitor}
      domStorageEnabled
      allowsInlineMediaPlayback
      scalesPageToFit={false}
      // The phone offers pages the way to post messages only while somebody listens.
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
      onLoadStart={(event) => onLoadStart?.(event.nativeEvent.url)}
      onLoad={({ nativeEvent }) => {
        // Android reports a load that fails as done, and as failed right after.
        ending.current = setTimeout(() => onLoadEnd?.(nativeEvent.url));
      }}
      onError={() => {
        clearTimeout(ending.current);
        onLoadFail?.();
      }}
      // A phone short of memory ends pages that are out of sight, as while BankID is in front, and leaves them white.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => setLives(lives + 1)}
      renderError={() => (
        <View style={styles.failure}>
          <Text style={styles.text}>{ownText('pageFailed')}</Text>
          <Pressable accessibilityRole="button" onPress={() => view.current?.reload()}>
            <Text style={styles.retry}>{ownText('tryAgain')}</Text>
          </Pressable>
        </View>
      )}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: '#fff',
  },
  text: { color: '#222', fontSize: 16, textAlign: 'center' },
  retry: { color: '#0a66c2', fontSize: 16, fontWeight: '700', padding: 12 },
});
