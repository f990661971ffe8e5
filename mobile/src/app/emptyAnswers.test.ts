import { AccountType } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { BURGER, placeOrder, priceBag } from '../../testing/checkout';
import { openBag } from '../../testing/openBag';
import { openCheckout, shownTotals } from '../../testing/openCheckout';
import { openScreen } from '../../testing/openScreen';
import { AMEX, hostedForm } from '../../testing/payments';
import { mainButton, modifiersOf } from '../../testing/productPage';
import { type App, startApp, type Visit } from '../../testing/startApp';
import { withModifier } from '../../testing/withModifier';

type Form = Parameters<App['sandbox']['answers']['write']>[0];

type Row = {
  /** What the back end sends in place of nothing, or of a plain yes or no. */
  sent: string;
  /** As in the sandbox's list of other forms. */
  forms?: Form[];
  before?: (sandbox: App['sandbox']) => void;
  /** All of them unless given. */
  brands?: readonly Brand[];
  /** What its customer sees or pays nevertheless. Only what a page decides needs `openScreen` in place of `startApp`. */
  check: (visit: Visit & { brand: Brand }) => Promise<void>;
};

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;
const MENU = 'GET /menu/products';

const COMBO = {
  Mervos: { id: 'hearth-classic-meal-medium', price: 9.07 },
  ZAQ: { id: 'kickoff-bundle', price: 15.47 },
  Nobix: { id: 'cruiser-combo-medium', price: 8.97 },
};

/** A dish, and what to press on its page for a topping that shows under its own name. */
const TOPPING = {
  Mervos: { id: 'hearth-classic', presses: [/^Modify/, 'Bacon', /^(Save|Done|Apply)/], name: 'Bacon' },
  ZAQ: { id: 'rookie-burger', presses: ['Bacon'], name: 'Bacon' },
  Nobix: { id: 'chrome-burger', presses: ['Lettuce'], name: 'Lettuce' },
};

/** Alex has saved the first one with bacon. */
const FAVORITES = {
  Mervos: ['Cheddar Hearth', 'Pitmaster Brisket'],
  ZAQ: ['Red Card Burger', 'Pickle Chips'],
  Nobix: ['Coastal Burger', 'Luau Burger'],
};

const BACON = { Mervos: 'with-bacon', ZAQ: 'with-bacon', Nobix: 'add-bacon' };

const emptied = (value: unknown) => (Array.isArray(value) ? [] : typeof value === 'number' ? 0 : '');

type Fields = Record<string, unknown>;

/** Rewrites the entries of a list, but leaves a record of the same name as it is. */
const each =
  (write: (entry: Fields) => Fields) =>
  (value: unknown): unknown =>
    Array.isArray(value) ? value.map(write) : value;

const withEmpty = (empty: Fields) => each((entry) => ({ ...empty, ...entry }));

const listsBurger: Row['check'] = async (visit) => {
  const { read, select } = await startApp(visit);
  expect(read(select.menu.categoriesProducts)).toContainEqual(expect.objectContaining({ id: BURGER[visit.brand] }));
};

const PAGES = {
  Mervos: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'DEALS_LIST'],
  ZAQ: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'HOME', 'USER_REWARDS', 'REWARDS_ACTIVITY', 'MY_TEAMS'],
  Nobix: ['USER_FAVORITES', 'ORDERS_SUMMARY', 'USER_REWARDS'],
} as const;

const NEW_NUMBER = '3125550100';

async function askForCode(visit: Visit) {
  const app = await openScreen('PROFILE', undefined, visit);
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.press('Save');
  return app;
}

/** Tells whether the app says that the card was added. */
async function addCard(visit: Visit) {
  const app = await openScreen('PAYMENT_METHODS', undefined, { ...visit, signedIn: 'sam@example.com' });
  await app.press('addNewCreditCardButton');
  for (const { props } of screen.queryAllByPlaceholderText(/Cardholder/)) await app.fill(props.placeholder, 'Lee');
  await hostedForm(app).submit(AMEX);
  return phone.toasts.some(({ text1 }) => /added/.test(String(text1)));
}

