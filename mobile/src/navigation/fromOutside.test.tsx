import { callsTo, phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { BURGER, ORDER_SUBMIT_ROUTE } from '../../testing/checkout';
import { openScreen, renderForCustomer } from '../../testing/openScreen';
import { priceOnButton } from '../../testing/productPage';
import { eventually } from '../../testing/showApp';
import type { App } from '../../testing/startApp';
import type { PageTarget } from '../store/openPage';

const MESSAGES = { moengage_flag: { enabled: true, variables: { moengage_enabled: true } } };

async function openApp(brand: Brand) {
  const app = await openScreen('HOME', undefined, {
    brand,
    signedIn: true,
    restaurant: true,
    before: ({ flags }) => flags.setExperiments(MESSAGES),
  });
  const { openPage } = jest.requireActual<typeof import('../store/openPage')>('../store/openPage');
  const { campaignPresses } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');

  await eventually(() => expect(callsTo('messaging', 'start')).not.toEqual([]));

  async function after(event: () => unknown) {
    await act(async () => void event());
    await app.idle();
  }
  return {
    ...app,
    after,
    openTarget: (target: PageTarget) => after(() => app.dispatch(openPage(target))),
    pressCampaign: (pairs: Record<string, string>) => campaignPresses.customAction.emit(pairs),
  };
}

const HOUR = 3_600_000;

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

type TestedApp = Awaited<ReturnType<typeof openApp>>;

/** Returns both pages, as in "DEAL_DETAILS < DEALS_LIST", and the price of a single dish. */
async function openAndGoBack(app: TestedApp, target: PageTarget) {
  await app.openTarget(target);
  const page = app.currentRoute()?.name;
  const shown = page === 'SINGLE_PRODUCT_DETAILS' ? priceOnButton() : undefined;
  await app.goBack();
  return [page, '<', app.currentRoute()?.name, shown].filter(Boolean).join(' ');
}

const SAMPLES: Record<
  Brand,
  { halfBuilt: string; dish: string; price: number; combo: string; offers: PageTarget; way: string }
> = {
  Mervos: {
    halfBuilt: 'cheddar-hearth',
    dish: 'hearth-classic',
    price: 4.99,
    combo: 'hearth-classic-meal-medium',
    offers: { tab: 'DEAL_STACK', pages: [{ name: 'DEAL_DETAILS', params: { id: 'set-price' } }] },
    way: 'DEAL_DETAILS < DEALS_LIST',
  },
  ZAQ: {
    halfBuilt: 'rookie-burger',
    dish: 'stadium-nachos',
    price: 9.99,
    combo: 'kickoff-bundle',
    offers: { tab: 'REWARDS_STACK', pages: [{ name: 'TORCHING_ROSTER' }] },
    way: 'TORCHING_ROSTER < USER_REWARDS',
  },
  Nobix: {
    halfBuilt: 'cruiser-burger',
    dish: 'garage-burger',
    price: 5.99,
    combo: 'cruiser-combo-medium',
    offers: { tab: 'REWARDS_STACK', pages: [{ name: 'YOUR_REWARDS_LIST' }] },
    way: 'YOUR_REWARDS_LIST < USER_REWARDS',
  },
};

test.each(BRANDS)('%s: every target opens a new page, and Back leads to the first screen of its tab', async (brand) => {
  const app = await openApp(brand);
  const { halfBuilt, dish, price, combo, offers, way } = SAMPLES[brand];

  const situations = {
    HOME: () => app.open('HOME', undefined),
    async MENU() {
      await app.open('MENU', undefined);
      await app.open('SINGLE_PRODUCT_DETAILS', { id: halfBuilt, quantity: 3 });
    },
    async BAG_SCREEN() {
      await act(async () => app.add(halfBuilt));
      await app.open('BAG_SCREEN', undefined);
      await app.open('PRODUCT_SINGLE_MODIFY', { id: halfBuilt, lineItemId: 101, quantity: 3 });
    },
  };
  for (const [first, arrange] of Object.entries(situations)) {
    async function wayFrom(target: PageTarget) {
      await arrange();
      return openAndGoBack(app, target);
    }
    expect(await wayFrom(offers)).toBe(way);
    expect(await wayFrom({ product: dish })).toBe(`SINGLE_PRODUCT_DETAILS < ${first} ${price}`);
    expect(await wayFrom({ product: combo })).toBe(`COMBO_PRODUCT_DETAILS < ${first}`);
    const left = first === 'MENU' ? 'SINGLE_PRODUCT_DETAILS' : first;
    expect(await wayFrom({ over: 'SETTINGS_STACK' })).toBe(`SETTINGS < ${left}`);
  }
});

describe.each(BRANDS)('%s: in a tab that was never opened, Back leads to its first screen', (brand) => {
  const { dish, price, combo, offers, way } = SAMPLES[brand];

  test.each<[string, PageTarget, string]>([
    ['an offer page', offers, way],
    ['a dish', { product: dish }, `SINGLE_PRODUCT_DETAILS < MENU ${price}`],
    ['a combo', { product: combo }, 'COMBO_PRODUCT_DETAILS < MENU'],
  ])('%s', async (_, target, expected) => {
    const app = await openApp(brand);
    await app.open('ORDERS_SUMMARY', undefined);
    expect(await openAndGoBack(app, target)).toBe(expected);
  });
});

const LINKS = {
  Mervos: {
    dish: 'garden-turkey',
    category: 'meals',
    meal: 'hearth-classic-meal-medium',
    restaurant: '1002',
    offer: 'deals/set-price',
    offerPage: 'DEAL_DETAILS',
  },
  ZAQ: {
    dish: 'stadium-nachos',
    category: 'bundles',
    meal: 'kickoff-bundle',
    restaurant: '2002',
    offer: 'rewards/set-price',
    offerPage: 'REWARD_DETAILS',
  },
  Nobix: {
    dish: 'garage-burger',
    category: 'combos',
    meal: 'cruiser-combo-medium',
    restaurant: '3002',
    offer: 'rewards/set-price',
    offerPage: 'BAG_SCREEN',
  },
};

function getLinkPaths(brand: Brand) {
  const { dish, restaurant, offer, offerPage } = LINKS[brand];
  return [
    { link: 'a dish', page: 'SINGLE_PRODUCT_DETAILS', path: `products?item_id=${dish}` },
    { link: 'a restaurant', page: 'MENU', path: `?$locationId=${restaurant}` },
    { link: 'a tab', page: 'MENU', path: 'menu' },
    { link: 'the orders', page: 'ORDERS_SUMMARY', path: 'orders' },
    { link: 'an offer', page: offerPage, path: offer },
    { link: 'a promo code', page: 'BAG_SCREEN', path: 'promo-code?code=SAVE10' },
  ];
}

function getLinks(app: TestedApp, brand: Brand) {
  const pressNotification = () =>
    app.pressCampaign({ product_category: 'single_product_details', product_id: LINKS[brand].dish });
  return [
    { link: 'a notification', page: 'SINGLE_PRODUCT_DETAILS', follow: pressNotification },
    ...getLinkPaths(brand).map(({ path, ...row }) => ({ ...row, follow: () => phone.openLink(`app://open/${path}`) })),
  ];
}

describe.each(BRANDS)('%s: a link during', (brand) => {
  async function fillBag(app: App) {
    await act(() => app.pickRestaurant());
    await act(async () => app.add(BURGER[brand]));
  }

  test('a payment isn’t followed if the payment is rejected, so the customer sees the reason in checkout', async () => {
    const app = await openApp(brand);
    await fillBag(app);
    const restaurant = app.read(app.select.user.storeId);
    await app.open('CHECKOUT', { showAsapTime: true });
    if (brand === 'Nobix') await app.press('Drive-Thru');

    for (const { link, follow } of getLinks(app, brand)) {
      app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, {
        isHeld: true,
        status: 400,
        body: { code: 'NO', message: 'Declined' },
      });
      await app.press('Pay with Google Pay');
      await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
      await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
      await act(async () => void follow());
      app.sandbox.faults.release();
      await app.idle();
      expect([link, app.currentRoute()?.name]).toEqual([link, 'CHECKOUT_ERROR_MODAL']);
      await app.goBack();
      // ZAQ's back end replaces the code by a better offer, and an alert tells the customer.
      const isOutdone = brand === 'ZAQ' && link === 'a promo code';
      expect([link, app.currentRoute()?.name]).toEqual([link, isOutdone ? 'APPLIED_PROMO_EXPIRED_ALERT' : 'CHECKOUT']);
    }
    expect(app.read(app.select.user.storeId)).toBe(restaurant);
    expect(app.read(app.select.bag.appliedPromoCode)).toMatchObject({ code: 'SAVE10' });
  });

  test('a payment is followed after the customer has closed the wallet', async () => {
    const app = await openApp(brand);
    const links = getLinks(app, brand).filter(({ link }) => ['the orders', 'a restaurant'].includes(link));
    for (const { link, page, follow } of links) {
      await fillBag(app);
      await app.open('CHECKOUT', { showAsapTime: true });
      if (brand === 'Nobix') await app.press('Drive-Thru');
      await app.press('Pay with Google Pay');
      await app.after(follow);
      expect([link, app.currentRoute()?.name]).toEqual([link, 'CHECKOUT']);
      await app.after(() =>
        phone.alerts
          .pop()
          ?.buttons.find(({ text }) => text === 'Cancel')
          ?.onPress?.(),
      );
      expect([link, app.currentRoute()?.name]).toEqual([link, page]);
      if (link === 'a restaurant') expect(app.read(app.select.user.storeId)).toBe(LINKS[brand].restaurant);
    }
  });

  test('a long absence opens its page behind the message that the bag was emptied', async () => {
    const app = await openApp(brand);
    for (const { link, page, follow } of getLinks(app, brand)) {
      await fillBag(app);
      await app.open('ORDERS_SUMMARY', undefined);
      await act(async () => phone.setAppState('background'));
      app.setNow(Date.now() + 5 * HOUR);
      await app.after(() => {
        void follow();
        phone.setAppState('active');
      });
      expect([link, app.currentRoute()?.name]).toEqual([link, 'SESSION_END_MODAL']);
      await app.press('Got It');
      expect([link, app.currentRoute()?.name]).toEqual([link, page]);
    }
  });

  test('a start after a long absence opens its page behind the message that the bag was emptied', async () => {
    let app: Awaited<ReturnType<typeof renderForCustomer>> = await openApp(brand);
    const { category, meal } = LINKS[brand];
    const inMenu = [
      { link: 'a category', page: 'PRODUCTS', path: `menu/${category}` },
      { link: 'a meal', page: 'COMBO_PRODUCT_DETAILS', path: `menu/${category}/${meal}` },
    ];
    for (const { link, page, path } of [...getLinkPaths(brand), ...inMenu]) {
      await fillBag(app);
      await act(async () => phone.setAppState('background'));
      app.setNow(Date.now() + 5 * HOUR);
      phone.initialLink = `app://open/${path}`;
      app = await renderForCustomer(await app.restart());
      expect([link, app.currentRoute()?.name]).toEqual([link, 'SESSION_END_MODAL']);
      await app.press('Got It');
      expect([link, app.currentRoute()?.name]).toEqual([link, page]);
    }
  });

  test('the choice of a dish keeps the dish’s page in the menu tab, unless the link opens this tab', async () => {
    const app = await openApp(brand);
    const { halfBuilt } = SAMPLES[brand];
    for (const { link, page, follow } of getLinks(app, brand)) {
      await app.open('MENU', undefined);
      await app.open('SINGLE_PRODUCT_DETAILS', { id: halfBuilt });
      const dish = app.currentRoute()?.key;
      await app.after(follow);
      expect([link, app.currentRoute()?.name]).toEqual([link, page]);
      if (page === 'SINGLE_PRODUCT_DETAILS' || page === 'MENU') continue;

      await app.navigate('MENU_STACK');
      expect([link, app.currentRoute()?.key]).toEqual([link, dish]);
    }
  });
});

