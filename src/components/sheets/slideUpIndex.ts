// For callers outside src/: it pulls features into the kit, so inside each module imports the one that holds the thing.

export { AntagningVerificationSlideUp } from '#/features/auth/verification/components/AntagningVerificationSlideUp';
export { GetVerifiedMembershipSlideUp } from '#/features/auth/verification/components/GetVerifiedMembershipSlideUp';
export { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
export { SeeVerificationSlideUp } from '#/features/auth/verification/components/SeeVerificationSlideUp';
export { CourseRequirementsSlideUp } from '#/features/education/components/CourseRequirementsSlideUp';
export { SelectCourseRoundSlideUp } from '#/features/education/components/SelectCourseRoundSlideUp';
export { HandleCompaniesSlideUp } from '#/features/events/editing/components/HandleCompaniesSlideUp';
export { SelectPaymentOptionSlideUp } from '#/features/memberships/application/components/SelectPaymentOptionSlideUp';
export { HandleClubsSlideUp } from '#/features/organiser/components/HandleClubsSlideUp';
export { SelectCompanySlideUp } from '#/features/organiser/components/SelectCompanySlideUp';
export { SelectProductBaseSlideUp } from '#/features/organiser/products/components/SelectProductBaseSlideUp';
export { PreviewDynamicInfoSlideUp } from '#/features/organiser/spare/PreviewDynamicInfoSlideUp';
export { AddProductToOrderSlideUp } from '#/features/shop/components/AddProductToOrderSlideUp';
export { SelectCardSlideUp } from '#/features/shop/orders/components/SelectCardSlideUp';
export { AddCustomTagsSlideUp } from '../spare/AddCustomTagsSlideUp';
export { SelectDateSlideUp } from '../spare/SelectDateSlideUp';
export { ButtonSlideUp } from './ButtonSlideUp';
export { ClubsAndCompaniesSlideUp } from './ClubsAndCompaniesSlideUp';
export { ClubsSlideUp } from './ClubsSlideUp';
export { CodeInputSlideUp } from './CodeInputSlideUp';
export { CustomSlideUp } from './CustomSlideUp';
export { SelectGenericSlideUp } from './SelectGenericSlideUp';
export { SelectProgramSlideUp } from './SelectProgramSlideUp';
export { UsersSlideUp } from './UsersSlideUp';
