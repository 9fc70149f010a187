// For callers outside src/: it pulls features into the kit.

// With the name of a university it goes by that one's sign-in.
export { AntagningVerificationSlideUp as UniversityLoginSlideUp } from '#/features/auth/verification/components/AntagningVerificationSlideUp';
export { AddImageSlideUp } from './AddImageSlideUp';
export { BasicButtonSlideUp as ButtonSlideUp } from './BasicButtonSlideUp';
export { BasicSlideUp as CustomSlideUp } from './BasicSlideUp';
export { DateTimeSlideUp } from './DateTimeSlideUp';
export { DoubleSelectSlideUp } from './DoubleSelectSlideUp';
export { LikesSlideUp } from './LikesSlideUp';
export { SelectSlideUp } from './SelectSlideUp';
export { TripleSelectSlideUp } from './TripleSelectSlideUp';
export { WebSlideUp } from './WebSlideUp';
