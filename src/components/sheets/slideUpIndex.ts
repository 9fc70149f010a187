// For callers outside src/: it pulls features into the kit, so inside each module imports the one that holds the thing.

export { AntagningVerificationSlideUp } from '#/features/auth/verification/components/AntagningVerificationSlideUp';
export { GetVerifiedMembershipSlideUp } from '#/features/auth/verification/components/GetVerifiedMembershipSlideUp';
export { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
export { SeeVerificationSlideUp } from '#/features/auth/verification/components/SeeVerificationSlideUp';
export { CourseRequirementsSlideUp } from '#/features/education/components/CourseRequirementsSlideUp';
export { SelectCourseRoundSlideUp } from '#/features/education/components/SelectCourseRoundSlideUp';
export { SelectPaymentOptionSlideUp } from '#/features/memberships/components/SelectPaymentOptionSlideUp';
export { HandleClubsSlideUp } from '#/features/organiser/components/HandleClubsSlideUp';
export { HandleCompaniesSlideUp } from '#/features/organiser/components/HandleCompaniesSlideUp';
export { SelectCompanySlideUp } from '#/features/organiser/components/SelectCompanySlideUp';
export { SelectProductBaseSlideUp } from '#/features/organiser/products/components/SelectProductBaseSlideUp';
export { PreviewDynamicInfoSlideUp } from '#/features/organiser/questions/components/PreviewDynamicInfoSlideUp';
export { AddProductToOrderSlideUp } from '#/features/shop/components/AddProductToOrderSlideUp';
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
