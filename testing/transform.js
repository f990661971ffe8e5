const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const babelJest = require('babel-jest').default;

/** Other files that affect the compiled code. */
const settings = ['babel.config.js', 'jest.config.js', 'package-lock.json'].map((name) =>
  readFileSync(path.join(__dirname, '..', name)),
);
const settingsKey = createHash('sha256').update(Buffer.concat(settings)).digest();

/** Jest's own cache key contains the project's folder, so two clones, or two commits, couldn't share compiled files. */
function keyOf(source, file, { config, instrument }) {
  const place = path.relative(config.rootDir, file).replace(/^.*?(?=node_modules)/, '');
  const hash = createHash('sha256').update(settingsKey);
  for (const part of [place, source, String(instrument)]) hash.update(part).update('\0');
  return hash.digest('hex');
}

module.exports = {
  createTransformer: (options) => ({ ...babelJest.createTransformer(options), getCacheKey: keyOf }),
};
