// For callers outside src/: inside, each module imports the one that holds the modal.

export { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
export { EditClubRoleModal } from '#/features/clubs/components/EditClubRoleModal';
export { ShareTicketModal } from '#/features/events/components/ShareTicketModal';
export { UpdateCommentModal } from '#/features/feed/components/UpdateCommentModal';
export { LinkMembershipModal } from '#/features/memberships/components/LinkMembershipModal';
export { ReviewMembershipRequestModal } from '#/features/memberships/components/ReviewMembershipRequestModal';
export { BuyProductModal } from '#/features/shop/components/BuyProductModal';
export { ReserveOrderModal } from '#/features/shop/orders/components/ReserveOrderModal';
export { ShareProductModal } from '#/features/shop/owned/components/ShareProductModal';
export { CreateEventModal } from './components/CreateEventModal';
export { EditClubModal } from './components/EditClubModal';
export { EditEventModal } from './components/EditEventModal';
export { CreateProductGroupModal } from './products/components/CreateProductGroupModal';
export { CreateProductOfferModal } from './products/components/CreateProductOfferModal';
export { EditProductGroupModal } from './products/components/EditProductGroupModal';
export { EditProductOfferModal } from './products/components/EditProductOfferModal';
export { CreateDynamicInfoModal } from './questions/components/CreateDynamicInfoModal';
export { CreateTicketFormModal } from './questions/components/CreateTicketFormModal';
export { EditDynamicInfoModal } from './questions/components/EditDynamicInfoModal';
export { CreateProductOfferTicketModal } from './tickets/components/CreateProductOfferTicketModal';
export { CreateTicketModal } from './tickets/components/CreateTicketModal';
export { EditProductOfferTicketModal } from './tickets/components/EditProductOfferTicketModal';
export { EditTicketModal } from './tickets/components/EditTicketModal';
