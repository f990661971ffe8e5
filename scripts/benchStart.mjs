import { PHONE_OPTIONS } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { serveFolder } from './serveFolder.mjs';

export const TAB_SELECTOR = '[role=tablist] [role=tab]';
/** An almost empty app (mobile/emptyPage), to compare our apps' start times with. */
export const EMPTY_PAGE = 'the empty page';

const BRANDS = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const RUNS = 9;

/** Opens the page with an empty cache. `time` is in milliseconds, until the tab bar can be pressed. */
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

/** Resolves with the apps' folders and URLs, by name. */
export async function buildAndServeApps(env) {
  const builds = [[EMPTY_PAGE, { APP_MAIN: 'emptyPage/main.tsx' }], ...BRANDS.map((BRAND) => [BRAND, { BRAND }])];
  const pages = {};
  for (const [name, ownEnv] of builds) {
    const folder = await exportApp(`bench-${ownEnv.BRAND ?? 'empty'}`, 'web', { ...env, ...ownEnv });
    pages[name] = { folder, address: await serveFolder(folder) };
  }
  return pages;
}

/** Resolves with the milliseconds of each start, by the app's name. */
export async function measureStarts(browser, pages, slowdown) {
  const times = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
  for (let round = 0; round < RUNS; round++) {
    // In turns, so that other work on this computer slows all apps alike.
    for (const [name, { address }] of Object.entries(pages)) {
      const { page, time } = await openPage(browser, address, slowdown);
      times[name].push(time);
      await page.close();
    }
  }
  return times;
}