const ROWS: Row[] = [
  {
    sent: 'an empty list of products with each product of a combo',
    forms: [[MENU, 'products', withEmpty({ products: [] })]],
    async check(visit) {
      const app = await startApp(visit);
      const { id, price } = COMBO[visit.brand];
      app.add(id);
      expect(await priceBag(app)).toMatchObject({ data: { subTotal: price, items: [{ childItems: [{}, {}, {}] }] } });
    },
  },
  ...['', '0001-01-01T00:00:00'].map(
    (redemptionDate): Row => ({
      sent: `"${redemptionDate}" as the time when an offer was used`,
      forms: [['GET /customer/account/rewards', 'offers', withEmpty({ redemptionDate })]],
      async check(visit) {
        const { read, select } = await startApp(visit);
        expect(read(select.user.currentRewards)).toContainEqual(expect.objectContaining({ id: 'set-price' }));
      },
    }),
  ),
  {
    sent: '0 as the most of a topping',
    forms: [[MENU, 'modifierItems', each((item) => (item.minQuantity ? item : { ...item, maxQuantity: 0 }))]],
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
    forms: [['POST /bag/tally', 'items', withEmpty({ priceType: '' })]],
    brands: ['Mervos', 'ZAQ'],
    async check(visit) {
      await openCheckout({ ...visit, arrange: ({ add }) => add(COMBO[visit.brand].id) });
      expect(screen.queryAllByLabelText(/\bwas\b/).length).toBe(0);
    },
  },
  {
    sent: 'its switches as texts',
    forms: [
      [
        'GET /appVersion',
        'config',
        (config) => ({ ...Object(config), disableTips: 'false', disablePromocodeMessage: 'false' }),
      ],
      ['GET /appVersion', 'isGo', String],
    ],
    brands: ['ZAQ'],
    async check(visit) {
      const { read, select } = await startApp(visit);
      expect(read(select.user.isTippingEnabled)).toBe(true);
      expect(read(select.applicationConfig.disablePromocodeMessage)).toBe(false);
      expect(read(select.order.pickUpInstructionsBasedOnGoLocationFlag)).not.toEqual([]);
    },
  },
  {
    sent: 'numbers as the colors of a badge',
    forms: [[MENU, 'badges', each((badge) => ({ ...badge, textColor: 0, backgroundColor: 123456 }))]],
    async check(visit) {
      const { read, select } = await startApp(visit);
      const colors = { textColor: '#000000', backgroundColor: '#123456' };
      expect(read(select.menu.badges('PRODUCTS'))).toContainEqual(expect.objectContaining(colors));
    },
  },
  {
    sent: 'a number as the name of a favorite',
    forms: [['GET /customer/account/preferences/favorite', 'customerFavLabel', () => 7]],
    brands: ['Mervos'],
    async check(visit) {
      await openBag(visit);
      expect(screen.getByText('Cheddar Hearth')).toBeOnTheScreen();
    },
  },
  {
    sent: 'an empty list of action codes with each ingredient',
    forms: [[MENU, 'modifierItems', withEmpty({ actionCodes: [] })]],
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
    sent: 'a plain text as the calorie statement',
    forms: [['GET /contentful', 'caloriesLegal', () => '2,000 calories a day']],
    brands: ['Mervos'],
    async check(visit) {
      await openScreen('HOME', undefined, visit);
      expect(screen.getByText('2,000 calories a day')).toBeOnTheScreen();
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
    ({ sent, write }): Row => ({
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
  ...[404, 204].map(
    (status): Row => ({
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
  {
    sent: 'plain words after a saved name',
    before({ faults }) {
      const garbled = { body: 'Updated successfully' };
      for (const route of ['PUT /customerInfo', 'POST /customer']) faults.add(route, { garbled, times: 99 });
    },
    async check(visit) {
      const app = await openScreen('PROFILE', undefined, visit);
      await app.fill('Enter First Name', 'Kim');
      await app.press('Save');
      expect(app.sandbox.requests('PUT /customerInfo')).toMatchObject([{ body: { firstName: 'Kim' } }]);
      expect(phone.toasts.at(-1)).toMatchObject({ type: 'success' });
    },
  },
  {
    sent: 'plain words after it has sent a code, and after the right one',
    before: ({ faults }) => faults.add('POST /notification', { garbled: { body: 'OK' }, times: 99 }),
    async check(visit) {
      const app = await askForCode(visit);
      await app.fill('Enter the 6-digit code', app.sandbox.oneTimeCodes.sentTo(NEW_NUMBER) ?? '');
      await app.press('Verify');
      expect(app.sandbox.requests('PUT /customerInfo')).toMatchObject([
        { body: { phones: [{ number: '(312) 555-0100' }] } },
      ]);
    },
  },
  ...[{ valid: false }, { verified: false }].map(
    (body): Row => ({
      sent: `200 with ${JSON.stringify(body)} for a wrong code`,
      before: ({ faults }) => faults.add('POST /notification/mfa-verify', { status: 200, body }),
      async check(visit) {
        const app = await askForCode(visit);
        await app.fill('Enter the 6-digit code', '000000');
        await app.press('Verify');
        expect(screen.getByText(/that code didn’t work/)).toBeOnTheScreen();
        expect(app.sandbox.requests('PUT /customerInfo')).toEqual([]);
      },
    }),
  ),
  ...[{ success: false }, { errors: [{ message: 'Declined' }] }].map(
    (body): Row => ({
      sent: `200 with ${JSON.stringify(body)} for a refused card`,
      before: ({ faults }) => faults.add('POST /wallet/cards', { status: 200, body }),
      check: async (visit) => expect(await addCard(visit)).toBe(false),
    }),
  ),
  {
    sent: '{"success":false} for a card that is in the wallet all the same',
    before: ({ faults }) => faults.add('POST /wallet/cards', { garbled: { body: '{"success":false}' } }),
    check: async (visit) => expect(await addCard(visit)).toBe(true),
  },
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
    forms: [['GET /customer/account/survey', 'replies', each((reply) => ({ ...reply, id: '' }))]],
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
  {
    sent: 'the channels of the profile as texts',
    before: ({ answers }) => answers.setOther(true),
    async check(visit) {
      const { read, select, sandbox, dispatch, endpoints } = await startApp(visit);
      expect(read(select.user.wantsEmails)).toBe(true);
      for (const payload of [{ firstName: 'Kim' }, { marketing: { SMS: true } }, { marketing: { EMAIL: false } }]) {
        await dispatch(endpoints.updateUserInfo.initiate({ payload })).unwrap();
      }
      const sent = [['EMAIL'], ['EMAIL', 'SMS'], ['SMS']];
      expect(sandbox.requests('PUT /customerInfo')).toMatchObject(
        sent.map((marketing) => ({ body: { preferences: { marketing } } })),
      );
    },
  },
  {
    sent: 'the channels of the profile in a form that nobody knows',
    before({ profiles }) {
      const preferences = { marketing: { email: 'Y' } as never };
      for (const brand of ['MERVOS', 'ZAQ', 'NOBIX'] as const)
        profiles.change(brand, 'alex@example.com', { preferences });
    },
    async check(visit) {
      const { sandbox, dispatch, endpoints } = await startApp(visit);
      await dispatch(endpoints.updateUserInfo.initiate({ payload: { firstName: 'Kim' } }));
      expect(sandbox.requests('PUT /customerInfo')).toMatchObject([
        { body: { firstName: 'Kim', preferences: { marketing: { email: 'Y' } } } },
      ]);
    },
  },
];

describe.each(BRANDS)('%s: though the back end sends', (brand) => {
  const rows = ROWS.filter(({ brands = BRANDS }) => brands.includes(brand));
  test.each(rows)('$sent, its customer misses nothing', ({ forms = [], before, check }) =>
    check({
      brand,
      signedIn: true,
      restaurant: true,
      before(sandbox) {
        sandbox.answers.write(...forms);
        before?.(sandbox);
      },
    }),
  );
});
