import { type CDPSession, expect } from '@playwright/test';
import { brand } from '../../browser-tests/checkoutSteps';
import { openApp, signIn } from '../../browser-tests/steps';
import { median, percentile, printRow } from '../figures';
import { type Timing, walk } from '../walk';
import { placeOrder } from './placeOrder';

const ORDERS = Number(process.env.ORDERS ?? 20);

walk.use({ permissions: ['geolocation'] });

/** What the page holds once its garbage is collected, and what one order's presses took. */
async function takeStock(devTools: CDPSession, timings: Timing[]): Promise<Record<string, string>> {
  // A DOM node is freed only by the collection after the one that frees its wrapper.
  for (let round = 0; round < 3; round++) await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners } = await devTools.send('Memory.getDOMCounters');
  const paints = timings.map(({ paintMs }) => paintMs);
  const usable = timings.map(({ usableMs }) => usableMs);
  return {
    heap: `${(usedSize / 1e6).toFixed(1)} MB`,
    'DOM nodes': String(nodes),
    'event listeners': String(jsEventListeners),
    'next paint, median': `${median(paints).toFixed(0)} ms`,
    'next paint, slowest press': `${Math.max(...paints).toFixed(0)} ms`,
    'usable, three in four': `${percentile(usable, 0.75).toFixed(0)} ms`,
  };
}

walk('many orders in one run', async ({ page, context, sandbox, measurePress, slowdown }) => {
  walk.skip(slowdown !== 1, 'A leak shows at full speed too.');
  walk.setTimeout(ORDERS * 90_000);
  const devTools = await context.newCDPSession(page);
  await openApp(page);
  await signIn(page);

  const stocks: Record<string, string>[] = [];
  const counted = [2, Math.ceil(ORDERS / 2), ORDERS];
  for (let order = 1; order <= ORDERS; order++) {
    const timings: Timing[] = [];
    await placeOrder(page, sandbox, async (_title, ...press) => void timings.push(await measurePress(...press)));
    if (counted.includes(order)) stocks.push({ '': `after order ${order}`, ...(await takeStock(devTools, timings)) });
  }
  expect(sandbox.orders.placed()).toHaveLength(ORDERS);

  for (const figure of Object.keys(stocks[0] ?? {})) {
    const cells = stocks.map((stock) => stock[figure] ?? '');
    printRow(figure ? `  ${figure}` : brand(), cells);
  }
});
