import { setTimeout } from 'node:timers/promises';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { expectAccessible, expectSlidIn } from './screenChecks';

/**
 * A test's tags decide how `press` works, by default with the mouse. `@script` clicks without a pointer, as a screen
 * reader does. `@axe` also checks the screen's accessibility.
 */
const isTagged = (tag: '@touch' | '@keyboard' | '@script' | '@axe') => test.info().tags.includes(tag);

/** The test fails if the focus needs more key presses to reach a control. */
const MOST_TABS = 30;

export async function press(target: Locator): Promise<void> {
  if (isTagged('@axe')) await checkScreenOf(target);
  // While a screen slides in, the app can ignore a press as accidental. With `@keyboard`, `tabTo` waits.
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

/** The app ignores presses on content that has just opened, and quick presses on another control at the same place. */
export const pauseBeforePress = () => setTimeout(400);

/** For content that opens by itself, such as an alert. */
export async function pressWhenVisible(target: Locator): Promise<void> {
  await target.waitFor();
  // Wait until the browser has painted the control, because the app ignores presses on invisible content.
  await target.evaluate(
    () => new Promise<void>((done) => requestAnimationFrame(() => requestAnimationFrame(() => done()))),
  );
  await pauseBeforePress();
  await press(target);
}

/** The field must be empty, because a `@keyboard` test doesn't delete the old text first. */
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
  // Check each screen only once. Its route and the number of open sheets and dialogs identify it.
  const screen = await page.evaluate(() => {
    const view = globalThis.serviceCalls?.findLast(({ operation }) => operation === 'logScreenView');
    return JSON.stringify([view?.args, document.querySelectorAll('[aria-modal], dialog').length]);
  });
  const checked = checkedScreens.get(page) ?? new Set();
  if (!checked.has(screen)) await expectAccessible(page);
  checkedScreens.set(page, checked.add(screen));
}

/** Also checks at each step that the focus is visible. */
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
      // For a moment after the app itself has moved the focus, it ignores Enter and Space.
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
  // For a target in an iframe, such as a card form, `document` is the iframe's, which the focus must enter first.
  if (!focused || !document.hasFocus()) return 'Tab';
  if (focused === control) return undefined;

  const precedes = (one: Element, other: Element) =>
    one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;
  if (!precedes(focused, control)) return 'Shift+Tab';
  if (!focused.matches('.skip')) return 'Tab';

  // The focused button skips to the bottom of the screen. Press it if the target is in the second half of the page.
  const onPage = [...(focused.parentElement?.querySelectorAll(CONTROL) ?? [])];
  return onPage.filter((one) => precedes(one, control)).length > onPage.length / 2 ? 'Enter' : 'Tab';
}

async function expectFocusInSight(page: Page) {
  // In the bag, a loading skeleton can cover the focused control until the prices have loaded.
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
      // Toasts may cover the focused control, because most of them soon disappear.
      return focused.contains(onTop) || onTop?.contains(focused) || onTop?.closest('[data-testid=toast]');
    };
    if (![0.1, 0.5, 0.9].some(isInSightAt)) return `Something covers the focus: ${name}`;
    // A text field needs no outline, because it shows a caret.
    const hasRing = focused.matches('input') || (outlineStyle !== 'none' && outlineWidth !== '0px');
    return hasRing ? undefined : `The focus has no ring: ${name}`;
  });
  expect(fault).toBeUndefined();
}
