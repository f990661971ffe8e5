import './install.mjs';
import { checkBrowserApis } from './checkBrowserApis.mjs';
import { checkCompiler } from './checkCompiler.mjs';
import { checkLayers } from './checkLayers.mjs';
import { run } from './processes.mjs';

const CHECKS = {
  'format, lint, import boundaries and cycles': () => run('biome', ['ci', '--error-on-warnings', '--colors=off']),
  types: () => run('tsc', ['--noEmit', '-p', '.']),
  'unused files and exports': () => run('knip', []),
  "code that the app doesn't use": () =>
    run('knip', ['--production', '--workspace', 'mobile', '--include', 'files,exports']),
  "spelling (cspell.jsonc holds words that aren't in the dictionary)": () => run('cspell', ['--no-progress']),
  'missing texts of the brands': () => run('jest', ['--maxWorkers=1', 'mobile/src/locales/check']),
  'versions that Expo was tested with': () => run('expo', ['install', '--check'], { cwd: 'mobile' }),
  'layers of the app': checkLayers,
  'React Compiler': checkCompiler,
  'APIs that the oldest browsers lack': checkBrowserApis,
};

await Promise.all(
  Object.entries(CHECKS).map(([name, check]) =>
    check().then(
      () => console.log(`ok    ${name}`),
      (error) => {
        console.log(`FAIL  ${name}: ${error.message}`);
        process.exitCode = 1;
      },
    ),
  ),
);
