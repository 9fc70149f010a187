import type { RouteName } from '#/core/navigation/routes';

/** Routes whose screens are still to be built; each shows a plain placeholder until then. */
export const PENDING_SCREENS = ['EditProductOffer', 'EditProductGroup'] as const satisfies RouteName[];
