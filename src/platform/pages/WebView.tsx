import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isWebPage, type WebViewProps } from './WebView.types';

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
      originWhitelist={['http://*', 'https://*']}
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
