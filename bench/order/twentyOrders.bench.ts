import { type CDPSession, expect } from '@playwright/test';
import { brand } from '../../browser-tests/checkoutSteps';
import { button } from '../../browser-tests/orderSteps';
import { openApp, signIn } from '../../browser-tests/steps';
import { benchmark, type Timing } from '../benchmark';
import { median, percentile, printRow } from '../figures';
import { placeOrder } from './placeOrder';

const ORDERS = Number(process.env.ORDERS ?? 20);

benchmark.use({ permissions: ['geolocation'] });

/** Subtract this size from the heap size, because compiled code grows even without a memory leak. */
async function measureCompiledCode(devTools: CDPSession): Promise<number> {
  const chunks: string[] = [];
  const keepChunk = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  devTools.on('HeapProfiler.addHeapSnapshotChunk', keepChunk);
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  devTools.off('HeapProfiler.addHeapSnapshotChunk', keepChunk);

  const { snapshot, nodes } = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  const code = types[type].indexOf('code');
  let total = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (nodes[node + type] === code) total += nodes[node + size];
  }
  return total;
}

async function measureMemoryAndTimes(devTools: CDPSession, timings: Timing[]): Promise<Record<string, string>> {
  // One collection may not free all DOM nodes.
  for (let round = 0; round < 3; round++) await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners } = await devTools.send('Memory.getDOMCounters');
  const code = await measureCompiledCode(devTools);
  const paints = timings.map(({ paintMs }) => paintMs);
  const usable = timings.map(({ usableMs }) => usableMs);
  return {
    'heap without compiled code': `${((usedSize - code) / 1e6).toFixed(1)} MB`,
    'compiled code': `${(code / 1e6).toFixed(1)} MB`,
    'DOM nodes': String(nodes),
    'event listeners': String(jsEventListeners),
    'next paint, median': `${median(paints).toFixed(0)} ms`,
    'next paint, slowest press': `${Math.max(...paints).toFixed(0)} ms`,
    'usable, three in four': `${percentile(usable, 0.75).toFixed(0)} ms`,
  };
}

benchmark('many orders in one run', async ({ page, context, sandbox, measurePress, slowdown }) => {
  benchmark.skip(slowdown !== 1, 'A leak shows at full speed too.');
  benchmark.setTimeout(ORDERS * 90_000);
  const devTools = await context.newCDPSession(page);
  await openApp(page);
  await signIn(page);
  // After some orders, the customer reaches a higher tier, and ZAQ's app shows a message.
  await page.addLocatorHandler(button(page, 'Not Now'), (notNow) => notNow.click());

  const measurements: Record<string, string>[] = [];
  const measuredOrders = [2, Math.ceil(ORDERS / 2), ORDERS];
  for (let order = 1; order <= ORDERS; order++) {
    const timings: Timing[] = [];
    await placeOrder(page, sandbox, async (_title, ...press) => void timings.push(await measurePress(...press)));
    if (measuredOrders.includes(order))
      measurements.push({ '': `after order ${order}`, ...(await measureMemoryAndTimes(devTools, timings)) });
  }
  expect(sandbox.orders.placed()).toHaveLength(ORDERS);

  for (const figure of Object.keys(measurements[0] ?? {})) {
    const cells = measurements.map((measurement) => measurement[figure] ?? '');
    printRow(figure ? `  ${figure}` : brand(), cells);
  }
});
