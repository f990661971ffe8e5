import {
  addMultipleToBag,
  addToBag,
  calculateBagDiscountAction,
  clearOffersFromBagAction,
  getBagDiscount,
  keyedBy,
  type MenuProduct,
  modifyBagWithUnavailableItems,
  resetSelectedStore,
  setBagItems,
  sumOf,
} from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { phone } from '@corvane/platform/testing';
import {
  applyPromoCode,
  BURGER,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  pressPayInStore,
  priceBag,
  typeGuestDetails,
} from '../../../../testing/checkout';
import { aChoice, aSelection } from '../../../../testing/menuBuilders';
import { type App, startApp } from '../../../../testing/startApp';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { getFlatModifiers } from '../../../utils/bag/lineContents';
import { deleteUncheckedPromoCode } from './promoCode';

const DISCOUNT = 'POST /customer/account/discount';
const APPLY_CODE = 'POST /customer/rewards/apply';

/** Returns the toasts, without the one that is shown when the restaurant is chosen. */
const toasts = () =>
  phone.toasts
    .map(({ type, text1 }) => `${type}: ${text1}`)
    .filter((text) => !text.includes('Store has been selected'));
const startNobix = () => startApp({ brand: 'Nobix', signedIn: true, restaurant: true });

async function loadDiscount(app: App) {
  app.dispatch(getBagDiscount());
  await app.settled();
}

describe('adding a dish', () => {
  test('increases the quantity of an equal line, adds a line for a different dish, and ignores a quantity of 0', async () => {
    const app = await startApp({ restaurant: true });
    app.add('hearth-classic');
    app.add('hearth-classic-meal-medium');
    app.add('hearth-classic', { quantity: 2 });
    app.add('hearth-classic-meal-medium');
    app.add('hearth-classic', { modifierGroups: [] });
    app.add('garden-turkey', { quantity: 0 });

    expect(app.lines()).toEqual([
      '101: 3 hearth-classic',
      '201: 2 hearth-classic-meal-medium',
      '301: 1 hearth-classic',
    ]);
  });

  test.each([
    ['Mervos', 'add-toppings', 'with-bacon'],
    ['ZAQ', 'add-toppings', 'with-bacon'],
    ['Nobix', 'make-it-yours', 'add-bacon'],
  ] as const)(
    '%s: an extra that was added and removed again makes no difference, unless it comes with the dish',
    async (...row) => {
      const [brand, groupId, bacon] = row;
      const app = await startApp({ brand, restaurant: true });
      const id = BURGER[brand];
      const { modifierGroups = [] } = app.read(app.select.product.defaultChoices(id));
      const withBacon = (quantity: number) => [...modifierGroups, ...aSelection(groupId, aChoice(bacon, { quantity }))];
      const takenOff = () =>
        app
          .read(app.select.bag.items)
          .map((line) => getFlatModifiers(line.modifierGroups).some(({ productId }) => productId === bacon));
      app.add(id);
      app.add(id, { modifierGroups: withBacon(0) });
      app.add(id, { modifierGroups: withBacon(1) });
      expect(app.lines()).toEqual([`101: 2 ${id}`, `201: 1 ${id}`]);

      const lines = app.read(app.select.bag.items);
      for (const line of lines.slice(1))
        app.dispatch(modifyBagWithUnavailableItems({ ...line, modifierGroups: withBacon(0) }, LINE_EQUALITY_RULES));
      expect(app.lines()).toEqual([`101: 3 ${id}`]);
      // The line must remember the removed bacon. At the next restaurant, the dish may come with bacon.
      expect(takenOff()).toEqual([true]);

      const plain = lines.slice(0, 1).map((line) => ({ ...line, modifierGroups }));
      app.dispatch(setBagItems(plain, { forceSet: true }));
      const allByDefault = (product: MenuProduct) => ({
        ...product,
        modifiers: product.modifiers?.map((group) => ({
          ...group,
          modifierItems: group.modifierItems?.map((item) => ({ ...item, defaultQuantity: 1 })),
        })),
      });
      const products = Object.values(app.read(app.select.menu.products)).flatMap((product) => product ?? []);
      app.dispatch(app.slices.menu.actions.setProducts(keyedBy(products.map(allByDefault), (product) => product.id)));
      app.add(id, { modifierGroups: withBacon(0) });
      expect(takenOff()).toEqual([false, true]);
    },
  );

  test('a quick add replaces a line of the same product that is marked for removal', async () => {
    const app = await startApp({ restaurant: true });
    app.add('hearth-classic', { quantity: 3 });
    app.dispatch(app.slices.bag.actions.markItemsToRemove([101]));
    app.add('hearth-classic');

    expect(app.lines()).toEqual(['101: 1 hearth-classic']);
    expect(app.read(app.select.bag.badgeCount)).toBe(1);
  });

  test('a sold-out product stays one line, even after the next menu', async () => {
    const app = await startApp({ restaurant: true, before: ({ catalog }) => catalog.setUnavailable('garden-turkey') });
    app.add('garden-turkey');
    await app.pickRestaurant('1003');

    expect(app.lines()).toEqual(['101: 1 garden-turkey']);
    expect(app.read(app.select.bag.unavailableItems)).toEqual([]);
  });

  test('a product can be added again if one of its lines is unavailable', async () => {
    const { dispatch, slices, lines } = await startApp({ restaurant: true });
    dispatch(slices.bag.actions.setUnavailableItems({ unavailableItems: [aBagLine({ productId: 'hearth-classic' })] }));
    dispatch(addToBag({ productId: 'hearth-classic', price: 5, quantity: 1 }));

    expect(lines()).toEqual(['201: 1 hearth-classic']);
  });

  test('the discounted unit stays in a separate line until the deal is removed', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic', { quantity: 2 });
    app.add('garden-turkey');
    app.dispatch(app.slices.bag.actions.markItemsToRemove([201]));
    app.redeem('set-price');
    await loadDiscount(app);
    app.add('hearth-classic');
    expect(app.lines()).toEqual(['101: 1 hearth-classic', '301: 2 hearth-classic', '201: 1 garden-turkey']);

    app.dispatch(clearOffersFromBagAction());
    expect(app.lines()).toEqual(['101: 3 hearth-classic', '201: 1 garden-turkey']);
  });
});

