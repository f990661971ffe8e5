/*
 * Takes a signed-in customer through one order and photographs six screens on the way, from home
 * to the confirmation. `shoot` numbers the files in the order of its calls, in a folder for each
 * brand, so a call that is added or moved renames the pictures after it.
 */
import path from 'node:path';
import { expect } from '@playwright/test';
import { brand, payWithSavedCard } from '../checkoutSteps';
import { test } from '../fixtures';
import { addBacon, button, confirmation, findRestaurant, openBurger, openStoreList } from '../orderSteps';
import { openApp, signIn, tab } from '../steps';

const FOLDER = path.join(__dirname, '../../dist/readme-picture');

/** Toasts would make the pictures depend on the machine's speed. */
const WITHOUT_TOASTS = '[data-testid=toast] { display: none !important }';

test('an order from home to confirmation', async ({ page }) => {
  let count = 0;

  /** Waits until the screen's pictures have loaded and nothing changes any more. */
  async function shoot(name: string) {
    // The first picture is `1-home.png`, the last `6-confirmation.png`.
    const file = path.join(FOLDER, brand(), `${++count}-${name}.png`);
    // Lazy images are let through, because those far outside the window may never load.
    await page.waitForFunction(() => [...document.images].every((image) => image.complete || image.loading === 'lazy'));
    let previous: Buffer | undefined;
    await expect(async () => {
      const before = previous;
      previous = await page.screenshot({ path: file, style: WITHOUT_TOASTS });
      // The first try has nothing to compare with and fails, so at least two pictures are taken.
      // Each overwrites the file, and the last one stays.
      expect(before?.equals(previous)).toBe(true);
    }).toPass({ intervals: [500] });
  }

  await openApp(page);
  await signIn(page);
  await openStoreList(page);
  await findRestaurant(page);

  await tab(page, 'home').click();
  await shoot('home');
  await tab(page, 'menu').click();
  await shoot('menu');
  await openBurger(page);
  await shoot('dish');
  await addBacon(page);
  await button(page, /^Add to Bag/).click();
  await tab(page, 'bag').click();
  await shoot('bag');
  await page.getByTestId('CheckoutButton').click();
  await expect(page.getByTestId('reviewOrderTotalPrice')).toBeAttached();
  await shoot('checkout');
  await payWithSavedCard(page);
  await expect(confirmation(page)).toBeVisible();
  await shoot('confirmation');
});
