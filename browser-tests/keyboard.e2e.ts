import { expect, type Page, test as plainTest } from '@playwright/test';
import { brand, checkOutAsGuest, openCardForm } from './checkoutSteps';
import { test } from './fixtures';
import { button, findDeliveryAddress } from './orderSteps';
import { expectAboveKeyboard, setKeyboard } from './phoneKeyboard';
import { pauseLikeFinger, press } from './pressing';
import { expectSlidIn } from './screenChecks';
import { openAppMenu, openFilledBag, signIn, tab } from './steps';

test.use({ hasKeyboard: true, permissions: ['geolocation'] });

plainTest.skip(!process.env.APP_FOLDER, 'A running app has another script.');

async function expectFieldsAboveKeyboard(page: Page, names: string[]) {
  const field = (name: string) => page.getByRole('textbox', { name });
  await expectSlidIn(field(names[0] ?? ''));
  await pauseLikeFinger();
  for (const name of names) await expectAboveKeyboard(page, field(name));
}

test('a guest sees each field at checkout in which they type', async ({ page }) => {
  await openFilledBag(page, brand());
  await press(page.getByTestId('CheckoutButton'));
  await expectFieldsAboveKeyboard(page, ['First name', 'Last name', 'Mobile number', 'Email']);
  if (brand() === 'Mervos') return;
  await page.getByRole('radio', { name: 'Other' }).tap();
  await expectFieldsAboveKeyboard(page, ['Other']);
});

test('a member sees the promo code, and the name and number that they mend', async ({ page }) => {
  await openFilledBag(page, brand());
  await signIn(page);
  await press(tab(page, 'bag'));
  if (brand() !== 'Mervos') await expectFieldsAboveKeyboard(page, ['Promo code']);
  await press(page.getByTestId('CheckoutButton'));
  await press(page.getByRole('button', { name: /^Edit/ }).first());
  await expectFieldsAboveKeyboard(page, ['First name', 'Mobile number']);
  await page.keyboard.press('Escape');
  await page.goBack();

  await openAppMenu(page);
  await press(page.getByRole('button', { name: 'My Account' }));
  await pauseLikeFinger();
  await press(page.getByRole('button', { name: 'Profile & Settings' }));
  await expectFieldsAboveKeyboard(page, ['First name', 'Phone number']);
});

test('a customer sees the apartment that they add to their address', async ({ page }) => {
  test.skip(brand() === 'Mervos', 'Mervos takes no delivery address');
  await openFilledBag(page, brand());
  await findDeliveryAddress(page);
  await expectFieldsAboveKeyboard(page, ['Apt, suite or floor']);
});

test.describe('on a small iPhone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  test('a guest who types a gift card’s PIN scrolls to the button below it', async ({ page }) => {
    test.skip(brand() !== 'ZAQ', 'Only ZAQ has a page for gift cards at checkout.');
    await checkOutAsGuest(page);
    await press(button(page, 'More Options'));
    await press(button(page, /Gift Card/));
    const form = await openCardForm(page);
    await form.getByLabel('PIN').tap();
    await setKeyboard(page, 260);
    await page.getByText('Max of 2 Gift Cards').hover();
    await page.mouse.wheel(0, 1000);
    const lowerEdge = async () => {
      const { y, height } = (await form.getByRole('button', { name: 'Pay' }).boundingBox()) ?? { y: 667, height: 0 };
      return y + height;
    };
    await expect.poll(lowerEdge).toBeLessThan(667 - 260);
  });
});
