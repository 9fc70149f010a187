export { CustomTextLight } from '#/components/text/CustomTextLight';
export { CheckoutStepCounter } from './CheckoutStepCounter';
export { CustomStripe } from './CustomStripe';
export { InformationCard } from './InformationCard';
