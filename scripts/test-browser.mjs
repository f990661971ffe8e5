// npm run test:browser: runs the end-to-end tests. Arguments go to Playwright, such as `-- --project=ZAQ`.
import './install.mjs';
import { once } from 'node:events';
import path from 'node:path';
import { findChromium } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { launch } from './processes.mjs';
import { serveFolder } from './serveFolder.mjs';

// To skip the build, set APP_URL to the URL of a running app, or APP_FOLDER to the folder of an earlier build.
const { APP_URL } = process.env;
const folder = APP_URL
  ? undefined
  : path.resolve(process.env.APP_FOLDER ?? (await exportApp('browser-tests', 'web', {})));
const env = { CHROMIUM: findChromium(), APP_FOLDER: folder, APP_URL: APP_URL ?? (await serveFolder(folder)) };

const [code] = await once(launch('playwright', ['test', ...process.argv.slice(2)], { env, stdio: 'inherit' }), 'exit');
process.exit(code ?? 1);
