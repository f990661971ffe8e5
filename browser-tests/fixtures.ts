import { type Sandbox, startSandbox } from '@corvane/sandbox';
import { test as base, expect } from '@playwright/test';

const BUILT_IN_SANDBOX = 'http://localhost:4000';

/** A Wednesday: menus, prices and opening hours depend on the time of day. */
const NOON = '2026-06-10T12:00:00-05:00';

/** Each test has a sandbox of its own, starts at noon, and fails when the page throws. */
export const test = base.extend<{ sandbox: Sandbox }>({
  sandbox: [
    async ({ context }, use) => {
      const sandbox = await startSandbox({ now: NOON });
      await context.clock.setSystemTime(NOON);
      const errors: Error[] = [];
      context.on('weberror', (thrown) => errors.push(thrown.error()));
      await context.route('**/_expo/static/js/web/*.js', async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: (await response.text()).replaceAll(BUILT_IN_SANDBOX, sandbox.url) });
      });
      await use(sandbox);
      await sandbox.close();
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});
