import { type Page, test } from '@playwright/test';
import { openFilledBag } from './steps';

/** What the burger of `openFilledBag` costs with tax and fees. */
export const TOTALS = { Mervos: 5.5, ZAQ: 13.11, Nobix: 5.83 };

export const brand = () => test.info().project.name as keyof typeof TOTALS;

/** A guest comes back to a bag with one burger, and fills in checkout. */
export async function checkOutAsGuest(page: Page) {
  await openFilledBag(page, brand());
  await page.getByTestId('CheckoutButton').click();
  const details = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };
  for (const [name, text] of Object.entries(details)) await page.getByRole('textbox', { name }).fill(text);
  await page.keyboard.press('Tab');
}
