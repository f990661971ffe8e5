import { type Sandbox, startSandbox } from '@corvane/sandbox';
import { test as base, expect } from '@playwright/test';
import { APP_SCRIPT, withBuildValues } from './appScript';
import { withLetterScale } from './letterScale';
import { withKeyboard } from './phoneKeyboard';
import { brokenTexts, callsTo } from './steps';
import { watchForHangs } from './watchForHangs';

const { buildKeys } = require('../mobile/build/buildKeys');

/** A Wednesday at noon. Menus, prices and opening hours depend on the time. */
export const NOON = '2026-06-10T12:00:00-05:00';

const scriptsWithoutBuildValues = new Set<string>();

type Fixtures = {
  sandbox: Sandbox;
  /** Overrides values that are fixed when the app is built: `test.use({ keys: { PLATFORM_OS: 'ios' } })`. */
  keys: Record<string, string>;
  /** The app only notices `setKeyboard` if this is true. */
  hasKeyboard: boolean;
  /** The size of letters that is set on the phone. 2 means twice the normal size. */
  letterScale: number;
  /** Warnings and errors that a test causes on purpose, such as the browser's message about a failed request. */
  expectedInConsole: RegExp | undefined;
  setClock: (instant: string) => Promise<unknown>;
};

/** Each test gets a new sandbox, and also fails if the page throws, or logs an unexpected warning or error. */
export const test = base.extend<Fixtures>({
  keys: [{}, { option: true }],
  hasKeyboard: [false, { option: true }],
  letterScale: [1, { option: true }],
  expectedInConsole: [undefined, { option: true }],
  setClock: ({ context }, use) => use((instant) => context.clock.setSystemTime(instant)),
  sandbox: [
    async ({ context, keys, hasKeyboard, letterScale, expectedInConsole, setClock }, use, { project }) => {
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
        const needsOtherCode = hasKeyboard || letterScale !== 1;
        if (!needsOtherCode && scriptsWithoutBuildValues.has(address)) return route.continue();
        const response = await route.fetch({ timeout: 0 });
        const script = await response.text();
        const scaled = letterScale === 1 ? script : withLetterScale(script, letterScale);
        const body = withBuildValues(hasKeyboard ? withKeyboard(scaled) : scaled, values);
        if (body === script) scriptsWithoutBuildValues.add(address);
        await route.fulfill({ response, body });
      });
      await use(sandbox);
      const [app, ...windows] = context.pages();
      if (app) await expectResponse(app);
      // The app catches the errors of its components and Redux listeners, and reports them as crashes.
      const reports = app ? await callsTo(app, 'crashReports', 'recordError') : [];
      const broken = app ? await brokenTexts(app) : [];
      // Copy the messages now, because the end of the sandbox interrupts requests, which the browser logs as errors.
      const logged = [...consoleErrors];
      // The sign-out window closes by itself. If that happened during `unrouteAll`, the test would fail.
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
