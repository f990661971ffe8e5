// npm run test:browser: builds the app, and runs the end-to-end tests for each brand. Arguments go to Playwright: `npm
// run test:browser -- --project=ZAQ links`. To test a running app instead of a new build, set the variable APP_URL to
// the URL that `npm start` prints. To test an earlier build, set APP_FOLDER to its folder.
import './install.mjs';
import { once } from 'node:events';
import path from 'node:path';
import { findChromium } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { launch } from './processes.mjs';
import { serveFolder } from './serveFolder.mjs';

const { APP_URL } = process.env;
const folder = APP_URL
  ? undefined
  : path.resolve(process.env.APP_FOLDER ?? (await exportApp('browser-tests', 'web', {})));
const env = { CHROMIUM: findChromium(), APP_FOLDER: folder, APP_URL: APP_URL ?? (await serveFolder(folder)) };

const [code] = await once(launch('playwright', ['test', ...process.argv.slice(2)], { env, stdio: 'inherit' }), 'exit');
process.exit(code ?? 1);
