import { setTimeout } from 'node:timers/promises';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { expectAccessible, expectSlidIn } from './screenChecks';

/**
 * True if the test has this tag. The tags decide how `press` works:
 *
 * - `@touch` taps.
 * - `@keyboard` uses only keys.
 * - `@script` clicks without a pointer, as a screen reader does.
 * - `@axe` also checks the accessibility of the control's screen.
 *
 * Without these tags, `press` uses the mouse.
 */
const isTagged = (tag: '@touch' | '@keyboard' | '@script' | '@axe') => test.info().tags.includes(tag);

/** If the focus needs more key presses than this to reach a control, the test fails. */
const MOST_TABS = 30;

/** Presses a control with the mouse, a finger, keys or a script, as the test's tags say. */
export async function press(target: Locator): Promise<void> {
  if (isTagged('@axe')) await checkScreenOf(target);
  // Wait until the screen has slid in. Otherwise, the app can ignore the press as accidental. With `@keyboard`, `tabTo`
  // waits.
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
 * Waits, so that the app doesn't ignore the next press as accidental. The app ignores presses on content that has just
 * opened, and quick presses on another control at the same place.
 */
export const pauseBeforePress = () => setTimeout(400);

/**
 * Waits until a control is visible, and then presses the control. Use this for content that opens by itself, such as an
 * alert.
 */
export async function pressWhenVisible(target: Locator): Promise<void> {
  await target.waitFor();
  // Wait for two frames, until the browser has painted the control. The app ignores presses on content that isn't
  // visible yet.
  await target.evaluate(
    () => new Promise<void>((done) => requestAnimationFrame(() => requestAnimationFrame(() => done()))),
  );
  // Wait a moment longer, because the app ignores presses on content that has just opened.
  await pauseBeforePress();
  await press(target);
}

/** Types a text into a field. The field must be empty, because a `@keyboard` test doesn't delete the old text first. */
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
  // Identify the screen by its route and the number of open sheets and dialogs. Check its accessibility only once.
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
      // If the app itself has moved the focus, it ignores Enter and Space for a moment. Wait until both keys work
      // again.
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
  // The target can be in an iframe, such as a card form. If the focus is still outside the iframe, press Tab.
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
  // Wait while a loading skeleton can cover the focused control. In the bag, this lasts until the prices have loaded.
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
      // Accept a toast that covers the focused control, because most toasts soon disappear.
      return focused.contains(onTop) || onTop?.contains(focused) || onTop?.closest('[data-testid=toast]');
    };
    if (![0.1, 0.5, 0.9].some(isInSightAt)) return `Something covers the focus: ${name}`;
    // A text field needs no outline, because it shows a caret.
    const hasRing = focused.matches('input') || (outlineStyle !== 'none' && outlineWidth !== '0px');
    return hasRing ? undefined : `The focus has no ring: ${name}`;
  });
  expect(fault).toBeUndefined();
}
