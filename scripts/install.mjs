// Installs the packages when they are missing or the lock file has changed.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';
import path from 'node:path';

const root = path.join(import.meta.dirname, '..');
const changedAt = (file) => statSync(path.join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;
const installedAt = changedAt('node_modules/.package-lock.json');

// npm writes package-lock.json and its copy in node_modules at slightly different times, so ignore a difference of up
// to five seconds.
if (changedAt('package-lock.json') > installedAt + 5000) {
  console.log('Installing packages…');
  execSync(`npm ${installedAt ? 'install' : 'ci'} --loglevel=error`, { cwd: root, stdio: 'inherit' });
}
