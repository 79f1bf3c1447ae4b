const { isSvgElementFile, splitImports } = require('./tools/direct-imports');

const forRelease = {
  presets: [
    [
      'module:@react-native/babel-preset',
      {
        // The phone's engine knows classes, which the preset would otherwise rebuild from functions at every start.
        unstable_transformProfile: 'hermes-stable',
        // Metro puts off only named imports, and an SVG element is a default one: an icon of lines needs no SVG text.
        lazyImportExportTransform: isSvgElementFile,
      },
    ],
  ],
  plugins: [splitImports],
  // Our modules are imported name by name and never listed, so each export can be one plain assignment.
  overrides: [
    { exclude: /node_modules/, assumptions: { enumerableModuleMeta: true, noIncompleteNsImportDetection: true } },
  ],
};

module.exports = api =>
  api.env('production') && api.caller(caller => caller?.name === 'metro')
    ? forRelease
    : { presets: ['module:@react-native/babel-preset'] };
