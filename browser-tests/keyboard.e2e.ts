/*
 * Checks that the phone's keyboard hides no field in which a customer types, from checkout to
 * profile. The tests walk to a form as a guest or a member, then pass the names of its fields to
 * `expectFieldsAboveKeyboard`, which waits for the form and checks one field after another. The
 * last test sets the keyboard's height itself, because it is about a button below the field.
 * Brands differ in their forms, so some steps depend on `brand()`.
 */
import { expect, type Page, test as plainTest } from '@playwright/test';
import { brand, checkOutAsGuest, waitForCardForm } from './checkoutSteps';
import { test } from './fixtures';
import { button, findDeliveryAddress } from './orderSteps';
import { expectAboveKeyboard, setKeyboard } from './phoneKeyboard';
import { pauseBeforePress, press } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openAppMenu, openFilledBag, signIn, tab } from './steps';

test.use({ hasKeyboard: true, permissions: ['geolocation'] });

// Called outside a test, this skips the whole file, including the tests made with the extended
// `test`.
plainTest.skip(!process.env.APP_FOLDER, 'Only a release build contains the code that withKeyboard replaces.');

async function expectFieldsAboveKeyboard(page: Page, names: string[]) {
  const field = (name: string) => page.getByRole('textbox', { name });
  // Waits for the first field only, as the names in one call belong to one form. A field that is
  // still sliding in would be measured at a passing position.
  await expectSlidIn(field(names[0] ?? ''));
  await pauseBeforePress();
  for (const name of names) await expectAboveKeyboard(page, field(name));
}

test('the keyboard covers none of the fields that a guest fills in at checkout', async ({ page }) => {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await expectFieldsAboveKeyboard(page, ['First name', 'Last name', 'Mobile number', 'Email']);
  // For the other brands, the choice of "Other" brings up one more text field, which needs its own
  // check.
  if (brand() === 'Mervos') return;
  await page.getByRole('radio', { name: 'Other' }).tap();
  await expectFieldsAboveKeyboard(page, ['Other']);
});

test('the keyboard covers neither the promo code, nor the name and phone number that a member edits', async ({
  page,
}) => {
  await openFilledBag(page, brand());
  await signIn(page);
  await press(tab(page, 'bag'));
  if (brand() !== 'Mervos') await expectFieldsAboveKeyboard(page, ['Promo code']);
  await press(page.getByTestId('CheckoutButton'));
  await press(page.getByRole('button', { name: /^Edit/ }).first());
  await expectFieldsAboveKeyboard(page, ['First name', 'Mobile number']);
  await page.keyboard.press('Escape');
  await page.goBack();

  await openAppMenu(page);
  await press(page.getByRole('button', { name: 'My Account' }));
  await pauseBeforePress();
  await press(page.getByRole('button', { name: 'Profile & Settings' }));
  await expectFieldsAboveKeyboard(page, ['First name', 'Phone number']);
});

test('the keyboard does not cover the apartment that a customer adds to the address', async ({ page }) => {
  test.skip(brand() === 'Mervos', 'Mervos takes no delivery address');
  await openFilledBag(page, brand());
  await findDeliveryAddress(page);
  await expectFieldsAboveKeyboard(page, ['Apt, suite or floor']);
});

test.describe('on a small iPhone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  test('a guest who types a gift card’s PIN scrolls to the button below it', async ({ page }) => {
    test.skip(brand() !== 'ZAQ', 'Only ZAQ has a page for gift cards at checkout.');
    await checkOutAsGuest(page);
    await press(button(page, 'More Options'));
    await press(button(page, /Gift Card/));
    const form = await waitForCardForm(page);
    await form.getByLabel('PIN').tap();
    await setKeyboard(page, 260);
    // The wheel scrolls whatever is under the mouse, so the mouse must be over the form's page
    // before it turns.
    await page.getByText('Max of 2 Gift Cards').hover();
    await page.mouse.wheel(0, 1000);
    const lowerEdge = async () => {
      // Without a box, the result is 667 + 0 = 667, which fails the check below, so the poll goes
      // on until the button exists.
      const { y, height } = (await form.getByRole('button', { name: 'Pay' }).boundingBox()) ?? { y: 667, height: 0 };
      return y + height;
    };
    // The keyboard leaves 667 - 260 = 407 points. A button at y 340 with a height of 48 ends at
    // 388 and passes; at y 380 it ends at 428 and is still covered.
    await expect.poll(lowerEdge).toBeLessThan(667 - 260);
  });
});
