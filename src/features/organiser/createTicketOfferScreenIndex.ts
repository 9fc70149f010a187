// For callers outside src/: inside, only the shell knows the screens.

export { CreateProductOfferTicketScreen } from './tickets/screens/CreateProductOfferTicketScreen';
