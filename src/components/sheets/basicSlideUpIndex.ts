// For callers outside src/: it pulls features into the kit.

// With the name of a university it goes by that one's sign-in.
export { AntagningVerificationSlideUp as UniversityLoginSlideUp } from '#/features/auth/verification/components/AntagningVerificationSlideUp';
export { DoubleSelectSlideUp } from '../spare/DoubleSelectSlideUp';
export { LikesSlideUp } from '../spare/LikesSlideUp';
export { TripleSelectSlideUp } from '../spare/TripleSelectSlideUp';
export { AddImageSlideUp } from './AddImageSlideUp';
export { BasicButtonSlideUp as ButtonSlideUp } from './BasicButtonSlideUp';
export { BasicSlideUp as CustomSlideUp } from './BasicSlideUp';
export { DateTimeSlideUp } from './DateTimeSlideUp';
export { SelectSlideUp } from './SelectSlideUp';
export { WebSlideUp } from './WebSlideUp';
