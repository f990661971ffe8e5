import type { MenuCategory, RootState } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { BURGER } from '../../../testing/checkout';
import { mountTabs } from '../../../testing/mountTabs';
import { startApp } from '../../../testing/startApp';

const APPLY = 'POST /customer/rewards/apply';
const HOME = 'HOME_STACK HOME';
const BAG = 'BAG_STACK BAG_SCREEN';

async function openApp(visit: Parameters<typeof startApp>[0]) {
  const app = await startApp({ restaurant: true, ...visit });
  const { DeepLinkHandler } = jest.requireActual<typeof import('./useDeepLinkNavigation')>('./useDeepLinkNavigation');
  const tabs = await mountTabs(app, {}, DeepLinkHandler);
  phone.toasts = [];

  async function follow(path: string) {
    const params = { $deeplink_path: path, '+clicked_branch_link': true };
    await tabs.perform(() => app.dispatch(app.slices.deeplink.actions.setDeeplinkData({ error: false, params })));
    return tabs.place();
  }
  const discounts = () => app.read(app.select.bag.appliedDiscounts).map(({ id }) => id);
  return { ...app, ...tabs, follow, discounts };
}

const toasts = () => phone.toasts.map(({ text1 }) => text1);

test('a menu link closes the pages over the tabs, and replaces the pages in the menu tab', async () => {
  const { follow, navigate, params } = await openApp({});
  await navigate('APP_MENU_SCREEN');

  expect(await follow('menu/slow-roasts/hearth-classic')).toBe('MENU_STACK MENU PRODUCTS SINGLE_PRODUCT_DETAILS');
  expect(await follow('products?category_id=shakes')).toBe('MENU_STACK MENU PRODUCTS');
  expect(params()).toMatchObject({ category: { categoryId: 'shakes' } });
  expect(await follow('menu/shakes')).toBe('MENU_STACK MENU PRODUCTS');
  expect(await follow('menu/pizza')).toBe(HOME);
});

test('a link opens a nested category, without the dishes that Nobix hides', async () => {
  const { follow, params } = await openApp({ brand: 'Nobix' });

  expect(await follow('products?category_id=shakes')).toBe('MENU_STACK MENU PRODUCTS');
  const { category } = params() as { category: MenuCategory };
  expect(category.categoryId).toBe('shakes');
  expect(new Set(category.products?.map(({ isVisible }) => isVisible))).toEqual(new Set([true]));
});

