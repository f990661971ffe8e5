/*
 * Checks what customers with a screen reader or only a keyboard get to know: the title and the
 * focus when a page opens, and the announcements when something changes. `expectToHear` covers the
 * first and `expectToBeTold` the second. Some tests hold an answer back in the sandbox, to look at
 * a state that would otherwise pass too quickly. Others run for one brand only, because the
 * feature exists only there or works the same in each.
 */
import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard } from './checkoutSteps';
import { test } from './fixtures';
import { addBacon, button, confirmation, findRestaurant, openBurger, openStoreList } from './orderSteps';
import { press, type } from './pressing';
import { burgerOf, consentAlert, locationTitle, openApp, openFilledBag, signIn, skipOnboarding, tab } from './steps';

/**
 * The category that contains the brand's burger, which is where the guest arrives when going back
 * from the dish.
 */
const CATEGORY = { Mervos: 'Slow Roasts', ZAQ: 'Burgers', Nobix: 'Burgers' };

/** The main heading can be an `<h2>` with `aria-level="1"`, which Playwright's option `level` ignores. */
const pageHeading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).and(page.locator('[aria-level="1"]'));

/** When a page opens, a screen reader says the document's title and the focused element. */
async function expectToHear(page: Page, title: string | RegExp, focused = pageHeading(page, title)) {
  // "Menu" becomes `/^Menu – /`. A pattern gives only its source, so its flags are lost, and
  // alternatives need parentheses, or `^` and the dash would each belong to just one of them.
  await expect(page).toHaveTitle(new RegExp(`^${typeof title === 'string' ? title : title.source} – `));
  // One element must match both locators, so a heading that is visible but not focused isn't
  // enough.
  await expect(focused.and(page.locator(':focus'))).toBeVisible();
}

/** For some seconds, the app puts the text into a live region, which screen readers announce. */
const expectToBeTold = (page: Page, text: string | RegExp) => expect(page.getByRole('log')).toContainText(text);

// Triples the time limit of the tests in this file.
test.slow();

test('a guest orders by clicks without a pointer, and hears the name of each page', { tag: '@script' }, async ({
  page,
}) => {
  // Only the beginning has to match, because a button's name can go on after the dish's name.
  const burger = new RegExp(`^${burgerOf(brand()).name}`);
  await openApp(page);
  await expect(page).toHaveTitle(/^Home – /);
  // `openApp` has closed the privacy dialog, and the focused button with it. The app must then focus a heading.
  await expect(page.getByRole('heading').and(page.locator(':focus'))).toBeVisible();

  await press(tab(page, 'menu'));
  // The title says "Menu" in each brand, but the heading can be "Our Menu", so it needs a locator
  // of its own.
  await expectToHear(page, 'Menu', page.getByRole('heading', { name: /^(Our )?Menu$/ }));
  await press(locationTitle(page));
  // Here the dialog itself has the focus, not a heading.
  await expectToHear(page, 'Share Your Location', page.getByRole('dialog', { name: 'Share Your Location' }));
  await press(button(page, 'No Thanks'));
  await expectToHear(page, /Select (location|Restaurant for Pick Up)/);
  await findRestaurant(page);
  await expectToHear(page, 'Menu', page.getByRole('button', { name: /Madison Street/ }));

  await openBurger(page);
  await expectToHear(page, burger);
  await press(button(page, 'Skip to the bottom of the screen'));
  // Accept any button below the scrolling content, because the first one, "Decrease", can be disabled.
  await expect(page.locator('button:focus')).toBeVisible();
  await press(button(page, /^back$/i));
  // Going back puts the focus on the dish that the guest had opened, not at the top of the list.
  await expectToHear(page, CATEGORY[brand()], page.getByRole('button', { name: burger }));
  await press(page.getByRole('button', { name: burger }));
  await addBacon(page);
  await press(button(page, /^Add to Bag/));
  await expectToBeTold(page, `Added to your order: ${burgerOf(brand()).name}`);
  await press(tab(page, 'bag'));
  await expectToHear(page, 'Bag', page.getByRole('heading', { name: /^(My|Your) Bag$/ }));

  await press(page.getByTestId('CheckoutButton'));
  await expectToHear(page, 'Checkout');
  await fillInGuestDetails(page);
  await payWithNewCard(page, '4111111111111111');
  await expect(confirmation(page)).toBeVisible();
  await expectToHear(page, /(Order Confirmation|Today at .*)/);
});

test('after a quick answer to the privacy question, the first page gets the focus before its content has loaded', {
  tag: '@script',
}, async ({ page, sandbox }) => {
  // Must be set before the app loads. The answer is never released, so the content stays away for
  // the whole test.
  sandbox.faults.add('GET /contentful/get-mobile-content-data', { isHeld: true });
  await skipOnboarding(page);
  await page.goto('/');
  await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
  await expect(consentAlert(page)).toBeHidden();
  // Any heading will do, as the focus only has to be somewhere useful while the content is
  // missing.
  await expectToHear(page, 'Home', page.getByRole('heading'));
});

