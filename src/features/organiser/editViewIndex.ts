// For callers outside src/: inside, each module imports the one that holds the thing.

export { formatClubValues, getClubDefaultValues, getClubValidationSchema } from './clubForm';
export { EditClubView } from './components/EditClubView';
export { EditEventView } from './components/EditEventView';
export { HandleClubsView } from './components/HandleClubsView';
export { HandleCompaniesView } from './components/HandleCompaniesView';
export { formatEventValues, getEventDefaultValues, getEventValidationSchema } from './eventForm';
export { EditProductBaseView } from './products/components/EditProductBaseView';
export { EditProductGroupView } from './products/components/EditProductGroupView';
export { EditProductOfferView } from './products/components/EditProductOfferView';
export { SelectProductBaseView } from './products/components/SelectProductBaseView';
export {
  formatProductBaseValues,
  getProductBaseDefaultValues,
  getProductBaseValidationSchema,
} from './products/productBaseForm';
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
export { EditTicketFormView } from './questions/components/EditTicketFormView';
export { EnterTicketFormView } from './questions/components/EnterTicketFormView';
export {
  formatDynamicInfoValues,
  getDynamicInfoDefaultValues,
  getDynamicInfoValidationSchema,
} from './questions/questionForm';
export { EditProductOfferTicketView } from './tickets/components/EditProductOfferTicketView';
export { EditTicketInfoView } from './tickets/components/EditTicketInfoView';
export {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
} from './tickets/ticketOfferForm';
export { formatTicketValues, getTicketDefaultValues, getTicketValidationSchema } from './tickets/ticketTypeForm';
