import type { Brand } from '../../../testing/setBuild';
import { BURGER, priceBag } from '../../testing/checkout';
import { type App, startApp, type Visit } from '../../testing/startApp';

type Form = Parameters<App['sandbox']['answers']['write']>[0];

/** A way to write "nothing", and what its customer sees or pays nevertheless. */
type Row = {
  sent: string;
  forms: Form[];
  /** All brands unless given. */
  brands?: readonly Brand[];
  /** Gets what the customer's visit starts with: for `startApp`, or for `openScreen` where a screen is needed. */
  check: (visit: Visit & { brand: Brand }) => Promise<void>;
};

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;
const COMBO = { Mervos: 'hearth-classic-meal-medium', ZAQ: 'kickoff-bundle', Nobix: 'cruiser-combo-medium' };

/** Adds members to the entries of a list that lack them. */
const withEach =
  (members: object) =>
  (list: unknown): unknown =>
    Array.isArray(list) ? list.map((entry) => ({ ...members, ...entry })) : list;

const ROWS: Row[] = [
  {
    sent: 'an empty list of products for a plain choice of a combo',
    forms: [['GET /menu/products', 'products', withEach({ products: [] })]],
    async check(visit) {
      const app = await startApp(visit);
      app.add(COMBO[visit.brand]);
      expect(app.read(app.select.bag.items)[0]?.childItems).not.toHaveLength(0);
      expect((await priceBag(app)).data?.total).toBe(1);
    },
  },
  ...['', '0001-01-01T00:00:00'].map((redemptionDate) => ({
    sent: `"${redemptionDate}" as the time at which an offer was used`,
    forms: [['GET /customer/account/rewards', 'offers', withEach({ redemptionDate })]] satisfies Form[],
    async check(visit: Visit) {
      const { read, select } = await startApp(visit);
      expect(read(select.user.currentRewards)).not.toHaveLength(0);
    },
  })),
  {
    sent: '0 as the largest total of an order',
    forms: [['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })]],
    async check(visit) {
      const app = await startApp(visit);
      app.add(BURGER[visit.brand]);
      expect(app.read(app.select.user.maxOrderTotalAmount)).toBeUndefined();
    },
  },
];

describe.each(BRANDS)('%s: though the back end sends', (brand) => {
  const rows = ROWS.filter(({ brands = BRANDS }) => brands.includes(brand));
  test.each(rows)('$sent, its customer misses nothing', async ({ forms, check }) => {
    await check({
      brand,
      signedIn: true,
      restaurant: true,
      before: ({ answers }) => answers.write(...forms),
    });
  });
});
