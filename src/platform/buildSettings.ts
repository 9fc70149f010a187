/*
 * Turns environment variables into the app's settings, with a default behind each. `webHost` is
 * settled first because the other hosts and page addresses fall back to it or to a path beneath
 * it.
 */
import type { Settings } from './settings.types';

interface Origins {
  serviceOrigin: string;
  webHost: string;
}

/**
 * Drops slashes at the end so that paths can be appended: 'host//' becomes 'host', and the portal
 * 'host/portal'.
 */
const origin = (address: string) => address.replace(/\/+$/, '');

/** The bundler only fills in variables that stand here by their full names. */
export function buildSettings(defaults: Origins): Settings {
  const configured = process.env.EXPO_PUBLIC_SERVICE_ORIGIN;
  // The service's origin comes before the default, so a build that sets only that one moves the
  // web pages along with it.
  const webHost = origin(process.env.EXPO_PUBLIC_WEB_HOST || configured || defaults.webHost);
  // `||` and not `??`: a variable that is set but empty counts as unset. Keys and ids without a
  // value become '', which `initCrashReports`, for one, takes as a sign to do nothing.
  return {
    serviceOrigin: origin(configured || defaults.serviceOrigin),
    webHost,
    assetHost: origin(process.env.EXPO_PUBLIC_ASSET_HOST || webHost),
    ticketPaymentHost: origin(process.env.EXPO_PUBLIC_TICKET_PAYMENT_HOST || webHost),
    clubPortalUrl: process.env.EXPO_PUBLIC_CLUB_PORTAL_URL || `${webHost}/club-portal`,

    admissionsPortalOrigin: origin(process.env.EXPO_PUBLIC_ADMISSIONS_PORTAL_ORIGIN || `${webHost}/portal`),
    admissionsPortalName: process.env.EXPO_PUBLIC_ADMISSIONS_PORTAL_NAME || 'Antagningen',
    courseComparisonOrigin: origin(process.env.EXPO_PUBLIC_COURSE_COMPARISON_ORIGIN || `${webHost}/compare`),

    supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@zeltora.example',
    instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL || `${webHost}/instagram`,
    appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL || `${webHost}/app-store`,
    playStoreUrl: process.env.EXPO_PUBLIC_PLAY_STORE_URL || `${webHost}/play-store`,

    stripePublishableKey: process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY || '',
    stripeMerchantId: process.env.EXPO_PUBLIC_STRIPE_MERCHANT_ID || '',
    sumUpPublicKey: process.env.EXPO_PUBLIC_SUMUP_PUBLIC_KEY || '',
    sumUpMerchantId: process.env.EXPO_PUBLIC_SUMUP_MERCHANT_ID || '',

    googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
    googleAndroidClientId: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID || '',
    googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || '',
    facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',

    crashReportsDsn: process.env.EXPO_PUBLIC_CRASH_REPORTS_DSN || '',
  };
}
