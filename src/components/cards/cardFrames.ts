export { Card } from './Card';
export { CardBodyContainerFullWidth } from './CardBodyContainerFullWidth';
export { CardWithHeader } from './CardWithHeader';
export { CardWithTab } from './CardWithTab';
export { TAB_COLORS } from './tabColors';
