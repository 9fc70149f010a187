import { settings } from '#/platform/settings';

const page = (path: string) => `${settings.admissionsPortalOrigin}/se/${path}`;

/** Addresses of the admissions portal. A page counts as one of them only when its whole address is the same. */
export const PORTAL_START = page('start');
export const PORTAL_LOGIN = page('login');
export const PORTAL_CREDENTIALS = page('mypages/credentials/academic');
export const PORTAL_CONTACT_INFO = page('mypages/verifycontactinfo');
export const PORTAL_LOGGED_OUT = page('logoutShib');

/** Any of these says that the student has signed in. */
export const PORTAL_LANDING_PAGES = [
  page('mypages/login'),
  page('mypages/login/notice'),
  page('mypages'),
  page('mypages/applications'),
];

/** Scripts that run inside a portal page. One that misses its element does nothing. */
export const redirectScript = (address: string) => `location.href = ${JSON.stringify(address)};`;

export const postHtmlAndLogoutScript = (address: string) => `
  if (location.href === ${JSON.stringify(address)}) {
    window.ReactNativeWebView.postMessage(document.documentElement.outerHTML);
    document.querySelector('button[name="logout"], input[name="logout"]')?.click();
  }`;

export const confirmContactInfoScript = `
  document.getElementById('verifycontactinfo')?.querySelector('[type="submit"], button:not([type])')?.click();`;
