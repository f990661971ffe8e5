// Builds each brand's app, then runs browser-tests/ against it. Arguments go to Playwright: -- --project ZAQ links
import './install.mjs';
import { once } from 'node:events';
import brands from '../mobile/build/brands.js';
import { findChromium } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { launch } from './processes.mjs';
import { serveFolder } from './serveFolder.mjs';

const env = { CHROMIUM: findChromium() };

async function buildAndServe(brand) {
  env[`APP_URL_${brand}`] = await serveFolder(await exportApp(`${brand}-web`, 'web', { BRAND: brand }));
  console.log(`Built ${brand}`);
}

// The first build fills the cache for the others.
const [first, ...others] = Object.keys(brands);
await buildAndServe(first);
await Promise.all(others.map(buildAndServe));

const [code] = await once(launch('playwright', ['test', ...process.argv.slice(2)], { env, stdio: 'inherit' }), 'exit');
process.exit(code ?? 1);
