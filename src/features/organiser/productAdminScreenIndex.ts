// For callers outside src/: inside, only the shell knows the screens.

export { EditProductGroupScreen } from './products/screens/EditProductGroupScreen';
export { EditProductOfferScreen } from './products/screens/EditProductOfferScreen';
export { EditProductOfferTicketScreen } from './tickets/screens/EditProductOfferTicketScreen';
