import { AccountType } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { screen } from '@testing-library/react-native';
import { BURGER, placeOrder, priceBag } from '../../testing/checkout';
import { openBag } from '../../testing/openBag';
import { openCheckout, shownTotals } from '../../testing/openCheckout';
import { openScreen } from '../../testing/openScreen';
import { mainButton, modifiersOf } from '../../testing/productPage';
import { startApp } from '../../testing/startApp';
import {
  addEmptyFields,
  changeEntries,
  testUnusualResponses,
  type UnusualResponseCase,
} from '../../testing/unusualResponses';
import { withModifier } from '../../testing/withModifier';

const MENU = 'GET /menu/products';

const COMBO = {
  Mervos: { id: 'hearth-classic-meal-medium', price: 9.07 },
  ZAQ: { id: 'kickoff-bundle', price: 15.47 },
  Nobix: { id: 'cruiser-combo-medium', price: 8.97 },
};

/** A dish, what to press on its page to add a topping, and the topping's name in the bag. */
const TOPPING = {
  Mervos: { id: 'hearth-classic', presses: [/^Modify/, 'Bacon', /^(Save|Done|Apply)/], name: 'Bacon' },
  ZAQ: { id: 'rookie-burger', presses: ['Bacon'], name: 'Bacon' },
  Nobix: { id: 'chrome-burger', presses: ['Lettuce'], name: 'Lettuce' },
};

/** Two favorites of the customer Alex. The first one was saved with bacon. */
const FAVORITES = {
  Mervos: ['Cheddar Hearth', 'Pitmaster Brisket'],
  ZAQ: ['Red Card Burger', 'Pickle Chips'],
  Nobix: ['Coastal Burger', 'Luau Burger'],
};

const BACON = { Mervos: 'with-bacon', ZAQ: 'with-bacon', Nobix: 'add-bacon' };

const emptied = (value: unknown) => (Array.isArray(value) ? [] : typeof value === 'number' ? 0 : '');

const withoutRemovals = (groups: unknown) =>
  Array.isArray(groups) &&
  groups.flatMap((group) => {
    const modifiers = group.modifiers.filter(({ quantity }: { quantity: number }) => quantity > 0);
    return modifiers.length > 0 ? { ...group, modifiers } : [];
  });

const listsBurger: UnusualResponseCase['check'] = async (visit) => {
  const { read, select } = await startApp(visit);
  expect(read(select.menu.categoriesProducts)).toContainEqual(expect.objectContaining({ id: BURGER[visit.brand] }));
};

const PAGES = {
  Mervos: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'DEALS_LIST'],
  ZAQ: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'HOME', 'USER_REWARDS', 'REWARDS_ACTIVITY', 'MY_TEAMS'],
  Nobix: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'USER_REWARDS'],
} as const;

