import { expect, type Page } from '@playwright/test';
import { burgerOf, openFilledBag } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

const SANDBOX_BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

benchmark('the bag', async ({ page, sandbox, timePress }, { project }) => {
  const burger = burgerOf(project.name);
  const { products } = sandbox.catalog.menuOf(SANDBOX_BRANDS[project.name as keyof typeof SANDBOX_BRANDS]);
  const others = Object.values(products)
    .filter(
      ({ id, categoryIds, childProducts }) => id !== burger.productId && categoryIds?.length && !childProducts?.length,
    )
    .slice(0, 29)
    .map(({ id, defaultPrice = 0 }) => ({ productId: id, price: defaultPrice }));
  const discountCalls = () => sandbox.requests('POST /guest/discount').length;

  await openFilledBag(page, project.name, others);
  await expect(page.getByTestId('bagItemContainer')).toHaveCount(30);
  const plus = page.getByRole('button', { name: `Increase ${burger.name}`, exact: true });
  await plus.click({ trial: true });
  const callsBefore = discountCalls();

  await timePress('add one in a bag of 30 lines', plus, `${burger.name} - itemMinus, isDisabled: false`);
  expect(discountCalls() - callsBefore).toBe(project.name === 'Nobix' ? 1 : 0);
});

/** The menu's refetch interval. `pollOnDemand` recognizes the app's timer by this unusual delay. */
const POLL_MS = 987_654;

/** Refetches the menu when the benchmark dispatches a `poll` event, instead of waiting for the app's timer. */
const pollOnDemand = (page: Page) =>
  page.addInitScript((pollMs) => {
    const setTimer = window.setTimeout;
    Object.assign(window, {
      setTimeout(run: () => void, delay?: number, ...args: unknown[]) {
        if (delay === pollMs) addEventListener('poll', run, { once: true });
        return setTimer(run, delay, ...args);
      },
    });
  }, POLL_MS);

benchmark('the bag during a menu poll', async ({ page, sandbox, timePress }, { project }) => {
  const { name } = burgerOf(project.name);
  sandbox.appVersion.setConfig({ menuRefreshFrequency: POLL_MS });
  await pollOnDemand(page);
  await openFilledBag(page, project.name);
  const plus = page.getByRole('button', { name: `Increase ${name}`, exact: true });
  await plus.click({ trial: true });

  sandbox.faults.add('GET /menu/products', { isHeld: true });
  await Promise.all([page.waitForRequest(/\/menu\/products/), page.evaluate(() => dispatchEvent(new Event('poll')))]);
  await expect(page.getByTestId('bagLineSkeleton')).toHaveCount(0);
  await expect(page.getByTestId('totalAmount')).toBeVisible();

  await timePress('add one while the menu is polled, with no skeleton', plus, `${name} - itemMinus, isDisabled: false`);
  sandbox.faults.release();
});
