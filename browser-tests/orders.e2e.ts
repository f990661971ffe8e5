import { EOrderStatuses } from '@corvane/sandbox';
import { expect } from '@playwright/test';
import { brand, checkOutAsGuest, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { expectAccessible, expectSlidIn } from './screenChecks';
import { burgerOf, openApp, tab } from './steps';

test.use({
  keys: { PLATFORM_OS: 'ios' },
  permissions: ['geolocation'],
  geolocation: { latitude: 41.8837, longitude: -87.6324 },
});

test('a guest follows an order across a restart, and orders it again', async ({ page: firstRun, context, sandbox }) => {
  // This test starts the app twice.
  test.slow();
  let page = firstRun;
  const total = `$${TOTALS[brand()].toFixed(2)}`;
  const burger = burgerOf(brand());
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();

  await checkOutAsGuest(page);
  await button(/Apple Pay/).click();
  await page.getByRole('alertdialog', { name: 'Apple Pay' }).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByRole('heading', { name: /Today at/ })).toBeVisible();
  await expect(page.getByText('jose@example.com.')).toBeVisible();
  await expect(page.getByTestId('reviewOrderTotalPrice')).toHaveText(total);
  await expectAccessible(page);

  const orderId = sandbox.orders.placed()[0]?.orderId ?? '';
  await page.waitForFunction((id) => JSON.stringify(localStorage).includes(id), orderId);
  sandbox.orders.setStatus(orderId, EOrderStatuses.READY_FOR_PICKUP);
  await page.close();
  page = await context.newPage();
  await openApp(page);
  await tab(page, 'orders').click();
  await expect(page.getByTestId(/^OrderTotal/)).toHaveText(total);
  await button('View All Details').click();
  await expect(page.getByRole('heading', { name: 'Order is ready' })).toBeVisible();

  sandbox.orders.setStatus(orderId, EOrderStatuses.FULFILLED);
  await button(/^(Back|Close)$/).click();
  // Only past orders have the button "Select a location".
  await expect(button(/^Select a location\b/i)).toBeVisible();
  await button('View All Details').click();
  await expect(page.getByTestId('completedOrderTitle')).toBeVisible();
  if (brand() === 'Nobix') await Promise.all([page.waitForEvent('download'), button('Download Receipt').click()]);
  await button(/^(Back|Close)$/).click();
  await expectAccessible(page);

  // The app has forgotten the restaurant after the order. Without a restaurant, there is no button "Reorder".
  await button(/^Select a location\b/i).click();
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await button(/^(Pickup|Pickup Order|Order Now), .*The Loop/).click();
  await button('Reorder').click();
  await expect(tab(page, 'bag')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('CheckoutButton')).toBeVisible();
  await expect(page.getByText(burger.name).filter({ visible: true }).last()).toBeVisible();
});
