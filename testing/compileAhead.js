const { readdirSync } = require('node:fs');
const path = require('node:path');
const { once } = require('node:events');
const { Worker, workerData } = require('node:worker_threads');
const { createRequire } = require('node:module');

// Expo's preset installs an older copy of this package, which has another cache. Jest's runtime leads to jest's own.
const { createScriptTransformer } = createRequire(require.resolve('jest-runtime'))('@jest/transform');

const SOURCES = ['format', 'platform', 'core', 'ui-kit', 'mobile/src'];
const NOT_LOADED_BY_ALL = /\.(test|bench|web|ios|d)\.tsx?$|node_modules/;

// What jest passes when a test requires a module. With other values the results would be cached under other keys.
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

/**
 * With an empty cache, every worker's first test would compile the whole app, all of them the same files at the same
 * time. Before a run of the whole suite, each file is therefore compiled once, and the workers' cores share that work.
 */
module.exports = async function compileAhead({ maxWorkers, testPathPatterns }, project) {
  if (maxWorkers === 1 || testPathPatterns.isSet()) return;
  const all = SOURCES.flatMap((folder) => filesIn(path.join(project.rootDir, folder)));
  const shares = Array.from({ length: maxWorkers }, (_, share) => all.filter((_, at) => at % maxWorkers === share));
  await Promise.all(shares.map((files) => once(new Worker(__filename, { workerData: { project, files } }), 'exit')));
};

if (workerData?.files) void compile(workerData);
