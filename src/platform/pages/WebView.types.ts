import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Runs a script in the page that is shown. */
  injectJavaScript(code: string): void;
}

export interface WebViewProps {
  /** Only http and https addresses load. On phones the page's other links lead to the apps that open them. */
  url: string;
  /** On phones: adds the app to what the browser calls itself. */
  namesApp?: boolean;
  /**
   * On phones: opens with nobody signed in. Android forgets who was there only now, and not when the view before
   * closes, so every view that can lead to the same pages needs it. A browser keeps its own cookies.
   */
  forgetsVisitor?: boolean;
  /** What a page sends with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onLoadStart?: (url: string) => void;
  onLoadEnd?: (url: string) => void;
  /** On phones, in place of `onLoadEnd`: the view says so and offers another try. A browser doesn't tell. */
  onLoadFail?: () => void;
  webViewRef?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
}

export const isWebPage = (url: string): boolean => /^https?:\/\//i.test(url);