test('an edit that makes an unavailable line available moves it into the bag; each edit shows its toast unless hidden', async () => {
  const { dispatch, slices, lines, read, select } = await startApp({ brand: 'Nobix', restaurant: true });
  const { t } = jest.requireActual<typeof import('../../../locales/t')>('../../../locales/t');
  const line = aBagLine({ productId: 'cruiser-burger' });
  const modifierGroups = [{ productId: 'toppings', modifiers: [{ productId: 'gone', quantity: 1 }] }];
  dispatch(slices.bag.actions.setUnavailableItems({ unavailableItems: [{ ...line, modifierGroups }] }));

  dispatch(modifyBagWithUnavailableItems({ ...line, modifierGroups }, { toastOptions: { isHidden: true } }));
  expect([lines(), toasts()]).toEqual([[], []]);

  dispatch(modifyBagWithUnavailableItems(line));
  dispatch(modifyBagWithUnavailableItems({ ...line, quantity: 2 }));
  expect(lines()).toEqual(['101: 2 cruiser-burger']);
  expect(read(select.bag.unavailableItems)).toEqual([]);
  dispatch(slices.bag.actions.removeUnavailableItemsById([201], { toastOptions: { isHidden: true } }));
  dispatch(slices.bag.actions.removeUnavailableItemsById([201]));
  dispatch(slices.bag.actions.removeAllUnavailableItems());
  const keys = ['updateUnavailableItem', 'updateBag', 'removeUnavailableItem', 'removeUnavailableItems'] as const;
  expect(toasts()).toEqual(keys.map((key) => `success: ${t(`toast.${key}`)}`));
});

