/*
 * Turns the JSON text of a notification's target into an opened screen, or into an alert. The
 * caller may pass its own `open`, as tapped pushes do, while taps inside the app use the default.
 */
import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { push } from '#/core/navigation/navigationRef';
import { goToTab } from '#/core/navigation/openFromOutside';
import type { RouteName, RouteParams } from '#/core/navigation/routes';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

interface AppNavigation {
  screen: string;
  params?: object;
}

function read(text: string): AppNavigation | null {
  try {
    const target = JSON.parse(text);
    // Valid JSON can still be `null` or a number, hence the `?.` and the check; both give null.
    return typeof target?.screen === 'string' ? target : null;
  } catch {
    return null;
  }
}

function openFromInside(screen: string, params?: object) {
  const { chatGroupId, name } = (params ?? {}) as Partial<RouteParams['Chat']>;
  // A chat without an id falls through to the next line, where a screen is pushed only if
  // `goToTab` did not take it.
  if (screen === 'Chat' && chatGroupId) navigateToChatScreen(chatGroupId, name);
  else if (!goToTab(screen)) push(screen as RouteName, params as never);
}

/** Opens the screen that the service names; without one it may say why there is none. */
export function openNavigation(navigation?: string | null, errorMessage?: string | null, open = openFromInside) {
  const target = navigation ? read(navigation) : null;
  // A target that cannot be read opens nothing and says nothing, because the message is kept for
  // when no target was sent.
  if (target) open(target.screen, target.params);
  else if (!navigation && errorMessage) showAlert(t('general.text.error'), errorMessage);
}
