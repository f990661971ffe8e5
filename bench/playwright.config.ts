import { defineConfig } from '@playwright/test';
import endToEndConfig from '../playwright.config';

const brands = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const slowdowns = process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4];

// Playwright's settings for the benchmarks, mostly those of the end-to-end tests. scripts/bench.mjs starts the
// benchmarks.
export default defineConfig<{ slowdown: number }>({
  ...endToEndConfig,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  // Replace `launchOptions`, because the end-to-end tests turn off V8's background threads there. A customer's browser
  // has these threads.
  use: { ...endToEndConfig.use, launchOptions: { executablePath: process.env.CHROMIUM } },
  // Create one project for each brand and speed. The project's name is only the brand, because the benchmarks read the
  // brand from this name.
  projects: brands.flatMap((name) => slowdowns.map((slowdown) => ({ name, use: { slowdown } }))),
});
