import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { checkIfRouteExistsInStack, getCurrentRoute, navigate, push } from './navigationRef';
import { type RouteParams, useAppNavigation } from './routes';

/** Anybody that a list, a post or a comment names. */
export interface UserToOpen {
  id: number | string;
  /** Somebody who is neither a "STUDENT" nor a "COMPANY_USER" has no page. */
  userType?: string;
  fullName?: string;
  pictureUrl?: string | null;
  company?: { companyId: number | string; companyName?: string } | null;
}

export function navigateToUser({ id, userType, fullName, company }: UserToOpen, scrollToTraits = false) {
  if (userType === 'STUDENT') push('Profile', { userId: id, name: fullName, scrollToTraits });
  else if (userType === 'COMPANY_USER' && company) {
    push('Company', { companyId: company.companyId, name: company.companyName });
  }
}

/** A chat opens above the tabs; from within the chats it stays among them, so that back leads to where one was. */
export function navigateToChatScreen(chatGroupId: number | string, name?: string | null) {
  const params = { chatGroupId, name: name ?? '', fetchedChatMessages: false };
  const current = getCurrentRoute()?.name;
  if (current === 'Chat' || current === 'ChatGroups') navigate('Chat', params);
  else if (checkIfRouteExistsInStack('Chat') || checkIfRouteExistsInStack('ChatGroups')) push('Chat', params);
  else navigate('ChatGroups', { screen: 'Chat', params });
}

/** Web pages open on a screen of the stack that asks. */
export function useInAppBrowser() {
  const navigation = useAppNavigation();
  return {
    openBrowser: (page: RouteParams['BrowserScreen']) => navigation.push('BrowserScreen', page),
  };
}

/** The chats and the settings lie above the tab bar, so only the phone's own edge is kept free there. */
const STACKS_WITHOUT_TAB_BAR = ['ChatGroups', 'Settings'];

export function useBottomPadding(navigation?: { getState: () => { routeNames: string[] } | undefined }) {
  const { bottom } = useSafeAreaInsets();
  const routeNames = navigation?.getState()?.routeNames ?? [];
  const hasTabBar = !STACKS_WITHOUT_TAB_BAR.some((name) => routeNames.includes(name));
  return { useScreenPadding: hasTabBar, addedPadding: hasTabBar ? 0 : bottom };
}
