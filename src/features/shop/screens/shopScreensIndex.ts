// The screens of the shop and of the ways to buy beside it, for callers outside src/: inside each is loaded when it is
// opened.

export { ActivationInstructionsScreen } from '#/features/wallet/screens/ActivationInstructionsScreen';
export { BundlerCheckoutScreen } from '#/features/wallet/screens/BundlerCheckoutScreen';
export { VerifyForProductOfferScreen } from '#/features/wallet/screens/VerifyForProductOfferScreen';
export { ZelDealScreen } from '#/features/wallet/screens/ZelDealScreen';
export { AddProductToOrderScreen } from './AddProductToOrderScreen';
export { AddTicketToOrderScreen } from './AddTicketToOrderScreen';
export { EnterDynamicInfoScreen } from './EnterDynamicInfoScreen';
export { EntityUserProductsScreen } from './EntityUserProductsScreen';
export { OrderSuccessMinimalScreen } from './OrderSuccessMinimalScreen';
export { OrderSuccessScreen } from './OrderSuccessScreen';
export { PayOrderScreen } from './PayOrderScreen';
export { ProductGroupScreen } from './ProductGroupScreen';
export { ProductOfferRequiredMembershipsScreen } from './ProductOfferRequiredMembershipsScreen';
export { ProductOfferTicketsScreen } from './ProductOfferTicketsScreen';
export { RelatedProductsScreen } from './RelatedProductsScreen';
export { ReserveOrderScreen } from './ReserveOrderScreen';
export { ShareUserProductScreen } from './ShareUserProductScreen';
export { ShoppingCartScreen } from './ShoppingCartScreen';
export { ShowOrderItemScreen } from './ShowOrderItemScreen';
export { ShowOrderScreen } from './ShowOrderScreen';
