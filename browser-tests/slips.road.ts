import type { Sandbox } from '@corvane/sandbox';
import { expect, type Locator, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { test } from './fixtures';
import { openBurger } from './orderSteps';
import { expectSlidIn } from './screenChecks';
import { burgerOf, inFront, locationTitle, openApp, openFilledBag, signIn, tab, textInFront } from './steps';

async function openMenu(page: Page) {
  await openApp(page, `/#link=https://order.example/?$locationId=${burgerOf(brand()).storeId}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  // The restaurant's menu replaces the general one.
  await expect(locationTitle(page)).toContainText('Madison');
}

/** The one on a dish's own page. Those in a list name their dish, too: "Add to Bag, Hearth Classic". */
const pagesAddButton = (page: Page) => inFront(page.getByRole('button', { name: /^Add to Bag(?!,)/ })).last();

async function centreOf(target: Locator) {
  await expectSlidIn(target);
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

/** Taps where the control stands, as a customer does. Playwright's own tap waits until nothing lies over it. */
async function tapAtOnce(target: Locator) {
  const { x, y } = await centreOf(target);
  await target.page().touchscreen.tap(x, y);
}

test('three dishes reach the bag as fast as a thumb presses', async ({ page }) => {
  await openMenu(page);
  await page
    .getByRole('button', { name: /^(Slow Roasts|Burgers)$/ })
    .first()
    .tap();

  const dishes = inFront(page.getByTestId(/^productContainer - /));
  const addButton = pagesAddButton(page);
  for (let count = 1; count <= 3; count++) {
    await tapAtOnce(dishes.nth(count - 1));
    await tapAtOnce(addButton);
    await expect(tab(page, 'bag')).toContainText(String(count));
    // The notice about this dish shows now, where the next one's button will be.
    await expect(textInFront(page, 'Added to your order:')).toBeVisible();
  }
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  /** Beside one of the brand's burgers. With a second burger, the bag meets the offer for whole orders. */
  const OTHER_DISH = {
    Mervos: { productId: 'garden-turkey', price: 5.99 },
    ZAQ: { productId: 'pickle-chips', price: 7.49 },
    Nobix: { productId: 'compact-burger', price: 2.49 },
  };

  test('a thumb that presses again hits what it saw', async ({ page, sandbox }) => {
    const brandId = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;
    sandbox.offers.set(brandId[brand()], 'alex@example.com', ['whole-order']);
    const { name } = burgerOf(brand());
    await openFilledBag(page, brand(), [OTHER_DISH[brand()]]);
    await tab(page, 'home').tap();
    await signIn(page);
    await tab(page, 'bag').tap();
    const line = page.getByRole('group', { name, exact: true });
    const plus = line.getByRole('button', { name: /^increase/i });
    await plus.scrollIntoViewIfNeeded();

    // The clock moves only by what the steps say, so the customer is quick on any machine.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
    const place = await centreOf(plus);
    for (const quantity of ['2', '3']) {
      await page.touchscreen.tap(place.x, place.y);
      await expect(line.getByText(quantity, { exact: true })).toBeVisible();
      await expectPriced(page);
    }
    await page.clock.runFor(1000);
    const height = expect.poll(async () => (await centreOf(plus)).y, 'below the suggestion, which has waited');
    if (brand() !== 'ZAQ') await height.toBeGreaterThan(place.y);

    await tapAtOnce(line.getByRole('button', { name: /^remove$/i }));
    await expectPriced(page);
    const addBack = page.getByRole('button', { name: /^Add this item back/i });
    await tapAtOnce(addBack);
    await expect(addBack).toBeVisible();
    await page.clock.runFor(600);
    await addBack.tap();
    await expect(line).toBeVisible();
    await page.clock.resume();

    if (brand() !== 'Nobix') await addExtraTwice(page, sandbox);
    if (brand() === 'ZAQ') await openPaymentOptions(page);
  });

  /** Nobix covers the bag's lines until they are priced. The page needs the time of a frame to show either. */
  const expectPriced = (page: Page) =>
    expect(async () => {
      await page.clock.runFor(20);
      expect(await page.getByTestId('bagLineSkeleton').count()).toBe(0);
    }).toPass();

  async function addExtraTwice(page: Page, sandbox: Sandbox) {
    const extras = page.getByRole('button', { name: /^Add to Bag, / });
    await extras.first().scrollIntoViewIfNeeded();
    const place = await centreOf(extras.first());
    const dish = (await extras.first().getAttribute('aria-label'))?.replace('Add to Bag, ', '');
    const asked = sandbox.requests('POST /recommendation').length;

    await page.touchscreen.tap(place.x, place.y);
    await expect.poll(() => sandbox.requests('POST /recommendation').length).toBeGreaterThan(asked);
    await expect(extras, 'the next recommendations').toHaveCount(3);
    await page.touchscreen.tap(place.x, place.y);
    await expect(page.getByRole('group', { name: dish }).getByText('2', { exact: true })).toBeVisible();
  }

  async function openPaymentOptions(page: Page) {
    await page.getByTestId('CheckoutButton').tap();
    const options = page.getByRole('button', { name: 'More Options', exact: true }).last();
    await options.scrollIntoViewIfNeeded();
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
    await tapAtOnce(options);
    await page.clock.runFor(400);
    const payInStore = page.getByText('Pay In Store', { exact: true });
    await tapAtOnce(payInStore);
    await page.clock.runFor(300);
    await expect(payInStore).toBeVisible();
    await payInStore.tap();
    await expect(page.getByTestId('payInStore')).toBeVisible();
  }
});

test.describe('with a mouse', () => {
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('a press that moves a little counts, and so does the next one', async ({ page }) => {
    test.skip(brand() === 'Mervos', 'Its toppings are on a page of their own.');
    await openMenu(page);
    await openBurger(page);
    const topping =
      brand() === 'ZAQ' ? page.getByRole('checkbox', { name: /^Bacon/ }) : page.getByTestId('title - Bacon');
    await topping.scrollIntoViewIfNeeded();
    const price = pagesAddButton(page);
    const plain = (await price.textContent()) ?? '';

    for (const clickCount of [1, 2]) {
      const { x, y } = await centreOf(topping);
      await page.mouse.move(x, y);
      await page.mouse.down({ clickCount });
      await page.mouse.move(x + 5, y + 1, { steps: 5 });
      await page.mouse.up({ clickCount });
      if (clickCount === 1) await expect(price).not.toHaveText(plain);
    }
    await expect(price).toHaveText(plain);
  });

  test('two quick presses on Back go back twice', async ({ page }) => {
    await openMenu(page);
    await openBurger(page);
    await inFront(page.getByRole('button', { name: 'Back', exact: true }))
      .last()
      .dblclick();
    await expect(inFront(page.getByRole('button', { name: /^(Slow Roasts|Burgers)$/ })).first()).toBeVisible();
    await expect(inFront(page.getByRole('button', { name: 'Back', exact: true }))).toHaveCount(0);
  });
});

test('a sheet with a form outlasts a touch that strays, and closes by a long drag', async ({ page, context }) => {
  test.skip(brand() !== 'Mervos', 'The sheet is the same in each brand.');
  await openFilledBag(page, brand());
  await tab(page, 'home').click();
  await signIn(page);
  await tab(page, 'bag').click();
  await page.getByTestId('CheckoutButton').click();
  await page.getByTestId('profile - editLink').click();
  const title = page.getByTestId('editCustomerInfo');
  const name = page.locator('input[autocomplete="given-name"]').last();
  await name.fill('Alexandra');

  const finger = await context.newCDPSession(page);
  async function drag(distance: number) {
    const { x, y } = await centreOf(title);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    for (let step = 1; step <= 10; step++)
      await finger.send('Input.dispatchTouchEvent', {
        type: 'touchMove',
        touchPoints: [{ x, y: y + (distance * step) / 10 }],
      });
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  await drag(8);
  await expect(name).not.toBeFocused();
  await expect(name).toHaveValue('Alexandra');
  await drag(300);
  await expect(title).toBeHidden();
});
