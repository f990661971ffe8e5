import { defineConfig } from '@playwright/test';
import roads from '../playwright.config';

const brands = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const slowdowns = process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4];

// Started by scripts/bench.mjs. The fixtures take the brand from the project's name.
export default defineConfig<{ slowdown: number }>({
  ...roads,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  // A customer's page has all of its threads, which the roads' setting would take from it.
  use: { ...roads.use, launchOptions: { executablePath: process.env.CHROMIUM } },
  projects: brands.flatMap((name) => slowdowns.map((slowdown) => ({ name, use: { slowdown } }))),
});
