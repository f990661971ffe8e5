import { defineConfig } from '@playwright/test';
import endToEndConfig from '../playwright.config';

const brands = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const slowdowns = process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4];

// The benchmarks in a browser. scripts/bench.mjs starts them. A project's name is its brand.
export default defineConfig<{ slowdown: number }>({
  ...endToEndConfig,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  // Let the browser use all its threads, as a customer's browser does. The end-to-end tests restrict it to one thread.
  use: { ...endToEndConfig.use, launchOptions: { executablePath: process.env.CHROMIUM } },
  projects: brands.flatMap((name) => slowdowns.map((slowdown) => ({ name, use: { slowdown } }))),
});
