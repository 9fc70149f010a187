/**
 * Describes the cards, subscriptions and partner services that the wallet exchanges with the
 * server. These are types only and check nothing at run time, and many fields are optional, so the
 * code that reads them has to bring its own defaults.
 */
export interface SavedCardDTO {
  savedCardId: number;
  last4Digits: string;
  type: 'AMEX' | 'MASTERCARD' | 'VISA';
  /** The one that pays unless another is chosen. */
  selected: boolean;
  savedCardStatus?: string;
}

/** A partner's service within a subscription. */
export interface UserProductSubscriptionDTO {
  userProductSubscriptionId: number;
  userProductSubscriptionStatus: 'NEW' | 'INITIATED' | 'REGISTERED' | 'ERROR';
  title?: string;
  logo?: { default?: string } | null;
  image?: { default?: string } | null;
  registrationUrl?: string;
  errorMessage?: string;
  downloadLinkIos?: string;
  downloadLinkAndroid?: string;
}

export interface SubscriptionDTO {
  subscriptionId: number;
  title?: string;
  image?: { default?: string } | null;
  price?: number;
  /**
   * Neither value, or none at all, makes `getUserSubscriptionStatus` answer 'UNKNOWN'.
   */
  subscriptionStatus?: 'ACTIVE' | 'CANCELLED';
  paymentFailed?: boolean;
  /** A cancelled subscription counts as active until then. */
  validToDate?: string;
  nextDebitDate?: string;
  registrationPossible?: boolean;
  hasRegistered?: boolean;
  /**
   * These four counts match the four statuses of a partner's service. A missing one is read as 0.
   */
  numberOfNew?: number;
  numberOfInitiated?: number;
  numberOfRegistered?: number;
  numberOfError?: number;
  savedCard?: SavedCardDTO | null;
  userProductSubscriptions?: UserProductSubscriptionDTO[];
}
