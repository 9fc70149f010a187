// For callers outside src/: inside, only the shell knows the screens.

export { EditProductGroupScreen } from './screens/EditProductGroupScreen';
export { EditProductOfferScreen } from './screens/EditProductOfferScreen';
export { EditProductOfferTicketScreen } from './screens/EditProductOfferTicketScreen';
