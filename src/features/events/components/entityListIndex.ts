export { ClubHorizontalList } from '#/features/clubs/components/ClubHorizontalList';
export { ClubVerticalList } from '#/features/clubs/components/ClubVerticalList';
export { ProductGroupHorizontalList } from '#/features/shop/components/ProductGroupHorizontalList';
export { ProductOfferVerticalList } from '#/features/shop/components/ProductOfferVerticalList';
export { EventHorizontalList } from './EventHorizontalList';
export { EventVerticalList } from './EventVerticalList';
