// For callers outside src/: it pulls features into the kit.
export { ClubHorizontalList } from '#/features/clubs/components/ClubHorizontalList';
export { ClubVerticalList } from '#/features/clubs/components/ClubVerticalList';
