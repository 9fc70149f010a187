export { BigTextInput } from './BigTextInput';
export { EditCoursesList } from './EditCoursesList';
export { LoginButtons } from './LoginButtons';
export { OnboardingActionButtonBar } from './OnboardingActionButtonBar';
export { StepIndicator } from './StepIndicator';
export { ZeltoraLogo } from './ZeltoraLogo';
