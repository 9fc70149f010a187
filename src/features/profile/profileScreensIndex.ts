// For callers outside src/: inside, each screen is loaded when it is opened.

export { GetVerifiedInformationScreen } from '#/features/auth/verification/screens/GetVerifiedInformationScreen';
export { GetVerifiedScreen } from '#/features/auth/verification/screens/GetVerifiedScreen';
export { UpdateCoursesScreen } from '#/features/auth/verification/screens/UpdateCoursesScreen';
export { ProfileScreen } from './screens/ProfileScreen';
