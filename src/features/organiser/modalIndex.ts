// For callers outside src/: inside, each module imports the one that holds the modal.

export { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
export { EditClubRoleModal } from '#/features/clubs/components/EditClubRoleModal';
export { EditClubModal } from '#/features/clubs/editing/components/EditClubModal';
export { ShareTicketModal } from '#/features/events/components/ShareTicketModal';
export { CreateEventModal } from '#/features/events/editing/components/CreateEventModal';
export { EditEventModal } from '#/features/events/editing/components/EditEventModal';
export { UpdateCommentModal } from '#/features/feed/components/UpdateCommentModal';
export { LinkMembershipModal } from '#/features/memberships/components/LinkMembershipModal';
export { ReviewMembershipRequestModal } from '#/features/memberships/components/ReviewMembershipRequestModal';
export { ReserveOrderModal } from '#/features/shop/orders/components/ReserveOrderModal';
export { ShareProductModal } from '#/features/shop/owned/components/ShareProductModal';
export { BuyProductModal } from '#/features/shop/spare/BuyProductModal';
export { CreateProductGroupModal } from './products/components/CreateProductGroupModal';
export { CreateProductOfferModal } from './products/components/CreateProductOfferModal';
export { EditProductGroupModal } from './products/components/EditProductGroupModal';
export { CreateDynamicInfoModal } from './questions/components/CreateDynamicInfoModal';
export { EditDynamicInfoModal } from './questions/components/EditDynamicInfoModal';
export { CreateProductOfferTicketModal } from './spare/CreateProductOfferTicketModal';
export { CreateTicketFormModal } from './spare/CreateTicketFormModal';
export { CreateTicketModal } from './spare/CreateTicketModal';
export { EditProductOfferModal } from './spare/EditProductOfferModal';
export { EditProductOfferTicketModal } from './spare/EditProductOfferTicketModal';
export { EditTicketModal } from './spare/EditTicketModal';
