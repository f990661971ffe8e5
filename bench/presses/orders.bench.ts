import { EOrderStatuses } from '@corvane/sandbox';
import { expect } from '@playwright/test';
import { openApp, signIn, tab } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

const SANDBOX_BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;
const SAMPLE_ORDERS = 7;

/** Runs in the page. Scrolls quickly to the list's end, and counts frames without an order in the middle. */
async function countBlankFrames(heading: Element) {
  let list = heading;
  while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  const { top, bottom } = list.getBoundingClientRect();
  const isAtEnd = () => list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
  const hasCardInMiddle = () =>
    [...list.querySelectorAll('[data-testid^="Order "][data-testid$=" Container"]')].some((card) => {
      const box = card.getBoundingClientRect();
      return Math.abs((box.top + box.bottom - top - bottom) / 2) < box.height / 2 + 80;
    });

  let blanks = 0;
  while (!isAtEnd()) {
    list.scrollTop += 80;
    await new Promise(requestAnimationFrame);
    if (!hasCardInMiddle()) blanks++;
  }
  return blanks;
}

benchmark('the orders list', async ({ page, sandbox, timePress }, { project }) => {
  const brand = SANDBOX_BRANDS[project.name as keyof typeof SANDBOX_BRANDS];
  sandbox.orders.give(brand, 'alex@example.com', { orderStatus: EOrderStatuses.FULFILLED }, 150 - SAMPLE_ORDERS);
  // Mervos and ZAQ show only the latest 105 orders. Nobix can also load older ones.
  const cards = brand === 'NOBIX' ? 150 : 105;
  await openApp(page);
  await signIn(page);
  await timePress('open a history of 150 orders', tab(page, 'orders'), 'ordersTabHeading');

  const more = page.getByTestId('moreOrders');
  await expect(async () => {
    // The button disappears at the list's end, and Playwright's `click` would wait for it until the timeout.
    await more.evaluateAll(([button]: HTMLElement[]) => button?.click());
    expect(await more.count()).toBe(0);
  }).toPass({ intervals: [0] });
  expect(await page.getByTestId('ordersTabHeading').evaluate(countBlankFrames), 'frames with a blank').toBe(0);

  const showMore = page.getByTestId(`Order ${cards} Container`).getByRole('button', { name: 'Show More' });
  await timePress(`expand the last of ${cards} order cards`, showMore, /^Pick ?up (Location|Order)$/i);
});
