/*
 * Checks at the largest letter size, on a narrow screen, that a member can read long texts to
 * their end. One test signs in and visits deals, a past order and the profile, and hands sample
 * texts from each to `expectReadable`. The samples differ by brand, so `DEAL` and `DISH` are keyed
 * by the project's name.
 */
import { expect, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { LARGEST_LETTERS } from './letterScale';
import { orderDetailsButton } from './orderSteps';
import { press } from './pressing';
import { openApp, openAppMenu, signIn, tab, textInFront } from './steps';

test.use({ letterScale: LARGEST_LETTERS, viewport: { width: 320, height: 568 } });

const DEAL = {
  Mervos: 'Two Free Sweets with a Whole Smokehouse',
  ZAQ: 'Free Fries with a Title Game Burger',
  Nobix: 'Free Potato Pops with a Bacon Roadster',
};
const DISH = { Mervos: 'Apple Hand Pie', ZAQ: 'Sideline Fries (Regular)', Nobix: 'Soft-Serve Cone' };

/** Fails if a line or a word of the text is cut off. */
async function expectReadable(page: Page, text: string | RegExp) {
  const element = textInFront(page, text).first();
  await element.scrollIntoViewIfNeeded();
  await expect(element).toBeInViewport({ ratio: 1 });
  // Content that doesn't fit makes the scroll size exceed the client size. A box 40 high with 68
  // of text hides 28 and fails.
  const hidden = await element.evaluate((box) => [
    box.scrollWidth - box.clientWidth,
    box.scrollHeight - box.clientHeight,
  ]);
  // The larger of both differences counts, and up to 9 points are tolerated.
  expect(Math.max(...hidden), `hidden points of ${text}`).toBeLessThan(10);
}

test('in the largest letters, a member reads a long deal, a past order and a saved card', async ({ page }) => {
  await openApp(page);
  await signIn(page);
  // While a sheet closes, the app ignores presses on the tabs.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await press(tab(page, brand() === 'Mervos' ? 'deals' : 'rewards'));
  await expectReadable(page, DEAL[brand()]);

  await press(tab(page, 'orders'));
  await press(orderDetailsButton(page));
  // The anchors in the last pattern pick a text that is a price and nothing else, such as
  // "$12.40".
  for (const text of [/#400100/, DISH[brand()], /^\$\d+\.\d\d$/]) await expectReadable(page, text);

  await openAppMenu(page);
  await press(page.getByRole('button', { name: 'My Account' }));
  await press(page.getByRole('button', { name: 'Profile & Settings' }));
  for (const text of ['****1111', '12/29', 'Sign Out']) await expectReadable(page, text);
});
