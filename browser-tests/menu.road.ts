import { expect } from '@playwright/test';
import { test } from './fixtures';
import { openApp, tab } from './steps';

const DENVER = { latitude: 39.7392, longitude: -104.9903 };

test('the menu tab shows the nearest restaurant’s products, with prices and pictures', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(DENVER);
  await openApp(page);

  await tab(page, 'menu').click();
  await page.getByRole('button', { name: 'Find the nearest restaurant' }).click();

  await expect(page.getByText(/^\$\d+\.\d\d • /).first()).toBeVisible();
  expect(sandbox.requests('GET /stores')[0]?.query).toMatchObject({ lat: String(DENVER.latitude) });
  const picture = page.locator('img[src*="/pictures/dish/"]').last();
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
});
