// For callers outside src/: inside, each module imports the one that holds the thing.

export { formatClubValues, getClubDefaultValues, getClubValidationSchema } from './clubForm';
export { EditClubView } from './components/EditClubView';
export { EditDynamicInfoView } from './components/EditDynamicInfoView';
export { EditEventView } from './components/EditEventView';
export { EditProductBaseView } from './components/EditProductBaseView';
export { EditProductGroupView } from './components/EditProductGroupView';
export { EditProductOfferTicketView } from './components/EditProductOfferTicketView';
export { EditProductOfferView } from './components/EditProductOfferView';
export { EditTicketFormView } from './components/EditTicketFormView';
export { EditTicketInfoView } from './components/EditTicketInfoView';
export { EnterTicketFormView } from './components/EnterTicketFormView';
export { HandleClubsView } from './components/HandleClubsView';
export { HandleCompaniesView } from './components/HandleCompaniesView';
export { SelectProductBaseView } from './components/SelectProductBaseView';
export { formatEventValues, getEventDefaultValues, getEventValidationSchema } from './eventForm';
export {
  formatProductBaseValues,
  getProductBaseDefaultValues,
  getProductBaseValidationSchema,
} from './productBaseForm';
export {
  formatProductGroupValues,
  getProductGroupDefaultValues,
  getProductGroupValidationSchema,
} from './productGroupForm';
export {
  formatProductOfferValues,
  getProductOfferDefaultValues,
  getProductOfferValidationSchema,
} from './productOfferForm';
export {
  formatDynamicInfoValues,
  getDynamicInfoDefaultValues,
  getDynamicInfoValidationSchema,
} from './questionForm';
export {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
} from './ticketOfferForm';
export { formatTicketValues, getTicketDefaultValues, getTicketValidationSchema } from './ticketTypeForm';
