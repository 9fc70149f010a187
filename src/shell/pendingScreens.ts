import type { RouteName } from '#/core/navigation/routes';

/** Routes whose screens are still to be built; each shows a plain placeholder until then. */
export const PENDING_SCREENS = [
  'SelectZelClubs',
  'GetVerified',
  'GetVerifiedInformation',
  'AddTicketToOrder',
  'EditProductOffer',
  'CreateProductOfferTicket',
  'EditProductOfferTicket',
  'EditProductGroup',
  'FetchMeritsWithStudentPortal',
  'FetchMeritsWithEduId',
] as const satisfies RouteName[];
