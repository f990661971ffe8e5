import { EOfferType, EOrderStatuses } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand } from '../../browser-tests/checkoutSteps';
import { burgerOf, inFront, openApp, signIn, tab } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

const SANDBOX_BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

const MIN_MENU_LENGTH = 6_000_000;

/** Makes the menu too large for localStorage, because the app must stay fast when it can't save the menu. */
const enlargeMenu = (page: Page) =>
  page.route('**/menu/products?*', async (route) => {
    const response = await route.fetch();
    if (response.status() !== 200) return route.fulfill({ response });
    const menu = await response.json();
    const dishes: { id: string }[] = Object.values(menu.products);
    const copies = Math.ceil(MIN_MENU_LENGTH / JSON.stringify(dishes).length);
    for (let copy = 1; copy <= copies; copy++) {
      for (const dish of dishes) menu.products[`${dish.id}-${copy}`] = { ...dish, id: `${dish.id}-${copy}` };
    }
    return route.fulfill({ response, json: menu });
  });

benchmark('the app of a regular customer', async ({ page, sandbox, timePress }) => {
  const customer = [SANDBOX_BRANDS[brand()], 'alex@example.com'] as const;
  const { name, productId, price, storeId } = burgerOf(brand());
  const offerOf = (id: string) => ({ id, name: `Offer ${id}`, type: EOfferType.FIXED_AMOUNT, value: 1, on: [name] });
  const burger = { lineItemId: 101, productId, price, quantity: 1 };
  sandbox.orders.give(...customer, { orderStatus: EOrderStatuses.FULFILLED }, 99);
  sandbox.orders.give(...customer, { orderStatus: EOrderStatuses.FULFILLED, items: [burger] });
  sandbox.offers.set(
    ...customer,
    Array.from({ length: 300 }, (_, index) => offerOf(String(index + 1))),
  );
  await enlargeMenu(page);
  await openApp(page, `/#link=https://order.example/?$locationId=${storeId}`);
  await signIn(page);
  // The welcome toast after the sign-in covers the headings that `timePress` waits for.
  await expect(page.locator('[data-testid=toast]:not([aria-hidden=true])')).toHaveCount(0);

  const offersTab = tab(page, brand() === 'Mervos' ? 'deals' : 'rewards');
  // ZAQ's offers are further down, and `timePress` doesn't scroll, so wait for the balance of points.
  await timePress('open 300 offers', offersTab, brand() === 'ZAQ' ? 'pointsBalance' : 'Offer 1');
  await timePress('open 100 orders', tab(page, 'orders'), 'ordersTabHeading');
  await timePress('go back home', tab(page, 'home'), 'HomeContainer');
  await tab(page, 'orders').click();
  await timePress('order again', inFront(page.getByTestId('Button - Reorder')).first(), 'CheckoutButton');
  const plus = inFront(page.getByRole('button', { name: `Increase ${name}` }));
  // The app saves the bag shortly after each press, which could delay the next press.
  for (const count of ['2', '3', '4']) await timePress(`make it ${count}`, plus, count);
});
