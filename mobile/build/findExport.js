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

/** For each exported name, the module from which to import it directly. */
function exportsOf(module) {
  return statementsOf(module).flatMap(({ type, exportKind, source, declaration, specifiers }) => {
    if (!type.startsWith('Export') || exportKind === 'type') return [];
    const inner = source?.value.startsWith('.')
      ? path.resolve(path.dirname(fileOf(module)), source.value)
      : source?.value;
    if (type === 'ExportAllDeclaration') return exportsOf(inner);
    if (declaration) return namesIn(declaration).map((name) => [name, module]);
    return specifiers.map(({ local, exported: { name } }) => {
      const isRenamed = local?.name !== name;
      return [name, inner && !isRenamed ? inner : module];
    });
  });
}

const packages = new Map();

/**
 * For example, `logger` for '@corvane/core#logger'. The path has no extension, so that Metro can choose a `.web` file.
 */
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
