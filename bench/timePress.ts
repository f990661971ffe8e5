import type { Locator } from '@playwright/test';
import { test as road } from '../browser-tests/fixtures';

/** A test id, a label or a whole text; a pattern is matched against texts. */
type Result = string | RegExp;

export type Timing = { title: string; paintMs: number; usableMs: number };

/** Runs in the page. It looks at each frame, which a locator does too seldom and too slowly. */
function watchNextPress(result: Result) {
  const nextPaint = () =>
    new Promise((resolve) =>
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = resolve;
        port2.postMessage(null);
      }),
    );

  function* candidates() {
    if (typeof result === 'string') {
      const name = CSS.escape(result);
      yield* document.querySelectorAll(`[data-testid="${name}"], [aria-label="${name}"]`);
    }
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { nodeValue, parentElement } = texts.currentNode;
      const isMatch = typeof result === 'string' ? nodeValue === result : result.test(nodeValue ?? '');
      if (isMatch && parentElement) yield parentElement;
    }
  }

  function canBeTouched(element: Element) {
    if (element.closest('[aria-hidden=true], [aria-disabled=true], :disabled')) return false;
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  }

  const isUsable = () => [...candidates()].some(canBeTouched);
  if (isUsable()) throw new Error(`${result} is there before the press, so it cannot show the press's result`);

  async function measure() {
    const { timeStamp } = await new Promise<Event>((resolve) =>
      addEventListener('pointerup', resolve, { capture: true, once: true }),
    );
    await nextPaint();
    const paintMs = performance.now() - timeStamp;
    while (!isUsable()) {
      if (performance.now() - timeStamp > 20_000) throw new Error(`${result} never became usable`);
      await nextPaint();
    }
    return { paintMs, usableMs: performance.now() - timeStamp };
  }
  return { times: measure() };
}

/** Runs in the page. Playwright's clock would also replace the frames and the stopwatch. */
function shiftDate(offset: number) {
  const realNow = Date.now;
  Date.now = () => realNow() + offset;
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, subclass) => Reflect.construct(target, args.length > 0 ? args : [Date.now()], subclass),
  });
}

type Fixtures = {
  /** Presses the control, and adds a row to the table. */
  timePress: (title: string, control: Locator, result: Result) => Promise<void>;
  slowdown: number;
};

/** A walk through the built app: a browser test, with its sandbox and its steps, that times some of its presses. */
export const walk = road.extend<Fixtures>({
  slowdown: [1, { option: true }],
  setClock: ({ context }, use) => use((instant) => context.addInitScript(shiftDate, Date.parse(instant) - Date.now())),
  timePress: async ({ page, context, slowdown }, use, { annotations }) => {
    const devTools = await context.newCDPSession(page);
    await use(async (title, control, result) => {
      await control.click({ trial: true });
      await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2000 })));
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      const watch = await page.evaluateHandle(watchNextPress, result);
      await control.click();
      const timing: Timing = { title, ...(await watch.evaluate(({ times }) => times)) };
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      annotations.push({ type: `timing ×${slowdown}`, description: JSON.stringify(timing) });
    });
  },
});
