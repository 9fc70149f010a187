/** What differs between one build of the app and another. */
export interface Settings {
  /** Where REST calls and sockets go; empty means the address that the page came from. */
  serviceOrigin: string;
  /** The service's web pages and the links that people share: always a whole address. */
  webHost: string;
  /** The service's own pictures, such as "/resources/profileAvatar.png". */
  assetHost: string;
  ticketPaymentHost: string;
  clubPortalUrl: string;

  admissionsPortalOrigin: string;
  admissionsPortalName: string;
  courseComparisonOrigin: string;

  supportEmail: string;
  instagramUrl: string;
  appStoreUrl: string;
  playStoreUrl: string;

  stripePublishableKey: string;
  stripeMerchantId: string;
  /** For SumUp's own sheets, once there is a package for them. */
  sumUpPublicKey: string;
  sumUpMerchantId: string;

  googleWebClientId: string;
  googleAndroidClientId: string;
  googleIosClientId: string;
  facebookAppId: string;

  crashReportsDsn: string;
}
