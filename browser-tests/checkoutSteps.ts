import { expect, type Page, test } from '@playwright/test';
import { openApp, tab } from './steps';

export const SAMPLES = {
  Mervos: { store: '1001', productId: 'hearth-classic', price: 4.99, total: 5.5 },
  ZAQ: { store: '2001', productId: 'rookie-burger', price: 10.99, total: 13.11 },
  Nobix: { store: '3001', productId: 'cruiser-burger', price: 5.29, total: 5.83 },
};

const STORED_STATE = 'persist:release_v3.1.0';

export const brand = () => test.info().project.name as keyof typeof SAMPLES;

/** A guest comes back to a bag with one burger, and fills in checkout. */
export async function checkOutAsGuest(page: Page) {
  const { store, productId, price } = SAMPLES[brand()];
  await openApp(page);
  await page.waitForFunction((key) => localStorage.getItem(key), STORED_STATE);
  await page.goto('about:blank');
  const bag = JSON.stringify({ items: [{ lineItemId: 101, productId, price, quantity: 1 }] });
  await page.addInitScript(
    ({ key, bag }) => {
      // The script also runs in the form's frames, which have no storage.
      if (window !== top) return;
      localStorage.setItem(key, JSON.stringify({ ...JSON.parse(localStorage.getItem(key) ?? '{}'), bag }));
    },
    { key: STORED_STATE, bag },
  );
  await openApp(page, `/#link=https://order.example/?$locationId=${store}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'bag').click();
  await page.getByTestId('CheckoutButton').click();
  const details = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };
  for (const [name, text] of Object.entries(details)) await page.getByRole('textbox', { name }).fill(text);
  await page.keyboard.press('Tab');
}
