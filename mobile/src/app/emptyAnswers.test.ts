import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { openScreen } from '../../testing/openScreen';
import { AMEX, hostedForm } from '../../testing/payments';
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
