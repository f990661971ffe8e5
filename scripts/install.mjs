// Installs the packages when they are missing or the lock file has changed.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';
import path from 'node:path';

const root = path.join(import.meta.dirname, '..');
const changedAt = (file) => statSync(path.join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;
const installedAt = changedAt('node_modules/.package-lock.json');

// npm doesn't write the two files at the same moment.
if (changedAt('package-lock.json') > installedAt + 5000) {
  console.log('Installing packages…');
  execSync(`npm ${installedAt ? 'install' : 'ci'} --loglevel=error`, { cwd: root, stdio: 'inherit' });
}
