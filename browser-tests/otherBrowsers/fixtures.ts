import { spawnSync } from 'node:child_process';
import { type Sandbox, startSandbox } from '@corvane/sandbox';
import { test as base, expect, type TestInfo } from '@playwright/test';
import { NOON } from '../fixtures';
import { serveForBrand } from './serveForBrand';
import { startFirefox } from './startFirefox';
import { startWebKit } from './startWebKit';
import { Visitor } from './Visitor';

const { buildKeys } = require('../../mobile/build/buildKeys');

const BROWSERS = {
  Firefox: { program: 'firefox-esr', start: startFirefox },
  WebKit: { program: 'WebKitWebDriver', start: startWebKit },
};
type BrowserKind = keyof typeof BROWSERS;

const isInstalled = (program: string) => spawnSync('which', [program]).status === 0;

type Fixtures = { browserKind: BrowserKind; sandbox: Sandbox; appUrl: string; visitor: Visitor };

const test = base.extend<Fixtures>({
  browserKind: ['Firefox', { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it what a fixture needs.
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ now: NOON });
    await use(sandbox);
    await sandbox.close();
  },
  appUrl: async ({ sandbox, baseURL }, use, { project }) => {
    const values = buildKeys({ BRAND: project.name, SANDBOX_URL: sandbox.url });
    const app = await serveForBrand(baseURL ?? '', values, NOON);
    await use(app.url);
    await app.close();
  },
  visitor: async ({ browserKind }, use, info) => {
    const browser = await BROWSERS[browserKind].start();
    const visitor = new Visitor(browser);
    await browser.send('SetWindowRect', { width: 390, height: 844 });
    await use(visitor);
    if (info.error) await info.attach('screenshot', { body: await visitor.screenshot(), contentType: 'image/png' });
    const failures = await visitor.run(() => globalThis.failures);
    await browser.close();
    expect(failures, 'uncaught errors').toEqual([]);
  },
});

/** Uses Firefox, and WebKit (Safari's engine). Skips a browser that isn't installed, but CI has both. */
export function testInOtherBrowsers(title: string, run: (fixtures: Fixtures, info: TestInfo) => Promise<void>) {
  for (const [kind, { program }] of Object.entries(BROWSERS)) {
    test.describe(kind, () => {
      test.skip(!isInstalled(program), `${program} is not installed.`);
      test.slow();
      test.use({ browserKind: kind as BrowserKind });
      test(title, run);
    });
  }
}
