// The screens of the shop and of the ways to buy beside it, for callers outside src/: inside each is loaded when it is
// opened.

export { ActivationInstructionsScreen } from '#/features/wallet/screens/ActivationInstructionsScreen';
export { BundlerCheckoutScreen } from '#/features/wallet/screens/BundlerCheckoutScreen';
export { VerifyForProductOfferScreen } from '#/features/wallet/screens/VerifyForProductOfferScreen';
export { ZelDealScreen } from '#/features/wallet/screens/ZelDealScreen';
export { EnterDynamicInfoScreen } from '../orders/screens/EnterDynamicInfoScreen';
export { OrderSuccessMinimalScreen } from '../orders/screens/OrderSuccessMinimalScreen';
export { OrderSuccessScreen } from '../orders/screens/OrderSuccessScreen';
export { PayOrderScreen } from '../orders/screens/PayOrderScreen';
export { RelatedProductsScreen } from '../orders/screens/RelatedProductsScreen';
export { ReserveOrderScreen } from '../orders/screens/ReserveOrderScreen';
export { ShoppingCartScreen } from '../orders/screens/ShoppingCartScreen';
export { ShowOrderScreen } from '../orders/screens/ShowOrderScreen';
export { EntityUserProductsScreen } from '../owned/screens/EntityUserProductsScreen';
export { ShareUserProductScreen } from '../owned/screens/ShareUserProductScreen';
export { ShowOrderItemScreen } from '../owned/screens/ShowOrderItemScreen';
export { AddProductToOrderScreen } from './AddProductToOrderScreen';
export { AddTicketToOrderScreen } from './AddTicketToOrderScreen';
export { ProductGroupScreen } from './ProductGroupScreen';
export { ProductOfferRequiredMembershipsScreen } from './ProductOfferRequiredMembershipsScreen';
export { ProductOfferTicketsScreen } from './ProductOfferTicketsScreen';
