/**
 * A browser hides a page from another address from the app that frames it. Pages that stand in for outside sites
 * carry this script at the top of their head; with it the app's web view can follow and steer them:
 *
 * - the page tells its address when it starts and ends loading: `{ zeltoraPage: 'start' | 'end', url }`;
 * - `{ zeltoraScript: code }` from the app runs in the page. Only an app on the same host may ask for it;
 * - `ReactNativeWebView.postMessage(text)` sends the app a text, as on phones.
 */
export const framePageScript = `(() => {
  const app = window.parent;
  if (app === window) return;
  const tell = (zeltoraPage) => app.postMessage({ zeltoraPage, url: location.href }, '*');
  window.ReactNativeWebView = { postMessage: (text) => app.postMessage(String(text), '*') };
  window.addEventListener('message', ({ source, origin, data }) => {
    if (source === app && data?.zeltoraScript && new URL(origin).hostname === location.hostname) {
      (0, eval)(data.zeltoraScript);
    }
  });
  tell('start');
  window.addEventListener('load', () => tell('end'));
})();`;
