import { closeScreen } from '#/core/navigation/closeScreen';
import type { AppNavigation } from '#/core/navigation/routes';

/** Closes a screen once its sheet has closed. */
export const goBackSoon = (navigation: AppNavigation) => setTimeout(closeScreen, 500, navigation);
