import { type Sandbox, startSandbox } from '@corvane/sandbox';
import { test as base, expect } from '@playwright/test';
import { APP_SCRIPT, withBuildValues } from './appScript';
import { withKeyboard } from './phoneKeyboard';
import { brokenTexts, callsTo } from './steps';
import { watchForHangs } from './whereItHangs';

const { buildKeys } = require('../mobile/build/buildKeys');

/** A Wednesday: menus, prices and opening hours depend on the time of day. */
export const NOON = '2026-06-10T12:00:00-05:00';

/** The browser loads these by itself, which spares both sides most of the work. */
const scriptsWithoutValues = new Set<string>();

type Fixtures = {
  sandbox: Sandbox;
  /** Build values that differ from the usual ones: `test.use({ keys: { PLATFORM_OS: 'ios' } })`. */
  keys: Record<string, string>;
  /** The app hears of the keyboard that `setKeyboard` opens. */
  hasKeyboard: boolean;
  /** The warnings and errors that a road causes on purpose. The browser logs every refused request as one. */
  expectedInConsole: RegExp | undefined;
  setClock: (instant: string) => Promise<unknown>;
};

/**
 * Each test runs as its project's brand against a sandbox of its own, and starts at noon. It fails when the page throws,
 * or logs a warning or an error.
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
      const expectAnswer = watchForHangs(context);
      const errors: Error[] = [];
      const complaints: string[] = [];
      context.on('console', (message) => {
        const line = `${message.text()} (${message.location().url})`;
        const isExpected = expectedInConsole?.test(line);
        if (['warning', 'error'].includes(message.type()) && !isExpected) complaints.push(line);
      });
      context.on('weberror', (thrown) => errors.push(thrown.error()));
      await context.route(APP_SCRIPT, async (route) => {
        const address = route.request().url();
        if (!hasKeyboard && scriptsWithoutValues.has(address)) return route.continue();
        const response = await route.fetch({ timeout: 0 });
        const script = await response.text();
        const body = withBuildValues(hasKeyboard ? withKeyboard(script) : script, values);
        if (body === script) scriptsWithoutValues.add(address);
        await route.fulfill({ response, body });
      });
      await use(sandbox);
      const [app, ...windows] = context.pages();
      if (app) await expectAnswer(app);
      // What an error boundary catches reaches only the crash reporter.
      const reports = app ? await callsTo(app, 'crashReports', 'recordError') : [];
      const broken = app ? await brokenTexts(app) : [];
      // Requests that are under way fail once the sandbox is gone.
      const logged = [...complaints];
      // The window of a sign-out closes by itself, and routes can't be taken from one that is about to.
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
