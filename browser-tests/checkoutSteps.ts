import { expect, type Page, test } from '@playwright/test';
import { press, type } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openFilledBag } from './steps';

/** What the burger of `openFilledBag` costs with tax and fees. */
export const TOTALS = { Mervos: 5.5, ZAQ: 13.11, Nobix: 5.83 };

export const brand = () => test.info().project.name as keyof typeof TOTALS;

/** A guest comes back to a bag with one burger, and fills in checkout. */
export async function checkOutAsGuest(page: Page) {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await fillInGuestDetails(page);
}

/** What the guest's phone knows about its owner, by the names that forms have for it. */
const PHONE_OWNER = {
  'given-name': 'José',
  'family-name': 'Müller-St. James',
  tel: '+13125550199',
  email: 'jose@example.com',
};

/** Fills in the form as a phone does: all at once, and no field ever has the cursor. */
export async function fillInGuestDetails(page: Page) {
  for (const [kind, text] of Object.entries(PHONE_OWNER)) {
    await page.locator(`input[autocomplete="${kind}"]`).evaluate((field: HTMLInputElement, text) => {
      // Setting `field.value` itself would hide the change from React.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
      field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    }, text);
  }
}

/**
 * The gateway's form, once a customer can use it. Playwright looks for no cover over a frame that has a transform around
 * it: it would type under the loading indicator, and press whatever covers the form.
 */
export async function openCardForm(page: Page) {
  await expectSlidIn(page.getByTestId('hostedForm'));
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  const webView = page.getByTestId('hostedForm').frameLocator('iframe');
  // Nobix opens the gateway's page itself; the other brands frame it in the back end's proxy page.
  return brand() === 'Nobix' ? webView : webView.frameLocator('iframe');
}

/**
 * Sends the form by its own button, which the app covers until the form has reported that it is complete. Right after
 * that Chromium can still give a tap to the cover; a key goes to the button itself.
 */
async function sendCardForm(page: Page) {
  const form = await openCardForm(page);
  await expect(page.getByTestId('payButtonOverlay')).toBeHidden();
  await form.getByRole('button', { name: 'Pay' }).press('Enter');
}

/** Pays with Alex's default card. A Nobix member says how they pick the order up, and needs no security code. */
export async function payWithSavedCard(page: Page, asksForPickup = brand() === 'Nobix') {
  if (asksForPickup) await press(page.getByRole('radio', { name: /^Carry-Out/ }));
  await press(page.getByRole('button', { name: /^Pay with Everyday/i }));
  if (brand() !== 'Nobix') await enterSecurityCode(page);
}

export async function enterSecurityCode(page: Page) {
  const form = await openCardForm(page);
  await type(form.getByLabel('Security code'), '123');
  await sendCardForm(page);
}

/** Types a card into the gateway's form, with a pause for `meanwhile`, and presses the form's own button. */
export async function payWithNewCard(page: Page, number: string, meanwhile?: () => Promise<unknown>) {
  await press(page.getByRole('button', { name: /^Pay with Credit/i }));
  const form = await openCardForm(page);

  // The form takes no press before the name is complete.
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
