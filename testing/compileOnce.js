const vm = require('node:vm');

const { compileFunction } = vm;
const scripts = new Map();

/**
 * Compiles each module once, and not for every test file and `resetModules`, because Node never frees compiled code.
 * The module still runs anew each time, in the context of the current test file.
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
