import { type BrowserContext, expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { confirmation } from './orderSteps';
import { pauseBeforePress, press } from './pressing';
import { expectAccessible } from './screenChecks';
import { openApp, openAppMenu, openFilledBag, setVisibility, signIn, tab, textInFront } from './steps';

async function openTab(context: BrowserContext) {
  const page = await context.newPage();
  await openApp(page);
  return page;
}

/** The new tab gets a copy of the old one's sessionStorage. */
async function duplicate(page: Page) {
  const [copy] = await Promise.all([page.waitForEvent('popup'), page.evaluate(() => void open('/'))]);
  await expect(tab(copy, 'home')).toBeVisible();
  return copy;
}

/** Like a browser, hides the page first. The app then saves its state. */
async function closeTab(page: Page) {
  await setVisibility(page, 'hidden');
  await page.close();
}

async function goOnIn(page: Page) {
  await press(page.getByText('Continue here'));
  await expect(tab(page, 'home')).toBeVisible();
}

test.describe('with Apple Pay', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' } });

  test('a guest who orders in one of two tabs finds the order, and an empty bag, in the other', async ({
    page,
    context,
    sandbox,
  }) => {
    // This test starts the app several times.
    test.slow();
    await openFilledBag(page, brand());
    await closeTab(page);
    const older = await openTab(context);
    await expect(tab(older, 'bag')).toContainText('1');

    const newer = await openTab(context);
    await expect(older.getByRole('heading', { name: 'Open in another tab' })).toBeVisible();
    await expectAccessible(older);
    await press(tab(newer, 'bag'));
    await press(newer.getByTestId('CheckoutButton'));
    await fillInGuestDetails(newer);
    await press(newer.getByRole('button', { name: /Apple Pay/ }).last());
    // Hold back the response until the customer has switched to the older tab.
    sandbox.faults.add('POST /order/submit', { isHeld: true });
    await newer.getByRole('alertdialog', { name: 'Apple Pay' }).getByRole('button', { name: 'Pay' }).click();
    await expect.poll(() => sandbox.faults.heldCount()).toBe(1);

    await goOnIn(older);
    sandbox.faults.release();
    await expect(textInFront(older, /^Your order has been placed/)).toBeVisible();
    await expect(tab(older, 'bag')).not.toContainText('1');
    await press(tab(older, 'orders'));
    await expect(older.getByTestId(/^OrderTotal/)).toHaveText(`$${TOTALS[brand()].toFixed(2)}`);

    await goOnIn(newer);
    await expect(confirmation(newer)).toHaveCount(0);
    await expect(tab(newer, 'bag')).not.toContainText('1');
    await press(tab(newer, 'orders'));
    await press(newer.getByRole('button', { name: 'View All Details' }).last());
    await expect(newer.getByTestId('reviewOrderTotalPrice')).toBeVisible();
    expect(sandbox.orders.placed()).toHaveLength(1);
  });
});

test('a member stays signed in while another tab is open, and a sign-out applies to all tabs', async ({
  page,
  context,
}) => {
  test.slow();
  await openApp(page);
  await signIn(page);
  const other = await openTab(context);
  await goOnIn(page);
  await openAppMenu(page);
  await expect(page.getByText('My Account')).toBeVisible();

  const copy = await duplicate(page);
  await openAppMenu(copy);
  await press(copy.getByRole('button', { name: 'My Account' }));
  await pauseBeforePress();
  await press(copy.getByRole('button', { name: 'Profile & Settings' }));
  await press(copy.getByRole('button', { name: 'Sign Out' }).last());
  await expect(copy.getByTestId('Sign In CTA')).toBeVisible();

  for (const each of [page, other]) {
    await expect.poll(() => each.evaluate(() => JSON.stringify(sessionStorage))).not.toMatch(/accessToken|alex@/);
    await goOnIn(each);
    await openAppMenu(each);
    await expect(each.getByTestId('Sign In CTA')).toBeVisible();
  }
});
