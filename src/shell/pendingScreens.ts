import type { RouteName } from '#/core/navigation/routes';

/** Routes whose screens are still to be built; each shows a plain placeholder until then. */
export const PENDING_SCREENS = [
  'SelectZelClubs',
  'ProductOfferRequiredMemberships',
  'ProductGroup',
  'GetVerified',
  'GetVerifiedInformation',
  'AddTicketToOrder',
  'AddProductToOrder',
  'EditProductOffer',
  'CreateProductOfferTicket',
  'EditProductOfferTicket',
  'EditProductGroup',
  'ProductOfferTickets',
  'FetchMeritsWithStudentPortal',
  'FetchMeritsWithEduId',
] as const satisfies RouteName[];
