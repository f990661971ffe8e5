import { defineConfig } from '@playwright/test';
import endToEndConfig from '../playwright.config';

const brands = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const slowdowns = process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4];

// Benchmarks that run like the end-to-end tests. scripts/bench.mjs starts them. Each project is one brand at one speed,
// and is named after the brand.
export default defineConfig<{ slowdown: number }>({
  ...endToEndConfig,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  // Leave out the end-to-end tests' `args`, because they turn off V8's background threads. A customer's browser has
  // these threads.
  use: { ...endToEndConfig.use, launchOptions: { executablePath: process.env.CHROMIUM } },
  projects: brands.flatMap((name) => slowdowns.map((slowdown) => ({ name, use: { slowdown } }))),
});