describe('the back end’s discount', () => {
  test('for the whole order merges the lines that an earlier deal has split', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic', { quantity: 4 });
    app.redeem('set-price');
    await loadDiscount(app);
    const apart = ['101: 1 hearth-classic', '201: 3 hearth-classic'];
    expect(app.lines()).toEqual(apart);

    // Unlike the removal of the deal by the customer, this leaves the discounted unit in a separate line.
    app.dispatch(app.slices.bag.actions.clearOffersAction());
    app.redeem('whole-order');
    expect(app.lines()).toEqual(apart);
    await loadDiscount(app);
    expect(app.lines()).toEqual(['101: 4 hearth-classic']);
  });

  test('for the whole order is sent with the price request, even if the response contains only the lines', async () => {
    const app = await startNobix();
    app.add('cruiser-burger', { quantity: 9 });
    const items = [{ lineItemId: 101, productId: 'cruiser-burger', price: 5, quantity: 9 }];
    app.sandbox.faults.add(DISCOUNT, { garbled: { body: JSON.stringify({ items }) }, times: 9 });
    app.redeem('whole-order');
    await app.settled();

    expect(app.read(app.select.bag.extendedAppliedDiscountsForTally)?.discountDetails).toHaveLength(1);
    const { isDiscountStale } = jest.requireActual<typeof import('./requestDiscount')>('./requestDiscount');
    expect(isDiscountStale(app.getState())).toBe(false);
  });

  test('is requested by Mervos only with an offer, and once for several changes at the same time', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic');
    await loadDiscount(app);
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(0);

    app.redeem('set-price');
    app.add('hearth-classic');
    await app.settled();
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(1);
  });

  test.each<[string, (app: App) => unknown, number[]]>([
    ['another dish', (app) => app.add('fudge-sundae'), [3, 3.19]],
    [
      'a new menu',
      async ({ sandbox, dispatch, endpoints }) => {
        sandbox.catalog.setPrice('cheese-dippers', 9.99);
        await dispatch(endpoints.getMenuData.initiate({ locationId: '3001' }, { forceRefetch: true }));
      },
      [3],
    ],
    [
      'a dish that has sold out',
      async ({ sandbox, dispatch, endpoints }) => {
        sandbox.catalog.setUnavailable('cheese-dippers');
        await dispatch(endpoints.getUnavailableMenuItems.initiate({ locationId: '3001' }, { forceRefetch: true }));
      },
      [3],
    ],
  ])('is requested once for the Nobix bag after %s', async (_, change, prices) => {
    const app = await startNobix();
    app.add('cruiser-burger');
    app.redeem('set-price');
    await app.settled();
    const calls = app.sandbox.requests(DISCOUNT).length;

    await change(app);
    await app.settled();
    expect(app.read(app.select.bag.items).map(({ price }) => price)).toEqual(prices);
    expect(Number(app.read(app.select.bag.discount).discountedPrice)).toBeCloseTo(sumOf(prices, (price) => price));
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(calls + 1);
  });

  test('is requested at the first dish of a Nobix reorder, and once for all the others', async () => {
    const app = await startNobix();
    const dishes = ['cruiser-burger', 'fudge-sundae', 'cheese-dippers', 'chili-hot-rod'];
    app.dispatch(
      addMultipleToBag(
        dishes.map((productId) => ({ productId, quantity: 1, price: 5 })),
        {},
      ),
    );
    await app.settled();

    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(2);
    expect(app.read(app.select.bag.discountBagItems)).toHaveLength(dishes.length);
  });

  test('isn’t requested while no restaurant is chosen', async () => {
    const app = await startNobix();
    app.add('cheese-dippers');
    await app.settled();
    const calls = app.sandbox.requests(DISCOUNT).length;

    app.dispatch(resetSelectedStore());
    await loadDiscount(app);
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(calls);
    expect(toasts()).toEqual([]);

    await app.pickRestaurant();
    await loadDiscount(app);
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(calls + 1);
  });

  test('keeps the position of unavailable and removed lines after repeated requests', async () => {
    const app = await startNobix();
    app.add('cruiser-burger');
    app.add('cheese-dippers');
    const unavailableItems = [aBagLine({ lineItemId: 301, productId: 'cruiser-burger' })];
    app.dispatch(app.slices.bag.actions.setUnavailableItems({ unavailableItems }));
    app.dispatch(app.slices.bag.actions.markItemsToRemove([201]));
    await loadDiscount(app);
    await loadDiscount(app);
    expect(app.lines()).toEqual(['101: 1 cruiser-burger', '201: 1 cheese-dippers']);

    app.dispatch(app.slices.bag.actions.markItemsToRemove([101]));
    await app.settled();
    expect(app.read(app.select.bag.discount)).toEqual({});
  });

  test.each([
    ['in the same moment', false],
    ['while the answer is on its way', true],
  ])('keeps a line that was added %s, and includes it', async (_when, waitsForRequest) => {
    const app = await startNobix();
    app.add('cruiser-burger');
    app.sandbox.faults.add(DISCOUNT, { isHeld: true });
    app.dispatch(getBagDiscount());
    if (waitsForRequest) await app.until(() => app.sandbox.requests(DISCOUNT).length);
    app.add('cheese-dippers');
    app.sandbox.faults.release();
    await app.settled();

    expect(app.lines()).toEqual(['101: 1 cruiser-burger', '201: 1 cheese-dippers']);
    expect(app.read(app.select.bag.discountBagItems)).toHaveLength(2);
  });

  test('isn’t replaced by the stale response to an earlier request', async () => {
    const app = await startNobix();
    app.add('cheese-dippers');
    app.sandbox.faults.add(DISCOUNT, { isHeld: true });
    app.dispatch(getBagDiscount());
    await app.until(() => app.sandbox.requests(DISCOUNT).length);
    app.dispatch(app.slices.bag.actions.incrementBagItem(101));
    await app.until((state) => app.select.bag.discountBagItems(state).length);
    app.sandbox.faults.release();
    await app.settled();

    expect(app.lines()).toEqual(['101: 2 cheese-dippers']);
    expect(app.read(app.select.bag.discountBagItems)).toMatchObject([{ quantity: 2 }]);
    // The new line and the second unit have also caused a request each.
    expect(app.sandbox.requests(DISCOUNT)).toHaveLength(3);
  });

  test('isn’t applied if its offer was removed during the request', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic');
    app.redeem('set-price');
    app.dispatch(getBagDiscount());
    app.dispatch(app.slices.bag.actions.removeOfferFromBagAction('set-price'));
    await app.settled();

    expect(app.read(app.select.bag.discount)).toEqual({});
  });

  test('is also granted while the menu lacks the price that the back end has sent', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic');
    app.redeem('set-price');
    app.sandbox.catalog.setPrice('hearth-classic', 9.99);
    app.sandbox.faults.add('GET /menu/products', { status: 500, times: 9 });
    await priceBag(app);

    app.add('coop-deluxe');
    await app.settled();
    expect(app.sandbox.requests(DISCOUNT).at(-1)?.refusal).toBeUndefined();
    expect(app.read(app.select.bag.discount)).toMatchObject({ discountedPrice: 9.79 });
  });

  test('is removed if the request fails; the customer is told, and the lines stay', async () => {
    const app = await startNobix();
    app.add('cheese-dippers');
    await loadDiscount(app);
    app.sandbox.faults.add(DISCOUNT, { status: 400, body: { message: 'Not today' }, times: 9 });
    await loadDiscount(app);

    expect(toasts()).toEqual(['error: Not today']);
    expect(app.read(app.select.bag.discount)).toEqual({});
    expect(app.lines()).toEqual(['101: 1 cheese-dippers']);
  });
});