test('a guest hears each change, and never loses the focus', { tag: '@script' }, async ({ page }) => {
  const { name, price } = burgerOf(brand());
  await openFilledBag(page, brand());
  await expect(page.getByTestId('totalAmount')).toHaveText(`$${price}`);
  await press(button(page, 'Skip to the bottom of the screen'));
  await expect(button(page, 'Add More Items')).toBeFocused();

  const line = page.getByRole('group', { name, exact: true });
  await press(line.getByRole('button', { name: `Increase ${name}` }));
  // The quantity is 2 now, so a dish for 6.5 would give "Total $13.00".
  await expectToBeTold(page, `Total $${(2 * price).toFixed(2)}`);
  const decrease = line.getByRole('button', { name: `Decrease ${name}` });
  await decrease.focus();
  // This takes the quantity from 2 back to 1, and the button becomes disabled while it has the
  // focus.
  await page.keyboard.press('Enter');
  await expect(decrease).toBeDisabled();
  // Enough time for the next Enter to count as a press of its own, and not as a trembling hand.
  await page.clock.runFor(2000);
  await page.keyboard.press('Enter');
  // The second press must change nothing: at 1, the dish can't be decreased further.
  await expect(decrease).toBeDisabled();
  const remove = line.getByRole('button', { name: /^remove$/i });
  await remove.focus();
  await press(remove);
  await expectToBeTold(page, new RegExp(`${name}.* was removed`, 'i'));
  await expect(button(page, /^Add this item back/i)).toBeFocused();
  // The dish must be back in the bag for the checkout button to lead anywhere.
  await press(button(page, /^Add this item back/i));

  await press(page.getByTestId('CheckoutButton'));
  // The guest has given no details yet, so the checkout names what is missing instead of going on.
  await expectToBeTold(page, /Please provide a valid .* to proceed to payment/);
});

test.describe('with a rejected promo code', () => {
  // The browser logs the answer to the rejected code as an error, which is expected here.
  test.use({ expectedInConsole: /status of 400 .*\/rewards\/apply/ });

  test('a ZAQ member hears whether a deal or a promo code was accepted', { tag: '@script' }, async ({
    page,
    sandbox,
  }) => {
    test.skip(brand() !== 'ZAQ', 'The other brands tell it by a toast.');
    await openFilledBag(page, 'ZAQ');
    await expect(page.getByRole('combobox', { name: 'Pickup Time, ASAP' })).toBeVisible();
    await signIn(page);

    await press(button(page, /^Redeem, \$8 Rookie Burger$/i));
    await expectToBeTold(page, '$8 Rookie Burger was added to your bag.');
    const deal = page.getByRole('group', { name: '$8 Rookie Burger' });
    await expect(deal).toBeFocused();
    await press(deal.getByRole('button', { name: /^remove$/i }));
    await expectToBeTold(page, '$8 Rookie Burger was removed!');

    const field = page.getByRole('textbox', { name: 'Promo Code' });
    await type(field, 'NOPE');
    await press(button(page, 'Apply'));
    // The reason must belong to the field, to be heard whenever the field gets the focus, and is
    // also announced once by itself.
    await expect(field).toHaveAccessibleDescription(/not valid/);
    await expectToBeTold(page, /not valid/);
    const removeCode = button(page, 'Remove');
    await removeCode.focus();
    await press(removeCode);
    // The pressed button disappears together with the code, so the focus has to move to one that
    // stays.
    await expect(button(page, 'Add More Items')).toBeFocused();
    await type(field, 'SAVE10');
    // Holds the answer, so that "Loading" is announced before the result can replace it.
    sandbox.faults.add('POST /customer/rewards/apply', { isHeld: true });
    await field.press('Enter');
    await expect(field).toBeHidden();
    await expectToBeTold(page, 'Loading');
    await page.clock.runFor(2000);
    sandbox.faults.release();
    await expectToBeTold(page, 'SAVE10 applied');
    // If the promo code field got the focus again, the phone's keyboard could open.
    await expect(page.locator(':focus')).toHaveCount(0);

    await press(tab(page, 'menu'));
    await press(button(page, 'Wings'));
    await press(button(page, /^Bone-In Wings/));
    const sauces = page.getByRole('group', { name: /^Sauce.*Up to 2/ });
    // Two sauces are allowed, so the third press brings the message.
    for (const sauce of ['Backyard BBQ', 'Garlic Butter Parm', 'Honey Ember'])
      await press(sauces.getByRole('checkbox', { name: new RegExp(sauce) }));
    await expectToBeTold(page, 'Max number for Sauce is 2');
  });
});

