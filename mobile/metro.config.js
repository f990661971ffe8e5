const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildKeys } = require('./build/buildKeys');
const { findExport } = require('./build/findExport');
const showBuildErrors = require('./build/showBuildErrors');

// Writes the build values into a file, whose name is a hash of the values. Metro's cache ignores environment variables,
// so other values need another file. All other files are compiled only once for all brands.
function writeBuildValues() {
  const source = `export const buildValues = ${JSON.stringify(buildKeys())};\n`;
  const file = path.join(__dirname, '.build', `${createHash('sha256').update(source).digest('hex').slice(0, 16)}.js`);
  fs.mkdirSync(path.dirname(file), { recursive: true });
  if (!fs.existsSync(file)) fs.writeFileSync(file, source);
  return file;
}

const swaps = {
  [path.join(__dirname, '../platform/build/buildValues.ts')]: writeBuildValues(),
  // APP_MAIN can replace the app by the gallery, or by the benchmarks' empty page.
  [path.join(__dirname, 'src/main.ts')]: path.join(__dirname, process.env.APP_MAIN ?? 'src/main.ts'),
};

const config = getDefaultConfig(__dirname);

// For browsers, the barcode decoder is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// Packages that exist as ES module and as CommonJS. Always use the ES module, or the app would contain both.
const DUAL_PACKAGES = /^(@reduxjs\/toolkit|immer|redux|redux-thunk|reselect)$/;
// An import of a single export, such as '@corvane/core#logger'. build/importEachName.js creates these.
const ONE_EXPORT = /^@corvane\/.+#/;
// zod's error messages in all languages. They are left out, because they would slow down the start. zod imports the
// English ones separately.
const ZOD_LOCALES = /zod[\\/]v4[\\/]locales[\\/]index\.c?js$/;

config.resolver.resolveRequest = (context, name, platform) => {
  const isESMImport = context.isESMImport || DUAL_PACKAGES.test(name);
  const request = ONE_EXPORT.test(name) ? findExport(name) : name;
  const found = context.resolveRequest({ ...context, isESMImport }, request, platform);
  if (ZOD_LOCALES.test(found.filePath)) return { type: 'empty' };
  return swaps[found.filePath] ? { type: 'sourceFile', filePath: swaps[found.filePath] } : found;
};

// A module runs when it is first used, not when it is imported: the start pays only for the first screen. So code that
// has to run at the start belongs in a function that the start calls, and not at a module's top level.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.server.enhanceMiddleware = showBuildErrors;

module.exports = config;
