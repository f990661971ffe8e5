const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildKeys } = require('./build/buildKeys');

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

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return swaps[found.filePath] ? { type: 'sourceFile', filePath: swaps[found.filePath] } : found;
};

module.exports = config;
