// For browsers, where a start was measured: `inlineRequires` in metro.config.js leaves out modules whose default export is
// imported, and these too are to run when they are first used.
const LAZY = { disableImportExportTransform: false, lazyImports: true };

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: [['babel-preset-expo', { web: LAZY }]],
    // The app's own builds compile components by themselves; the tests are to draw as they do.
    overrides: isTest
      ? [{ test: './src', plugins: ['babel-plugin-react-compiler', './scripts/phones/requireNow'] }]
      : [],
  };
};
