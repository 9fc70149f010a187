import type { AppNavigation } from '#/core/navigation/routes';

/** Leaves a screen once its sheet has closed, unless the student left it first. */
export function goBackSoon(navigation: AppNavigation) {
  setTimeout(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, 500);
}
