import { openBrowserAsync } from 'expo-web-browser';
import { isWebPage } from './WebView.types';

/** Shows a page in the device's own browser, on top of the app. */
export async function openInBrowser(url: string): Promise<void> {
  if (isWebPage(url)) {
    await openBrowserAsync(url);
  }
}
