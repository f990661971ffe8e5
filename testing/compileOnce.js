const vm = require('node:vm');

const { compileFunction } = vm;
const scripts = new Map();

/**
 * Otherwise, jest compiles a module again for every test file and after each `resetModules`, and Node never frees the
 * compiled code. Each module still runs anew, in the context of the current test file.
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
