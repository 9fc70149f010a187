/*
 * Plays whole visits to the portal as lists of events and checks the step that the last event
 * gives. `nextStep` keeps no state of its own, so each visit is carried from one call to the next.
 */
import { PORTAL_CREDENTIALS, PORTAL_LANDING_PAGES, PORTAL_LOGGED_OUT, PORTAL_LOGIN } from './portalPages';
import { FIRST_VISIT, nextStep, type PortalEvent } from './portalVisit';

const [LANDED] = PORTAL_LANDING_PAGES;
const page = (address: string): [PortalEvent, string][] => [
  ['loadStart', address],
  ['loadEnd', address],
];
/**
 * The order matters: a message counts only after the credentials page has finished loading, which
 * sets `awaitsHtml`.
 */
const read = [...page(LANDED), ...page(PORTAL_CREDENTIALS), ['message', '<html>']] as [PortalEvent, string][];

const COVERED = { isCovered: true, isReading: true };
const OPEN = { isCovered: false, isReading: false };

test.each<[string, [PortalEvent, string][], object, object]>([
  ['waits for the logout with what was read', read, { ...COVERED, html: '<html>' }, { limit: 10_000 }],
  ['hands it over after the logout', [...read, ...page(PORTAL_LOGGED_OUT)], COVERED, { html: '<html>', limit: 0 }],
  ['takes the login page for a logout', [...read, ['loadStart', PORTAL_LOGIN]], COVERED, { html: '<html>' }],
  ['waits no longer for a logout that ends elsewhere', [...read, ['timeUp', '']], COVERED, { html: '<html>' }],
  [
    'hands nothing over twice',
    [...read, ...page(PORTAL_LOGGED_OUT), ['loadStart', PORTAL_LOGIN]],
    COVERED,
    { html: undefined },
  ],
  ['lets the student sign in again when the session has ended', [...page(LANDED), ...page(PORTAL_LOGIN)], OPEN, {}],
  ['gives a phone that tells only of the end its time too', [['loadEnd', LANDED]], COVERED, { limit: 30_000 }],
  ['shows no page that fails after the sign-in', [...page(LANDED), ['loadFail', '']], COVERED, {}],
  ['shows a sign-in that can’t be reached', [['loadFail', '']], OPEN, {}],
  ['gives up a silent portal', [...page(LANDED), ['timeUp', '']], OPEN, { hasFailed: true, limit: 0 }],
])('%s', (_, events, visit, outcome) => {
  // Every visit begins on the login page. No university is named, which counts as signing in by
  // hand, so a login page that has loaded is uncovered instead of being led on.
  const last = events.reduce(
    (step, [event, text]) => nextStep(step.visit, event, text),
    nextStep(FIRST_VISIT, 'loadStart', PORTAL_LOGIN),
  );
  // Compares just the listed fields. `html` and `limit` outside `visit` belong to the last step
  // alone.
  expect(last).toMatchObject({ visit, ...outcome });
});
