import { inDollars } from '@corvane/format';
import { screen } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { BURGER, placeOrder } from '../../testing/checkout';
import { shownTotals } from '../../testing/openCheckout';
import { openScreen } from '../../testing/openScreen';
import { mainButton, modifiersOf } from '../../testing/productPage';
import type { App, Visit } from '../../testing/startApp';
import { withModifier } from '../../testing/withModifier';

type Form = Parameters<App['sandbox']['answers']['write']>[0];

type Row = {
  /** What the back end sends in place of nothing. */
  sent: string;
  /** As in the sandbox's list of other forms. */
  forms: Form[];
  /** What its customer sees or pays nevertheless. */
  check: (visit: Visit & { brand: Brand }) => Promise<void>;
};

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

/** Alex has saved the first one with bacon. */
const FAVORITES = {
  Mervos: ['Cheddar Hearth', 'Pitmaster Brisket'],
  ZAQ: ['Red Card Burger', 'Pickle Chips'],
  Nobix: ['Coastal Burger', 'Luau Burger'],
};

const BACON = { Mervos: 'with-bacon', ZAQ: 'with-bacon', Nobix: 'add-bacon' };

const emptied = (value: unknown) => (Array.isArray(value) ? [] : typeof value === 'number' ? 0 : '');

const ROWS: Row[] = [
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
];

describe.each(BRANDS)('%s: though the back end sends', (brand) => {
  test.each(ROWS)('$sent, its customer misses nothing', ({ forms, check }) =>
    check({ brand, signedIn: true, restaurant: true, before: ({ answers }) => answers.write(...forms) }),
  );
});
