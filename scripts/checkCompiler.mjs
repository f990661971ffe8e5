// Finds components and hooks that the React Compiler silently skips, which can make the app slower.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { readSources } from './sources.mjs';

const require = createRequire(import.meta.url);

const FOLDERS = ['core', 'platform', 'ui-kit', 'mobile/src', 'mobile/libs'];
const CALLS_A_HOOK = /\buse([A-Z]\w*)?[(<]/;
const ADVICE = `Move the code that it can't compile into a plain function outside the component, or write it in another way.
If neither is possible, start the function with 'use no memo', and say why in a comment.`;

// Marks the files that have passed, so that the next run can skip them.
const MARKS = path.join(tmpdir(), 'corvane-compiler-check');
const TOOLS = require('babel-plugin-react-compiler/package.json').version + readFileSync(import.meta.filename);
const markOf = (code) => path.join(MARKS, createHash('sha1').update(TOOLS).update(code).digest('hex'));

function findBailOuts({ file, code }) {
  const found = new Set();
  const optedOut = new Set();

  function logEvent(_, { kind, fnLoc, detail, data }) {
    if (!['CompileError', 'PipelineError'].includes(kind) || optedOut.has(fnLoc?.start.index)) return;
    const line = (detail?.primaryLocation?.() ?? fnLoc)?.start?.line;
    found.add(`${file}:${line} ${detail?.reason ?? data.split('\n')[0]}`);
  }

  // The compiler reports errors for functions with 'use no memo', too.
  const noteOptOuts = {
    visitor: {
      Program: (program) =>
        program.traverse({
          Directive(directive) {
            if (directive.node.value.value === 'use no memo') optedOut.add(directive.getFunctionParent()?.node.start);
          },
        }),
    },
  };

  require('@babel/core').transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [noteOptOuts, [require('babel-plugin-react-compiler'), { target: '19', logger: { logEvent } }]],
  });
  return [...found];
}

/** Ignores functions that start with 'use no memo'. */
export async function checkCompiler() {
  mkdirSync(MARKS, { recursive: true });
  const bailOuts = FOLDERS.flatMap(readSources)
    .filter(({ file, code }) => (file.endsWith('x') || CALLS_A_HOOK.test(code)) && !existsSync(markOf(code)))
    .flatMap((source) => {
      const found = findBailOuts(source);
      if (found.length === 0) writeFileSync(markOf(source.code), '');
      return found;
    });
  if (bailOuts.length > 0) throw new Error(`it can't compile these functions\n${bailOuts.join('\n')}\n${ADVICE}`);
}
