const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildKeys } = require('./build/buildKeys');
const { findExport } = require('./build/findExport');
const showBuildErrors = require('./build/showBuildErrors');

// Metro's cache ignores environment variables, so each set of values gets a file of its own.
// Every other file is then compiled once for all brands.
function writeBuildValues() {
  const source = `export const buildValues = ${JSON.stringify(buildKeys())};\n`;
  const file = path.join(__dirname, '.build', `${createHash('sha256').update(source).digest('hex').slice(0, 16)}.js`);
  fs.mkdirSync(path.dirname(file), { recursive: true });
  if (!fs.existsSync(file)) fs.writeFileSync(file, source);
  return file;
}

const swaps = {
  [path.join(__dirname, '../platform/build/buildValues.ts')]: writeBuildValues(),
  // APP_MAIN starts something else in the app's place: the gallery, or the benchmarks' empty page.
  [path.join(__dirname, 'src/main.ts')]: path.join(__dirname, process.env.APP_MAIN ?? 'src/main.ts'),
};

const config = getDefaultConfig(__dirname);

// The browser's barcode decoder.
config.resolver.assetExts.push('wasm');

// Asked for in both ways, these would be in the app twice: as ES module and as CommonJS.
const DUAL_PACKAGES = /^(@reduxjs\/toolkit|immer|redux|redux-thunk|reselect)$/;
// Written by build/importEachName.js.
const ONE_EXPORT = /^@corvane\/.+#/;
// zod's messages in dozens of languages would lengthen every start. Its English ones are imported apart from these.
const ZOD_LOCALES = /zod[\\/]v4[\\/]locales[\\/]index\.c?js$/;

config.resolver.resolveRequest = (context, name, platform) => {
  const isESMImport = context.isESMImport || DUAL_PACKAGES.test(name);
  const request = ONE_EXPORT.test(name) ? findExport(name) : name;
  const found = context.resolveRequest({ ...context, isESMImport }, request, platform);
  if (ZOD_LOCALES.test(found.filePath)) return { type: 'empty' };
  return swaps[found.filePath] ? { type: 'sourceFile', filePath: swaps[found.filePath] } : found;
};

// A module runs when it is first used, not when it is imported: the start pays only for the first screen. So code that has
// to run at the start belongs in a function that the start calls, and not at a module's top level.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.server.enhanceMiddleware = showBuildErrors;

module.exports = config;