test('with the older order system, the app calculates the discount after changes without `forceSet`, if the offer is still valid', async () => {
  const app = await startNobix();
  const { dispatch, read, select } = app;
  const discountedPrice = () => read(select.bag.discount).discountedPrice;
  const setMigration = (isOn: boolean) =>
    dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: String(isOn) } }));
  setMigration(false);
  app.add('cruiser-burger');
  app.redeem('set-price');

  dispatch(setBagItems(read(select.bag.items), { forceSet: true }));
  setMigration(true);
  dispatch(calculateBagDiscountAction());
  expect(discountedPrice()).toBeUndefined();

  setMigration(false);
  dispatch(setBagItems(read(select.bag.items)));
  expect(discountedPrice()).toBe('3.00');

  app.setNow('2026-08-10T12:00:00-05:00');
  dispatch(calculateBagDiscountAction());
  expect(discountedPrice()).toBeUndefined();
});

describe.each([
  ['Mervos', 'the back end', ['garden-turkey', 'hearth-classic', 'coop-deluxe', 'apple-hand-pie']],
  ['Nobix', 'the back end', ['soft-pretzel', 'cruiser-burger', 'chili-hot-rod', 'fudge-sundae']],
  ['Nobix', 'the phone', ['soft-pretzel', 'cruiser-burger', 'chili-hot-rod', 'fudge-sundae']],
] as const)(
  '%s, discounts by %s: dishes keep their position in the bag, even if they are marked for removal',
  (brand, calculator, dishes) => {
    test.each(['set-price', 'whole-order'])('under the deal %s', async (deal) => {
      const app = await startApp({ brand, signedIn: true, restaurant: true });
      const { decrementBagItem, incrementBagItem, markItemsToRemove, undoItemToRemove } = app.slices.bag.actions;
      if (calculator === 'the phone') {
        const newOMSMigrationFlagEnabled = { _value: 'false' };
        app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled }));
      }
      // Without its default choices, this dish gets a line of its own in the bag.
      app.add(dishes[1], { modifierGroups: [] });
      for (const [index, dish] of dishes.entries()) app.add(dish, { quantity: index + 2 });

      /** If a deal has split a dish into several lines, they count as one. */
      const places = () =>
        app
          .read(app.select.bag.items)
          .map(({ productId, modifierGroups }) => (modifierGroups?.length ? productId : `plain ${productId}`))
          .filter((dish, index, all) => dish !== all[index - 1]);
      const idOf = (dish: string) =>
        app.read(app.select.bag.items).findLast(({ productId }) => productId === dish)?.lineItemId ?? 0;
      const order = places();
      expect(order).toHaveLength(dishes.length + 1);
      app.redeem(deal);
      await app.settled();
      expect(places()).toEqual(order);

      const [top, second, third, last] = dishes;
      for (const change of [
        () => markItemsToRemove([idOf(second), idOf(third)]),
        () => incrementBagItem(idOf(top)),
        () => incrementBagItem(idOf(last)),
        () => markItemsToRemove([idOf(top)]),
        () => decrementBagItem(idOf(last)),
        () => undoItemToRemove(idOf(second)),
        () => markItemsToRemove([idOf(last)]),
      ]) {
        app.dispatch(change());
        await app.settled();
        expect(places()).toEqual(order);
      }
    });
  },
);

