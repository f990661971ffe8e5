import { expect, type Locator, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { openStoreList } from './orderSteps';
import { pauseBeforePress } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openAppMenu, openFilledBag, signIn, tab, textInFront } from './steps';

test.use({
  permissions: ['geolocation'],
  expectedInConsole: /400 \(Bad Request\) .*(mfa-verify-otp|rewards\/apply)/,
});

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** Doesn't clear the field first. */
async function typeInto(field: Locator, text: string) {
  await field.tap();
  await field.pressSequentially(text);
}

/** The field gets these events when the customer switches to another window and returns. */
const leaveAndReturn = (field: Locator) =>
  field.evaluate((element) => {
    for (const type of ['focusout', 'focusin']) element.dispatchEvent(new FocusEvent(type, { bubbles: true }));
  });

test('typed text replaces the previous value of a field', async ({ page, sandbox }) => {
  await openFilledBag(page, brand());
  await signIn(page);
  await openStoreList(page);
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  const search = page.getByTestId('searchBar');
  await expect(search).toHaveValue(/West Madison/);
  await typeInto(search, 'Denver');
  await expect(search).toHaveValue('Denver');
  await leaveAndReturn(search);
  await page.keyboard.type(' CO');
  await expect(search, 'the half typed text is still there').toHaveValue('Denver CO');
  // The clear button must focus the field again. At Nobix, an unfocused field has no clear button.
  if (brand() !== 'Nobix') await search.blur();
  await page.getByTestId('searchClearButton').tap();
  await page.keyboard.type('Aurora');
  await expect(search).toHaveValue('Aurora');
  await page.goBack();

  await tab(page, 'bag').tap();
  if (brand() !== 'Mervos') {
    // The first press on checkout applies the typed code. The second one continues without the rejected code.
    const checkout = page.getByTestId('CheckoutButton');
    await typeInto(page.getByPlaceholder('Enter promo code'), 'expired');
    await checkout.tap();
    await expect(textInFront(page, /^(This p|P)romo code has expired\.$/i)).toBeInViewport();
    await checkout.tap();

    await page.getByRole('radio', { name: 'Other' }).tap();
    const tip = page.getByRole('textbox', { name: 'Other' });
    for (const amount of ['5', '10']) {
      await typeInto(tip, amount);
      await tip.blur();
      await expect(tip).toHaveValue(`${amount}.00`);
    }
    await page.goBack();
  }

  await openAppMenu(page);
  await button(page, 'My Account').tap();
  await pauseBeforePress();
  await button(page, 'Profile & Settings').tap();
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await typeInto(phone, '31255501009');
  await phone.blur();
  await expect(phone, 'an extra digit is an error, and is not cut off').toHaveAttribute('aria-invalid', 'true');
  await phone.tap();
  await phone.press('Backspace');
  await expect(phone, 'a number that was just typed can be corrected digit by digit').toHaveValue('(312) 555-0100');
  await button(page, 'Save').tap();

  const code = page.getByRole('textbox', { name: '6 Digit Code' });
  await expect(code).toBeFocused();
  await page.keyboard.type('000000');
  await pauseBeforePress();
  await button(page, 'Verify').tap();
  await expect(code).toHaveValue('');
  await typeInto(code, sandbox.oneTimeCodes.sentTo('3125550100') ?? '');
  await button(page, 'Verify').tap();
  await expect.poll(() => sandbox.requests('PUT /customerInfo').map(({ status }) => status)).toEqual([200]);
});
