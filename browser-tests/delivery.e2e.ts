import { expect, type Page } from '@playwright/test';
import { brand, enterSecurityCode, pressPayButton } from './checkoutSteps';
import { test } from './fixtures';
import { button, confirmation, findDeliveryAddress } from './orderSteps';
import { press, type } from './pressing';
import { openAppMenu, openFilledBag, signIn, tab, textInFront } from './steps';

test.use({ permissions: ['geolocation'] });

test('Alex has an order delivered to an apartment, and a sign-out deletes the address from the phone', async ({
  page,
}) => {
  test.skip(brand() === 'Mervos', 'Mervos takes no delivery address');

  await openFilledBag(page, brand());
  await signIn(page);
  // Phones add a space after a word that they have suggested. The app must remove this space.
  await chooseApartment(page, 'Apt 4B ');
  await press(tab(page, 'bag'));
  await press(page.getByTestId('CheckoutButton'));
  // "IL" finds the address in checkout, because the app's header contains "Illinois" instead.
  await expect(textInFront(page, /77 West Madison Street, Apt 4B, Chicago, IL/)).toBeVisible();

  await pressPayButton(page, /^Pay with Everyday/i);
  if (brand() !== 'Nobix') await enterSecurityCode(page);
  await expect(confirmation(page)).toBeVisible();
  await expect(textInFront(page, /77 West Madison Street, Apt 4B/).last()).toBeVisible();

  await press(tab(page, 'menu'));
  await openAppMenu(page);
  await press(button(page, /^My Account/));
  await press(button(page, 'Sign Out'));
  await expect(button(page, 'Sign in')).toBeVisible();
  const stored = () => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  await expect.poll(stored).not.toContain('Apt 4B');
});

async function chooseApartment(page: Page, apartment: string) {
  await findDeliveryAddress(page);
  await type(page.getByPlaceholder('Enter Apt, Suite or Floor'), apartment);
  await press(button(page, brand() === 'Nobix' ? "Let's Go!" : 'Confirm address'));
}
