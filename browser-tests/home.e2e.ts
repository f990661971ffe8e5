/*
 * Checks that the home screen stays put while its content loads, that the onboarding appears once
 * and fits, and that the focus stays in view. Each test drives the page like a user, while the
 * `sandbox` fixture starts the server before it and checks for errors after it. To see a loading
 * state, a test holds a request in `sandbox.faults` and later releases it. Two of the tests run
 * for one brand only, which they read from the project's name.
 */
import { expect } from '@playwright/test';
import { test } from './fixtures';
import { expectAccessible } from './screenChecks';
import { consentAlert, onboardingCloseButton, openApp, tab, textInFront } from './steps';

test('home does not move when its content has loaded, and a tile opens its details', async ({ page, sandbox }) => {
  const topsOfBlocks = () =>
    Promise.all(['Whats New', 'Explore More'].map(async (id) => (await page.getByTestId(id).boundingBox())?.y));
  // Hold the content back, to measure the placeholders first.
  sandbox.faults.add('GET /contentful/get-mobile-content-data', { isHeld: true });
  await openApp(page);
  await expect(page.getByTestId(/^productName/).first()).toBeAttached();
  const topsWhileLoading = await topsOfBlocks();

  sandbox.faults.release();
  await expect(page.getByTestId('Main Banner')).toBeVisible();
  // `toEqual` compares the exact y of both blocks, so content that pushes them down by even one
  // pixel from where the placeholders had them fails.
  expect(await topsOfBlocks()).toEqual(topsWhileLoading);

  await page.getByTestId('Explore More').getByRole('button', { name: 'View details' }).first().click();
  await expect(page.getByTestId('offer-details-content-title')).toBeVisible();
  await expectAccessible(page);
  await page.goBack();
  await expectAccessible(page);
});

test('the onboarding is shown once, and fits a phone that was turned after the app had loaded', async ({ page }) => {
  test.skip(test.info().project.name !== 'Nobix', 'Only Nobix has an onboarding.');
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto('/');
  await consentAlert(page).getByRole('button', { name: 'Accept All' }).click();
  // The turn comes after the app has measured the screen. A layout that kept the width of 844
  // would reach beyond 390, and `ratio: 1` demands that the whole text is inside.
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(textInFront(page, 'Your profile is here.')).toBeInViewport({ ratio: 1 });

  await page.getByRole('button', { name: 'Let’s Go' }).click({ timeout: 20_000 });
  await expect(onboardingCloseButton(page)).toHaveCount(0);
  await tab(page, 'bag').click();
  await tab(page, 'home').click();
  // Waits for home first, because a count of 0 would also match before home is back.
  await expect(page.getByTestId('Main Banner')).toBeVisible();
  await expect(onboardingCloseButton(page)).toHaveCount(0);
});

test('each top pick scrolls into view when it gets the focus by the Tab key', async ({ page }) => {
  test.skip(test.info().project.name !== 'ZAQ', 'Only at ZAQ do the tiles reach beyond the edge of the screen.');
  await openApp(page);
  await tab(page, 'home').click();
  await page
    .getByRole('button', { name: /^View Item/ })
    .first()
    .focus();
  // The focus starts on the first tile, so this checks the six controls after it. `:focus` is
  // looked up again in each round.
  for (let controls = 0; controls < 6; controls++) {
    await page.keyboard.press('Tab');
    await expect(page.locator(':focus')).toBeInViewport({ ratio: 1 });
  }
});
