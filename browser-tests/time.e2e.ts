import type { Sandbox } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand, checkOutAsGuest, fillInGuestDetails, payWithNewCard, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { confirmation } from './orderSteps';
import { press } from './pressing';
import { burgerOf, inFront, openFilledBag, setVisibility } from './steps';

const HOUR = 3_600_000;

const EARLIEST_PICKUP = {
  Mervos: { shownTime: 'Ready ~10 minutes', maxMinutes: 12 },
  ZAQ: { shownTime: '3:15 PM', maxMinutes: 15 },
  Nobix: { shownTime: 'Ready ~5 minutes', maxMinutes: 7 },
};

test.slow();

/** The phone sleeps for an hour, and the customer then returns to the app. */
async function anHourPasses(page: Page, sandbox: Sandbox) {
  await setVisibility(page, 'hidden');
  sandbox.clock.advance(HOUR);
  // After a phone's sleep, each due timer fires only once. `runFor` would fire an interval many times.
  await page.clock.fastForward(HOUR);
  await setVisibility(page, 'visible');
}

test('after an hour at each step, the order still has the restaurant, time and total that checkout shows', async ({
  page,
  sandbox,
}) => {
  const total = inFront(page.getByTestId('reviewOrderTotalPrice'));
  const price = `$${TOTALS[brand()].toFixed(2)}`;
  await openFilledBag(page, brand());
  await anHourPasses(page, sandbox);
  await press(page.getByTestId('CheckoutButton'));
  await anHourPasses(page, sandbox);
  await fillInGuestDetails(page);
  await anHourPasses(page, sandbox);

  const { shownTime, maxMinutes } = EARLIEST_PICKUP[brand()];
  await expect(page.getByTestId('option-ASAP-container')).toContainText(shownTime);
  await expect(total).toHaveText(price);
  await payWithNewCard(page, '4111111111111111');

  await expect(confirmation(page)).toBeVisible();
  const [order] = sandbox.orders.placed();
  expect(order).toMatchObject({ total: TOTALS[brand()], storeData: { storeId: burgerOf(brand()).storeId } });
  const wait = Date.parse(order?.pickupTime ?? '') - sandbox.clock.now();
  expect(wait).toBeGreaterThan(0);
  expect(wait).toBeLessThanOrEqual(maxMinutes * 60_000);
});

test('a typed card stays in the form while the price is updated at the next quarter of an hour, and pays', async ({
  page,
  sandbox,
}) => {
  test.skip(brand() === 'Nobix', 'At Nobix, the price of an ASAP order does not depend on the time.');
  await checkOutAsGuest(page);
  await expect(page.getByRole('button', { name: /^Pay with Credit/i })).toBeEnabled();
  const pricings = () => sandbox.requests('POST /bag/tally').length;

  await payWithNewCard(page, '4111111111111111', async () => {
    // At 12:15, the earliest pickup time changes, so the app must request the price for the new time.
    const shortlyBefore = Date.parse('2026-06-10T12:14:55-05:00');
    await page.clock.fastForward(shortlyBefore - (await page.evaluate(() => Date.now())));
    sandbox.clock.run(shortlyBefore);
    expect(pricings()).toBe(1);
    await expect.poll(pricings, { timeout: 30_000 }).toBe(2);
  });

  await expect(confirmation(page)).toBeVisible();
  expect(sandbox.orders.placed()).toMatchObject([{ total: TOTALS[brand()] }]);
});
