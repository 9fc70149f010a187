export { getUserSubscriptionStatus } from './subscriptionStatus';
