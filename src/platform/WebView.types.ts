import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Runs a script in the page that is shown. */
  injectJavaScript(code: string): void;
}

export interface WebViewProps {
  /** Only http and https addresses load. */
  url: string;
  userAgent?: string;
  /** On phones: who signs in on these pages is signed out when the view closes. A browser keeps its own cookies. */
  forgetsVisitor?: boolean;
  /** What a page sends with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onLoadStart?: (url: string) => void;
  onLoadEnd?: (url: string) => void;
  webViewRef?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
}

export const isWebPage = (url: string): boolean => /^https?:\/\//i.test(url);
