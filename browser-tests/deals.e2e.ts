import { expect } from '@playwright/test';
import { brand, enterSecurityCode, pressPayButton } from './checkoutSteps';
import { openDeal, openDeals } from './dealSteps';
import { test } from './fixtures';
import { expectAccessible } from './screenChecks';
import { openApp, tab, textInFront } from './steps';
import { translate } from './translate';

test.beforeEach(() => test.skip(brand() !== 'Mervos', 'Only Mervos has the deals tab.'));

test('a member orders a deal at the promised price, and the deal disappears from the list', async ({
  page,
  sandbox,
}) => {
  sandbox.offers.set('MERVOS', 'alex@example.com', ['get-free']);
  await openDeals(page);
  await expectAccessible(page);
  await openDeal(page, 'Free Fries with a Tall Order');
  await page.getByRole('button', { name: 'Redeem online' }).click();

  // The second click lands on "Add to Bag", which has just appeared. The app must ignore this click.
  await page.getByRole('button', { name: 'Next' }).dblclick({ position: { x: 300, y: 30 } });
  await page.getByRole('radio', { name: /Skin-On Fries/ }).click();
  await expect(page.getByText('Selections: Tall Order, Skin-On Fries')).toBeVisible();
  await expect(page.getByText(/^\$8\.49 +• +\d{4} calories$/)).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add to Bag' }).click();

  await page.getByTestId('CheckoutButton').click();
  await pressPayButton(page, /^Pay with Everyday/i);
  await enterSecurityCode(page);
  // The deal's page has promised the price $8.49. With tax, the customer must pay $9.36.
  await expect
    .poll(() => sandbox.requests('POST /order/submit'))
    .toMatchObject([{ status: 200, body: { payments: [{ details: { amount: 9.36 } }] } }]);

  await expect(page.getByTestId('hostedForm')).toBeHidden();
  await tab(page, 'deals').click();
  await expect(page.getByText('Check again soon')).toBeVisible();
  await expect(tab(page, 'deals')).not.toContainText('1');
});

test('an in-store code is still there after a reload, and expires after its time', async ({ page, sandbox }) => {
  sandbox.offers.set('MERVOS', 'alex@example.com', ['in-store']);
  await openDeals(page);
  await openDeal(page, 'Free Custard at the Counter');
  await page.getByRole('button', { name: 'Redeem in-store' }).click();
  const code = page.getByTestId('ActivationCodeCard - Code');
  const digits = await code.innerText();
  expect(digits).toMatch(/^\d\d \d\d \d\d \d\d$/);
  await expectAccessible(page);
  await page.waitForFunction(() => JSON.stringify(sessionStorage).includes('offerCustomCode'));

  await openApp(page);
  await tab(page, 'deals').click();
  await page.getByRole('button', { name: /Activated Deal Code 1\d:\d\d/ }).click();
  await expect(code).toHaveText(digits);
  expect(sandbox.requests('POST /customer/account/rewards/qrcode')).toHaveLength(1);

  // React must not crash when the code expires, although a translation has replaced the page's text nodes.
  await translate(page);
  await page.clock.fastForward('15:00');
  await expect(textInFront(page, 'Redemption time-out')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Re-activate' })).toBeEnabled();
});
