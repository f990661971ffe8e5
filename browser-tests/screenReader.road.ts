import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard } from './checkoutSteps';
import { test } from './fixtures';
import { addBacon, button, confirmation, findRestaurant, openBurger, openStoreList } from './orderSteps';
import { press } from './pressing';
import { burgerOf, openApp, signIn, tab } from './steps';

const CATEGORY = { Mervos: 'Slow Roasts', ZAQ: 'Burgers', Nobix: 'Burgers' };

/** Playwright's own `level` goes by the element's name. */
const pageHeading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).and(page.locator('[aria-level="1"]'));

/** A screen reader reads out the title of the browser's tab, and whatever takes the focus. */
async function expectToHear(page: Page, title: string | RegExp, focused = pageHeading(page, title)) {
  await expect(page).toHaveTitle(new RegExp(`^${typeof title === 'string' ? title : title.source} – `));
  await expect(focused.and(page.locator(':focus'))).toBeVisible();
}

test.slow();

test('a guest orders by clicks without a pointer, and hears the name of each page', { tag: '@script' }, async ({
  page,
}) => {
  const burger = new RegExp(`^${burgerOf(brand()).name}`);
  await openApp(page);
  await expect(page).toHaveTitle(/^Home – /);

  await press(tab(page, 'menu'));
  await expectToHear(page, 'Menu', page.getByRole('heading', { name: /^(Our )?Menu$/ }));
  await press(page.getByTestId('Location Title').last());
  await expectToHear(page, 'Share Your Location', page.getByRole('dialog', { name: 'Share Your Location' }));
  await press(button(page, 'No Thanks'));
  await expectToHear(page, /Select (location|Restaurant for Pick Up)/);
  await findRestaurant(page);
  await expectToHear(page, 'Menu', page.getByRole('button', { name: /Madison Street/ }));

  await openBurger(page);
  await expectToHear(page, burger);
  await press(button(page, /^back$/i));
  await expectToHear(page, CATEGORY[brand()], page.getByRole('button', { name: burger }));
  await press(page.getByRole('button', { name: burger }));
  await addBacon(page);
  await press(button(page, /^Add to Bag/));
  await press(tab(page, 'bag'));
  await expectToHear(page, 'Bag', page.getByRole('heading', { name: /^(My|Your) Bag$/ }));

  await press(page.getByTestId('CheckoutButton'));
  await expectToHear(page, 'Checkout');
  await fillInGuestDetails(page);
  await payWithNewCard(page, '4111111111111111');
  await expect(confirmation(page)).toBeVisible();
  await expectToHear(page, /(Order Confirmation|Today at .*)/);
});

test('a member hears the name of a page that has no heading, because its list never comes', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  sandbox.faults.add('GET /order/history', { isHeld: true, times: 99 });
  await signIn(page);
  await press(tab(page, 'orders'));
  await expect(page).toHaveTitle(/^Orders – /);
  await page.clock.runFor(10_000);
  await expectToHear(page, 'Orders', page.getByTestId('ordersContainer'));
});

test.describe('on an iPhone', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' }, permissions: ['geolocation'] });

  test('an answered alert gives the focus back to the pressed control', async ({ page }) => {
    test.skip(brand() !== 'Mervos', 'The alert is the same in each brand.');
    await openApp(page);
    await openStoreList(page);
    const directions = page.getByRole('button', { name: /^Get directions/i }).first();
    await directions.click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
    await expect(directions).toBeFocused();
  });
});
