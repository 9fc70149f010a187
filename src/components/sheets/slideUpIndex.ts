// For callers outside src/: it pulls features into the kit, so inside each module imports the one that holds the thing.

export {
  AntagningVerificationSlideUp,
  // With the name of a university it goes by that one's sign-in.
  AntagningVerificationSlideUp as UniversityLoginSlideUp,
} from '#/features/auth/verification/components/AntagningVerificationSlideUp';
export { GetVerifiedMembershipSlideUp } from '#/features/auth/verification/components/GetVerifiedMembershipSlideUp';
export { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
export { SeeVerificationSlideUp } from '#/features/auth/verification/components/SeeVerificationSlideUp';
export { SelectPaymentOptionSlideUp } from '#/features/memberships/components/SelectPaymentOptionSlideUp';
export { HandleClubsSlideUp } from '#/features/organiser/components/HandleClubsSlideUp';
export { HandleCompaniesSlideUp } from '#/features/organiser/components/HandleCompaniesSlideUp';
export { SelectCompanySlideUp } from '#/features/organiser/components/SelectCompanySlideUp';
export { SelectProductBaseSlideUp } from '#/features/organiser/products/components/SelectProductBaseSlideUp';
export { PreviewDynamicInfoSlideUp } from '#/features/organiser/questions/components/PreviewDynamicInfoSlideUp';
export { SelectCardSlideUp } from '#/features/shop/orders/components/SelectCardSlideUp';
export { AddCustomTagsSlideUp } from './AddCustomTagsSlideUp';
export { ButtonSlideUp } from './ButtonSlideUp';
export { ClubsAndCompaniesSlideUp } from './ClubsAndCompaniesSlideUp';
export { ClubsSlideUp } from './ClubsSlideUp';
export { CodeInputSlideUp } from './CodeInputSlideUp';
export { CustomSlideUp } from './CustomSlideUp';
export { SelectDateSlideUp } from './SelectDateSlideUp';
export { SelectGenericSlideUp } from './SelectGenericSlideUp';
export { SelectProgramSlideUp } from './SelectProgramSlideUp';
export { UsersSlideUp } from './UsersSlideUp';
