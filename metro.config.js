const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// A module runs when something of it is first used, so that a start pays only for what it shows.
config.transformer.getTransformOptions = async (...args) => {
  const { transform, ...options } = await getTransformOptions(...args);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