test('the focus returns to the pressed control, not to one that the guest passed, and suggestions are announced', {
  tag: '@script',
}, async ({ page }) => {
  test.skip(brand() !== 'Nobix', 'Only Nobix warns of the delivery fees.');
  await openApp(page);
  await press(button(page, 'Order Pick Up'));
  await press(button(page, 'No Thanks'));
  await page.getByRole('region', { name: 'Map' }).focus();
  // Moves the focus backwards from the map without pressing anything. The control reached this way
  // is only passed.
  await page.keyboard.press('Shift+Tab');
  await press(page.getByRole('tab', { name: 'Switch to Delivery' }));
  await press(button(page, 'Continue'));
  await expectToHear(page, 'Enter Delivery Address');
  await type(page.getByTestId('searchBar'), '77 W Madison');
  await expectToBeTold(page, '1 suggestion');
});

test.describe('with a known position', () => {
  test.use({ permissions: ['geolocation'] });

  test('a page that opens by itself gives the focus back when it closes', async ({ page }) => {
    test.skip(brand() !== 'ZAQ', 'The focus is kept in the same way in each brand.');
    await openFilledBag(page, 'ZAQ');
    // With a quantity of 1, "Decrease" is disabled and can't take the focus. One more makes it
    // usable.
    await button(page, /^Increase/).focus();
    await page.keyboard.press('Enter');
    const decrease = button(page, /^Decrease/);
    // Shift+Tab would skip the button if it were still disabled.
    await expect(decrease).toBeEnabled();
    await page.keyboard.press('Shift+Tab');
    await expect(decrease).toBeFocused();
    // The link opens a page without any press. "Increase" was pressed last, but "Decrease" has the
    // focus, and that is where it must return.
    await page.evaluate(() => location.assign('#link=https://order.example/locations'));
    await expectToHear(page, 'Select location');
    await button(page, /^(back|close)$/i).click();
    await expect(decrease).toBeFocused();
  });
});

test('a member hears a message, although a question opens right after it', async ({ page }) => {
  test.skip(brand() !== 'Nobix', 'Only Nobix asks about notifications after a sign-in.');
  await openApp(page);
  // Watches for a live region that arrives with its text already inside. One that is added empty
  // and filled later raises no error. The observer must be in place before the sign-in, or it
  // would miss the welcome.
  await page.evaluate(() => {
    const judge = (added: Node) =>
      added instanceof Element &&
      added.matches('.announcements') &&
      added.textContent &&
      console.error('Firefox does not announce a text that is added together with its live region');
    new MutationObserver((changes) => {
      for (const { addedNodes } of changes) addedNodes.forEach(judge);
    }).observe(document.body, { childList: true, subtree: true });
  });
  const welcome = page.locator('.announcements', { hasText: 'Welcome, Alex' });
  // The wait starts together with the sign-in, because the message goes away after some seconds
  // and could be gone by the time `signIn` is done.
  await Promise.all([welcome.waitFor({ state: 'attached' }), signIn(page)]);
});

test('a member hears what is wrong in a sheet', { tag: '@script' }, async ({ page }) => {
  test.skip(brand() !== 'Mervos', 'Sheets are the same in each brand.');
  await openFilledBag(page, 'Mervos');
  await signIn(page);
  await press(page.getByTestId('CheckoutButton'));
  await press(button(page, 'Edit'));
  const sheet = page.getByRole('dialog');
  // Emptying the field is enough to bring up the message, without a press on a button.
  await sheet.getByLabel('First name').fill('');
  // VoiceOver doesn't announce texts outside an open dialog.
  await expect(sheet.getByRole('log')).toContainText('First Name is incomplete');
});

test('a member hears the name of a page that has no heading, because its list never loads', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  // Set before the sign-in and for many requests, so that a repeated request for the list doesn't
  // get through either.
  sandbox.faults.add('GET /order/history', { isHeld: true, times: 99 });
  await signIn(page);
  await press(tab(page, 'orders'));
  await expect(page).toHaveTitle(/^Orders – /);
  // The app gets ten seconds of page time to stop waiting for a heading. The focus must then be on
  // the list's container.
  await page.clock.runFor(10_000);
  await expectToHear(page, 'Orders', page.getByTestId('ordersContainer'));
});

test.describe('on an iPhone', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' }, permissions: ['geolocation'] });

  test('when an alert closes, the focus returns to the pressed control', async ({ page }) => {
    test.skip(brand() !== 'Mervos', 'The alert is the same in each brand.');
    await openApp(page);
    await openStoreList(page);
    const directions = page.getByRole('button', { name: /^Get directions/i }).first();
    // A click this time, not a key, so the focus must also return after use of a pointer.
    await directions.click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
    await expect(directions).toBeFocused();
  });
});
