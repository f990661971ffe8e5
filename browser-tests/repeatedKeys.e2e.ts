/*
 * Checks that the app takes the repeated Enter presses of a trembling hand for a single press, but
 * still obeys a deliberate one. Two tests pause the page's clock, and `runFor` then moves it by
 * exact amounts, so the machine's speed doesn't change the gaps between presses. `TREMBLING` pairs
 * a description with a way to press, and the first test tries them in turn on the same dish. The
 * others cover a fast change of buttons, a sheet, and events without usable times.
 */
import { expect, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { button, openStoreList } from './orderSteps';
import { burgerOf, openApp, openFilledBag } from './steps';

/** Presses Enter, and again after each pause, like a customer whose hand trembles and who means only one press. */
async function pressWithPauses(page: Page, ...pauses: number[]) {
  await page.keyboard.press('Enter');
  for (const pause of pauses) {
    await page.clock.runFor(pause);
    await page.keyboard.press('Enter');
  }
}

/**
 * The key repeats after 660 ms, then ten times at intervals of 33 ms, which makes 990 ms in all.
 * One more press follows as soon as the key is up.
 */
async function hold(page: Page) {
  await page.keyboard.down('Enter');
  await page.clock.runFor(660);
  for (let times = 0; times < 10; times++) {
    // `down` on a key that is already down sends a repeated keydown event.
    await page.keyboard.down('Enter');
    await page.clock.runFor(33);
  }
  await page.keyboard.up('Enter');
  await pressWithPauses(page);
}

const TREMBLING: [string, (page: Page) => Promise<void>][] = [
  ...[100, 200, 350, 500].map((pause): (typeof TREMBLING)[number] => [
    `twice in ${pause} ms`,
    (page) => pressWithPauses(page, pause),
  ]),
  ['four times', (page) => pressWithPauses(page, 300, 300, 300)],
  ['for a second, and again', hold],
];

/** Lets a test set the exact time between presses. `pauseAt` needs a time in the future. */
const pauseClock = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));

test('a trembling press on "Remove" removes the dish, and a new press brings it back', async ({ page }) => {
  const { name } = burgerOf(brand());
  await openFilledBag(page, brand());
  // The app must have placed the focus before the clock is paused, because its timers stand still
  // from then on.
  await expect(page.getByRole('heading').and(page.locator(':focus'))).toBeVisible();
  await pauseClock(page);

  const line = page.getByRole('group', { name, exact: true });
  const addBack = button(page, /^Add this item back/i);
  // Each round ends with the dish back in the bag, so the next one starts from the same state.
  for (const [how, press] of TREMBLING) {
    await line.getByRole('button', { name: /^remove$/i }).focus();
    await press(page);
    // After this pause, the next Enter counts as a new press and no longer as trembling.
    await page.clock.runFor(600);
    // The button has the focus but was not pressed by the surplus Enters, or the dish would be
    // back already.
    await expect(addBack, `pressed ${how}`).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(line, 'a deliberate press').toBeVisible();
    await page.clock.runFor(1000);
  }
});

test('a quick customer can move to the next button before the Enter key is up', async ({ page }) => {
  await openFilledBag(page, brand());
  const line = page.getByRole('group', { name: burgerOf(brand()).name, exact: true });
  const increase = line.getByRole('button', { name: /^increase/i });
  await increase.press('Enter');
  await increase.press('Enter');

  await line.getByRole('button', { name: /^decrease/i }).focus();
  // Enter presses a button when the key goes down, so the dish is decreased here, although the key
  // comes up on the next button.
  await page.keyboard.down('Enter');
  await page.keyboard.press('Tab');
  await page.keyboard.up('Enter');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  // The quantity goes from 1 to 3 by the first two presses, to 2 by the decrease, and to 4 by the
  // last two.
  await expect(line.getByText('4', { exact: true })).toBeVisible();
});

test('a trembling press opens or closes a sheet, and never both', async ({ context, page }) => {
  await context.grantPermissions(['geolocation']);
  await openApp(page);
  await openStoreList(page);
  const directions = page.getByRole('button', { name: /^Get directions to/ }).first();
  await directions.focus();
  await pauseClock(page);

  await page.keyboard.press('Enter');
  // The second Enter must land inside the sheet, so wait until the focus is there.
  await expect(page.locator('[aria-modal] :focus')).toBeAttached();
  await page.keyboard.press('Enter');
  await page.clock.runFor(600);
  await button(page, 'Cancel').focus();
  await page.keyboard.press('Enter');
  await expect(directions).toBeFocused();
  await page.keyboard.press('Enter');
  // Gives a sheet that the second Enter had wrongly opened the time to appear.
  await page.clock.runFor(600);
  await expect(button(page, 'Cancel')).toBeHidden();
});

test('keys and clicks press, too, if the browser gives all events the time 0', async ({ page }) => {
  // Must come before the app is opened, because the script only affects documents that load later.
  // The time between two events then always seems to be 0.
  await page.addInitScript(() => Object.defineProperty(Event.prototype, 'timeStamp', { get: () => 0 }));
  const { name } = burgerOf(brand());
  await openFilledBag(page, brand());
  await expect(page.getByRole('heading').and(page.locator(':focus'))).toBeVisible();
  const line = page.getByRole('group', { name, exact: true });
  const addBack = button(page, /^Add this item back/i);

  await line.getByRole('button', { name: /^remove$/i }).press('Enter');
  // For a moment after the app has moved the focus, it ignores keys. So press Enter until the dish is back.
  await expect(addBack).toBeFocused();
  await expect(async () => {
    await page.keyboard.press('Enter');
    await expect(line).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 20_000 });
});
