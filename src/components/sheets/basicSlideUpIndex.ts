export { AddImageSlideUp } from './AddImageSlideUp';
export { BasicButtonSlideUp as ButtonSlideUp } from './BasicButtonSlideUp';
export { BasicSlideUp as CustomSlideUp } from './BasicSlideUp';
export { DateTimeSlideUp } from './DateTimeSlideUp';
export { DoubleSelectSlideUp } from './DoubleSelectSlideUp';
export { LikesSlideUp } from './LikesSlideUp';
export { SelectSlideUp } from './SelectSlideUp';
export { TripleSelectSlideUp } from './TripleSelectSlideUp';
export { WebSlideUp } from './WebSlideUp';
