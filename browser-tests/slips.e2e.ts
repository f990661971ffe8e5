import type { Sandbox } from '@corvane/sandbox';
import { expect, type Locator, type Page } from '@playwright/test';
import { brand, checkOutAsGuest } from './checkoutSteps';
import { test } from './fixtures';
import { addBacon, burgerCategory, openBurger } from './orderSteps';
import { expectSlidIn } from './screenChecks';
import { burgerOf, inFront, locationTitle, openApp, openFilledBag, signIn, tab, textInFront } from './steps';

async function openMenu(page: Page) {
  await openApp(page, `/#link=https://order.example/?$locationId=${burgerOf(brand()).storeId}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  // Until the restaurant is selected, the app shows a general menu instead of the restaurant's own.
  await expect(locationTitle(page)).toContainText('Madison');
}

/** In lists, the button also names its dish: "Add to Bag, Hearth Classic". */
const pagesAddButton = (page: Page) => inFront(page.getByRole('button', { name: /^Add to Bag(?!,)/ })).last();

type Place = { x: number; y: number };

async function centreOf(target: Locator): Promise<Place> {
  await expectSlidIn(target);
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

const tapAt = (page: Page, { x, y }: Place) => page.touchscreen.tap(x, y);

/** Taps even if something covers the control. Playwright's own `tap` would then wait. */
async function tapAtOnce(target: Locator) {
  await tapAt(target.page(), await centreOf(target));
}

/** The point on `next` closest to the first tap. Fails if it is too far away for an accidental second tap. */
async function strayFrom(place: Place, next: Locator) {
  const { x, y, width, height } = (await next.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const stray = {
    x: Math.min(Math.max(place.x, x + 1), x + width - 1),
    y: Math.min(Math.max(place.y, y + 1), y + height - 1),
  };
  expect(Math.hypot(stray.x - place.x, stray.y - place.y)).toBeLessThan(30);
  return stray;
}

/** Lets a test set the exact time between taps. `pauseAt` needs a time in the future. */
const stopClock = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));

test('three dishes reach the bag as fast as a thumb presses', async ({ page }) => {
  await openMenu(page);
  await burgerCategory(page).tap();

  const dishes = inFront(page.getByTestId(/^productContainer - /));
  const addButton = pagesAddButton(page);
  for (let count = 1; count <= 3; count++) {
    await tapAtOnce(dishes.nth(count - 1));
    await tapAtOnce(addButton);
    await expect(tab(page, 'bag')).toContainText(String(count));
    // The next iteration tests that this notice doesn't block "Add to Bag".
    await expect(textInFront(page, 'Added to your order:')).toBeVisible();
  }
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  /** With this dish and one burger, the order is too small for the offer `whole-order`. Three burgers are enough. */
  const OTHER_DISH = {
    Mervos: { productId: 'garden-turkey', price: 5.99 },
    ZAQ: { productId: 'pickle-chips', price: 7.49 },
    Nobix: { productId: 'compact-burger', price: 2.49 },
  };

  test('a second tap at the same place hits only what the customer has seen there', async ({ page, sandbox }) => {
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

    await stopClock(page);
    const place = await centreOf(plus);
    // Between the two taps, the app must not suggest an offer, because this can move the "+".
    for (const quantity of ['2', '3']) {
      await tapAt(page, place);
      await expect(line.getByText(quantity, { exact: true })).toBeVisible();
      await expectPriced(page);
    }
    await page.clock.runFor(1000);
    const height = expect.poll(
      async () => (await centreOf(plus)).y,
      'the suggestion appears only now, and moves the button down',
    );
    if (brand() !== 'ZAQ') await height.toBeGreaterThan(place.y);

    const addBack = page.getByRole('button', { name: /^Add this item back/i });
    const remove = line.getByRole('button', { name: /^remove$/i });
    const removed = await centreOf(remove);
    await tapAtOnce(remove);
    await expectPriced(page);
    await tapAt(page, await strayFrom(removed, addBack));
    await expectPriced(page);
    await expect(addBack).toBeVisible();
    await page.clock.runFor(400);
    await addBack.tap();
    await expect(line).toBeVisible();
    await expect(textInFront(page, `${name} has been removed.`)).toHaveCount(0);
    await page.clock.resume();

    if (brand() !== 'Nobix') await addExtraTwice(page, sandbox);
    if (brand() === 'ZAQ') await openPaymentOptions(page);
  });

  /** Waits until the bag shows its dishes instead of placeholders. */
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

    await tapAt(page, place);
    await expect.poll(() => sandbox.requests('POST /recommendation').length).toBeGreaterThan(asked);
    await expect(extras, 'the next recommendations').toHaveCount(3);
    await tapAt(page, place);
    await expect(page.getByRole('group', { name: dish }).getByText('2', { exact: true })).toBeVisible();
  }

  async function openPaymentOptions(page: Page) {
    await page.getByTestId('CheckoutButton').tap();
    const options = page.getByRole('button', { name: 'More Options', exact: true }).last();
    await options.scrollIntoViewIfNeeded();
    await stopClock(page);
    const place = await centreOf(options);
    await tapAt(page, place);
    await page.clock.runFor(300);
    // A saved card has appeared at the same place. The second tap must not select this card.
    await tapAt(page, await strayFrom(place, page.getByRole('button', { name: /^Everyday/ }).last()));
    await page.clock.runFor(100);
    await tapAtOnce(page.getByText('Pay In Store', { exact: true }));
    await expect(page.getByTestId('payInStore')).toBeVisible();
  }
});

test.describe('a customer who knows a sheet by heart presses as soon as it has opened', () => {
  /** Presses quickly, like a customer who has often used this sheet. */
  async function tapByHeart(page: Page, opener: Locator, ...choices: Locator[]) {
    await opener.scrollIntoViewIfNeeded();
    await stopClock(page);
    await tapAtOnce(opener);
    await page.clock.runFor(350);
    for (const choice of choices) {
      await tapAtOnce(choice);
      await page.clock.runFor(100);
    }
    await page.clock.resume();
  }

  test('and the order is for the time that they have chosen', async ({ page }) => {
    await checkOutAsGuest(page);
    const card = page.getByRole('radio', { name: /^Schedule for later/i });
    const sheet = page.getByTestId('ScheduleForLater');
    // At Nobix, the sheet only offers today's times.
    const days = brand() === 'Nobix' ? [] : [sheet.getByRole('radio', { name: /^Thursday/ })];
    const secondTime = sheet.getByRole('radio', { name: /^\d+:\d\d [AP]M/ }).nth(1);
    await tapByHeart(page, card, ...days, secondTime, sheet.getByRole('button', { name: 'Confirm' }));
    await expect(card).toContainText(brand() === 'Nobix' ? 'at 12:20 PM' : 'Thursday (06/11) at 12:15 AM');
  });

  test('and the dish is as they have chosen it', async ({ page }) => {
    test.skip(brand() === 'ZAQ', 'ZAQ has no sheet for this.');
    await openMenu(page);
    await openBurger(page);
    const button = (name: string | RegExp) => inFront(page.getByRole('button', { name })).last();
    if (brand() === 'Nobix') {
      await tapByHeart(page, button('Cheese, Regular'), page.getByRole('radio', { name: /^Extra/ }));
      return expect(button('Cheese, Extra')).toBeVisible();
    }
    await button(/Make it a Meal/i).click();
    await tapByHeart(page, button('Replace Drink'), page.getByTestId(/Iced Tea/).first(), button('Save'));
    await expect(button(/^Modify, .*Iced Tea/)).toBeVisible();
  });
});

test.describe('with a mouse', () => {
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('a press that moves a little counts, and so does the next one', async ({ page }) => {
    test.skip(brand() === 'Mervos', 'Mervos has a separate page for toppings.');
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

  test('a double click opens a page and presses nothing on it, even if the page still slides', async ({ page }) => {
    await openMenu(page);
    const category = page.getByRole('button', { name: /^(Slow Roasts|Wings|Burgers)$/ }).first();
    await category.hover();
    await stopClock(page);
    const place = await centreOf(category);
    await page.mouse.click(place.x, place.y);
    const dish = inFront(page.getByTestId(/^productContainer - /)).first();
    await expect(async () => {
      await page.clock.runFor(20);
      expect(await dish.isVisible()).toBe(true);
    }).toPass();

    const { x, y } = await strayFrom(place, dish);
    await page.mouse.move(x, y);
    await page.mouse.down({ clickCount: 2 });
    await dish.evaluate((element) => (element.style.translate = '0 -200px'));
    await page.mouse.up({ clickCount: 2 });
    await dish.evaluate((element) => (element.style.translate = ''));
    await page.clock.runFor(1000);
    await page.clock.resume();
    // This click fails if the double click has opened the dish's page.
    await dish.click();
    await expect(dish).toBeHidden();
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

test('a double tap on Back leaves the meal, but not the changed dish below it', async ({ page }) => {
  await openMenu(page);
  await openBurger(page);
  const addButton = pagesAddButton(page);
  const plain = (await addButton.textContent()) ?? '';
  await addBacon(page);
  await expect(addButton).not.toHaveText(plain);
  const withBacon = (await addButton.textContent()) ?? '';
  const makeItAMeal = inFront(page.getByRole('button', { name: /^(Make it a Meal|Combo It)$/i }));
  await makeItAMeal.tap();
  await expect(makeItAMeal).toBeHidden();
  const back = inFront(page.getByRole('button', { name: 'Back', exact: true })).last();

  await stopClock(page);
  const place = await centreOf(back);
  for (let tap = 1; tap <= 2; tap++) {
    await tapAt(page, place);
    await page.clock.runFor(200);
  }
  await expect(addButton).toHaveText(withBacon);
  // The app has ignored the second tap. Wait until it accepts Back again.
  await page.clock.runFor(200);
  // The app accepts the quick second tap here, because the category's page has no unsaved changes.
  for (let tap = 1; tap <= 2; tap++) {
    await tapAt(page, place);
    await page.clock.runFor(100);
  }
  await page.clock.resume();
  await expect(burgerCategory(page)).toBeVisible();
});

test('a sheet with a form stays open after a short drag, and closes after a long one', async ({ page, context }) => {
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
