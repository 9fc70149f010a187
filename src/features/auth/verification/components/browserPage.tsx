import { WebView } from '#/platform/pages/WebView';
import type { SheetPage } from './SheetPages';

/** A page of the web inside a sheet, with a way back. */
export const browserPage = (url: string): SheetPage => ({
  name: 'Browser',
  content: <WebView url={url} />,
  withBack: true,
});
