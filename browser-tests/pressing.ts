import { setTimeout } from 'node:timers/promises';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { expectAccessible, expectSlidIn } from './screenChecks';

/*
 * A test's tags decide how its steps use the app. `@touch` taps, `@keyboard` uses only keys, and `@script` clicks
 * without a pointer, as a screen reader does. Without these tags, the steps click with the mouse. `@axe` also checks
 * each screen's accessibility before the first press on the screen.
 */
const isTagged = (tag: '@touch' | '@keyboard' | '@script' | '@axe') => test.info().tags.includes(tag);

/** The most presses of Tab that may be needed to reach a control. */
const MOST_TABS = 30;

/** Presses a control with the mouse, a finger, keys or a script, as the test's tags say. */
export async function press(target: Locator): Promise<void> {
  if (isTagged('@axe')) await checkScreenOf(target);
  // Wait until the screen has slid in. On a busy machine, Playwright would press while the screen still moves.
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
 * Waits longer than a double tap takes. Without this pause, the app can ignore the next press, because it could be the
 * accidental second half of a double tap.
 */
export const pauseLikeFinger = () => setTimeout(400);

/**
 * Waits until a control has been visible for a moment, and then presses it. Use this for content that opens by itself,
 * such as an alert. The app ignores a press that comes before the customer can have seen it.
 */
export async function pressOnceSeen(target: Locator): Promise<void> {
  await target.waitFor();
  // Wait for two frames, because the control is in the page before it is painted.
  await target.evaluate(
    () => new Promise<void>((done) => requestAnimationFrame(() => requestAnimationFrame(() => done()))),
  );
  await pauseLikeFinger();
  await press(target);
}

/** Fills in a field. The field must be empty, because a `@keyboard` test would only add to its text. */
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
  // A screen is identified by its route, and by the number of sheets and dialogs above it.
  const screen = await page.evaluate(() => {
    const view = globalThis.serviceCalls?.findLast(({ operation }) => operation === 'logScreenView');
    return JSON.stringify([view?.args, document.querySelectorAll('[aria-modal], dialog').length]);
  });
  const checked = checkedScreens.get(page) ?? new Set();
  if (!checked.has(screen)) await expectAccessible(page);
  checkedScreens.set(page, checked.add(screen));
}

/** Moves the focus to a control by keys, and checks at each step that the focus is visible. */
async function tabTo(target: Locator) {
  const page = target.page();
  await expect(target).toBeEnabled();
  await expectSlidIn(target);

  const stops: string[] = [];
  let isFocusedByApp = true;
  while (stops.length <= MOST_TABS) {
    const key = await target.evaluate(keyTowards);
    const hasArrived = !key;
    if (hasArrived && !isFocusedByApp) return;
    if (hasArrived) {
      // The target has the focus, but not by a press of Tab, so the app may have moved it there. The app then ignores
      // keys for a moment, and can still remove the target. So wait, and check again.
      await page.waitForTimeout(600);
      isFocusedByApp = false;
      continue;
    }
    await page.keyboard.press(key);
    isFocusedByApp = key === 'Enter';
    await expectFocusInSight(page);
    stops.push(`${key} to ${await page.evaluate(() => document.activeElement?.outerHTML.slice(0, 200))}`);
  }
  throw new Error(`${MOST_TABS} presses of Tab do not reach ${target}:\n${stops.join('\n')}`);
}

/** Runs in the page. Returns the key that moves the focus towards the target, or `undefined` once it has arrived. */
function keyTowards(target: Element) {
  const CONTROL = '[tabindex="0"], button:not([tabindex="-1"]), input, a[href]';
  const control = target.closest(CONTROL) ?? target.querySelector(CONTROL) ?? target;
  const focused = document.activeElement;
  // If the target is in the frame of a card form, the focus can still be outside that frame. Tab then moves it into the
  // frame.
  if (!focused || !document.hasFocus()) return 'Tab';
  if (focused === control) return undefined;

  const precedes = (one: Element, other: Element) =>
    one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;
  if (!precedes(focused, control)) return 'Shift+Tab';
  if (!focused.matches('.skip')) return 'Tab';

  // The focus is on the app's button "Skip to the bottom". Press it if the target is in the second half of the page.
  const onPage = [...(focused.parentElement?.querySelectorAll(CONTROL) ?? [])];
  return onPage.filter((one) => precedes(one, control)).length > onPage.length / 2 ? 'Enter' : 'Tab';
}

async function expectFocusInSight(page: Page) {
  // While the price of a dish in the bag loads, the dish is covered, but keeps the focus. So wait for the price.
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
      // Accept a toast that covers the focused control, because the toast disappears by itself.
      return focused.contains(onTop) || onTop?.contains(focused) || onTop?.closest('[data-testid=toast]');
    };
    if (![0.1, 0.5, 0.9].some(isInSightAt)) return `Something covers the focus: ${name}`;
    // A text field needs no outline, because it shows a caret.
    const hasRing = focused.matches('input') || (outlineStyle !== 'none' && outlineWidth !== '0px');
    return hasRing ? undefined : `The focus has no ring: ${name}`;
  });
  expect(fault).toBeUndefined();
}
