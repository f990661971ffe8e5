import { expect, type Page } from '@playwright/test';
import { brand, checkOutAsGuest, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { callsTo } from './steps';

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
  const paid = { maskedCardNumber: expect.stringMatching(/4444$/), amount: TOTALS[brand()] };
  expect(sandbox.requests('POST /order/submit')).toMatchObject([
    { status: 400 },
    { status: 200, body: { payments: [{ details: paid }] } },
  ]);
  expect(await page.evaluate(() => JSON.stringify([localStorage, globalThis.serviceCalls]))).not.toContain('55554444');
});

test.describe('on an iPhone', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' } });

  test('a guest pays the total with Apple Pay', async ({ page, sandbox }) => {
    const total = TOTALS[brand()];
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
