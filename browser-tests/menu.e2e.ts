import { expect } from '@playwright/test';
import { test } from './fixtures';
import { expectAccessible } from './screenChecks';
import { openApp, tab } from './steps';

test('a guest browses from a category to a product’s page and back', async ({ page }) => {
  await openApp(page);
  await tab(page, 'menu').click();

  await page
    .getByRole('button', { name: /^(Slow Roasts|Wings|Burgers)$/ })
    .first()
    .click();
  const tile = page
    .getByTestId('productListScreenContainer')
    .getByTestId(/^productContainer - /)
    .locator('visible=true')
    .first();
  const picture = tile.locator('img[src*="/pictures/dish/"]');
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);

  await tile.getByRole('button').click();
  await expect(tile).toBeHidden();
  await expectAccessible(page);

  await page.goBack();
  await expect(tile).toBeVisible();
});