test('a link doesn’t open a category that the menu hides: a replaced one of the same name, or one inside a closed category', async () => {
  const { follow, params } = await openApp({
    brand: 'ZAQ',
    before({ catalog }) {
      const { categories = [] } = catalog.menuOf('ZAQ');
      for (const category of [...categories]) {
        if (category.id === 'wings') categories.push({ ...category, id: 'new-wings', metadata: { DEFAULT_REASON: 1 } });
        if (category.id === 'watch-party') category.validityIntervals = [{ Date: [], Time: [] }];
      }
    },
  });

  expect(await follow('products?category_id=wings')).toBe('MENU_STACK MENU PRODUCTS');
  expect(params()).toMatchObject({ category: { id: 'new-wings' } });
  expect(await follow('products?category_id=ribs')).toBe('MENU_STACK MENU');
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s: a registration link that opens the app opens the sign-up page',
  async (brand) => {
    const { follow, perform, until, select } = await openApp({ brand });
    phone.signInForm = { email: 'noa@example.com', password: 'secret', firstName: 'Noa', lastName: 'Lind' };
    await perform(() => phone.setAppState('background'));
    await follow('registration');
    await perform(() => phone.setAppState('active'));
    expect(await until(select.user.name)).toBe('Noa');
  },
);

test('a link to a dish that isn’t on the menu opens the menu, even if its id is a property of every object', async () => {
  const { follow } = await openApp({});

  for (const id of ['unknown', 'constructor', '__proto__', 'toString', 'hasOwnProperty']) {
    await follow('bag');
    expect([id, await follow(`products?item_id=${id}`)]).toEqual([id, 'MENU_STACK MENU']);
  }
});

test('a menu link opens the menu tab while the menu can’t be loaded', async () => {
  const { follow, perform, pickRestaurant, sandbox } = await openApp({});
  sandbox.faults.add('GET /menu/products', { status: 400, times: 99 });
  await perform(() => pickRestaurant('1003'));

  expect(await follow('menu/shakes')).toBe('MENU_STACK MENU');
});

test('the first link replaces Nobix’s onboarding, and a menu link isn’t followed then', async () => {
  const { follow, read, select } = await openApp({ brand: 'Nobix' });

  expect(await follow('menu/burgers')).toBe(HOME);
  expect([read(select.app.isOnboardingShown), read(select.deepLink.getDeeplinkEmpty)]).toEqual([true, true]);
  expect(await follow('menu/burgers')).toBe('MENU_STACK MENU PRODUCTS');
});

test.each([
  ['the link service is off', 'Mervos', { enableBranchIO: false }, 'bag'],
  ['sharing is off', 'Nobix', { enableSocialSharing: false }, 'products?item_id=cruiser-burger'],
  ['the brand has no rewards tab', 'Mervos', {}, 'account/rewards'],
  ['the brand has no deals tab', 'ZAQ', {}, 'deals/set-price'],
] as const)('nothing opens when %s', async (_, brand, config, path) => {
  const { follow } = await openApp({ brand, before: (sandbox) => sandbox.appVersion.setConfig(config) });
  expect(await follow(path)).toBe(HOME);
});

test('a promo code is applied once, and replaces the bag’s discount', async () => {
  const { follow, navigate, perform, redeem, discounts, read, select, sandbox } = await openApp({ signedIn: true });
  await navigate('MENU_STACK');
  await perform(() => redeem('set-price'));

  expect(await follow('promo-code?code=save10&utm_source=mail')).toBe(BAG);
  await follow('promo-code?code=FIVEOFF');

  expect(sandbox.requests(APPLY)).toMatchObject([
    { body: { promocode: 'SAVE10' } },
    { body: { promocode: 'FIVEOFF' } },
  ]);
  expect(discounts()).toEqual([read(select.bag.appliedPromoCode)?.id]);
  expect(toasts()).toEqual([
    'Promo code has been applied. It replaces “$3 Hearth Classic”.',
    'Promo code has been updated. It replaces “10% Off Your Order”.',
  ]);
});

test.each([
  ['Mervos', 'SAVE10', 'This promo code has expired.'],
  ['ZAQ', 'SAVE10', 'This promo code has expired.'],
  ['Nobix', 'set-price', 'Promo Code has expired.'],
] as const)('%s: a rejected promo code shows the reason, and %s stays in the bag', async (brand, held, refusal) => {
  const { add, follow, discounts, perform, redeem, read, select } = await openApp({ brand, signedIn: true });
  await perform(() => add(BURGER[brand]));
  await (held === 'SAVE10' ? follow(`promo-code?code=${held}`) : perform(() => redeem(held)));
  const inBag = () => read(select.bag.appliedPromoCode)?.promoCode ?? discounts()[0];
  expect(inBag()).toEqual(expect.stringMatching(held));

  const before = inBag();
  await follow('promo-code?code=EXPIRED');
  expect(inBag()).toBe(before);
  expect(toasts().at(-1)).toBe(refusal);
});

test.each([
  [true, BAG, ['Promo code has been applied.']],
  [false, `${HOME} AUTH_MODAL`, []],
])(
  'the promo code of a ZAQ guest is applied if guests can use codes (%s), and otherwise asks the guest to sign in',
  async (showPromocode, place, messages) => {
    const before = ({ flags }: Awaited<ReturnType<typeof startSandbox>>) => flags.setRemoteConfig({ showPromocode });
    const { follow, read, select } = await openApp({ brand: 'ZAQ', before });

    expect(await follow('promo-code?code=SAVE10')).toBe(place);
    expect(!!read(select.bag.appliedPromoCode)).toBe(showPromocode);
    expect(toasts()).toEqual(messages);
  },
);

test.each([
  ['Mervos', HOME],
  ['ZAQ', BAG],
  ['Nobix', HOME],
] as const)('%s: a code for members asks a guest to sign in, and is then applied', async (brand, place) => {
  const { follow, read, select, signIn } = await openApp({ brand });

  expect(await follow('promo-code?code=MEMBERS')).toBe(`${place} AUTH_MODAL`);
  expect([read(select.bag.appliedPromoCode), toasts()]).toEqual([undefined, []]);

  await signIn();
  expect(read(select.bag.appliedPromoCode)?.promoCode).toBe('MEMBERS');
});

test.each([
  ['alex@example.com', 'MEMBERS', ['Promo code has been applied.']],
  ['sam@example.com', undefined, []],
])(
  'if the session has ended, a member’s code is only applied after the same member has signed in: %s',
  async (email, code, messages) => {
    const { follow, read, sandbox, select } = await openApp({ signedIn: true });
    sandbox.accounts.endSessions('MERVOS', 'alex@example.com');
    phone.signInForm = { email, password: 'sandbox' };

    await follow('promo-code?code=MEMBERS');

    expect(read(select.user.email)).toBe(email);
    expect([read(select.bag.appliedPromoCode)?.promoCode, toasts()]).toEqual([code, messages]);
  },
);

test('a Nobix guest’s reward is not redeemed', async () => {
  const { follow, discounts } = await openApp({ brand: 'Nobix' });

  expect(await follow('rewards/set-price')).toMatch(/^REWARDS_STACK GUEST_USER_REWARDS/);
  expect(discounts()).toEqual([]);
});

test.each([
  ['at a restaurant', '3002'],
  ['before one is chosen', undefined],
])(
  'Nobix adds a reward to the bag %s, unless the reward is unknown, expired or for another restaurant',
  async (_, restaurant) => {
    const { follow, discounts } = await openApp({ brand: 'Nobix', signedIn: true, restaurant });

    expect(await follow('rewards/set-price')).toBe(BAG);
    await follow('rewards/amount-off');
    for (const id of ['unknown', 'expired', 'one-store']) {
      await follow('bag');
      expect([id, await follow(`rewards/${id}`)]).toEqual([id, 'REWARDS_STACK USER_REWARDS']);
    }

    expect(discounts()).toEqual(['amount-off']);
    expect(toasts()).toEqual(['Reward added to bag.', 'Reward updated.']);
  },
);

test('a reward that replaces a Nobix promo code stays in the bag when the rewards are refetched', async () => {
  const { add, dispatch, discounts, endpoints, follow, perform, sandbox } = await openApp({
    brand: 'Nobix',
    signedIn: true,
  });
  await perform(() => add(BURGER.Nobix));
  const reloadRewards = () =>
    perform(() => dispatch(endpoints.getUserRewards.initiate(undefined, { forceRefetch: true, subscribe: false })));
  await follow('promo-code?code=SAVE10');
  await follow('bag');

  sandbox.faults.add('POST /customer/rewards/remove', { status: 503, times: 1 });
  await follow('rewards/set-price');
  expect(discounts()).toEqual(['offer-save10']);
  await follow('bag');
  expect(await follow('rewards/set-price')).toBe(BAG);
  await reloadRewards();

  expect(discounts()).toEqual(['set-price']);
  expect(toasts().slice(-2)).toEqual(['Promo code has been removed.', 'Reward added to bag.']);
});

test('Mervos opens a deal over the list of deals, and a reward in a modal', async () => {
  const { follow, params, getState, discounts } = await openApp({ signedIn: true });

  expect(await follow('deals/set-price')).toBe('DEAL_STACK DEALS_LIST DEAL_DETAILS');
  expect(params()).toEqual({ id: 'set-price' });
  expect(await follow('deals/unknown')).toBe('DEAL_STACK DEALS_LIST');

  await follow('bag');
  expect(await follow('rewards/unknown')).toBe('DEAL_STACK DEALS_LIST');
  expect(await follow('rewards/set-price')).toBe('DEAL_STACK DEALS_LIST REWARD_DETAILS');
  const { selector, headerTitle } = params() as { selector: (state: RootState) => object; headerTitle: string };
  expect([headerTitle, selector(getState())]).toMatchObject([
    'Reward Details',
    { userOfferId: 'mervos-alex-set-price' },
  ]);
  expect(discounts()).toEqual([]);
});
