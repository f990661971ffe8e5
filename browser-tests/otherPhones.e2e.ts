/*
 * Tests input and layout that depend on the device: composed text, the position of the caret, a
 * turned screen, a refused camera and a slow connection. Tests that concern a single brand skip
 * themselves when `brand()` returns another one. The last test depends on the build instead, and
 * holds back one script to see what loads without it.
 */
import { expect, type Page, test as plainTest } from '@playwright/test';
import { brand, fillInGuestDetails } from './checkoutSteps';
import { test } from './fixtures';
import { burgerCategory } from './orderSteps';
import { pauseBeforePress } from './pressing';
import { openApp, openAppMenu, openFilledBag, signIn, tab, textInFront } from './steps';

/**
 * Call this inside a test: with another brand, the skip ends that test at once, before the app is
 * opened.
 */
const onlyAt = (name: string, reason: string) => plainTest.skip(brand() !== name, reason);

/** Types like a Japanese keyboard: the text is unfinished (a composition) until the keyboard confirms it. */
async function compose(page: Page, text: string) {
  const browser = await page.context().newCDPSession(page);
  // Each step replaces the composition with a longer beginning of the text and keeps the caret at
  // its end: "３", "３０", "３０３", "３０３５".
  for (let length = 1; length <= text.length; length++) {
    const typed = { text: text.slice(0, length), selectionStart: length, selectionEnd: length };
    await browser.send('Input.imeSetComposition', typed);
  }
  await browser.send('Input.insertText', { text });
}

test('a guest types a phone number with Japanese and Persian digits, and edits the middle of it', async ({ page }) => {
  onlyAt('Mervos', 'Every brand has this field.');
  await openFilledBag(page, brand());
  await page.getByTestId('CheckoutButton').click();
  await fillInGuestDetails(page);
  const phone = page.locator('input[autocomplete=tel]');
  await phone.fill('');
  await compose(page, '３０３５');
  await expect(phone).toHaveValue('(303) 5');
  // These Persian digits are 55014, so 3035 grows to 303555014. That is one digit short of a full
  // number, which leaves room for the insertion below.
  for (const digit of '۵۵۰۱۴') await page.keyboard.insertText(digit);
  await expect(phone).toHaveValue('(303) 555-014');

  // Offset 2 is behind "(3", so the inserted 1 turns 303555014 into 3103555014, and all later
  // digits move on by one place in the format.
  await phone.evaluate((field: HTMLInputElement) => field.setSelectionRange(2, 2));
  await compose(page, '１');
  await expect(phone).toHaveValue('(310) 355-5014');
  // This removes the 1 only if the caret has stayed right behind it while the field was formatted
  // anew. From the end of the field, Backspace would remove the 4.
  await page.keyboard.press('Backspace');
  await expect(phone).toHaveValue('(303) 555-014');

  // Offset 4 is just before the closing bracket. Together the two presses remove only one digit, a
  // 5, so 303555014 becomes 30355014: punctuation takes up the other press.
  await phone.evaluate((field: HTMLInputElement) => field.setSelectionRange(4, 4));
  for (const key of ['Delete', 'Delete']) await page.keyboard.press(key);
  await expect(phone).toHaveValue('(303) 550-14');
});

test('in the middle of a promo code, each press of the Delete key removes one letter', async ({ page }) => {
  onlyAt('ZAQ', 'One brand with letters in a field is enough.');
  await openFilledBag(page, brand());
  const code = page.getByPlaceholder('Enter promo code');
  await code.fill('saxxve10');
  // The caret stands before the two letters x. If it jumped to the end after the first Delete, the
  // second would remove nothing, and "SAXVE10" would remain.
  await code.evaluate((field: HTMLInputElement) => field.setSelectionRange(2, 2));
  for (const key of ['Delete', 'Delete']) await page.keyboard.press(key);
  await expect(code).toHaveValue('SAVE10');
});

test('dishes fit into the window of a phone that was turned after the app had loaded', async ({ page }) => {
  onlyAt('Nobix', 'Only Nobix calculates the width of its dishes.');
  await page.setViewportSize({ width: 844, height: 390 });
  await openApp(page, '/#link=https://order.example/?$locationId=3001');
  await burgerCategory(page).click();
  // The app has calculated its widths for 844 pixels by now and must do so again for 390. The
  // ratio 1 below demands that the whole name is in sight, not just its beginning.
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByText('Double Cruiser', { exact: true }).last()).toBeInViewport({ ratio: 1 });
});

test('a member who denies access to the camera returns to the profile, and reads why', async ({ page }) => {
  onlyAt('Nobix', 'Only Nobix members have a photo.');
  await openApp(page);
  await signIn(page);
  await openAppMenu(page);
  await page.getByRole('button', { name: 'My Account' }).click();
  await pauseBeforePress();
  await page.getByRole('button', { name: 'Profile & Settings' }).click();
  await pauseBeforePress();
  await page.getByRole('button', { name: 'Change Avatar' }).click();
  await page.getByText('Take a New Photo').click();
  await expect(textInFront(page, /can’t use your camera/)).toBeVisible();
  // A count of 0 means that the shutter is gone from the page, not merely hidden behind the
  // message.
  await expect(page.getByTestId('shutter')).toHaveCount(0);
});

test('on a slow connection, pictures below the fold load after the script with the lazy screens', async ({
  page,
  sandbox,
}) => {
  plainTest.skip(!process.env.APP_FOLDER, 'The development server puts all screens into one script.');
  const pictures = (kind: string) => sandbox.requests(`GET /pictures/${kind}`).length;
  let release = () => {};
  const isHeld = new Promise<void>((resolve) => (release = resolve));
  // The route must exist before the app opens, or the script would load unhindered. Requests for
  // it wait for the same promise, so a single `release()` lets them all go on.
  await page.route(/lazyScreens/, async (route) => {
    await isHeld;
    await route.fallback();
  });
  await openApp(page);
  await expect(page.getByText('Explore More').last()).toBeAttached();
  // Wait for the first pictures, because a count of 0 for the cards would prove nothing while no
  // picture at all has been requested.
  await expect.poll(() => pictures('')).toBeGreaterThan(0);
  expect(pictures('card')).toBe(0);

  release();
  await expect.poll(() => pictures('card')).toBeGreaterThan(0);
  await tab(page, 'menu').click();
  await expect(burgerCategory(page)).toBeVisible();
});