testUnusualResponses([
  {
    sent: 'an empty list of products with each product of a combo',
    forms: [[MENU, 'products', addEmptyFields({ products: [] })]],
    async check(visit) {
      const app = await startApp(visit);
      const { id, price } = COMBO[visit.brand];
      app.add(id);
      expect(await priceBag(app)).toMatchObject({ data: { subTotal: price, items: [{ childItems: [{}, {}, {}] }] } });
    },
  },
  ...['', '0001-01-01T00:00:00'].map(
    (redemptionDate): UnusualResponseCase => ({
      sent: `"${redemptionDate}" as the time when an offer was used`,
      forms: [['GET /customer/account/rewards', 'offers', addEmptyFields({ redemptionDate })]],
      async check(visit) {
        const { read, select } = await startApp(visit);
        expect(read(select.user.currentRewards)).toContainEqual(expect.objectContaining({ id: 'set-price' }));
      },
    }),
  ),
  {
    sent: '0 as the most of a topping',
    forms: [[MENU, 'modifierItems', changeEntries((item) => (item.minQuantity ? item : { ...item, maxQuantity: 0 }))]],
    async check(visit) {
      const { id, presses, name } = TOPPING[visit.brand];
      const { open, press } = await openScreen('SINGLE_PRODUCT_DETAILS', { id }, visit);
      for (const control of [...presses, /^Add to Bag/]) await press(control);
      await open('BAG_SCREEN', undefined);
      expect(screen.getByText(name)).toBeOnTheScreen();
    },
  },
  {
    sent: '0 as the largest total of an order',
    forms: [['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })]],
    brands: ['Mervos', 'Nobix'],
    async check(visit) {
      const { press, route } = await openBag(visit, ({ add }) => add(BURGER[visit.brand]));
      await press('CheckoutButton');
      expect(route()).toBe('CHECKOUT');
    },
  },
  {
    sent: 'an empty kind of price with each priced line',
    forms: [['POST /bag/tally', 'items', addEmptyFields({ priceType: '' })]],
    brands: ['Mervos', 'ZAQ'],
    async check(visit) {
      await openCheckout({ ...visit, arrange: ({ add }) => add(COMBO[visit.brand].id) });
      expect(screen.queryAllByLabelText(/\bwas\b/).length).toBe(0);
    },
  },
  {
    sent: 'an empty list of action codes with each ingredient',
    forms: [[MENU, 'modifierItems', addEmptyFields({ actionCodes: [] })]],
    brands: ['Nobix'],
    async check(visit) {
      await openBag(visit, ({ add }) => add(BURGER[visit.brand]));
      expect(screen.queryByText(/Patty/)).toBeNull();
    },
  },
  {
    sent: 'an empty list of categories beside the full one',
    forms: [
      [
        MENU,
        '',
        (menu) => ({ ...Object(menu), ...Object(menu).mappedCategories, mappedCategories: { categories: [] } }),
      ],
    ],
    check: listsBurger,
  },
  {
    sent: 'the ids of products only as their keys',
    forms: [[MENU, 'id', (id, { defaultPrice }) => (defaultPrice === undefined ? id : undefined)]],
    check: listsBurger,
  },
  {
    sent: 'a topping that the menu lacks',
    forms: [[MENU, 'with-bacon', () => undefined]],
    async check(visit) {
      const { read, select } = await startApp(visit);
      const toppings = read(select.product.filledModifiers(BURGER[visit.brand])).flatMap(
        (group) => group.modifierItems,
      );
      expect(toppings.length).toBeGreaterThan(3);
      expect(toppings).not.toContainEqual(expect.objectContaining({ displayName: '' }));
    },
  },
  {
    sent: 'no hash for favorite dishes, and 0 for favorite combos',
    forms: [['GET /customer/account/preferences', 'favHashCode', (_, { childItems }) => (childItems ? 0 : undefined)]],
    async check(visit) {
      const app = await openScreen('MENU', undefined, visit);
      await app.press('Category Favorites Container');
      expect(screen.getAllByTestId('favoritedIcon').length).toBeGreaterThan(3);
      expect(screen.queryByTestId('unFavoritedIcon')).toBeNull();

      for (const name of FAVORITES[visit.brand].toReversed()) await app.press(`${name} - add to bag`);
      await app.open('SINGLE_PRODUCT_DETAILS', { id: BURGER[visit.brand] });
      await app.user.press(mainButton());
      const baconOf = (line: object) => modifiersOf(line).filter((id) => id.endsWith('-bacon')).length;
      expect(app.read(app.select.bag.items).map(baconOf)).toEqual([0, 1, 0]);
    },
  },
  ...[
    { sent: 'no lines, amounts and times of past orders', write: () => undefined },
    { sent: 'past orders with empty lists of lines, empty times, and 0 for amounts', write: emptied },
  ].map(
    ({ sent, write }): UnusualResponseCase => ({
      sent,
      forms: [['GET /order', 'items subTotal tax created pickupTime startTime', write]],
      async check(visit) {
        const dish = BURGER[visit.brand];
        const app = await openScreen('ORDERS_SUMMARY', undefined, {
          ...visit,
          async arrange(started) {
            started.add(dish, withModifier(started, dish, BACON[visit.brand]));
            await placeOrder(started);
          },
        });
        const [placedHere, elsewhere] = app.read(app.select.order.list);
        expect(screen.getByText(inDollars(placedHere?.total))).toBeOnTheScreen();
        await app.open('ORDER_DETAILS', { orderId: placedHere?.orderId ?? '' });
        expect(screen.getByText(/^Today at \d/)).toBeOnTheScreen();
        expect(screen.getByText(/^(Add )?Bacon$/)).toBeOnTheScreen();
        expect(shownTotals()).toMatchObject({ Subtotal: inDollars(app.sandbox.orders.placed()[0]?.subTotal) });

        await app.open('COMPLETED_ORDER_DETAILS', { orderId: elsewhere?.orderId ?? '' });
        const { Subtotal, Tax, 'Discounts Applied': discounts, Total } = shownTotals();
        expect([Subtotal, Tax, discounts, Total]).toEqual([
          undefined,
          undefined,
          undefined,
          inDollars(elsewhere?.total),
        ]);
      },
    }),
  ),
  {
    sent: 'past orders whose dishes have no toppings, and whose combos have an empty list of them',
    forms: [['GET /order', 'modifierGroups', (_, { price }) => (price ? undefined : [])]],
    async check(visit) {
      const app = await openScreen('ORDERS_SUMMARY', undefined, visit);
      expect(screen.queryByText(/^(Remove|No) /)).toBeNull();
      await app.press(/^Reorder,/);
      await app.open('BAG_SCREEN', undefined);
      expect(app.lines()).not.toEqual([]);
      expect(screen.queryByText(/^(Remove|No) /)).toBeNull();
    },
  },
  {
    sent: 'past orders without what was taken off',
    forms: [['GET /order', 'modifierGroups', withoutRemovals]],
    brands: ['Mervos'],
    async check(visit) {
      const shake = 'vanilla-bean-shake-small';
      const app = await openScreen('ORDERS_SUMMARY', undefined, {
        ...visit,
        async arrange(started) {
          const { modifierGroups = [] } = withModifier(started, shake, 'with-whipped-cream');
          const without = modifierGroups.map((group) => ({
            ...group,
            modifiers: group.modifiers?.map((cream) => ({ ...cream, quantity: 0 })),
          }));
          started.add(shake, { modifierGroups });
          started.add(shake, { modifierGroups: without });
          await placeOrder(started);
        },
      });
      const [order] = app.read(app.select.order.list);
      await app.open('ORDER_DETAILS', { orderId: order?.orderId ?? '' });
      expect(screen.getByText('Remove Whipped Cream')).toBeOnTheScreen();

      await app.open('COMPLETED_ORDER_DETAILS', { orderId: order?.orderId ?? '' });
      await app.press(/^Reorder/);
      expect(app.read(app.select.bag.items).map(modifiersOf)).toEqual([['with-whipped-cream'], []]);
    },
  },
  ...[404, 204].map(
    (status): UnusualResponseCase => ({
      sent: `${status} for each list that is empty`,
      before({ faults }) {
        for (const route of ['GET /customer/account', 'GET /order/history']) faults.add(route, { status, times: 99 });
      },
      async check(visit) {
        const { open } = await openScreen('HOME', undefined, { ...visit, signedIn: 'sam@example.com' });
        for (const page of PAGES[visit.brand]) {
          await open(page, undefined);
          expect([page, screen.queryAllByText(/^(try again|refresh)$/i)]).toEqual([page, []]);
        }
      },
    }),
  ),
  ...[{}, { pointsBalance: '' }].map(
    (body): UnusualResponseCase => ({
      sent: `${JSON.stringify(body)} as the profile of a member without points`,
      before: ({ faults }) =>
        faults.add('GET /customer/account/rewards/loyaltyProfile', { status: 200, body, times: 99 }),
      brands: ['ZAQ'],
      async check(visit) {
        await openScreen('HOME', undefined, { ...visit, signedIn: 'sam@example.com' });
        expect(screen.getByText('0 pts')).toBeOnTheScreen();
      },
    }),
  ),
  {
    sent: 'an empty name of a card, and no answer to the change',
    before: ({ faults }) => faults.add('PUT /wallet/cards', { breakOff: 'after', times: 9 }),
    brands: ['Mervos'],
    async check(visit) {
      const { dispatch, endpoints } = await startApp(visit);
      const card = { cardToken: 'card-everyday', accountType: AccountType.CARD };
      const { error } = await dispatch(endpoints.editUserPaymentCard.initiate({ ...card, cardName: '' }));
      expect(error).toBeUndefined();
    },
  },
  {
    sent: 'an empty text for each league without a team',
    forms: [['GET /customer/account/survey', 'replies', changeEntries((reply) => ({ ...reply, id: '' }))]],
    brands: ['ZAQ'],
    async check(visit) {
      const { dispatch, endpoints, sandbox } = await startApp(visit);
      const added = [{ questionId: 'football', id: 'football-1' }];
      await dispatch(endpoints.putMyTeamsSurvey.initiate({ added, removed: [] })).unwrap();
      const [{ body } = { body: [] }] = sandbox.requests('PUT /customer/account/survey');
      expect(body).toContainEqual({ questionId: 'football', answerId: 'football-1' });
      expect(body).toContainEqual({ questionId: 'basketball', answerId: 'basketball-0' });
    },
  },
]);
