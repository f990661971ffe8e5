import { setTimeout } from 'node:timers/promises';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { expectAccessible, expectSlidIn } from './screenChecks';

/*
 * A road's tags say how its steps work the app: `@touch` taps, `@keyboard` uses nothing but keys, `@script` clicks as a
 * screen reader does, without a pointer, and any other road clicks with the mouse. With `@axe`, each screen is checked before the first press on it.
 */
const isTagged = (tag: '@touch' | '@keyboard' | '@script' | '@axe') => test.info().tags.includes(tag);

/** A control that is farther away than this is as good as out of reach. */
const MOST_TABS = 30;

export async function press(target: Locator): Promise<void> {
  if (isTagged('@axe')) await checkScreenOf(target);
  // On a busy machine, Playwright takes what slides in for still, and presses it where the next press comes, too.
  if (!isTagged('@keyboard')) await expectSlidIn(target);
  if (isTagged('@touch')) return target.tap();
  if (isTagged('@script')) {
    await expect(target).toBeEnabled();
    return target.evaluate((element: HTMLElement) => element.click());
  }
  if (!isTagged('@keyboard')) return target.click();

  await tabTo(target);
  const isChoice = await target.evaluate(() => document.activeElement?.matches('[role=checkbox], [role=radio]'));
  await target.page().keyboard.press(isChoice ? 'Space' : 'Enter');
}

/**
 * A finger needs as long to press what has just come under it. The app takes a quicker touch for the second half of a
 * double one.
 */
export const pauseLikeFinger = () => setTimeout(400);

/** Presses what has opened by itself. The app ignores a touch that comes before anybody can have seen it. */
export async function pressOnceSeen(target: Locator): Promise<void> {
  await target.waitFor();
  // It is in the page before it is in sight, and a busy machine takes a while for the frames between.
  await target.evaluate(
    () => new Promise<void>((done) => requestAnimationFrame(() => requestAnimationFrame(() => done()))),
  );
  await pauseLikeFinger();
  await press(target);
}

/** Types into an empty field. */
export async function type(field: Locator, text: string): Promise<void> {
  if (!isTagged('@keyboard')) return field.fill(text);
  await tabTo(field);
  await field.page().keyboard.type(text);
}

const checkedScreens = new WeakMap<Page, Set<string>>();

async function checkScreenOf(target: Locator) {
  const page = target.page();
  await expect(target).toBeVisible();
  await expectSlidIn(target);
  // The route and the sheets that are open over it.
  const screen = await page.evaluate(() => {
    const view = globalThis.serviceCalls?.findLast(({ operation }) => operation === 'logScreenView');
    return JSON.stringify([view?.args, document.querySelectorAll('[aria-modal], dialog').length]);
  });
  const checked = checkedScreens.get(page) ?? new Set();
  if (!checked.has(screen)) await expectAccessible(page);
  checkedScreens.set(page, checked.add(screen));
}

/** Moves the focus to a control, or to the control around a text, and looks at every stop on the way. */
async function tabTo(target: Locator) {
  const page = target.page();
  await expect(target).toBeEnabled();
  await expectSlidIn(target);

  const stops: string[] = [];
  let last = '';
  while (stops.length <= MOST_TABS) {
    const key = await target.evaluate(keyTowards);
    if (!key && /Tab|wait/.test(last)) return;
    last = key ?? 'wait';
    if (!key) {
      // A control that the customer didn't tab to answers no key at first, and a late answer may take it away meanwhile.
      await page.waitForTimeout(600);
      continue;
    }
    await page.keyboard.press(key);
    await expectFocusInSight(page);
    stops.push(`${key} to ${await page.evaluate(() => document.activeElement?.outerHTML.slice(0, 200))}`);
  }
  throw new Error(`${MOST_TABS} presses of Tab do not reach ${target}:\n${stops.join('\n')}`);
}

/** Runs in the page. Gives nothing once the focus has arrived. */
function keyTowards(target: Element) {
  const CONTROL = '[tabindex="0"], button:not([tabindex="-1"]), input, a[href]';
  const control = target.closest(CONTROL) ?? target.querySelector(CONTROL) ?? target;
  const focused = document.activeElement;
  // The focus is outside the frame of a card form.
  if (!focused || !document.hasFocus()) return 'Tab';
  if (focused === control) return undefined;

  const precedes = (one: Element, other: Element) =>
    one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;
  if (!precedes(focused, control)) return 'Shift+Tab';
  if (!focused.matches('.skip')) return 'Tab';

  // Skipping the page pays when the control is nearer to its end than to its start.
  const onPage = [...(focused.parentElement?.querySelectorAll(CONTROL) ?? [])];
  return onPage.filter((one) => precedes(one, control)).length > onPage.length / 2 ? 'Enter' : 'Tab';
}

async function expectFocusInSight(page: Page) {
  // A dish in the bag keeps the focus while its price loads, and is covered until then.
  await expect(page.locator('[aria-busy=true] :focus')).toHaveCount(0);
  const fault = await page.evaluate(() => {
    const focused = document.activeElement;
    if (!focused || focused.matches('body, iframe')) return undefined;
    const name = focused.outerHTML.slice(0, 200);
    if (focused.closest('[aria-hidden=true]')) return `A covered control has the focus: ${name}`;
    const { outlineStyle, outlineWidth } = getComputedStyle(focused);
    const { left, top, width, height } = focused.getBoundingClientRect();
    const isInSightAt = (share: number) => {
      const onTop = document.elementFromPoint(left + width / 2, top + height * share);
      // A toast goes away by itself.
      return focused.contains(onTop) || onTop?.contains(focused) || onTop?.closest('[data-testid=toast]');
    };
    if (![0.1, 0.5, 0.9].some(isInSightAt)) return `Something covers the focus: ${name}`;
    // A text field shows its caret.
    const hasRing = focused.matches('input') || (outlineStyle !== 'none' && outlineWidth !== '0px');
    return hasRing ? undefined : `The focus has no ring: ${name}`;
  });
  expect(fault).toBeUndefined();
}
