/*
 * Walks through checkout and profile in a release build and checks that each field to type in
 * stays above the keyboard. Both tests reach a form by presses, then give its field names to
 * `expectFieldsAboveKeyboard`. The member's test visits two forms in one session, so it has to
 * leave the first before it opens the app menu.
 */
import { type Page, test as plainTest } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { expectAboveKeyboard } from './phoneKeyboard';
import { pauseLikeFinger, press } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openAppMenu, openFilledBag, signIn, tab } from './steps';

test.use({ hasKeyboard: true });

plainTest.skip(!process.env.APP_FOLDER, 'A running app has another script.');

async function expectFieldsAboveKeyboard(page: Page, names: string[]) {
  const field = (name: string) => page.getByRole('textbox', { name });
  // The form must have come to rest before a field is measured, and its first field stands for the
  // whole form.
  await expectSlidIn(field(names[0] ?? ''));
  await pauseLikeFinger();
  // The fields are checked one at a time and in order, since each check has the page to itself.
  for (const name of names) await expectAboveKeyboard(page, field(name));
}

test('a guest sees each field at checkout in which they type', async ({ page }) => {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await expectFieldsAboveKeyboard(page, ['First name', 'Last name', 'Mobile number', 'Email']);
  if (brand() === 'Mervos') return;
  await page.getByRole('radio', { name: 'Other' }).tap();
  await expectFieldsAboveKeyboard(page, ['Other']);
});

test('a member sees the name and number that they mend at checkout and in the profile', async ({ page }) => {
  await openFilledBag(page, brand());
  await signIn(page);
  await press(tab(page, 'bag'));
  await press(page.getByTestId('CheckoutButton'));
  await press(page.getByRole('button', { name: /^Edit/ }).first());
  await expectFieldsAboveKeyboard(page, ['First name', 'Mobile number']);
  // Escape and Back lead away from checkout, so that the menu can be opened for the second form.
  await page.keyboard.press('Escape');
  await page.goBack();

  await openAppMenu(page);
  await press(page.getByRole('button', { name: 'My Account' }));
  await pauseLikeFinger();
  await press(page.getByRole('button', { name: 'Profile & Settings' }));
  await expectFieldsAboveKeyboard(page, ['First name', 'Phone number']);
});
