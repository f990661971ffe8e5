import { spawn } from 'node:child_process';
import { expect, test } from '@playwright/test';
import { openApp } from './steps';

test('a build, served by the command for it, reaches the sandbox', async ({ page }) => {
  test.skip(test.info().project.name !== 'Mervos', 'Only the brand differs.');
  const command = spawn('node', ['scripts/serve.mjs', 'dist/browser-tests']);
  try {
    const [output] = await command.stdout.take(1).toArray();
    await openApp(page, /http\S+\d/.exec(output)?.[0]);
    await expect(page.getByTestId('Main Banner')).toBeVisible();
  } finally {
    command.kill();
  }
});
