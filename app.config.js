const { withAndroidManifest, AndroidConfig } = require('expo/config-plugins');

const { EXPO_PUBLIC_FACEBOOK_APP_ID, EXPO_PUBLIC_STRIPE_MERCHANT_ID, GOOGLE_SERVICES_FILE, SENTRY_AUTH_TOKEN } =
  process.env;

/** The stores take each number once, and only a higher one: 2.2.71 becomes 2002071. */
const buildOf = (version) => version.split('.').reduce((build, part) => build * 1000 + Number(part), 0);

/**
 * Where a change of text size or language makes Android's window anew, the packages for pictures and payments hold on to
 * the old one and do nothing any more. The app draws itself anew without that.
 */
const KEPT_THROUGH = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection', 'colorMode'];

const withKeptWindow = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...activity['android:configChanges'].split('|'), ...KEPT_THROUGH]);
    activity['android:configChanges'] = [...changes].join('|');
    return manifest;
  });

/** What the settings of a build change in the phone apps themselves; all else stands in app.json. */
module.exports = ({ config }) => ({
  ...config,
  // Google and Facebook send whoever signed in there back to addresses of their own.
  scheme: [
    config.scheme,
    config.android.package,
    ...(EXPO_PUBLIC_FACEBOOK_APP_ID ? [`fb${EXPO_PUBLIC_FACEBOOK_APP_ID}`] : []),
  ],
  ios: { ...config.ios, buildNumber: String(buildOf(config.version)) },
  android: { ...config.android, versionCode: buildOf(config.version), googleServicesFile: GOOGLE_SERVICES_FILE },
  plugins: [
    ...config.plugins,
    [
      '@stripe/stripe-react-native',
      // As Swift packages Stripe's iPhone half asks for another kind of linking than Expo's.
      { merchantIdentifier: EXPO_PUBLIC_STRIPE_MERCHANT_ID, enableGooglePay: true, disableSPM: true },
    ],
    withKeptWindow,
    // Sends along what makes crash reports readable.
    ...(SENTRY_AUTH_TOKEN ? ['@sentry/react-native'] : []),
  ],
});
