import { PHONE_OPTIONS } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { serveFolder } from './serveFolder.mjs';

/** The CSS selector of the tabs in the app's tab bar. The benchmark waits for these tabs, and presses them. */
export const TAB_SELECTOR = '[role=tablist] [role=tab]';
/**
 * The benchmark's name for an almost empty app (mobile/emptyPage). The benchmark compares how fast this app and our
 * real apps start.
 */
export const EMPTY_PAGE = 'the empty page';

const BRANDS = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const RUNS = 9;

/**
 * Opens a URL with an empty cache. Resolves with the page, and the milliseconds until the app's tab bar can be pressed.
 */
export async function openPage(browser, address, slowdown = 1) {
  const page = await browser.newPage(PHONE_OPTIONS);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript((tab) => {
    globalThis.usableAt = new Promise((resolve) => {
      const isUncovered = () => (document.getElementById('splash')?.style.pointerEvents ?? 'none') === 'none';
      const look = () =>
        document.querySelector(tab) && isUncovered() ? resolve(performance.now()) : requestAnimationFrame(look);
      look();
    });
  }, TAB_SELECTOR);
  await page.goto(address, { waitUntil: 'commit' });
  return { page, time: await page.evaluate(() => globalThis.usableAt) };
}

/**
 * Builds the brands' apps and the almost empty app (`EMPTY_PAGE`), and serves them. Resolves with their folders and
 * URLs, by name.
 */
export async function buildAndServeApps(env) {
  const builds = [[EMPTY_PAGE, { APP_MAIN: 'emptyPage/main.tsx' }], ...BRANDS.map((BRAND) => [BRAND, { BRAND }])];
  const pages = {};
  for (const [name, ownEnv] of builds) {
    const folder = await exportApp(`bench-${ownEnv.BRAND ?? 'empty'}`, 'web', { ...env, ...ownEnv });
    pages[name] = { folder, address: await serveFolder(folder) };
  }
  return pages;
}

/** Starts each app in `pages` several times. Resolves with the milliseconds of each start, keyed by the app's name. */
export async function measureStarts(browser, pages, slowdown) {
  const times = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
  for (let round = 0; round < RUNS; round++) {
    // Let the apps take turns, so that other work on this computer slows all of them alike.
    for (const [name, { address }] of Object.entries(pages)) {
      const { page, time } = await openPage(browser, address, slowdown);
      times[name].push(time);
      await page.close();
    }
  }
  return times;
}
