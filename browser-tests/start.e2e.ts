import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { openApp, skipOnboarding, tab, textInFront } from './steps';

const firstCategory = (page: Page) => page.getByTestId(/^categoryName - /).first();

test.use({ expectedInConsole: /status of 451 .*\/appVersion/ });

test('the splash gives way to the tabs, each of which opens', async ({ page, sandbox }) => {
  await openApp(page);
  await expect(page.locator('#splash')).toHaveCount(0);
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
  // Tabs must not be links, because links can be opened in a new window, where these would lead to missing pages.
  await expect(page.locator('a[role=tab]')).toHaveCount(0);

  for (const name of ['orders', 'bag', 'menu'] as const) {
    await tab(page, name).click();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(firstCategory(page)).toBeVisible();
  expect(sandbox.requests('GET /menu/products')).toHaveLength(1);
});

for (const [outcome, text] of [
  ['updateRequired', /app update available$/i],
  ['regionRefused', 'not available in your country or region'],
] as const) {
  test(`${outcome}: a status screen replaces the app until the back end allows it again`, async ({ page, sandbox }) => {
    sandbox.flags.setExperiments({ ketch_consent_flag: { enabled: false } });
    sandbox.appVersion.setOutcome(outcome);
    await skipOnboarding(page);
    await page.goto('/');
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.locator('#splash')).toHaveCount(0);
    await expect(tab(page, 'menu')).toHaveCount(0);

    sandbox.appVersion.setOutcome('current');
    await page.reload();
    await tab(page, 'menu').click();
    await expect(firstCategory(page)).toBeVisible();
    await expect(page.getByText(text)).toHaveCount(0);
  });
}

test('the app works in a browser that blocks site data', async ({ page, sandbox }) => {
  sandbox.flags.setExperiments({ ketch_consent_flag: { enabled: false } });
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Refused', 'SecurityError');
        },
      });
    }
  });
  await page.goto('/');
  await expect(page.getByTestId('Main Banner')).toBeVisible();
});

test.describe('without network', () => {
  test.use({ expectedInConsole: /ERR_INTERNET_DISCONNECTED/ });

  for (const [what, goOn] of [
    ['offers a retry', (page: Page) => page.getByRole('button', { name: /^(refresh|try again)$/i }).click()],
    [
      'continues by itself when the network is back',
      async (page: Page) => {
        await page.context().setOffline(true);
        await page.context().setOffline(false);
      },
    ],
  ] as const) {
    test(`a start without network ${what}`, async ({ page, sandbox }) => {
      const everyServer = `${sandbox.url}/**`;
      sandbox.flags.setExperiments({ ketch_consent_flag: { enabled: false } });
      await page.route(everyServer, (route) => route.abort('internetdisconnected'));
      await skipOnboarding(page);
      await page.goto('/');
      await expect(textInFront(page, 'There seems to be a connection issue')).toBeVisible({ timeout: 30_000 });

      await page.unroute(everyServer);
      await goOn(page);
      await expect(page.getByTestId('Main Banner')).toBeVisible();
      await tab(page, 'menu').click();
      await expect(firstCategory(page)).toBeVisible();
    });
  }

  test('the app stays usable offline, and refetches the time slots when the network is back', async ({
    page,
    context,
    sandbox,
  }) => {
    test.skip(test.info().project.name !== 'Mervos', 'Only Mervos has time slots in the sample flags.');
    const slotRequests = () => sandbox.requests('GET /order/PICKUP/timeslots').length;
    const slotsOfRestaurant = page.waitForResponse(/timeslots/);
    await openApp(page, '/#link=mervos://open?$locationId=1001');
    // The time slots prove that the link has selected its restaurant. Until then, the app shows the general menu.
    await slotsOfRestaurant;
    await expect(firstCategory(page)).toBeVisible();

    await context.setOffline(true);
    await tab(page, 'home').click();
    await tab(page, 'menu').click();
    await expect(firstCategory(page)).toBeVisible();

    const before = slotRequests();
    await context.setOffline(false);
    await expect.poll(slotRequests).toBe(before + 1);
  });
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('the app is a column in the middle, whose lists scroll', async ({ page }) => {
    await openApp(page);
    expect(await page.getByRole('tablist').last().boundingBox()).toMatchObject({ x: 400, width: 480 });
    await expect(page.getByLabel('More options').first()).toBeInViewport({ ratio: 1 });

    await tab(page, 'menu').click();
    const category = firstCategory(page);
    await category.hover();
    const top = async () => (await category.boundingBox())?.y ?? Number.NaN;
    const before = await top();
    await page.mouse.wheel(0, 50);
    await expect.poll(top).toBeLessThan(before);
    await expect(tab(page, 'menu')).toBeInViewport();
  });
});
