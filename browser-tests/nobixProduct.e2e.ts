import { expect } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { cruiserBurger, lastVisible, openBurgerCategory, tileTitle } from './nobixSteps';
import { pauseBeforePress } from './pressing';
import { tab } from './steps';

test('a customised burger and a combo reach the bag at the price shown', async ({ page }) => {
  test.skip(brand() !== 'Nobix', 'The other brands have pages of their own.');
  const button = (name: string | RegExp) => lastVisible(page.getByRole('button', { name }));
  await openBurgerCategory(page);

  await cruiserBurger(page).click();
  await tileTitle(page, 'Pickles').click();
  await button('Cheese, Regular').click();
  await page.getByRole('radio', { name: /^Extra/ }).click();
  await expect(button('Cheese, Extra')).toBeVisible();
  await button(/Add to Bag.*\$5\.89/).click();

  await cruiserBurger(page).click();
  await tileTitle(page, 'Bacon').click();
  await button('Combo It').click();
  await button('Back').click();
  const openBurger = button(/Add to Bag.*\$6\.39/);
  await expect(openBurger, 'the burger is still open after a look at the combo').toBeVisible();
  await button('Combo It').click();
  await pauseBeforePress();
  await page.goBack();
  await expect(openBurger, 'the browser’s back button keeps it open, too').toBeVisible();
  await pauseBeforePress();
  await page.goBack();

  await cruiserBurger(page).click();
  await button('Combo It').click();
  const large = lastVisible(page.getByRole('radio', { name: 'Large' }));
  await large.evaluate((control) => control.scrollIntoView());
  const place = await large.boundingBox();
  await large.click();
  await expect(large).toBeChecked();
  expect(await large.boundingBox(), 'a change of the size does not scroll the page').toEqual(place);
  await lastVisible(page.getByRole('radio', { name: 'Medium' })).click();
  await button(/Next.*\$8\.97/).click();
  await tileTitle(page, 'Onion Hoops').click();
  await button(/Next.*\$9\.57/).click();
  await tileTitle(page, 'Zero Cola').click();
  await button(/Next.*\$9\.57/).click();
  await pauseBeforePress();
  await button(/Add to Bag.*\$9\.57/).click();

  await expect(cruiserBurger(page)).toBeVisible();
  await tab(page, 'bag').click();
  for (const text of ['No Pickles', 'Extra Cheese', 'Onion Hoops', '$5.89', '$9.57', '$15.46']) {
    await expect(lastVisible(page.getByText(text))).toBeVisible();
  }
});
