import { defineConfig } from '@playwright/test';
import roads from '../../playwright.config';

// Started by scripts/readme-picture.mjs.
export default defineConfig({
  ...roads,
  testDir: '.',
  testMatch: 'order.shots.ts',
  outputDir: '../../test-results',
  timeout: 180_000,
  use: { ...roads.use, permissions: ['geolocation'], deviceScaleFactor: 1.5 },
});
