import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test } from '@playwright/test';
import { parse } from 'acorn';
import { press } from './pressing';
import { consentAlert, openApp, skipOnboarding, tab } from './steps';

const BUILD = process.env.APP_FOLDER ?? '';

// The tests in this file start sandboxes on the same port, so they can't run in parallel.
test.describe.configure({ mode: 'default' });

test.beforeEach(() => {
  test.skip(test.info().project.name !== 'Mervos', 'The builds of the brands differ only in their build values.');
  test.skip(!BUILD, 'There is no build, because APP_URL names a running app.');
});

test('the oldest browsers in mobile/package.json can parse every script', () => {
  const scripts = readdirSync(BUILD, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.js'));
  expect(scripts).toContain('start.js');
  for (const script of scripts) {
    const code = readFileSync(path.join(BUILD, script), 'utf8');
    expect(() => parse(code, { ecmaVersion: 2022 }), script).not.toThrow();
  }
});

/** Serves the folder as `npm run serve` does, and calls `run` with the URL. */
async function withServed(folder: string, run: (address: string) => Promise<void>) {
  const command = spawn('node', ['scripts/serve.mjs', folder]);
  const ended = once(command, 'exit');
  try {
    const [output] = await command.stdout.take(1).toArray();
    const [address = ''] = /http\S+\d/.exec(output) ?? [];
    expect(address).not.toBe('');
    await run(address);
  } finally {
    command.kill();
    await ended;
  }
}

/** Like a new release, after which the scripts' old names don't exist any more. */
function releaseAnew(folder: string) {
  const renamed = (text: string) =>
    text.replace(/-[0-9a-f]{32}(?=(-\d)?\.js)/g, ([, ...hash]) => `-${hash.reverse().join('')}`);
  const scripts = path.join(folder, '_expo/static/js/web');
  const files = [path.join(folder, 'index.html'), ...readdirSync(scripts).map((name) => path.join(scripts, name))];
  for (const file of files) {
    writeFileSync(file, renamed(readFileSync(file, 'utf8')));
    renameSync(file, renamed(file));
  }
}

test('a build reaches the sandbox', async ({ page }) => {
  await withServed(BUILD, async (address) => {
    await openApp(page, address);
    await expect(page.getByTestId('Main Banner')).toBeVisible();
  });
});

test('a page that was open before a release loads the new scripts, and shows a message if there are none', async ({
  page,
}) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'release-'));
  cpSync(BUILD, folder, { recursive: true });
  await withServed(folder, async (address) => {
    // Publish a new release while the page requests the script `lazyScreens`, which then no longer exists.
    await page.route(
      /lazyScreens/,
      (route) => {
        releaseAnew(folder);
        return route.continue();
      },
      { times: 1 },
    );
    await skipOnboarding(page);
    await page.goto(address, { waitUntil: 'domcontentloaded' });
    // The page must reload itself to get the new scripts.
    await page.waitForFunction(() =>
      performance
        .getEntriesByType('navigation')
        .some((load) => (load as PerformanceNavigationTiming).type === 'reload'),
    );
    await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
    await tab(page, 'menu').click();
    await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByTestId(/^categoryName - /).first()).toBeVisible();

    // This old page, as from the browser's cache, must reload itself, because its scripts no longer exist.
    const oldPage = readFileSync(path.join(BUILD, 'index.html'), 'utf8');
    const other = await page.context().newPage();
    await other.route(`${address}/`, (route) => route.fulfill({ body: oldPage, contentType: 'text/html' }), {
      times: 1,
    });
    await other.goto(address);
    await expect(other.getByTestId('Main Banner')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Open in another tab' })).toBeVisible();

    await page.route(/_expo/, (route) => route.fulfill({ status: 404 }));
    await page.reload();
    await expect(page.getByText('The app could not be loaded.')).toBeVisible();
  });
  rmSync(folder, { recursive: true });
});