test('a notification that is pressed while the app is inactive waits until the bag’s age was checked', async () => {
  const app = await openApp('Mervos');
  await act(async () => app.add(BURGER.Mervos));
  await act(async () => phone.setAppState('inactive'));
  app.setNow(Date.now() + 5 * HOUR);
  await app.after(() =>
    app.pressCampaign({ product_category: 'single_product_details', product_id: LINKS.Mervos.dish }),
  );
  await app.after(() => phone.setAppState('active'));
  await app.press('Got It');
  expect(app.currentRoute()?.name).toBe('SINGLE_PRODUCT_DETAILS');
});

test.each(BRANDS)('%s: a link to the list of orders refetches the list, even if it is open', async (brand) => {
  const app = await openApp(brand);
  await app.open('ORDERS_SUMMARY', undefined);
  const loads = () => app.actions.filter(app.endpoints.getOrders.matchPending).length;
  const before = loads();
  await app.after(() => phone.openLink('app://open/orders'));
  expect([app.currentRoute()?.name, loads()]).toEqual(['ORDERS_SUMMARY', before + 1]);
});

test.each([
  ['Mervos', '?$locationId=1002', 'MENU'],
  ['ZAQ', '?$locationId=2002', 'MENU'],
  ['ZAQ', 'locations/2002', 'LOCATION_DETAILS'],
  ['Nobix', '?$locationId=3002', 'MENU'],
] as const)(
  '%s: %s opens its restaurant, even if the call finds that the session has ended',
  async (brand, link, page) => {
    phone.permissions.location = 'granted';
    const app = await openApp(brand);
    app.sandbox.accounts.endSessions(brand.toUpperCase() as 'ZAQ', 'alex@example.com');
    phone.signInForm = undefined;
    phone.toasts.length = 0;
    await app.after(() => phone.openLink(`app://open/${link}`));
    await eventually(() => expect(app.currentRoute()?.name).toBe(page));
    if (page === 'MENU') expect(link).toContain(app.read(app.select.user.storeId));
    expect(phone.toasts.filter(({ type }) => type === 'error')).toEqual([]);
  },
);

