import { EOrderOption, EOrderStatuses } from '@corvane/sandbox';
import { expect } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { button } from './orderSteps';
import { pauseBeforePress, press, type } from './pressing';
import { burgerOf, openApp, signIn, tab, textInFront } from './steps';

const AT_THE_LOOP = { latitude: 41.8837, longitude: -87.6324 };

test.use({ permissions: ['geolocation'] });

test('Alex checks in at a stall while a delivery is on its way', async ({ page, context, sandbox }) => {
  test.skip(brand() !== 'Nobix', 'Only Nobix brings orders to a stall');
  const give = sandbox.orders.give.bind(null, 'NOBIX', 'alex@example.com');
  give({ orderStatus: EOrderStatuses.PREPARING_FOOD, fulfillment: { fulfillmentType: EOrderOption.DELIVERY } });
  give({ orderStatus: EOrderStatuses.PREPARING_FOOD });

  await openApp(page, `/#link=https://order.example/?$locationId=${burgerOf(brand()).storeId}`);
  // Wait for the link's page, which would close the account menu if it opened during `signIn`.
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await signIn(page);
  await press(tab(page, 'orders'));

  // At first, the phone can't find its position.
  await context.setGeolocation(null);
  await press(page.getByRole('button', { name: /^Check In, / }));
  await expect(page.getByRole('heading', { name: 'We Can’t Find You' })).toBeVisible();
  await context.setGeolocation(AT_THE_LOOP);
  await press(button(page, 'Try Again'));

  await type(page.getByLabel('My Stall Number'), '7');
  await pauseBeforePress();
  await press(button(page, 'Confirm Stall Number'));
  await expect(textInFront(page, 'You successfully checked in.')).toBeVisible();
  await pauseBeforePress();
  await press(button(page, 'Got It'));
  await expect(textInFront(page, 'Stall #7')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Check In' })).toHaveCount(0);
});
