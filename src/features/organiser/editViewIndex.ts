// For callers outside src/: inside, each module imports the one that holds the thing.

export { formatClubValues, getClubDefaultValues, getClubValidationSchema } from '#/features/clubs/editing/clubForm';
export { EditClubView } from '#/features/clubs/editing/components/EditClubView';
export { EditEventView } from '#/features/events/editing/components/EditEventView';
export { HandleCompaniesView } from '#/features/events/editing/components/HandleCompaniesView';
export {
  formatEventValues,
  getEventDefaultValues,
  getEventValidationSchema,
} from '#/features/events/editing/eventForm';
export { HandleClubsView } from './components/HandleClubsView';
export { EditProductGroupView } from './products/components/EditProductGroupView';
export { EditProductOfferView } from './products/components/EditProductOfferView';
export { SelectProductBaseView } from './products/components/SelectProductBaseView';
export {
  formatProductGroupValues,
  getProductGroupDefaultValues,
  getProductGroupValidationSchema,
} from './products/productGroupForm';
export {
  formatProductOfferValues,
  getProductOfferDefaultValues,
  getProductOfferValidationSchema,
} from './products/productOfferForm';
export { EditDynamicInfoView } from './questions/components/EditDynamicInfoView';
export {
  formatDynamicInfoValues,
  getDynamicInfoDefaultValues,
  getDynamicInfoValidationSchema,
} from './questions/questionForm';
export { EditProductBaseView } from './spare/EditProductBaseView';
export { EditTicketFormView } from './spare/EditTicketFormView';
export { EditTicketInfoView } from './spare/EditTicketInfoView';
export { EnterTicketFormView } from './spare/EnterTicketFormView';
export {
  formatProductBaseValues,
  getProductBaseDefaultValues,
  getProductBaseValidationSchema,
} from './spare/productBaseForm';
export { formatTicketValues, getTicketDefaultValues, getTicketValidationSchema } from './spare/ticketTypeForm';
export { EditProductOfferTicketView } from './tickets/components/EditProductOfferTicketView';
export {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
} from './tickets/ticketOfferForm';
