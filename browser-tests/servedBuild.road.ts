import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { openApp } from './steps';

const BUILD = 'dist/browser-tests';

test('a build, served by the command for it, reaches the sandbox', async ({ page }) => {
  test.skip(test.info().project.name !== 'Mervos', 'Only the brand differs.');
  test.skip(!existsSync(BUILD), 'Nothing was built, because APP_URL names a running app.');
  const command = spawn('node', ['scripts/serve.mjs', BUILD]);
  try {
    const [output] = await command.stdout.take(1).toArray();
    const [address] = /http\S+\d/.exec(output) ?? [];
    expect(address).toBeDefined();
    await openApp(page, address);
    await expect(page.getByTestId('Main Banner')).toBeVisible();
  } finally {
    command.kill();
  }
});
