// node scripts/screenshot.mjs <URL> <picture.png> [height]: as on a phone. Also prints the page's errors and warnings.
import { chromium } from '@playwright/test';
import { findChromium, PHONE_OPTIONS } from './chromium.mjs';

const [address, picture, height = PHONE_OPTIONS.viewport.height] = process.argv.slice(2);

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  ...PHONE_OPTIONS,
  viewport: { ...PHONE_OPTIONS.viewport, height: Number(height) },
});
page.on('pageerror', (error) => console.log(error.stack));
page.on('console', (message) => ['error', 'warning'].includes(message.type()) && console.log(message.text()));
await page.goto(address, { waitUntil: 'networkidle', timeout: 120_000 });
await page.waitForTimeout(500);
await page.screenshot({ path: picture });
await browser.close();
