const { default: Runtime } = require('jest-runtime');

/** Caches the results of `find` by its arguments. */
function remember(find) {
  const found = new Map();
  return (from, name) => {
    if (!found.has(from)) found.set(from, new Map());
    const names = found.get(from);
    if (!names.has(name)) names.set(name, find(from, name));
    return names.get(name);
  };
}

/**
 * Caches compiled files and resolved imports, which jest would look up again after each `resetModules`. This saves a
 * tenth of the tests' time, but relies on private members of jest.
 */
module.exports = class extends Runtime {
  constructor(...args) {
    super(...args);
    const { transformCache, _resolution: resolution } = this;

    const transform = transformCache.transform.bind(transformCache);
    const codeOf = remember((file) => transform(file));
    transformCache.transform = (file, options) => (options ? transform(file, options) : codeOf(file));

    resolution.resolveCjs = remember(resolution.resolveCjs.bind(resolution));

    const getId = resolution.getCjsModuleId.bind(resolution);
    const idOf = remember((from, name) => getId(new Map(), from, name));
    resolution.getCjsModuleId = (virtualMocks, from, name) =>
      virtualMocks.size > 0 ? getId(virtualMocks, from, name) : idOf(from, name);
  }
};
