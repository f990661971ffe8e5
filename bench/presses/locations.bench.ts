import { expect } from '@playwright/test';
import { locationTitle, openApp, tab } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

const CHICAGO = { latitude: 41.8837, longitude: -87.6324 };

benchmark('the store list', async ({ page, context, sandbox, timePress }) => {
  // Move 40 stores of each brand close to the customer, to get a long store list.
  for (const first of [1001, 2001, 3001]) {
    for (let place = 0; place < 40; place++) {
      const latitude = CHICAGO.latitude + 0.004 * Math.floor(place / 5);
      const longitude = CHICAGO.longitude + 0.006 * (place % 5);
      const contactDetails = { addressLine1: `${place + 1} Grid Street`, city: 'Chicago', latitude, longitude };
      sandbox.catalog.changeStore(String(first + place), { contactDetails });
    }
  }
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(CHICAGO);
  await openApp(page);
  await tab(page, 'menu').click();

  const title = locationTitle(page);
  await timePress('open the store list', title, /Store Info/);
  await page.getByRole('button', { name: 'List View' }).click();
  for (const listed of [20, 30, 40]) {
    await page.getByRole('button', { name: 'View More' }).click();
    await expect(page.getByTestId('mapPin')).toHaveCount(listed);
  }

  const card = page.getByTestId(/^storeListItem - \d040$/);
  const highlighted = (await card.getAttribute('data-testid'))?.replace('storeListItem', 'highlightedStore') ?? '';
  await timePress('highlight one of 40 stores', card.getByText(/Grid Street/), highlighted);
});
