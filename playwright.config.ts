import { defineConfig } from '@playwright/test';

// Started by scripts/test-browser.mjs, which builds the app and names its address.
export default defineConfig({
  testDir: 'browser-tests',
  testMatch: '*.e2e.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A whole order takes a while when builds and other tests share the machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: process.env.APP_URL,
    // The tests keep all cores busy, so threads that compile or tidy up beside a page only cost time.
    launchOptions: { executablePath: process.env.CHROMIUM, args: ['--js-flags=--single-threaded'] },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    geolocation: { latitude: 41.8837, longitude: -87.6324 },
    timezoneId: 'UTC',
    screenshot: 'only-on-failure',
  },
  projects: [
    ...['Mervos', 'ZAQ', 'Nobix'].map((name) => ({ name })),
    // The bench's order, as a road among others, so that a change which breaks the bench is noticed.
    { name: 'Mervos', testDir: 'bench/order', testMatch: 'oneOrder.bench.ts' },
  ],
});
