/*
 * Pays for orders by card, Apple Pay and gift card, and compares what the customer sees with what
 * the sandbox received. Each test waits for the order details to be reported as the latest screen
 * before it reads the sandbox's records, because the requests are still under way until then. The
 * expected amounts depend on the brand.
 */
import { expect, type Page } from '@playwright/test';
import { brand, checkOutAsGuest, payWithNewCard, pressPayButton, TOTALS, waitForCardForm } from './checkoutSteps';
import { test } from './fixtures';
import { pauseBeforePress, press, pressWhenVisible } from './pressing';
import { callsTo, openFilledBag, signIn, tab, textInFront } from './steps';

/**
 * Only the latest screen view counts, so the poll doesn't settle for order details that were
 * followed by another screen.
 */
const expectOrderDetails = (page: Page) =>
  expect
    .poll(async () => (await callsTo(page, 'analytics', 'logScreenView')).at(-1))
    .toMatchObject([{ screen_name: 'ORDER_DETAILS' }]);

// The declined payment makes the browser log its response as an error. This pattern holds for the
// whole file, except where a group sets its own, as the gift card tests do.
test.use({ expectedInConsole: /status of 400 .*\/order\/submit/ });

test('a guest whose card is declined pays with another card, and gets exactly one order', async ({ page, sandbox }) => {
  await checkOutAsGuest(page);

  await payWithNewCard(page, '4000000000000002');
  await expect(textInFront(page, 'Your card was declined.')).toBeVisible();
  // The app ignores presses on content that has just opened, so an immediate Escape could leave
  // the message in front of the pay button.
  await pauseBeforePress();
  await page.keyboard.press('Escape');

  // For a moment after each press, the pay button ignores further presses.
  await page.clock.fastForward(3000);
  sandbox.hostedForms.repeatNext();
  // This iframe keeps sending the data of another valid card, which the app must ignore.
  sandbox.hostedForms.addForeignFrame();
  await payWithNewCard(page, '5555555555554444');

  await expectOrderDetails(page);
  const paid = { maskedCardNumber: expect.stringMatching(/4444$/), amount: TOTALS[brand()] };
  // `toMatchObject` ignores additional properties but not additional array entries, so a third
  // submit, such as a second order, fails here.
  expect(sandbox.requests('POST /order/submit')).toMatchObject([
    { status: 400 },
    { status: 200, body: { payments: [{ details: paid }] } },
  ]);
  // The last four digits may be kept, but not more: "55554444" is the end of the full number, and
  // would turn up if that were stored or passed to a service.
  expect(await page.evaluate(() => JSON.stringify([localStorage, globalThis.serviceCalls]))).not.toContain('55554444');
});

test('the typed card stays in the form if a guest submits it by key before typing the name', async ({
  page,
  sandbox,
}) => {
  test.skip(brand() === 'Nobix', "Nobix' form asks for the name itself.");
  await checkOutAsGuest(page);
  await pressPayButton(page, /^Pay with Credit/i);
  const form = await waitForCardForm(page);
  const height = await form.locator('form').evaluate(({ clientHeight }) => clientHeight);
  // `innerHeight` is read inside the iframe, so this waits until the app has given the iframe
  // exactly the height of its form.
  await expect.poll(() => form.locator(':root').evaluate(() => innerHeight)).toBe(height);
  await form.getByLabel('Card number').fill('4111111111111111');
  await form.getByLabel('Expiration').fill('12/35');
  await form.getByLabel('Security code').fill('123');
  await form.getByLabel('Postal code').fill('60614');
  // The name fields are outside the iframe, on the app's own page, and still empty. The submit
  // must therefore end in an error there.
  await form.getByRole('button', { name: 'Pay' }).press('Enter');
  await expect(page.getByTestId(/name.* - errorMessage$/i).first()).toBeVisible();

  await page.getByLabel("Cardholder's First Name").fill('José');
  await page.getByLabel("Cardholder's Last Name").fill('Müller');
  // The card isn't typed again, so this submit succeeds only if the iframe has kept its fields
  // since the first attempt.
  await form.getByRole('button', { name: 'Pay' }).press('Enter');
  await expectOrderDetails(page);
  expect(sandbox.orders.placed()).toHaveLength(1);
});

test.describe('on an iPhone', () => {
  test.use({ keys: { PLATFORM_OS: 'ios' } });

  test('a guest pays the total with Apple Pay', async ({ page, sandbox }) => {
    const total = TOTALS[brand()];
    await checkOutAsGuest(page);

    await page.getByRole('button', { name: /Apple Pay/ }).click();
    const sheet = page.getByRole('alertdialog', { name: 'Apple Pay' });
    // The sheet shows two decimals, so a total of 12.5 is expected as "$12.50", while the
    // submitted amount below is compared as a number.
    await expect(sheet).toContainText(`$${total.toFixed(2)}`);
    await sheet.getByRole('button', { name: 'Pay' }).click();

    await expectOrderDetails(page);
    expect(sandbox.requests('POST /order/submit')).toMatchObject([
      { status: 200, body: { payments: [{ type: 'APPLE_PAY', details: { amount: total } }] } },
    ]);
  });
});

test.describe('when the connection breaks after a gift card was topped up', () => {
  // Replaces the file's pattern for this group, because a broken connection has no status 400 that
  // could be logged.
  test.use({ expectedInConsole: /Failed to load resource/ });

  test('a customer learns that the browser has repeated the request, and topped up the card twice', async ({
    page,
    sandbox,
  }) => {
    test.skip(brand() !== 'Nobix', 'Only Nobix reloads gift cards.');
    sandbox.giftCards.change('NOBIX', '6006490000000025', { dollars: 5 });
    await openFilledBag(page, brand());
    await signIn(page);
    await press(tab(page, 'bag'));
    await press(page.getByTestId('CheckoutButton'));
    await press(page.getByRole('radio', { name: /^Carry-Out/ }));
    await pauseBeforePress();
    await press(page.getByTestId('payWithGiftCard'));
    await press(page.getByRole('button', { name: 'Reload Gift Card' }));

    // The connection breaks only after the reload has been carried out. The card is already topped
    // up when the browser, which got no answer, sends the request again. The fault must be in
    // place before the press that starts the reload.
    sandbox.faults.add('POST /gift-card/reload', { breakOff: 'after' });
    await pressWhenVisible(page.getByTestId('placeOrderButton'));

    await expect(page.getByRole('alertdialog')).toContainText('Your gift card held $25.00 before this order');
    await page.getByRole('alertdialog').getByRole('button').click();
    await expectOrderDetails(page);
    // The order was placed with one press, so the second request is the browser's own repetition.
    expect(sandbox.requests('POST /gift-card/reload')).toHaveLength(2);
  });
});
