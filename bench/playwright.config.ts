import { defineConfig } from '@playwright/test';
import roads from '../playwright.config';

// Started by scripts/bench.mjs. The fixtures take the brand from the project's name.
export default defineConfig<{ slowdown: number }>({
  ...roads,
  testDir: 'presses',
  testMatch: '*.walk.ts',
  outputDir: '../test-results',
  reporter: './pressTable.ts',
  workers: 1,
  repeatEach: 3,
  timeout: 120_000,
  projects: [1, 4].map((slowdown) => ({
    name: process.env.BRAND ?? 'Mervos',
    use: { baseURL: process.env.APP_URL, slowdown },
  })),
});
