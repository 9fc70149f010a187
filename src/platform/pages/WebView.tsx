import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { openLink } from './links';
import { isWebPage, type WebViewProps } from './WebView.types';

/** What lies on the phone or runs as a script: no page may have it opened. */
const NEVER_OPENED = /^(javascript|data|blob|file|content|intent):/i;

/** The package's own way asks first whether anything opens the address, and phones deny that for all but web pages. */
function loadsInView(address: string) {
  if (isWebPage(address) || address.startsWith('about:')) return true;
  if (!NEVER_OPENED.test(address)) void openLink(address);
  return false;
}

export function WebView({
  url,
  userAgent,
  forgetsVisitor,
  onMessage,
  onLoadStart,
  onLoadEnd,
  webViewRef,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(webViewRef, () => ({
    // The phone wants a script to end in a plain value.
    injectJavaScript: (code) => view.current?.injectJavaScript(`${code}\n;true;`),
  }));

  return (
    <NativeWebView
      ref={view}
      source={isWebPage(url) ? { uri: url } : undefined}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => loadsInView(request.url)}
      userAgent={userAgent}
      incognito={forgetsVisitor}
      domStorageEnabled
      allowsInlineMediaPlayback
      scalesPageToFit={false}
      // The phone offers pages the way to post messages only while somebody listens.
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
      onLoadStart={(event) => onLoadStart?.(event.nativeEvent.url)}
      onLoadEnd={(event) => onLoadEnd?.(event.nativeEvent.url)}
      style={style}
    />
  );
}
