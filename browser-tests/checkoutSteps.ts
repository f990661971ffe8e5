import { expect, type Page, test } from '@playwright/test';
import { press, pressWhenVisible, type } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openFilledBag } from './steps';

/** What the bag of `openFilledBag` costs at each brand, with tax and fees. */
export const TOTALS = { Mervos: 5.5, ZAQ: 13.11, Nobix: 5.83 };

/** Each Playwright project is named after a brand. */
export const brand = () => test.info().project.name as keyof typeof TOTALS;

/** Fills in the guest's details, but doesn't place the order. */
export async function checkOutAsGuest(page: Page) {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await fillInGuestDetails(page);
}

/** The keys are the `autocomplete` attributes of the form's fields. */
const PHONE_OWNER = {
  'given-name': 'José',
  'family-name': 'Müller-St. James',
  tel: '+13125550199',
  email: 'jose@example.com',
};

/** Like a phone's autofill, doesn't focus the fields. */
export async function fillInGuestDetails(page: Page) {
  for (const [kind, text] of Object.entries(PHONE_OWNER)) {
    await page.locator(`input[autocomplete="${kind}"]`).evaluate((field: HTMLInputElement, text) => {
      // React doesn't notice if `field.value` is set directly, so use the setter of the prototype.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
      field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    }, text);
  }
}

/** Resolves with the frame that contains the form's fields. */
export async function waitForCardForm(page: Page) {
  await expectSlidIn(page.getByTestId('hostedForm'));
  // The loading indicator covers the form. Playwright doesn't notice covered iframes inside a CSS transform.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  const webView = page.getByTestId('hostedForm').frameLocator('iframe');
  // At Mervos and ZAQ, the card form is in a second iframe, inside a page of the back end.
  return brand() === 'Nobix' ? webView : webView.frameLocator('iframe');
}

async function sendCardForm(page: Page) {
  const form = await waitForCardForm(page);
  // At Mervos and ZAQ, this overlay covers the form's button as long as a field is invalid.
  await expect(page.getByTestId('payButtonOverlay')).toBeHidden();
  // Chromium can still send a tap to the overlay that has just disappeared, so press a key.
  await form.getByRole('button', { name: 'Pay' }).press('Enter');
}

/** The app ignores a press right after the button's card has changed. */
export const pressPayButton = (page: Page, name: RegExp) => pressWhenVisible(page.getByRole('button', { name }));

/** Set `asksForPickup` to false if the application configuration hides Nobix's pickup options. */
export async function payWithSavedCard(page: Page, asksForPickup = brand() === 'Nobix') {
  if (asksForPickup) await press(page.getByRole('radio', { name: /^Carry-Out/ }));
  await pressPayButton(page, /^Pay with Everyday/i);
  if (brand() !== 'Nobix') await enterSecurityCode(page);
}

/** Also submits the form. */
export async function enterSecurityCode(page: Page) {
  const form = await waitForCardForm(page);
  await type(form.getByLabel('Security code'), '123');
  await sendCardForm(page);
}

/** `meanwhile` runs after the card number has been typed. */
export async function payWithNewCard(page: Page, number: string, meanwhile?: () => Promise<unknown>) {
  await pressPayButton(page, /^Pay with Credit/i);
  const form = await waitForCardForm(page);

  // The apps of Mervos and ZAQ ask for the cardholder's name, and block the form until the name is complete.
  if (brand() !== 'Nobix') {
    await type(page.getByLabel("Cardholder's First Name"), 'José');
    await type(page.getByLabel("Cardholder's Last Name"), 'Müller-St. James');
  }
  await type(form.getByLabel('Card number'), number);
  await meanwhile?.();
  await type(form.getByLabel('Expiration'), '12/35');
  await type(form.getByLabel('Security code'), '123');
  await type(form.getByLabel('Postal code'), '60614');
  if (brand() === 'Nobix') await type(form.getByLabel('Name on card'), 'José Müller-St. James');
  await sendCardForm(page);
}
