import { defineConfig } from '@playwright/test';
import endToEndConfig from '../playwright.config';

const brands = process.env.BRAND ? [process.env.BRAND] : ['Mervos', 'ZAQ', 'Nobix'];
const slowdowns = process.env.SLOWDOWN ? [Number(process.env.SLOWDOWN)] : [1, 4];

// scripts/bench.mjs starts these benchmarks.
export default defineConfig<{ slowdown: number }>({
  ...endToEndConfig,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  // The end-to-end tests turn off V8's background threads, which a customer's browser has.
  use: { ...endToEndConfig.use, launchOptions: { executablePath: process.env.CHROMIUM } },
  // The benchmarks read the brand from the project's name, so the projects for different speeds share this name.
  projects: brands.flatMap((name) => slowdowns.map((slowdown) => ({ name, use: { slowdown } }))),
});
