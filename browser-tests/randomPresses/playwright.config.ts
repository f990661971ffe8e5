/*
 * Runs `randomPresses.ts` with the shared settings, but with one worker and no time limit.
 */
import { defineConfig } from '@playwright/test';
import roads from '../../playwright.config';

export default defineConfig({
  ...roads,
  testDir: '.',
  testMatch: 'randomPresses.ts',
  outputDir: '../../test-results',
  workers: 1,
  timeout: 0,
  use: { ...roads.use, permissions: ['geolocation'] },
});
