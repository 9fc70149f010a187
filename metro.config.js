const { getSentryExpoConfig } = require('@sentry/react-native/metro');

// Marks each bundle, so that its crash reports are read by the right source map.
const config = getSentryExpoConfig(__dirname, { includeWebReplay: false, includeWebFeedback: false });
const { getTransformOptions } = config.transformer;

// A module runs when something of it is first used, so that a start pays only for what it shows.
config.transformer.getTransformOptions = async (...args) => {
  const { transform, ...options } = await getTransformOptions(...args);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
