/*
 * Checks how a guest finds a restaurant, with and without sharing their location. The first test
 * is one long session in which search, map, list and store details build on each other, so its
 * steps can't be reordered. `drag` moves the map or the list with the mouse, and `restingPlace`
 * supplies positions that are no longer changing. The second test gives the browser a misleading
 * permission state before the app starts.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { test } from './fixtures';
import { pressWhenVisible } from './pressing';
import { expectAccessible } from './screenChecks';
import { locationTitle, openApp, tab } from './steps';

async function drag(page: Page, from: { x: number; y: number }, by: { x: number; y: number }) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // Eight moves in between make this look like a drag. A single jump might not be recognised as
  // one.
  await page.mouse.move(from.x + by.x, from.y + by.y, { steps: 8 });
  await page.mouse.up();
}

/** Returns the center of the element, once it hasn't moved for several frames. An animation can pause briefly. */
const restingPlace = (element: Locator) =>
  element.evaluate(async (element) => {
    const centre = () => {
      const { x, y, width, height } = element.getBoundingClientRect();
      // Rounding keeps differences of a fraction of a pixel from counting as movement.
      return { x: Math.round(x + width / 2), y: Math.round(y + height / 2) };
    };
    let place = centre();
    for (let still = 0; still < 10; still++) {
      await new Promise(requestAnimationFrame);
      const { x, y } = centre();
      // A move sets the counter back, and the loop then adds 1, so nine more frames without
      // movement must follow. An element that never moves is done after ten. One that never rests
      // keeps the loop running until the test times out.
      if (x !== place.x || y !== place.y) still = 0;
      place = { x, y };
    }
    return place;
  });

test('a guest who keeps their location private searches, browses map and list, and picks a store', async ({ page }) => {
  await openApp(page);
  await tab(page, 'menu').click();
  await locationTitle(page).click();
  await pressWhenVisible(page.getByRole('button', { name: 'No Thanks' }));

  const field = page.getByRole('textbox', { name: 'Search city, state or zip code' });
  await field.fill('Chicago');
  await field.press('Enter');

  // A press on a pin scrolls the restaurant's card into view.
  const pin = page.getByTitle(/West Randolph/);
  await expect(pin).toBeInViewport();
  await pin.click();
  const card = page.getByTestId(/^highlightedStore/);
  await expect(card).toContainText('West Randolph');
  await expect(card.getByText(/West Randolph/)).toBeInViewport();

  // The map stays where the guest has dragged it, even if the list is opened and closed.
  const before = await restingPlace(pin);
  // Starts 60 above the pin, so that the drag takes hold of the map and not of the pin.
  await drag(page, { x: 30, y: before.y - 60 }, { x: 80, y: 0 });
  await page.getByRole('button', { name: 'List View' }).click();
  await page.getByRole('button', { name: 'Map View' }).click();
  // With the pin at x 200, the full drag leads to 280, and anything above 260 passes. The margin
  // allows for the first part of a drag, which a map may use up before it moves.
  expect((await restingPlace(pin)).x).toBeGreaterThan(before.x + 60);

  const handle = page.getByTestId('storeListSwipableArea');
  // Pulls the handle up by 230 to open the list. The "Map View" button then shows that the list is
  // open.
  await drag(page, await restingPlace(handle), { x: 0, y: -230 });
  await expect(page.getByRole('button', { name: 'Map View' })).toBeVisible();

  await page.getByRole('button', { name: 'View More' }).click();
  await expect(page.getByRole('button', { name: 'View More' })).toBeHidden();
  await expectAccessible(page);

  await page.getByRole('button', { name: /^Store Info, .*River North/i }).click();
  await expect(page.getByTestId('storeHoursTitle')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).click();
  // A hasty double press must have the same result as one: the search closes and the menu opens
  // with the chosen restaurant.
  await page.getByRole('button', { name: /^(Pickup|Pickup Order|Order Now), .*River North/ }).dblclick();

  await expect(field).toBeHidden();
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(/North Clark/).last()).toBeVisible();
});

test.describe('in Safari up to 18, which reports "prompt" even after the customer has answered', () => {
  test.use({ permissions: ['geolocation'] });

  test('a guest who allows their location sees the nearest restaurants', async ({ page }) => {
    // The permission is granted above, so the browser does give the location, while `query` still
    // answers "prompt". The replacement has to be in place before the app's scripts run.
    await page.addInitScript(() => {
      Permissions.prototype.query = async () =>
        Object.assign(new EventTarget(), { state: 'prompt' }) as PermissionStatus;
    });
    await openApp(page);
    await tab(page, 'menu').click();
    await locationTitle(page).click();
    await pressWhenVisible(page.getByRole('button', { name: 'Continue' }));
    await expect(page.getByTitle(/West Madison|The Loop/).last()).toBeInViewport();
  });
});
