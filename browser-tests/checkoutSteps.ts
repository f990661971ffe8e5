import { type Page, test } from '@playwright/test';
import { openFilledBag } from './steps';

/** What the burger of `openFilledBag` costs with tax and fees. */
export const TOTALS = { Mervos: 5.5, ZAQ: 13.11, Nobix: 5.83 };

export const brand = () => test.info().project.name as keyof typeof TOTALS;

/** A guest comes back to a bag with one burger, and fills in checkout. */
export async function checkOutAsGuest(page: Page) {
  await openFilledBag(page, brand());
  await page.getByTestId('CheckoutButton').click();
  await fillInGuestDetails(page);
}

export async function fillInGuestDetails(page: Page) {
  const details = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };
  for (const [name, text] of Object.entries(details)) await page.getByRole('textbox', { name }).fill(text);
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
  if (brand() === 'Nobix') await page.getByRole('radio', { name: /^Carry-Out/ }).click();
  await page.getByRole('button', { name: /^Pay with Everyday/i }).click();
  if (brand() === 'Nobix') return;

  await cardForm(page).getByLabel('Security code').fill('123');
  await cardForm(page).getByRole('button', { name: 'Pay' }).click();
}

/** Types a card into the gateway's form and presses the form's own button. */
export async function payWithNewCard(page: Page, number: string) {
  await page.getByRole('button', { name: /^Pay with Credit/i }).click();
  const form = cardForm(page);

  await form.getByLabel('Card number').fill(number);
  await form.getByLabel('Expiration').fill('12/35');
  await form.getByLabel('Security code').fill('123');
  await form.getByLabel('Postal code').fill('60614');
  if (brand() === 'Nobix') await form.getByLabel('Name on card').fill('Kim Lee');
  else {
    await page.getByLabel("Cardholder's First Name").fill('Kim');
    await page.getByLabel("Cardholder's Last Name").fill('Lee');
  }
  await form.getByRole('button', { name: 'Pay' }).click();
}
