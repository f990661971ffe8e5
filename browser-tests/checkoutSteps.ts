import { type Page, test } from '@playwright/test';
import { press, type } from './pressing';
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

export async function fillInGuestDetails(page: Page) {
  const details = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };
  for (const [name, text] of Object.entries(details)) await type(page.getByRole('textbox', { name }), text);
  await page.keyboard.press('Tab');
}

export function cardForm(page: Page) {
  const webView = page.getByTestId('hostedForm').frameLocator('iframe');
  // Nobix opens the gateway's page itself; the other brands frame it in the back end's proxy page.
  return brand() === 'Nobix' ? webView : webView.frameLocator('iframe');
}

/** Pays with Alex's default card. */
export async function payWithSavedCard(page: Page) {
  // A Nobix member says how they pick the order up, and needs no security code.
  if (brand() === 'Nobix') await press(page.getByRole('radio', { name: /^Carry-Out/ }));
  await press(page.getByRole('button', { name: /^Pay with Everyday/i }));
  if (brand() === 'Nobix') return;

  await type(cardForm(page).getByLabel('Security code'), '123');
  await press(cardForm(page).getByRole('button', { name: 'Pay' }));
}

/** Types a card into the gateway's form and presses the form's own button. */
export async function payWithNewCard(page: Page, number: string) {
  await press(page.getByRole('button', { name: /^Pay with Credit/i }));
  const form = cardForm(page);

  await type(form.getByLabel('Card number'), number);
  await type(form.getByLabel('Expiration'), '12/35');
  await type(form.getByLabel('Security code'), '123');
  await type(form.getByLabel('Postal code'), '60614');
  if (brand() === 'Nobix') await type(form.getByLabel('Name on card'), 'Kim Lee');
  else {
    await type(page.getByLabel("Cardholder's First Name"), 'Kim');
    await type(page.getByLabel("Cardholder's Last Name"), 'Lee');
  }
  await press(form.getByRole('button', { name: 'Pay' }));
}
