import { settings } from '#/platform/settings';

const page = (path: string) => `${settings.admissionsPortalOrigin}/se/${path}`;

/** Addresses of the admissions portal. A page counts as one of them only when its whole address is the same. */
export const PORTAL_START = page('start');
export const PORTAL_LOGIN = page('login');
/** Where students choose whose sign-in page they use. */
export const PORTAL_UNIVERSITIES = page('loginViaStudentPortal');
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

/**
 * A page of an ailing portal has neither courses nor a way out, and would pass for a student without courses: its
 * message is empty.
 */
export const postHtmlAndLogoutScript = (address: string) => `
  if (location.href === ${JSON.stringify(address)}) {
    const logout = document.querySelector('button[name="logout"], input[name="logout"]');
    const isRead = logout || document.querySelector('.credential-wrapper');
    window.ReactNativeWebView.postMessage(isRead ? document.documentElement.outerHTML : '');
    logout?.click();
  }`;

const submitIn = (id: string) => `
  document.getElementById(${JSON.stringify(id)})?.querySelector('[type="submit"], button:not([type])')?.click();`;

export const confirmContactInfoScript = submitIn('verifycontactinfo');
export const eduIdLoginScript = submitIn('login_eduid');

/** Chooses the university by the name that the page shows. */
export const universityLoginScript = (universityName: string) => `
  {
    const list = document.getElementById('universities');
    const options = [...(list?.options ?? [])];
    if (list) list.selectedIndex = options.findIndex(({ text }) => text === ${JSON.stringify(universityName)});
  }${submitIn('login_uh')}`;
