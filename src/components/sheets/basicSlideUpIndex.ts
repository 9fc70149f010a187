export { AddImageSlideUp } from './AddImageSlideUp';
export { BasicButtonSlideUp as ButtonSlideUp } from './BasicButtonSlideUp';
export { BasicSlideUp as CustomSlideUp } from './BasicSlideUp';
export { DateTimeSlideUp } from './DateTimeSlideUp';
export { SelectSlideUp } from './SelectSlideUp';
export { WebSlideUp } from './WebSlideUp';
