import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { brand } from '../../browser-tests/checkoutSteps';
import { test as baseTest } from '../../browser-tests/fixtures';
import { button } from '../../browser-tests/orderSteps';
import { press } from '../../browser-tests/pressing';
import { inFront, openAppMenu, openFilledBag, signIn, submitSignInForm, tab } from '../../browser-tests/steps';
import { printRow } from '../figures';

/** Much longer than the app's own work, so that dividing by it counts the responses. */
const RESPONSE_MS = 1500;
const MINUTE = 60_000;

type Fixtures = {
  slowdown: number;
  /** Prints for how many responses, one after the other, the customer waits until all `results` are there to stay. */
  countResponses: (title: string, most: number, act: () => Promise<unknown>, ...results: Locator[]) => Promise<void>;
};

const test = baseTest.extend<Fixtures>({
  slowdown: [1, { option: true }],
  countResponses: ({ page, sandbox }, use) =>
    use(async (title, most, act, ...results) => {
      // Delay the requests in the browser, because it sends only six at once to a slow sandbox.
      await page.route(`${sandbox.url}/**`, async (route) => {
        await setTimeout(RESPONSE_MS);
        await route.continue();
      });
      const start = Date.now();
      await act();
      let readySince: number | undefined;
      while (!readySince || Date.now() - readySince < 2 * RESPONSE_MS) {
        const areVisible = await Promise.all(results.map((result) => result.isVisible()));
        readySince = areVisible.every(Boolean) ? (readySince ?? Date.now()) : undefined;
        await setTimeout(20);
      }
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      const responses = Math.floor((readySince - start) / RESPONSE_MS);
      const verdict = responses > most ? ', MISSED' : '';
      printRow(`${brand()}: ${title}`, [`${responses} responses in a row (target ${most}${verdict})`]);
    }),
});

// The browser logs the requests that a reload interrupts.
test.use({ expectedInConsole: /./, permissions: ['geolocation'] });
test.skip(({ slowdown }) => slowdown !== 1, 'A slower phone waits for the same responses.');

const pressCheckout = (page: Page) => press(page.getByTestId('CheckoutButton'));
const total = (page: Page) => inFront(page.getByTestId('reviewOrderTotalPrice'));

test('a guest', async ({ page, sandbox, setClock, countResponses }) => {
  const dishes = page.getByTestId(/^categoryName - /).first();
  async function restartAfter(minutes: number) {
    sandbox.clock.advance(minutes * MINUTE);
    await setClock(new Date(sandbox.clock.now()).toISOString());
    await page.reload();
    await tab(page, 'menu').click();
  }

  await openFilledBag(page, brand());
  await countResponses('start after two hours, until the menu', 2, () => restartAfter(121), dishes);
  await countResponses('start after ten minutes, until the menu', 0, () => restartAfter(10), dishes);
  await press(tab(page, 'bag'));
  await countResponses('"Checkout Now", until the price', 2, () => pressCheckout(page), total(page));
});

test('a member with a deal', async ({ page, countResponses }) => {
  await openFilledBag(page, brand());
  await signIn(page);
  await press(tab(page, 'bag'));
  await press(button(page, /^(Apply (Deal|Reward)|Redeem, \$8 Rookie Burger)$/i));
  await countResponses('"Checkout Now" with a deal, until the price', 2, () => pressCheckout(page), total(page));

  if (brand() === 'Nobix') await press(page.getByRole('radio', { name: /^Carry-Out/ }));
  await press(page.getByRole('radio', { name: /Schedule for later/i }));
  await press(page.getByRole('radio', { name: /^12:45 PM/ }));
  const payButton = page.getByRole('button', { name: /^Pay with Everyday/i, disabled: false }).last();
  // Except at Nobix, the price waits for the restaurant's times, because the chosen one may be full by now.
  const most = brand() === 'Nobix' ? 1 : 2;
  await countResponses('another time, until its price', most, () => press(button(page, 'Confirm')), payButton);
});

test('a sign-in', async ({ page, sandbox, countResponses }) => {
  test.skip(brand() !== 'ZAQ', 'Only ZAQ has points.');
  sandbox.content.showModal('adhoc');
  await openFilledBag(page, brand());
  await press(tab(page, 'home'));
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await press(page.getByTestId('Sign In CTA').getByText('Sign in'));
  const form = await opening;
  const [points, news] = [page.getByText(/^1,200/).first(), page.getByText('Double Points Weekend')];
  await countResponses('sign-in, until points and news', 3, () => submitSignInForm(form), points, news);
});
