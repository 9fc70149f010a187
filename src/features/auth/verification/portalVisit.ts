import {
  confirmContactInfoScript,
  eduIdLoginScript,
  PORTAL_CONTACT_INFO,
  PORTAL_CREDENTIALS,
  PORTAL_LANDING_PAGES,
  PORTAL_LOGGED_OUT,
  PORTAL_LOGIN,
  PORTAL_UNIVERSITIES,
  postHtmlAndLogoutScript,
  redirectScript,
  universityLoginScript,
} from './portalPages';

/** Its sign-in is on the portal's own page. */
const BY_HAND = ['Södertörns högskola', ''];

/** From the sign-in to the courses. The student sees nothing of the portal by then, and so nothing of its troubles. */
const READING_TIME = 30_000;
/** A portal that ends its sign-in on another page than it used to must not keep the student for ever. */
const LOGOUT_TIME = 10_000;

export interface PortalVisit {
  isCovered: boolean;
  /** The student has signed in, and the app goes on alone. */
  isReading: boolean;
  /** Any page in the view can send messages: only the one that was asked for its markup is listened to. */
  awaitsHtml: boolean;
  /** What was read. Its owner closes the view, so it waits for the logout: the next person would be signed in. */
  html?: string;
  /** The pages that the app has left for the student. */
  ledThrough: string[];
}

export const FIRST_VISIT: PortalVisit = { isCovered: true, isReading: false, awaitsHtml: false, ledThrough: [] };

/** With the address of the page that starts or ends to load, or with the message. */
export type PortalEvent = 'loadStart' | 'loadEnd' | 'loadFail' | 'message' | 'timeUp';

export interface PortalWay {
  /** Leads right to the sign-in page of that university, or of "eduID". */
  universityName?: string;
  /** After the portal's logout its login page opens again, ready for another attempt. */
  startOverAfterLogout?: boolean;
}

interface Step {
  visit: PortalVisit;
  /** Runs in the page that is shown. */
  script?: string;
  /** For the owner. */
  html?: string;
  hasFailed?: boolean;
  /** How long the portal has from now on, in place of the time that it had; none at 0. */
  limit?: number;
}

/** What follows in a visit to the portal, from the student's sign-in to the courses and out again. */
export function nextStep(
  visit: PortalVisit,
  event: PortalEvent,
  text: string,
  { universityName = '', startOverAfterLogout }: PortalWay = {},
): Step {
  const { isReading, isCovered, awaitsHtml, html, ledThrough } = visit;
  const isLanding = PORTAL_LANDING_PAGES.includes(text);
  const reading = { visit: { ...visit, isCovered: true, isReading: true }, limit: READING_TIME };
  const handedOver = { visit: { ...visit, html: undefined }, html, limit: 0 };
  const failed = { visit: { ...FIRST_VISIT, isCovered: false, ledThrough }, hasFailed: true, limit: 0 };

  /** Once for each page: a sign-in that fails leads back to it, and the student would go round for ever. */
  const leadOn = (script: string): Step =>
    BY_HAND.includes(universityName) || ledThrough.includes(text)
      ? { visit: { ...visit, isReading: false, isCovered: false } }
      : { visit: { ...visit, isReading: false, isCovered: true, ledThrough: [...ledThrough, text] }, script };

  switch (event) {
    case 'loadStart':
      // Whoever sees this page is signed out, by whatever way.
      if (text === PORTAL_LOGIN) return { ...handedOver, visit: { ...handedOver.visit, isCovered: true } };
      return isLanding ? reading : { visit };
    case 'loadFail':
      return { visit: { ...visit, isCovered: isCovered && isReading } };
    case 'message':
      if (!awaitsHtml) return { visit };
      return text ? { visit: { ...visit, awaitsHtml: false, html: text }, limit: LOGOUT_TIME } : failed;
    case 'timeUp':
      return html === undefined ? failed : handedOver;
  }
  switch (text) {
    case PORTAL_LOGIN:
      return leadOn(universityName === 'eduID' ? eduIdLoginScript : redirectScript(PORTAL_UNIVERSITIES));
    case PORTAL_UNIVERSITIES:
      return leadOn(universityLoginScript(universityName));
    case PORTAL_CREDENTIALS:
      return { visit: { ...visit, awaitsHtml: true }, script: postHtmlAndLogoutScript(PORTAL_CREDENTIALS) };
    case PORTAL_CONTACT_INFO:
      return { visit, script: confirmContactInfoScript };
    case PORTAL_LOGGED_OUT:
      return { ...handedOver, script: startOverAfterLogout ? redirectScript(PORTAL_LOGIN) : undefined };
  }
  // Where the sign-in itself leads here, some phones tell only of the end.
  if (isLanding) return { ...reading, script: redirectScript(PORTAL_CREDENTIALS) };
  // An identity provider's page: the student has to see it.
  return { visit: { ...visit, isCovered: isCovered && isReading } };
}
