import type { Sandbox } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { confirmation } from './orderSteps';
import { press } from './pressing';
import { burgerOf, inFront, openFilledBag } from './steps';

const HOUR = 3_600_000;

/** What checkout says about the earliest time, and how many minutes from now that is at most. */
const EARLIEST = {
  Mervos: { text: 'Ready ~10 minutes', minutes: 12 },
  ZAQ: { text: '3:15 PM', minutes: 15 },
  Nobix: { text: 'Ready ~5 minutes', minutes: 7 },
};

test.slow();

/** As on a phone that was asleep: whatever was due meanwhile happens once. */
async function anHourPasses(page: Page, sandbox: Sandbox) {
  sandbox.clock.advance(HOUR);
  await page.clock.fastForward(HOUR);
}

test('an hour passes at each step, and the order is for the restaurant, time and sum that checkout shows', async ({
  page,
  sandbox,
}) => {
  const total = inFront(page.getByTestId('reviewOrderTotalPrice'));
  const price = `$${TOTALS[brand()].toFixed(2)}`;
  await openFilledBag(page, brand());
  await anHourPasses(page, sandbox);
  await press(page.getByTestId('CheckoutButton'));
  // A call that is under way when the phone falls asleep has run out of time when it wakes.
  await expect(total).toHaveText(price);
  await anHourPasses(page, sandbox);
  await fillInGuestDetails(page);
  await anHourPasses(page, sandbox);

  const { text, minutes } = EARLIEST[brand()];
  await expect(page.getByTestId('option-ASAP-container')).toContainText(text);
  await expect(total).toHaveText(price);
  await payWithNewCard(page, '4111111111111111');

  await expect(confirmation(page)).toBeVisible();
  const [order] = sandbox.orders.placed();
  expect(order).toMatchObject({ total: TOTALS[brand()], storeData: { storeId: burgerOf(brand()).storeId } });
  const wait = Date.parse(order?.pickupTime ?? '') - sandbox.clock.now();
  expect(wait).toBeGreaterThan(0);
  expect(wait).toBeLessThanOrEqual(minutes * 60_000);
});
