import { expect } from '@playwright/test';
import { pauseBeforePress } from '../pressing';
import { remainingSlide } from '../screenChecks';
import type { Driver } from './Driver';

type Found = { element: object; place: string };

/** Runs in the page, without access to outside variables. The elements of the front screen come last. */
function findInFront(selector: string, name: string) {
  const nameOf = (element: HTMLElement) =>
    element.ariaLabel ?? ((element instanceof HTMLInputElement && element.labels?.[0]) || element).textContent;
  const element = [...document.querySelectorAll<HTMLElement>(selector)]
    .filter((element) => !element.closest('[inert], [aria-hidden=true]'))
    .findLast((element) => new RegExp(name, 'i').test(nameOf(element) ?? ''));
  if (!element) return null;

  const { left, top, width, height } = element.getBoundingClientRect();
  const inFront = document.elementFromPoint(left + width / 2, top + height / 2);
  if (element.contains(inFront)) return { element, place: [left, top, width, height].join() };
  // The element is covered or out of view. Scroll to it for the next attempt.
  element.scrollIntoView({ block: 'center', behavior: 'instant' });
  return null;
}

/** A simulated customer in Firefox or WebKit. */
export class Visitor {
  constructor(private readonly browser: Driver) {}

  open = (url: string) => this.browser.send('Navigate', { url });
  goBack = () => this.browser.goBack();

  /** `call` runs in the page, so it can't use variables from outside. Pass all values as `args`. */
  run<Values extends unknown[], Result>(call: (...values: Values) => Result, ...args: Values): Promise<Result> {
    return this.browser.send('ExecuteScript', { script: `return (${call})(...arguments)`, args }) as Promise<Result>;
  }

  /** Waits until the element is in front and no longer moves. `name` matches its label or text. */
  async see(selector: string, name = /(?:)/) {
    let found: Found | null = null;
    await expect(async () => {
      const place = found?.place;
      found = await this.run(findInFront, selector, name.source);
      expect(found && found.place === place, `${selector} ${name} is in front`).toBe(true);
      // On a busy machine, an element can stand still while its screen hasn't finished sliding in.
      expect(await this.run(remainingSlide, found?.element as Element)).toBeLessThan(1);
    }).toPass({ intervals: [100], timeout: 30_000 });
    return (found as Found | null)?.element;
  }

  async press(selector: string, name?: RegExp) {
    await this.see(selector, name);
    await pauseBeforePress();
    const actions = [
      { type: 'pointerMove', x: 0, y: 0, origin: await this.see(selector, name) },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ];
    await this.browser.send('PerformActions', { actions: [{ type: 'pointer', id: 'mouse', actions }] });
  }

  async type(field: RegExp, text: string) {
    await this.press('input', field);
    const actions = [...text].flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value })));
    await this.browser.send('PerformActions', { actions: [{ type: 'key', id: 'keys', actions }] });
  }

  /** `selectors` find the nested frames, the outermost first. */
  async inFrame(selectors: string[], steps: () => Promise<unknown>) {
    for (const selector of selectors) await this.browser.send('SwitchToFrame', { id: await this.see(selector) });
    await steps();
    await this.browser.send('SwitchToFrame', { id: null });
  }

  async inNewWindow(press: () => Promise<unknown>, steps: () => Promise<unknown>) {
    const listWindows = () => this.browser.send('GetWindowHandles') as Promise<string[]>;
    const own = await this.browser.send('GetWindowHandle');
    const before = await listWindows();
    await press();
    const findOpened = async () => (await listWindows()).find((handle) => !before.includes(handle));
    await expect.poll(findOpened, 'a window opens').toBeDefined();
    await this.browser.send('SwitchToWindow', { handle: await findOpened() });
    await steps();
    await this.browser.send('SwitchToWindow', { handle: own });
  }

  async screenshot() {
    await this.browser.send('SwitchToFrame', { id: null });
    return Buffer.from(String(await this.browser.send('TakeScreenshot')), 'base64');
  }
}
