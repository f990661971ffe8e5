import { expect, type Page, test } from '@playwright/test';
import { press, type } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openFilledBag } from './steps';

/** What the bag of `openFilledBag` costs at each brand, with tax and fees. */
export const TOTALS = { Mervos: 5.5, ZAQ: 13.11, Nobix: 5.83 };

/** The brand that the running test uses. Each Playwright project is named after a brand. */
export const brand = () => test.info().project.name as keyof typeof TOTALS;

/**
 * Opens checkout for a guest with one burger in the bag, and fills in the guest's details, but doesn't place the order.
 */
export async function checkOutAsGuest(page: Page) {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await fillInGuestDetails(page);
}

/** The guest's details that a phone can fill in. The keys are the `autocomplete` attributes of the form's fields. */
const PHONE_OWNER = {
  'given-name': 'José',
  'family-name': 'Müller-St. James',
  tel: '+13125550199',
  email: 'jose@example.com',
};

/** Fills in the form without focusing the fields, like a phone's autofill. */
export async function fillInGuestDetails(page: Page) {
  for (const [kind, text] of Object.entries(PHONE_OWNER)) {
    await page.locator(`input[autocomplete="${kind}"]`).evaluate((field: HTMLInputElement, text) => {
      // Use the setter of the prototype. If `field.value` is set directly, React doesn't notice the change.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
      field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    }, text);
  }
}

/** Waits until a customer can use the gateway's card form, and returns the form's frame. */
export async function waitForCardForm(page: Page) {
  await expectSlidIn(page.getByTestId('hostedForm'));
  // Wait until the loading indicator is gone, because it covers the form and would receive the clicks. Playwright
  // doesn't notice covered iframes if a parent element has a CSS transform.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  const webView = page.getByTestId('hostedForm').frameLocator('iframe');
  // At Mervos and ZAQ, the card form is in an iframe inside another iframe. The outer iframe shows a page of the back
  // end.
  return brand() === 'Nobix' ? webView : webView.frameLocator('iframe');
}

/** Submits the gateway's card form with the form's own button. */
async function sendCardForm(page: Page) {
  const form = await waitForCardForm(page);
  // Wait until the overlay is gone. At Mervos and ZAQ, it covers the form's button as long as a field is invalid.
  await expect(page.getByTestId('payButtonOverlay')).toBeHidden();
  // Press a key, because Chromium can still send a tap to the overlay that has just disappeared.
  await form.getByRole('button', { name: 'Pay' }).press('Enter');
}

/**
 * Pays with the customer's default card. Set `asksForPickup` to false if the application configuration hides Nobix's
 * pickup options, such as "Carry-Out".
 */
export async function payWithSavedCard(page: Page, asksForPickup = brand() === 'Nobix') {
  if (asksForPickup) await press(page.getByRole('radio', { name: /^Carry-Out/ }));
  await press(page.getByRole('button', { name: /^Pay with Everyday/i }));
  if (brand() !== 'Nobix') await enterSecurityCode(page);
}

/** Enters the security code of a saved card into the gateway's form, and submits it. */
export async function enterSecurityCode(page: Page) {
  const form = await waitForCardForm(page);
  await type(form.getByLabel('Security code'), '123');
  await sendCardForm(page);
}

/** Types a new card into the gateway's form, and submits it. `meanwhile` runs after the card number has been typed. */
export async function payWithNewCard(page: Page, number: string, meanwhile?: () => Promise<unknown>) {
  await press(page.getByRole('button', { name: /^Pay with Credit/i }));
  const form = await waitForCardForm(page);

  // At Mervos and ZAQ, the app itself asks for the cardholder's name, and covers the form's button as long as the name
  // is incomplete.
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
