import { type NavigationState, StackActions, TabActions } from '@react-navigation/native';
import { whenUncovered } from '#/platform/window/modalKeeper';
import { getCurrentRoute, navigate, navigationRef } from './navigationRef';
import type { RouteName } from './routes';

/** Each tab with its first screen. They stand once, so they are gone to and never opened on top. */
const TABS: [RouteName, RouteName][] = [
  ['FeedTab', 'Feed'],
  ['ZelClubsTab', 'ZelClubTab'],
  ['NotificationsTab', 'Notifications'],
  ['ProfileTab', 'RootProfile'],
];

/** The page is in front already, but may be older than what leads there, or lie under a modal. */
const showAfresh = () => navigationRef.setParams({ openedAt: Date.now() } as never);

/** Goes to a tab's first screen; a form that would have to close for it asks first. False for all other screens. */
export function goToTab(screen: string) {
  const [tab, first] = TABS.find((names) => names.includes(screen as RouteName)) ?? [];
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === 'App')?.state as
    | NavigationState
    | undefined;
  if (!tab || !tabs) return false;
  const wasInFront = getCurrentRoute()?.name === first;
  const stack = tabs.routes.find(({ name }) => name === tab)?.state;
  // To name the screen in one step would set the tab's screens anew, and ask nobody.
  navigationRef.dispatch({ ...TabActions.jumpTo(tab), target: tabs.key });
  navigate('App');
  if (stack?.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: stack.key });
  if (wasInFront) showAfresh();
  return true;
}

/**
 * Opens what a link or a push speaks of on top of what is there, also of the same page: what was begun stays as it is,
 * and back leads to it.
 */
export function openFromOutside(screen: string, params: object = {}) {
  if ('screen' in params) {
    const inner = params as { screen: string; params?: object };
    openFromOutside(inner.screen, inner.params);
    return;
  }
  // A tab's first screen comes in front by closing what lies over it.
  whenUncovered(() => {
    if (!goToTab(screen)) openOnTop(screen, params);
  });
}

function openOnTop(screen: string, params: object) {
  // It stands where no other page can be opened.
  if (getCurrentRoute()?.name === 'Error') navigationRef.goBack();
  const front = getCurrentRoute();
  const isChat = screen === 'Chat';
  const chatId = (of: object = {}) => 'chatGroupId' in of && Number(of.chatGroupId);
  if (isChat && front?.name === 'Chat' && chatId(front.params) === chatId(params)) {
    // It is live, and may hold half a message.
    showAfresh();
    return;
  }
  const stack = navigationRef.getRootState();
  const opensChats = isChat && stack?.routes[stack.index].name !== 'ChatGroups';
  const push = opensChats ? StackActions.push('ChatGroups', { screen, params }) : StackActions.push(screen, params);
  // From the page in front: without it this would count as a hurried second tap there.
  navigationRef.dispatch({ ...push, source: front?.key });
}
