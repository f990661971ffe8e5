import type { Sandbox } from '@corvane/sandbox';
import { expect, type Page, type Request } from '@playwright/test';
import { brand, payWithSavedCard } from '../../browser-tests/checkoutSteps';
import { test as baseTest } from '../../browser-tests/fixtures';
import { confirmation } from '../../browser-tests/orderSteps';
import { press } from '../../browser-tests/pressing';
import { openFilledBag, setVisibility, signIn, tab } from '../../browser-tests/steps';
import { printRow } from '../figures';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** Counts the app's calls to servers, but not the loading of the app's own files and pictures. */
function watchTraffic(page: Page, sandbox: Sandbox) {
  let inFlight = 0;
  let calls = 0;
  let bytes = 0;
  const isCall = (request: Request) => ['fetch', 'xhr'].includes(request.resourceType());
  page.on('request', (request) => {
    if (!isCall(request)) return;
    inFlight++;
    calls++;
  });
  page.on('requestfailed', (request) => isCall(request) && inFlight--);
  page.on('requestfinished', async (request) => {
    if (!isCall(request)) return;
    bytes += (await request.sizes()).responseBodySize;
    inFlight--;
  });

  /** Takes small steps, because the app's requests could time out in one large step. */
  async function pass(ms: number) {
    const step = ms > MINUTE ? 5 * SECOND : SECOND;
    for (let passed = 0; passed < ms; passed += step) {
      sandbox.clock.advance(step);
      await page.clock.runFor(step);
      do await page.waitForTimeout(5);
      while (inFlight > 0);
    }
  }

  return {
    pass,
    /** Prints how many calls the app makes during `act`, and how many bytes it receives. */
    async count(title: string, mostCalls: number, act: () => Promise<unknown>) {
      calls = 0;
      bytes = 0;
      await act();
      const verdict = calls > mostCalls ? ', MISSED' : '';
      printRow(`${brand()}: ${title}`, [
        `${calls} calls, ${Math.round(bytes / 1000)} kB (target ${mostCalls}${verdict})`,
      ]);
    },
    /** The customer leaves the app for a minute and returns for a minute, five times. */
    async returnFiveTimes() {
      for (let returns = 0; returns < 5; returns++) {
        await setVisibility(page, 'hidden');
        await pass(MINUTE);
        await setVisibility(page, 'visible');
        await pass(MINUTE);
      }
    },
  };
}

const test = baseTest.extend<{ slowdown: number; traffic: ReturnType<typeof watchTraffic> }>({
  slowdown: [1, { option: true }],
  /** Before the test, opens a bag with a dish, and signs in the sample customer. */
  traffic: async ({ page, sandbox }, use) => {
    const traffic = watchTraffic(page, sandbox);
    await openFilledBag(page, brand());
    await signIn(page);
    await traffic.pass(10 * SECOND);
    await use(traffic);
  },
});

// Some tests simulate an outage, so the browser logs failed calls.
test.use({ expectedInConsole: /./, permissions: ['geolocation'] });
test.skip(({ slowdown }) => slowdown !== 1, 'A slower phone makes the same calls.');
test.setTimeout(10 * MINUTE);

test('an open app', async ({ page, sandbox, traffic: { count, pass, returnFiveTimes } }) => {
  await count("a member's start", 22, async () => {
    await page.reload();
    await tab(page, 'home').waitFor();
    await pass(10 * SECOND);
  });
  await count('an hour in front', 83, () => pass(60 * MINUTE));
  await count('five returns in ten minutes', 40, returnFiveTimes);
  await setVisibility(page, 'hidden');
  await count('an hour in a hidden tab', 0, () => pass(60 * MINUTE));
  await setVisibility(page, 'visible');
  await pass(MINUTE);

  sandbox.faults.add('', { status: 503, times: Number.POSITIVE_INFINITY });
  await count('ten minutes of outage', 12, () => pass(10 * MINUTE));
  await count('ten minutes of outage with five returns', 12 + 60, returnFiveTimes);
});

test('a start in an outage', async ({ page, sandbox, traffic: { count, pass, returnFiveTimes } }) => {
  sandbox.faults.add('', { status: 503, times: Number.POSITIVE_INFINITY });
  await count('a start in an outage', 70, async () => {
    await page.reload();
    await pass(MINUTE);
  });
  await count('the ten minutes after it, with five returns', 22 + 60, returnFiveTimes);
});

test('an order', async ({ page, traffic: { count, pass } }) => {
  await count('an order, from the bag on', 16, async () => {
    await press(tab(page, 'bag'));
    await press(page.getByTestId('CheckoutButton'));
    await payWithSavedCard(page);
    await expect(confirmation(page)).toBeVisible();
    await pass(10 * SECOND);
  });
  await count('ten minutes after an order', 2, () => pass(10 * MINUTE));
});

test('an order that gets no response', async ({ page, sandbox, traffic: { count, pass } }) => {
  await press(tab(page, 'bag'));
  await press(page.getByTestId('CheckoutButton'));
  sandbox.faults.add('POST /order/submit', { breakOff: 'before', times: 9 });
  sandbox.faults.add('POST /order/status', { status: 503, times: Number.POSITIVE_INFINITY });
  await payWithSavedCard(page);
  await expect.poll(() => sandbox.requests('POST /order/status').length).toBeGreaterThan(0);
  sandbox.faults.add('', { status: 503, times: Number.POSITIVE_INFINITY });
  await pass(MINUTE);
  await count('ten minutes of outage with a pending order', 12 + 10, () => pass(10 * MINUTE));
});
