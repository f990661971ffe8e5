// npm run serve dist/ZAQ-web: serves a web build, and starts the sandbox if it isn't running yet.
import { existsSync } from 'node:fs';
import path from 'node:path';
import { DEFAULT_SANDBOX_URL } from '../mobile/build/buildKeys.js';
import { exitWithMessage } from './options.mjs';
import { findFreePort, isPortFree, isSandbox, launchSandbox } from './processes.mjs';
import { serveFolder } from './serveFolder.mjs';

const folder = path.resolve(process.env.INIT_CWD ?? '', process.argv[2] ?? '');
if (!existsSync(path.join(folder, '_expo'))) exitWithMessage('Name a web build, as in: npm run serve dist/Mervos-web');

await import('./install.mjs');

// By default, a build looks for the sandbox on this port, where `npm start` may already run one.
const port = Number(new URL(DEFAULT_SANDBOX_URL).port);
if (await isPortFree(port)) await launchSandbox(port);
else if (!(await isSandbox(DEFAULT_SANDBOX_URL))) {
  exitWithMessage(
    `The build looks for the sandbox on port ${port}, where another program listens. Stop that one first.`,
  );
}
console.log(`Open ${await serveFolder(folder, await findFreePort(8081))}. Ctrl-C stops it.`);
