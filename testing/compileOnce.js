const vm = require('node:vm');

const { compileFunction } = vm;
const scripts = new Map();

/**
 * Jest compiles each module anew for every test file and after every `resetModules`, and Node never frees that code.
 * Here a worker compiles a module once. It still runs afresh each time, in the context of the test file at hand.
 */
vm.compileFunction = (source, parameters, options) => {
  const { filename, parsingContext } = options ?? {};
  if (!parsingContext) return compileFunction(source, parameters, options);

  if (scripts.get(filename)?.source !== source) {
    const wrapped = `(function (${parameters.join(', ')}) {\n${source}\n})`;
    scripts.set(filename, { source, script: new vm.Script(wrapped, { filename, lineOffset: -1 }) });
  }
  return scripts.get(filename).script.runInContext(parsingContext);
};
