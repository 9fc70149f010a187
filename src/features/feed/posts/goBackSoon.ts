import type { AppNavigation } from '#/core/navigation/routes';

/** Closes a screen once its sheet has closed. */
export const goBackSoon = ({ goBack }: AppNavigation) => setTimeout(goBack, 500);
