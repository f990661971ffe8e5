import type { Brand } from '../../../testing/setBuild';
import { type App, startApp, type Visit } from '../../testing/startApp';

type Row = {
  /** What the back end sends in place of nothing, or of a plain yes or no. */
  sent: string;
  before: (sandbox: App['sandbox']) => void;
  /** All of them unless given. */
  brands?: readonly Brand[];
  /** What its customer sees nevertheless. Only what a page decides needs `openScreen` in place of `startApp`. */
  check: (visit: Visit & { brand: Brand }) => Promise<void>;
};

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

const ROWS: Row[] = [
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
  test.each(rows)('$sent, its customer misses nothing', ({ before, check }) =>
    check({ brand, signedIn: true, restaurant: true, before }),
  );
});
