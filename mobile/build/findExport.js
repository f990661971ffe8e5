const fs = require('node:fs');
const path = require('node:path');
const { parse } = require('@babel/parser');

const fileOf = (module) => ['.ts', '.tsx', '/index.ts'].map((end) => module + end).find(fs.existsSync);

const namesIn = ({ declarations, id }) =>
  declarations?.flatMap(({ id }) => id.name ?? id.properties.map(({ value }) => value.name)) ?? [id.name];

function statementsOf(module) {
  const file = fileOf(module);
  if (!file) throw new Error(`A package's index exports from ${module}, which is no TypeScript file`);
  const plugins = file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'];
  try {
    return parse(fs.readFileSync(file, 'utf8'), { sourceType: 'module', plugins }).program.body;
  } catch (cause) {
    throw new Error(`Cannot read the exports of ${file}: ${cause.message}`, { cause });
  }
}

/** Pairs of each value that a module exports and the innermost module that exports it under the same name. */
function exportsOf(module) {
  return statementsOf(module).flatMap(({ type, exportKind, source, declaration, specifiers }) => {
    if (!type.startsWith('Export') || exportKind === 'type') return [];
    const inner = source?.value.startsWith('.')
      ? path.resolve(path.dirname(fileOf(module)), source.value)
      : source?.value;
    if (type === 'ExportAllDeclaration') return exportsOf(inner);
    if (declaration) return namesIn(declaration).map((name) => [name, module]);
    return specifiers.map(({ local, exported: { name } }) => [name, (local?.name === name && inner) || module]);
  });
}

const packages = new Map();

/** For '@corvane/core#logger', the module that defines `logger`: without an ending, so that a `.web` twin can win. */
function findExport(request) {
  const [packageName, name] = request.split('#');
  if (!packages.has(packageName)) {
    packages.set(packageName, new Map(exportsOf(require.resolve(packageName).replace(/\.ts$/, ''))));
  }
  const module = packages.get(packageName).get(name);
  if (!module) throw new Error(`${packageName} does not export ${name}`);
  return module;
}

module.exports = { findExport };
