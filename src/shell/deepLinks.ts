import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { openFromOutside } from '#/core/navigation/openFromOutside';
import { isSignedInBy } from '#/features/auth/signIn';
import { t } from '#/i18n';
import { spendLink } from '#/platform/pages/links';
import { returnToPayment } from '#/platform/payments/payments';
import { storage } from '#/platform/storage/storage';
import { showAlert } from '#/platform/window/alert';

export const DEEP_LINKING_PREFIXES = ['zeltora://'];

interface Target {
  /** The route of the stack in front that the link opens. */
  root: string;
  params?: object;
}

type Parameters = Record<string, string>;

/** A screen of a tab, with the tab's first screen beneath it. */
const inTab = (tab: string, screen: string) => (params: Parameters) => ({
  root: 'App',
  params: { screen: tab, params: { screen, params, initial: false } },
});

const firstOfTab = (tab: string, screen: string) => () => ({
  root: 'App',
  params: { screen: tab, params: { screen } },
});

export const DEEP_LINKING_CONFIG: Record<string, (params: Parameters) => Target> = {
  'UseMagicLink/:useMethod/:email/:inputToken': (params) => ({ root: 'UseMagicLink', params }),
  // Cut short on the way: the screen says that the link is broken.
  'UseMagicLink/:useMethod/:email': (params) => ({ root: 'UseMagicLink', params }),
  'UseMagicLink/:useMethod': (params) => ({ root: 'UseMagicLink', params }),
  ChatGroups: () => ({ root: 'ChatGroups', params: { screen: 'ChatGroups' } }),
  'Chat/:chatGroupId': (params) => ({ root: 'ChatGroups', params: { screen: 'Chat', params } }),
  RootProfile: firstOfTab('ProfileTab', 'RootProfile'),
  Notifications: firstOfTab('NotificationsTab', 'Notifications'),
  Feed: firstOfTab('FeedTab', 'Feed'),
  Search: inTab('FeedTab', 'SearchScreen'),
  'Company/:companyId': inTab('FeedTab', 'Company'),
  'JoinZelClub/:hash': inTab('ZelClubsTab', 'JoinZelClub'),
  'SingleZelEvent/:zelEventId': inTab('ZelClubsTab', 'SingleZelEvent'),
  'ZelClub/:zelClubId': inTab('ZelClubsTab', 'ZelClub'),
};

const isNumber = (text: string) => /^\d{1,15}$/.test(text);

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return null;
  }
}

/** Reads the segments by the pattern; null when they don't fit it or an id is no number. */
function match(pattern: string, segments: (string | null)[]): Parameters | null {
  const names = pattern.split('/');
  if (names.length !== segments.length) return null;
  const params: Parameters = {};
  for (const [index, name] of names.entries()) {
    const value = segments[index];
    if (value === null) return null;
    if (!name.startsWith(':')) {
      if (name !== value) return null;
    } else if (name.endsWith('Id') && !isNumber(value)) return null;
    else params[name.slice(1)] = value;
  }
  return params;
}

/**
 * What a link opens; an unknown one leads to the error screen. Null for an address that is none of the app's, and for
 * the bare prefix, which only brings the app to the front.
 */
export function targetOfLink(link: string): Target | null {
  const prefix = DEEP_LINKING_PREFIXES.find((start) => link.startsWith(start));
  if (!prefix || link === prefix) return null;
  const segments = link.slice(prefix.length).split(/[?#]/)[0].replace(/\/+$/, '').split('/').map(decode);
  for (const [pattern, open] of Object.entries(DEEP_LINKING_CONFIG)) {
    const params = match(pattern, segments);
    if (params) return open(params);
  }
  return { root: 'Error' };
}

const WAITING_LINK = 'link';

/**
 * Opens the link where the stack in front knows its screen: on top of what is there, or in its own tab where the link
 * starts the app (`isFirst`). A club means nothing before the sign-in is done: its link waits, in storage, because the
 * way in may lead through a mail and another start of the app.
 */
export function openDeepLink(link: string, isFirst = false) {
  if (returnToPayment(link)) return;
  const target = targetOfLink(link);
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!target || !stack) return;
  const { root, params } = target;
  if (stack.routeNames.includes(root as never)) {
    const isInside = params !== undefined && 'screen' in params;
    if (isInside && !isFirst) openFromOutside(root, params);
    // A link says all there is to say: an open screen keeps nothing of what it was opened with before.
    else navigationRef.dispatch({ ...CommonActions.navigate(root, params, { merge: false }), target: stack.key });
  } else if (root === 'UseMagicLink') {
    const { inputToken } = params as Parameters;
    if (!isSignedInBy(inputToken)) showAlert(t('shell.alreadySignedIn.title'), t('shell.alreadySignedIn.text'));
    void spendLink(root);
  } else if (root !== 'Error') void storage.setItem(WAITING_LINK, link).catch(() => undefined);
}

/** For somebody who has just come in, by whatever way. */
export async function openWaitingLink() {
  const link = await storage.getItem(WAITING_LINK).catch(() => null);
  if (!link) return;
  await storage.removeItem(WAITING_LINK).catch(() => undefined);
  openDeepLink(link, true);
}
