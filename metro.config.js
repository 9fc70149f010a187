const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// A module runs when something first uses it, so a start runs only what its first screen needs.
config.transformer.getTransformOptions = async (...entry) => {
  const { transform, ...options } = await getTransformOptions(...entry);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
