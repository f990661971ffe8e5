import { type Sandbox, startSandbox } from '@corvane/sandbox';
import { test as base, expect } from '@playwright/test';
import { APP_SCRIPT, withBuildValues } from './appScript';
import { withKeyboard } from './phoneKeyboard';
import { brokenTexts, callsTo } from './steps';
import { watchForHangs } from './watchForHangs';

const { buildKeys } = require('../mobile/build/buildKeys');

/**
 * The time at which tests start, unless they set another one: a Wednesday at noon. Menus, prices and opening hours
 * depend on it.
 */
export const NOON = '2026-06-10T12:00:00-05:00';

const scriptsWithoutBuildValues = new Set<string>();

type Fixtures = {
  sandbox: Sandbox;
  /** Overrides values that are fixed when the app is built: `test.use({ keys: { PLATFORM_OS: 'ios' } })`. */
  keys: Record<string, string>;
  /** Set this to true to use `setKeyboard`. Otherwise, the app doesn't notice the simulated phone keyboard. */
  hasKeyboard: boolean;
  /**
   * Matches the console's warnings and errors that a test causes on purpose, such as the browser's message about a
   * failed request.
   */
  expectedInConsole: RegExp | undefined;
  setClock: (instant: string) => Promise<unknown>;
};

/**
 * Playwright's `test`, with a new sandbox for each test. A test also fails if the page throws, or logs an unexpected
 * warning or error.
 */
export const test = base.extend<Fixtures>({
  keys: [{}, { option: true }],
  hasKeyboard: [false, { option: true }],
  expectedInConsole: [undefined, { option: true }],
  setClock: ({ context }, use) => use((instant) => context.clock.setSystemTime(instant)),
  sandbox: [
    async ({ context, keys, hasKeyboard, expectedInConsole, setClock }, use, { project }) => {
      const sandbox = await startSandbox({ now: NOON });
      const values = { ...buildKeys({ BRAND: project.name, SANDBOX_URL: sandbox.url }), ...keys };
      await setClock(NOON);
      const expectResponse = watchForHangs(context);
      const errors: Error[] = [];
      const consoleErrors: string[] = [];
      context.on('console', (message) => {
        const line = `${message.text()} (${message.location().url})`;
        const isExpected = expectedInConsole?.test(line);
        if (['warning', 'error'].includes(message.type()) && !isExpected) consoleErrors.push(line);
      });
      context.on('weberror', (thrown) => errors.push(thrown.error()));
      await context.route(APP_SCRIPT, async (route) => {
        const address = route.request().url();
        // Load this script unchanged, because it contains none of the build-time values that tests replace.
        if (!hasKeyboard && scriptsWithoutBuildValues.has(address)) return route.continue();
        const response = await route.fetch({ timeout: 0 });
        const script = await response.text();
        const body = withBuildValues(hasKeyboard ? withKeyboard(script) : script, values);
        if (body === script) scriptsWithoutBuildValues.add(address);
        await route.fulfill({ response, body });
      });
      await use(sandbox);
      const [app, ...windows] = context.pages();
      if (app) await expectResponse(app);
      // Also check the crash reports. The app catches the errors of its components and Redux listeners, and reports
      // them there.
      const reports = app ? await callsTo(app, 'crashReports', 'recordError') : [];
      const broken = app ? await brokenTexts(app) : [];
      // Copy the messages now. When the sandbox closes, requests in flight fail, and the browser logs more errors.
      const logged = [...consoleErrors];
      // Close the other windows first. The sign-out window closes by itself, and if that happens during `unrouteAll`,
      // the test fails.
      await Promise.all(windows.map((window) => window.close()));
      await context.unrouteAll({ behavior: 'ignoreErrors' });
      await sandbox.close();
      expect(broken).toEqual([]);
      expect(errors).toEqual([]);
      expect(logged, 'warnings and errors in the console').toEqual([]);
      expect(reports.map(String).filter((report) => /render_failure|listener_failure/.test(report))).toEqual([]);
    },
    { auto: true },
  ],
});
