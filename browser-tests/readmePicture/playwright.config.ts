import { defineConfig } from '@playwright/test';
import endToEndConfig from '../../playwright.config';

// Takes the screenshots for the picture in the README. scripts/readme-picture.mjs starts it.
export default defineConfig({
  ...endToEndConfig,
  testDir: '.',
  testMatch: 'order.shots.ts',
  outputDir: '../../test-results',
  timeout: 180_000,
  use: { ...endToEndConfig.use, permissions: ['geolocation'], deviceScaleFactor: 1.5 },
});
