import { isWebPage } from './WebView.types';

export async function openInBrowser(url: string): Promise<void> {
  if (isWebPage(url)) {
    window.open(url, '_blank', 'noopener');
  }
}
