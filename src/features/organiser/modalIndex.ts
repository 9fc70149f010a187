// For callers outside src/: inside, each module imports the one that holds the modal.

export { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
export { EditClubRoleModal } from '#/features/clubs/components/EditClubRoleModal';
export { ShareTicketModal } from '#/features/events/components/ShareTicketModal';
export { UpdateCommentModal } from '#/features/feed/components/UpdateCommentModal';
export { LinkMembershipModal } from '#/features/memberships/components/LinkMembershipModal';
export { ReviewMembershipRequestModal } from '#/features/memberships/components/ReviewMembershipRequestModal';
export { ReserveOrderModal } from '#/features/shop/components/ReserveOrderModal';
export { ShareProductModal } from '#/features/shop/components/ShareProductModal';
export { CreateEventModal } from './components/CreateEventModal';
export { EditClubModal } from './components/EditClubModal';
export { EditEventModal } from './components/EditEventModal';
