import type { Locator, Request } from '@playwright/test';
import { test } from '../browser-tests/fixtures';
import { pauseBeforePress } from '../browser-tests/pressing';
import { type ElementQuery, watchNextPress } from './watchNextPress';

/** Milliseconds since the press. With `needsResponse`, `usableMs` excludes the time spent waiting for servers. */
export type Timing = { paintMs: number; usableMs: number; serverMs: number };

/** Presses `control`, and adds the time until `result` is usable to the printed table. */
export type TimePress = (
  title: string,
  control: Locator,
  result: ElementQuery,
  options?: { needsResponse: true },
) => Promise<void>;

/** Runs in the page. Playwright's clock would also replace `performance`, which measures presses. */
function shiftDate(offset: number) {
  const realNow = Date.now;
  Date.now = () => realNow() + offset;
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, subclass) => Reflect.construct(target, args.length > 0 ? args : [Date.now()], subclass),
  });
}

/** Runs in the page. Waits until the page stops changing, but not for ever, because some animations never end. */
async function waitUntilStill() {
  const start = performance.now();
  let changedAt = start;
  const changes = new MutationObserver(() => (changedAt = performance.now()));
  changes.observe(document.body, { subtree: true, childList: true, attributes: true });
  do await new Promise((resolve) => setTimeout(resolve, 20));
  while (performance.now() - changedAt < 100 && performance.now() - start < 1000);
  changes.disconnect();
}

/** In milliseconds. Counts the time of parallel requests only once. */
function timeAtServers(requests: Request[], from: number, until: number): number {
  const waits = requests
    .map((request) => request.timing())
    .filter(({ requestStart, responseStart }) => requestStart >= 0 && responseStart >= 0)
    .map(({ startTime, requestStart, responseStart }) => ({
      start: startTime + requestStart,
      end: Math.min(startTime + responseStart, until),
    }))
    .sort((a, b) => a.start - b.start);

  let total = 0;
  let countedUntil = from;
  for (const { start, end } of waits) {
    total += Math.max(0, end - Math.max(start, countedUntil));
    countedUntil = Math.max(countedUntil, end);
  }
  return total;
}

type Fixtures = {
  slowdown: number;
  measurePress: (control: Locator, result: ElementQuery, options?: { needsResponse: true }) => Promise<Timing>;
  timePress: TimePress;
};

export const benchmark = test.extend<Fixtures>({
  slowdown: [1, { option: true }],
  setClock: ({ context }, use) => use((instant) => context.addInitScript(shiftDate, Date.parse(instant) - Date.now())),
  measurePress: async ({ page, context, slowdown }, use) => {
    const devTools = await context.newCDPSession(page);
    let requests: Request[] = [];
    page.on('request', (request) => request.resourceType() === 'fetch' && requests.push(request));

    await use(async (control, result, options) => {
      await control.click({ trial: true });
      await page.evaluate(waitUntilStill);
      await pauseBeforePress();
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      requests = [];
      const watch = await page.evaluateHandle(watchNextPress, result);
      await control.click();
      const { pressedAt, paintedAt, usableAt } = await watch.evaluate(({ moments }) => moments);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      await watch.dispose();
      const serverMs = options?.needsResponse ? timeAtServers(requests, paintedAt, usableAt) : 0;
      return { paintMs: paintedAt - pressedAt, usableMs: usableAt - pressedAt - serverMs, serverMs };
    });
  },
  timePress: ({ measurePress, slowdown }, use, { annotations }) =>
    use(async (title, ...press) => {
      const timing = await measurePress(...press);
      annotations.push({ type: 'timing', description: JSON.stringify({ title, slowdown, ...timing }) });
    }),
});
