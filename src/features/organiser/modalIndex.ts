// For callers outside src/: inside, each module imports the one that holds the modal.

export { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
export { EditClubRoleModal } from '#/features/clubs/components/EditClubRoleModal';
export { ShareTicketModal } from '#/features/events/components/ShareTicketModal';
export { UpdateCommentModal } from '#/features/feed/components/UpdateCommentModal';
export { LinkMembershipModal } from '#/features/memberships/components/LinkMembershipModal';
export { ReviewMembershipRequestModal } from '#/features/memberships/components/ReviewMembershipRequestModal';
export { ReserveOrderModal } from '#/features/shop/components/ReserveOrderModal';
export { ShareProductModal } from '#/features/shop/components/ShareProductModal';
export { CreateDynamicInfoModal } from './components/CreateDynamicInfoModal';
export { CreateEventModal } from './components/CreateEventModal';
export { CreateProductGroupModal } from './components/CreateProductGroupModal';
export { CreateProductOfferModal } from './components/CreateProductOfferModal';
export { CreateProductOfferTicketModal } from './components/CreateProductOfferTicketModal';
export { CreateTicketFormModal } from './components/CreateTicketFormModal';
export { CreateTicketModal } from './components/CreateTicketModal';
export { EditClubModal } from './components/EditClubModal';
export { EditDynamicInfoModal } from './components/EditDynamicInfoModal';
export { EditEventModal } from './components/EditEventModal';
export { EditProductGroupModal } from './components/EditProductGroupModal';
export { EditProductOfferModal } from './components/EditProductOfferModal';
export { EditProductOfferTicketModal } from './components/EditProductOfferTicketModal';
export { EditTicketModal } from './components/EditTicketModal';
