import path from 'node:path';
import { ROOT, run } from './processes.mjs';
import { splitStartScript } from './splitStartScript.mjs';

/** Builds the app into dist/<folder>. `env` has variables for the build, such as BRAND. */
export async function exportApp(folder, platform, env) {
  const output = path.join(ROOT, 'dist', folder);
  // In a terminal, show the bundler's progress.
  const stdio = process.stdout.isTTY ? 'inherit' : undefined;
  await run('expo', ['export', '--platform', platform, '--output-dir', output], { cwd: 'mobile', env, stdio });
  if (platform === 'web') splitStartScript(output);
  return output;
}
