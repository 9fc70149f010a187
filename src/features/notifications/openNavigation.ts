import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { navigate, push } from '#/core/navigation/navigationRef';
import type { RouteName } from '#/core/navigation/routes';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

interface AppNavigation {
  screen: RouteName;
  params?: { chatGroupId?: number; name?: string };
}

/** Each tab with its first screen. They stand once, so they are gone to and never opened on top. */
const TABS: [RouteName, RouteName][] = [
  ['FeedTab', 'Feed'],
  ['ZelClubsTab', 'ZelClubTab'],
  ['NotificationsTab', 'Notifications'],
  ['ProfileTab', 'RootProfile'],
];

function open({ screen, params }: AppNavigation) {
  const tab = TABS.find((names) => names.includes(screen))?.[0];
  if (tab) navigate('App', { screen: tab, params: screen === tab ? params : { screen, params } });
  else push(screen, params as never);
}

function read(text: string): AppNavigation | null {
  try {
    const target = JSON.parse(text);
    return typeof target?.screen === 'string' ? target : null;
  } catch {
    return null;
  }
}

/** Opens the screen that the service names; without one it may say why there is none. */
export function openNavigation(navigation?: string | null, errorMessage?: string | null) {
  const target = navigation ? read(navigation) : null;
  if (target?.screen === 'Chat' && target.params?.chatGroupId) {
    navigateToChatScreen(target.params.chatGroupId, target.params.name);
  } else if (target) open(target);
  else if (!navigation && errorMessage) showAlert(t('general.text.error'), errorMessage);
}