describe('a promo code among the customer’s rewards', () => {
  const appliedIds = ({ read, select }: App) => read(select.bag.appliedDiscounts).map(({ id }) => id);
  const code = { promocode: 'SAVE10', location: { id: '3001' }, customerTimezone: 'America/Chicago' };

  const payNow = ({ dispatch, slices }: App) => dispatch(slices.payment.actions.setStage('paying'));

  async function loadRewards(app: App) {
    await app.dispatch(app.endpoints.getUserRewards.initiate());
    await app.settled();
  }

  async function startWithHeldCode() {
    const app = await startNobix();
    await app.dispatch(app.endpoints.applyPromoCode.initiate({ ...code, deviceInfo: { deviceId: 'other' } })).unwrap();
    app.dispatch(app.slices.bag.actions.clearOffersAction());
    app.add('cruiser-burger');
    app.redeem('set-price');
    await app.settled();
    return app;
  }

  test('replaces the deal once, and is removed when the rewards no longer contain it', async () => {
    const app = await startWithHeldCode();
    await loadRewards(app);
    await loadRewards(app);
    expect(appliedIds(app)).toEqual(['offer-save10']);
    expect(app.read(app.select.bag.isPromoCodeApplied)).toBe(true);
    expect(toasts()).toEqual([expect.stringMatching(/^success: .*applied\. It replaces “.*Burger/i)]);

    app.sandbox.faults.add('GET /customer/account/rewards', { status: 200, body: { offers: [] } });
    await loadRewards(app);
    expect(app.read(app.select.bag.appliedPromoCode)).toBeUndefined();
    expect(toasts()[1]).toMatch(/removed/i);
  });

  test('stays in the bag if the rewards were requested before it was entered', async () => {
    const app = await startNobix();
    app.sandbox.faults.add('GET /customer/account/rewards', { status: 200, body: { offers: [] }, isHeld: true });
    const rewards = loadRewards(app);
    await app.until(() => app.sandbox.requests('GET /customer/account/rewards').length);
    await app.dispatch(app.endpoints.applyPromoCode.initiate({ ...code, deviceInfo: { deviceId: 'phone' } })).unwrap();
    app.sandbox.faults.release();
    await rewards;
    expect(appliedIds(app)).toEqual(['offer-save10']);
  });

  test.each([
    ['a deal that was chosen after the request for them', (app: App) => app.redeem('whole-order'), 'whole-order'],
    ['a deal whose order is being paid', payNow, 'set-price'],
  ])('in the rewards doesn’t replace %s', async (_, act, deal) => {
    const app = await startWithHeldCode();
    app.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
    const rewards = loadRewards(app);
    await app.until(() => app.sandbox.faults.heldCount());
    if (deal !== 'set-price') app.dispatch(app.slices.bag.actions.clearOffersAction());
    act(app);
    app.sandbox.faults.release();
    await rewards;
    expect(appliedIds(app)).toEqual([deal]);
  });

  test.each([
    ['that is refused leaves the deal in the bag, silently', 'No', ['set-price'], 0],
    ['that the back end holds takes the deal’s place, too', 'Promo code is already applied.', ['offer-save10'], 1],
  ])('%s', async (_, message, ids, toastCount) => {
    const app = await startWithHeldCode();
    app.sandbox.faults.add(APPLY_CODE, { status: 400, body: { message } });
    await loadRewards(app);

    expect(app.sandbox.requests(APPLY_CODE)).toHaveLength(2);
    expect([appliedIds(app), toasts().length]).toEqual([ids, toastCount]);
  });

  test.each([
    ['in its place', false],
    ['while it is being given back', true],
  ])('that the customer has removed doesn’t replace the deal chosen %s', async (_when, waitsForRequest) => {
    const app = await startNobix();
    await app.dispatch(app.endpoints.applyPromoCode.initiate({ ...code, deviceInfo: { deviceId: 'phone' } })).unwrap();
    app.add('cruiser-burger');
    app.sandbox.faults.add('POST /customer/rewards/remove', { isHeld: true });
    app.dispatch(app.slices.bag.actions.removeOfferFromBagAction('offer-save10'));
    if (waitsForRequest) await app.until(() => app.sandbox.requests('POST /customer/rewards/remove').length);
    app.redeem('set-price');
    await app.until(() => app.sandbox.requests('POST /customer/rewards/remove').length);
    app.sandbox.faults.release();
    await loadRewards(app);
    await loadRewards(app);
    expect(appliedIds(app)).toEqual(['set-price']);
  });

  const REMOVE_CODE = 'POST /customer/rewards/remove';
  const deleteCode = ({ dispatch }: App) => dispatch(deleteUncheckedPromoCode('save10'));
  function acceptLate({ sandbox }: App) {
    const account = sandbox.accounts.byEmail('NOBIX', 'alex@example.com');
    sandbox.promoCodes.apply({ brand: 'NOBIX', account, deviceId: 'phone' }, 'SAVE10', '3001');
  }
  function loseResponse({ dispatch, endpoints, sandbox }: App) {
    sandbox.faults.add(APPLY_CODE, { breakOff: 'after' });
    return dispatch(endpoints.applyPromoCode.initiate({ ...code, deviceInfo: { deviceId: 'phone' } }));
  }

  test.each([
    { when: 'during its check', steps: [loseResponse, deleteCode], removal: {}, applied: 'set-price' },
    { when: 'before the back end accepts it', steps: [deleteCode, acceptLate], removal: {}, applied: 'set-price' },
    { when: 'in an outage', steps: [loseResponse, deleteCode], removal: { status: 503 }, applied: 'set-price' },
    {
      when: 'in an outage and entered again',
      steps: [deleteCode, loseResponse],
      removal: { status: 503 },
      applied: 'offer-save10',
    },
  ])('that was deleted $when leaves $applied in the bag', async ({ steps, removal, applied }) => {
    const app = await startNobix();
    app.add('cruiser-burger');
    app.redeem('set-price');
    app.sandbox.faults.add(REMOVE_CODE, removal);
    for (const step of steps) {
      await step(app);
      await app.settled();
    }
    await loadRewards(app);
    expect(appliedIds(app)).toEqual([applied]);
    expect(app.read(app.select.user.yourRewardsOffers).some(({ promoCode }) => promoCode)).toBe(
      applied !== 'set-price',
    );
  });

  test('for a single use is applied without a request', async () => {
    const app = await startWithHeldCode();
    const offer = { id: 'once', promoCode: 'ONCE', isRedeemableOnline: true, applicability: { maxRecurrence: 1 } };
    const offers = [{ ...offer, userOfferId: 'once', locationRestrictions: { isAllLocations: true } }];
    app.sandbox.faults.add('GET /customer/account/rewards', { status: 200, body: { offers } });
    await loadRewards(app);

    expect(appliedIds(app)).toEqual(['once']);
    expect(app.read(app.select.bag.isPromoCodeApplied)).toBe(true);
    expect(app.sandbox.requests(APPLY_CODE)).toHaveLength(1);
  });
});

