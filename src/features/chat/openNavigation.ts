import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { push } from '#/core/navigation/navigationRef';
import type { RouteName } from '#/core/navigation/routes';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';

interface AppNavigation {
  screen: RouteName;
  params?: { chatGroupId?: number; name?: string };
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
  } else if (target) push(target.screen, target.params as never);
  else if (!navigation && errorMessage) showAlert(t('general.text.error'), errorMessage);
}
