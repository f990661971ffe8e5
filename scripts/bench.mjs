/*
 * Measures the app's speed and size and prints one row per figure, with the target where there is
 * one. It starts a sandbox, exports the web app against it and serves the result. An argument that
 * names a Playwright benchmark runs just that one, and `start` stops after the start times.
 * Without an argument, it goes on to bundle sizes, tab changes, the menu, the Jest benchmarks and
 * two of the Playwright ones.
 */
import './install.mjs';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { measureMenu } from './benchMenu.mjs';
import { buildAndServeApps, EMPTY_PAGE, measureStarts, openPage, TAB_SELECTOR } from './benchStart.mjs';
import { findChromium, PHONE_OPTIONS } from './chromium.mjs';
import { exportApp } from './exportApp.mjs';
import { exitWithMessage } from './options.mjs';
import { findFreePort, launchSandbox, run } from './processes.mjs';
import { serveFolder } from './serveFolder.mjs';

const printRow = (title, text) => console.log(`${title.padEnd(84)}${text}`);
/**
 * Sorts the given array in place. For an even count, it takes the upper of the two middle values:
 * 30 for 10, 20, 30, 40.
 */
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const megabytes = ({ length }) => `${(length / 1e6).toFixed(2)} MB`;

function printSize(title, folder) {
  const files = readdirSync(path.join(folder, '_expo'), { recursive: true }).filter((file) => /\.(js|hbc)$/.test(file));
  // Joins the files before zipping, so the zipped size is that of one archive, not the sum of
  // separate downloads.
  const code = Buffer.concat(files.map((file) => readFileSync(path.join(folder, '_expo', file))));
  printRow(title, `${megabytes(code)} (${megabytes(gzipSync(code))} zipped)`);
}

/** Resolves with the milliseconds that each change of tab took. */
function changeTabs(page) {
  // This function runs in the page, where the script's variables don't exist, so the selector is
  // passed as an argument.
  return page.evaluate(async (selector) => {
    const times = [];
    // The list is fixed before the first click, so the tab that was selected at the start isn't
    // measured.
    for (const tab of document.querySelectorAll(`${selector}:not([aria-selected=true])`)) {
      // Lets the work of the previous change settle. The pause isn't part of the time.
      await new Promise((resolve) => setTimeout(resolve, 400));
      const start = performance.now();
      tab.click();
      // Looks once per frame and gives up after 2 seconds, so a tab that never gets selected
      // counts as about 2000 ms.
      do await new Promise(requestAnimationFrame);
      while (tab.ariaSelected !== 'true' && performance.now() - start < 2000);
      times.push(performance.now() - start);
    }
    return times;
  }, TAB_SELECTOR);
}

/** Playwright tests, by the beginning of their paths in the folder bench. */
const BROWSER_BENCHMARKS = {
  order: 'order/oneOrder',
  twenty: 'order/twentyOrders',
  presses: 'presses/',
  traffic: 'traffic/',
};

const [part, ...args] = process.argv.slice(2);
if (part && part !== 'start' && !(part in BROWSER_BENCHMARKS)) {
  exitWithMessage(
    `No part "${part}". Choose start, ${Object.keys(BROWSER_BENCHMARKS).join(', ')}, or none for everything.`,
  );
}

const executablePath = findChromium();
/**
 * The sandbox must run before the export, because the app is built with its URL.
 */
const env = { BRAND: process.env.BRAND ?? 'Mervos', SANDBOX_URL: await launchSandbox(await findFreePort(4000)) };
const app = await exportApp('bench-app', 'web', env);
const appUrl = await serveFolder(app);

const runInBrowser = (args) =>
  run('playwright', ['test', '-c', 'bench/playwright.config.ts', ...args], {
    env: { CHROMIUM: executablePath, APP_URL: appUrl },
    stdio: ['ignore', 'inherit', 'pipe'],
  });

if (part in BROWSER_BENCHMARKS) {
  const isOption = (arg) => arg.startsWith('-');
  // The first argument that isn't an option narrows the path: `presses cart --headed` runs
  // `presses/cart` with `--headed`. Further plain words are dropped, so join an option's value to
  // it with `=`.
  await runInBrowser([BROWSER_BENCHMARKS[part] + (args.find((arg) => !isOption(arg)) ?? ''), ...args.filter(isOption)]);
  process.exit(0);
}

const browser = await chromium.launch({ executablePath });
const pages = await buildAndServeApps(env);
// `SLOWDOWN=6` measures only that factor. Otherwise both full speed and a fourfold slowdown are
// measured.
for (const slowdown of process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4]) {
  const times = await measureStarts(browser, pages, slowdown);
  for (const [name, starts] of Object.entries(times)) {
    // Compares with the empty page at the same slowdown, so the result depends less on the
    // computer: 900 ms against 500 ms gives 1.80.
    const ratio = median(starts) / median(times[EMPTY_PAGE]);
    printRow(
      `start of ${name}${slowdown > 1 ? `, slowed ${slowdown} times` : ''}`,
      `${median(starts).toFixed(0)} ms${name === EMPTY_PAGE ? '' : ` (${ratio.toFixed(2)} × the empty page, target under 2)`}`,
    );
  }
}
if (part === 'start') process.exit(0);

printSize('web bundle', app);
printSize('web bundle of the empty page', pages[EMPTY_PAGE].folder);
printSize('Android bundle', await exportApp('bench-android', 'android', env));

const tabTimes = [];
// The times of all rounds go into one list, so the median and the slowest value cover every round.
for (let round = 0; round < 3; round++) {
  const { page } = await openPage(browser, appUrl);
  tabTimes.push(...(await changeTabs(page)));
  await page.close();
}
const menu = await measureMenu(await browser.newPage(PHONE_OPTIONS), appUrl);
// Closed now so that it takes no processor time from the benchmarks below.
await browser.close();

printRow(
  'change of tab',
  `${median(tabTimes).toFixed(0)} ms (slowest ${Math.max(...tabTimes).toFixed(0)} ms, target 100 ms)`,
);
printRow('opening a list of 100 products', `${median(menu.lists).toFixed(0)} ms (target 200 ms)`);
printRow('scrolling through that list', `${menu.blankFrames} frames with a blank (target 0)`);
printRow('opening a product page', `${median(menu.pages).toFixed(0)} ms (target 200 ms)`);

await run('jest', ['-c', 'bench/jest.config.js'], { stdio: ['ignore', 'inherit', 'pipe'] });
// `twenty` and `presses` run only when they are named.
await runInBrowser([BROWSER_BENCHMARKS.order, BROWSER_BENCHMARKS.traffic]);
process.exit(0);
