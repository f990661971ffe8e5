import { defineConfig } from '@playwright/test';
import endToEndConfig from '../../playwright.config';

// scripts/readme-picture.mjs starts this, to take the screenshots for the README.
export default defineConfig({
  ...endToEndConfig,
  testDir: '.',
  testMatch: 'order.shots.ts',
  outputDir: '../../test-results',
  timeout: 180_000,
  use: { ...endToEndConfig.use, permissions: ['geolocation'], deviceScaleFactor: 1.5 },
});
