const { readdirSync } = require('node:fs');
const path = require('node:path');
const { once } = require('node:events');
const { Worker, workerData } = require('node:worker_threads');
const { createRequire } = require('node:module');

// Use jest's own copy, because the older one in node_modules writes to another cache.
const { createScriptTransformer } = createRequire(require.resolve('jest-runtime'))('@jest/transform');

const SOURCES = ['format', 'platform', 'core', 'ui-kit', 'mobile/src'];
const NOT_LOADED_BY_ALL = /\.(test|bench|web|ios|d)\.tsx?$|node_modules/;

// Must equal jest's own options for a required module, because they are part of the cache key.
const AS_REQUIRED = {
  collectCoverage: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
};

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name) && !NOT_LOADED_BY_ALL.test(name))
    .map((name) => path.join(folder, name));

async function compile({ project, files }) {
  const transformer = await createScriptTransformer(project);
  for (const file of files) transformer.transform(file, AS_REQUIRED);
}

/** Otherwise, with an empty cache, each worker would compile the whole app for its first test. */
module.exports = async function compileAhead({ maxWorkers, testPathPatterns }, project) {
  if (maxWorkers === 1 || testPathPatterns.isSet()) return;
  const all = SOURCES.flatMap((folder) => filesIn(path.join(project.rootDir, folder)));
  const shares = Array.from({ length: maxWorkers }, (_, share) => all.filter((_, at) => at % maxWorkers === share));
  await Promise.all(shares.map((files) => once(new Worker(__filename, { workerData: { project, files } }), 'exit')));
};

if (workerData?.files) void compile(workerData);
