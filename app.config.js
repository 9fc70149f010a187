const { EXPO_PUBLIC_FACEBOOK_APP_ID, EXPO_PUBLIC_STRIPE_MERCHANT_ID, GOOGLE_SERVICES_FILE } = process.env;

/** What the settings of a build change in the phone apps themselves; all else stands in app.json. */
module.exports = ({ config }) => ({
  ...config,
  // Google and Facebook send whoever signed in there back to addresses of their own.
  scheme: [
    config.scheme,
    config.android.package,
    ...(EXPO_PUBLIC_FACEBOOK_APP_ID ? [`fb${EXPO_PUBLIC_FACEBOOK_APP_ID}`] : []),
  ],
  android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_FILE },
  plugins: [
    ...config.plugins,
    ['@stripe/stripe-react-native', { merchantIdentifier: EXPO_PUBLIC_STRIPE_MERCHANT_ID, enableGooglePay: true }],
  ],
});
