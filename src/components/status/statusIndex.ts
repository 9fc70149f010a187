export { MemberStatus } from '#/features/memberships/components/MemberStatus';
export { StatusText } from './StatusText';
