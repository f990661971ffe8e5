import { defineConfig } from '@playwright/test';

// The end-to-end tests. Start them by `npm run test:browser`, which builds the app and sets APP_URL.
export default defineConfig({
  testDir: 'browser-tests',
  testMatch: '*.e2e.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A test with a whole order takes long when builds and other tests run on the same machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: process.env.APP_URL,
    // Without V8's background threads the tests run faster, because they already keep all cores busy.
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
    // Run one benchmark as a test, too, so that a change that breaks the benchmarks is noticed.
    { name: 'Mervos', testDir: 'bench/order', testMatch: 'oneOrder.bench.ts' },
  ],
});
