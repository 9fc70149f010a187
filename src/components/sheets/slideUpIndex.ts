export { ButtonSlideUp } from './ButtonSlideUp';
export { ClubsAndCompaniesSlideUp } from './ClubsAndCompaniesSlideUp';
export { ClubsSlideUp } from './ClubsSlideUp';
export { CodeInputSlideUp } from './CodeInputSlideUp';
export { CustomSlideUp } from './CustomSlideUp';
export { SelectGenericSlideUp } from './SelectGenericSlideUp';
export { SelectProgramSlideUp } from './SelectProgramSlideUp';
export { UsersSlideUp } from './UsersSlideUp';
