import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** A browser that knows this comment compiles all of the script on another thread as soon as it arrives. */
const HINT = '//# allFunctionsCalledOnLoad\n';

/**
 * Has a web build's later script compiled before it is needed. Without it each function is compiled at its first call, so
 * whoever opens a screen first waits for all of them.
 */
export function compileAhead(folder, name) {
  const scripts = path.join(folder, '_expo/static/js/web');
  const file = path.join(
    scripts,
    readdirSync(scripts).find((script) => script.startsWith(`${name}-`)),
  );
  writeFileSync(file, HINT + readFileSync(file, 'utf8'));
}
