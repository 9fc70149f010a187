module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // The app's own builds compile components by themselves; the tests are to draw as they do.
    overrides: isTest
      ? [{ test: './src', plugins: ['babel-plugin-react-compiler', './scripts/phones/requireNow'] }]
      : [],
  };
};