describe('a promo code for members that a guest has entered', () => {
  const codeInBag = ({ read, select }: App) => read(select.bag.appliedPromoCode)?.promoCode;
  const sentCodes = ({ sandbox }: App) =>
    sandbox.requests(APPLY_CODE).map(({ body }) => (body as { promocode: string }).promocode);
  const want = ({ dispatch, slices }: App, code: string) =>
    dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code }));

  test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
    '%s: is applied after the next sign-in, and after no later one',
    async (brand) => {
      const app = await startApp({ brand });
      want(app, 'MEMBERS');
      phone.signInForm = undefined;
      await app.dispatch(app.endpoints.getAuth.initiate(undefined));
      expect(sentCodes(app)).toEqual([]);

      await app.signIn();
      expect([codeInBag(app), toasts().at(-1)]).toEqual(['MEMBERS', 'success: Promo code has been applied.']);

      await app.dispatch(app.endpoints.logout.initiate());
      await app.signIn('sam@example.com');
      expect([codeInBag(app), sentCodes(app)]).toEqual([undefined, ['MEMBERS']]);
    },
  );

  async function orderAsGuest(app: App) {
    typeGuestDetails(app);
    await priceBag(app);
    pressPayInStore(app);
    await orderOutcome(app);
  }

  async function signInWhilePaying(app: App) {
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true, times: 1 });
    const order = orderAsGuest(app);
    await app.until(() => app.sandbox.faults.heldCount());
    phone.signInForm = { email: 'alex@example.com', password: 'sandbox' };
    await app.dispatch(app.endpoints.getAuth.initiate(undefined)).unwrap();
    app.sandbox.faults.release();
    await order;
  }

  test.each([
    ['another code', (app: App) => applyPromoCode(app, 'SAVE10'), 'SAVE10'],
    ['an order', orderAsGuest, undefined],
    ['an order that was being paid at the sign-in', signInWhilePaying, undefined],
  ])('is deleted after %s', async (_, act, code) => {
    const app = await startApp({ brand: 'ZAQ', restaurant: true });
    app.add(BURGER.ZAQ);
    want(app, 'MEMBERS');
    await act(app);
    await app.signIn();
    expect([codeInBag(app), sentCodes(app).includes('MEMBERS')]).toEqual([code, false]);
  });

  test.each([
    ['FIVEOFF', ['SAVE10', 'FIVEOFF']],
    ['EXPIRED', ['SAVE10', 'EXPIRED', 'SAVE10']],
  ])('takes precedence over a code in the customer’s rewards: %s', async (wanted, sent) => {
    const app = await startNobix();
    await applyPromoCode(app, 'SAVE10');
    await app.dispatch(app.endpoints.logout.initiate());
    want(app, wanted);
    app.sandbox.faults.add(APPLY_CODE, { isHeld: true, times: 1 });
    const signIn = app.dispatch(app.endpoints.getAuth.initiate(undefined));
    await app.until(() => app.sandbox.faults.heldCount());
    await app.dispatch(app.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true }));
    app.sandbox.faults.release();
    await signIn;
    await app.settled();

    expect([codeInBag(app), sentCodes(app)]).toEqual([sent.at(-1), sent]);
    expect(app.read(app.select.bag.appliedDiscounts)).toHaveLength(1);
    expect(toasts().some((text) => /expired/.test(text))).toBe(wanted === 'EXPIRED');
  });

  test.each([
    ['MEMBERS', 'offer-members', 'success: Promo code has been applied. It replaces “$3 Hearth Classic”.'],
    ['EXPIRED', 'set-price', 'error: This promo code has expired.'],
  ])('replaces a deal only if the code is accepted, and the customer is told: %s', async (wanted, id, message) => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add(BURGER.Mervos);
    app.redeem('set-price');
    app.sandbox.accounts.endSessions('MERVOS', 'alex@example.com');
    phone.signInForm = undefined;
    await app.dispatch(app.endpoints.getUserInfo.initiate(undefined, { forceRefetch: true }));
    await app.settled();
    expect(app.read(app.select.user.isLoggedIn)).toBe(false);

    want(app, wanted);
    phone.signInForm = { email: 'alex@example.com', password: 'sandbox' };
    phone.pressAlertButton('Continue');
    await app.until(() => sentCodes(app).length);
    await app.settled();
    expect(app.read(app.select.bag.appliedDiscounts)).toMatchObject([{ id }]);
    expect(toasts().at(-1)).toBe(message);
  });
});
