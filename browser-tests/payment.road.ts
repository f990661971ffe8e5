import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { callsTo, openApp, tab } from './steps';

const SAMPLES = {
  Mervos: { store: '1001', productId: 'hearth-classic', price: 4.99, total: 5.5 },
  ZAQ: { store: '2001', productId: 'rookie-burger', price: 10.99, total: 13.11 },
  Nobix: { store: '3001', productId: 'cruiser-burger', price: 5.29, total: 5.83 },
};

const STORED_STATE = 'persist:release_v3.1.0';

const brand = () => test.info().project.name as keyof typeof SAMPLES;

/** A guest comes back to a bag with one burger, and fills in checkout. */
async function checkOutAsGuest(page: Page) {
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

/** Types a card into the gateway's form and presses the form's own button. */
async function payWithNewCard(page: Page, number: string) {
  await page.getByRole('button', { name: /^Pay with Credit/i }).click();
  const webView = page.getByTestId('hostedForm').frameLocator('iframe');
  // Nobix opens the gateway's page itself; the other brands frame it in the back end's proxy page.
  const form = brand() === 'Nobix' ? webView : webView.frameLocator('iframe');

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

const expectOrderDetails = (page: Page) =>
  expect
    .poll(async () => (await callsTo(page, 'analytics', 'logScreenView')).at(-1))
    .toMatchObject([{ screen_name: 'ORDER_DETAILS' }]);

test('a guest is declined, pays with another card, and gets exactly one order', async ({ page, sandbox }) => {
  await checkOutAsGuest(page);

  // The intruder offers a good card all the time; if it were heard, nothing would be declined.
  sandbox.hostedForms.addForeignFrame();
  await payWithNewCard(page, '4000000000000002');
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await page.keyboard.press('Escape');

  // The pay button takes one press in three seconds.
  await page.clock.fastForward(3000);
  sandbox.hostedForms.repeatNext();
  await payWithNewCard(page, '5555555555554444');

  await expectOrderDetails(page);
  const paid = { maskedCardNumber: expect.stringMatching(/4444$/), amount: SAMPLES[brand()].total };
  expect(sandbox.requests('POST /order/submit')).toMatchObject([
    { status: 400 },
    { status: 200, body: { payments: [{ details: paid }] } },
  ]);
  expect(await page.evaluate(() => JSON.stringify([localStorage, globalThis.serviceCalls]))).not.toContain('55554444');
});

test.describe('on an iPhone', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' } });

  test('a guest pays the total with Apple Pay', async ({ page, sandbox }) => {
    const { total } = SAMPLES[brand()];
    await checkOutAsGuest(page);

    await page.getByRole('button', { name: /Apple Pay/ }).click();
    const sheet = page.getByRole('alertdialog', { name: 'Apple Pay' });
    await expect(sheet).toContainText(`$${total.toFixed(2)}`);
    await sheet.getByRole('button', { name: 'Pay' }).click();

    await expectOrderDetails(page);
    expect(sandbox.requests('POST /order/submit')).toMatchObject([
      { status: 200, body: { payments: [{ type: 'APPLE_PAY', details: { amount: total } }] } },
    ]);
  });
});