test.each([
  ['Mervos', ['1002', '1003'], 'meals/hearth-classic-meal-medium'],
  ['ZAQ', ['2002', '2003'], 'bundles/kickoff-bundle'],
  ['Nobix', ['3002', '3003'], 'combos/cruiser-combo-medium'],
] as const)(
  '%s: a menu link waits for the menu, unless the customer opens another tab',
  async (brand, stores, path) => {
    const app = await openApp(brand);
    async function followWithoutMenu(storeId: string) {
      app.sandbox.faults.add('GET /menu/products', { isHeld: true });
      await act(async () => phone.openLink(`app://open/?$locationId=${storeId}`));
      await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
      await act(async () => phone.openLink(`app://open/menu/${path}`));
      expect([app.read(app.select.user.storeId), app.currentRoute()?.name]).toEqual([storeId, 'MENU']);
    }

    await followWithoutMenu(stores[0]);
    await app.after(app.sandbox.faults.release);
    expect(app.currentRoute()?.name).toBe('COMBO_PRODUCT_DETAILS');
    await app.goBack();
    expect(app.currentRoute()?.name).toBe('PRODUCTS');

    await followWithoutMenu(stores[1]);
    await app.navigate('BAG_STACK');
    await app.after(app.sandbox.faults.release);
    expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
    await app.navigate('MENU_STACK');
    await app.idle();
    expect(app.currentRoute()?.name).toBe('MENU');
  },
);
