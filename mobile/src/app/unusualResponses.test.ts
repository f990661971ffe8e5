/*
 * Starts the app against a sandbox whose answers have an odd form, and checks that the app still
 * shows and sends the right things. Each case changes answers through `forms` or prepares the
 * sandbox in `before`. Its `check` then starts the app with the given `visit` and looks at the
 * screen, the store, the toasts or the requests that the sandbox received. The two helpers at the
 * top hold the steps that several cases share, up to the answer under test.
 */
import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import { openBag } from '../../testing/openBag';
import { openScreen } from '../../testing/openScreen';
import { AMEX, hostedForm } from '../../testing/payments';
import { type AppOptions, startApp } from '../../testing/startApp';
import { changeEntries, testUnusualResponses, type UnusualResponseCase } from '../../testing/unusualResponses';

/**
 * Typed as plain digits. The profile request is expected to carry it as "(312) 555-0100".
 */
const NEW_NUMBER = '3125550100';

/**
 * Saving a new number makes the app ask for a code, and callers go on from there. A fault for the
 * sending of the code has to be set in `before`, because "Save" already triggers it.
 */
async function askForCode(visit: AppOptions) {
  const app = await openScreen('PROFILE', undefined, visit);
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.press('Save');
  return app;
}

/** Resolves with true if the app says that the card was added. */
async function addCard(visit: AppOptions) {
  // `signedIn` comes after the spread, so it replaces any account that `visit` names.
  const app = await openScreen('PAYMENT_METHODS', undefined, { ...visit, signedIn: 'sam@example.com' });
  await app.press('addNewCreditCardButton');
  // Without such a field, `queryAllByPlaceholderText` returns an empty list, and the loop types
  // nothing instead of failing.
  for (const { props } of screen.queryAllByPlaceholderText(/Cardholder/)) await app.fill(props.placeholder, 'Lee');
  await hostedForm(app).submit(AMEX);
  return phone.toasts.some(({ text1 }) => /added/.test(String(text1)));
}

testUnusualResponses([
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
      // The text 'false' is truthy in JavaScript, so a bare truth test of `disableTips` would
      // switch tipping off.
      expect(read(select.user.isTippingEnabled)).toBe(true);
      expect(read(select.applicationConfig.disablePromocodeMessage)).toBe(false);
      expect(read(select.order.pickUpInstructionsBasedOnGoLocationFlag)).not.toEqual([]);
    },
  },
  {
    sent: 'numbers as the colors of a badge',
    forms: [
      ['GET /menu/products', 'badges', changeEntries((badge) => ({ ...badge, textColor: 0, backgroundColor: 123456 }))],
    ],
    async check(visit) {
      const { read, select } = await startApp(visit);
      // A number has to be read by its decimal digits and padded to six: 0 becomes "#000000" and
      // 123456 becomes "#123456", not its hexadecimal value 1E240. As 0 is falsy, it could also be
      // mistaken for a missing color.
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
      // The label 7 itself isn't looked for. What counts is that the bag still renders.
      expect(screen.getByText('Cheddar Hearth')).toBeOnTheScreen();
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
    sent: 'numbers as the kind, the card and the card network of past orders',
    forms: [['GET /order/history', 'fulfillmentType maskedCardNumber cardIssuer deliveryTrackingURL', () => 4242]],
    async check(visit) {
      const app = await openScreen('ORDERS_SUMMARY', undefined, visit);
      const [order] = app.read(app.select.order.list);
      await app.open('ORDER_DETAILS', { orderId: order?.orderId ?? '' });
      // Several fields hold the same number, so more than one match is fine, where `getByText`
      // would throw. The pattern only fixes the end of the text, so a label or mask may come
      // before the digits.
      expect(screen.getAllByText(/4242$/).length).toBeGreaterThan(0);
    },
  },
  {
    sent: 'plain words after a saved name',
    before({ faults }) {
      const garbled = { body: 'Updated successfully' };
      // Both routes are garbled, so the case doesn't depend on which one a save uses. The high
      // `times` keeps a repeated request from getting a regular answer.
      for (const route of ['PUT /customerInfo', 'POST /customer']) faults.add(route, { garbled, times: 99 });
    },
    async check(visit) {
      const app = await openScreen('PROFILE', undefined, visit);
      await app.fill('Enter First Name', 'Kim');
      await app.press('Save');
      // `toMatchObject` also compares the length of an array, so the test fails if the unreadable
      // answer makes the app send the name twice.
      expect(app.sandbox.requests('PUT /customerInfo')).toMatchObject([{ body: { firstName: 'Kim' } }]);
      expect(phone.toasts.at(-1)).toMatchObject({ type: 'success' });
    },
  },
  {
    sent: 'plain words after it has sent a code, and after the right one',
    before: ({ faults }) => faults.add('POST /notification', { garbled: { body: 'OK' }, times: 99 }),
    async check(visit) {
      const app = await askForCode(visit);
      // Only the answer is garbled. The code was still sent, so the sandbox knows it.
      await app.fill('Enter the 6-digit code', app.sandbox.oneTimeCodes.sentTo(NEW_NUMBER) ?? '');
      await app.press('Verify');
      expect(app.sandbox.requests('PUT /customerInfo')).toMatchObject([
        { body: { phones: [{ number: '(312) 555-0100' }] } },
      ]);
    },
  },
  ...[{ valid: false }, { verified: false }].map(
    (body): UnusualResponseCase => ({
      sent: `200 with ${JSON.stringify(body)} for a wrong code`,
      // The status says success and only the body says that the code was refused. An app that
      // trusted the status would save the number, which the last expectation rules out.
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
    (body): UnusualResponseCase => ({
      sent: `200 with ${JSON.stringify(body)} for a refused card`,
      // One body refuses with a flag, the other only with a list of errors, so checking `success`
      // alone isn't enough.
      before: ({ faults }) => faults.add('POST /wallet/cards', { status: 200, body }),
      check: async (visit) => expect(await addCard(visit)).toBe(false),
    }),
  ),
  {
    sent: '{"success":false} for a card that is in the wallet all the same',
    // Here the card is stored and only the answer is replaced. The body is the same as for a
    // refused card but the result must be the opposite, so the answer alone can't decide it.
    before: ({ faults }) => faults.add('POST /wallet/cards', { garbled: { body: '{"success":false}' } }),
    check: async (visit) => expect(await addCard(visit)).toBe(true),
  },
  {
    sent: 'the channels of the profile as texts',
    before: ({ answers }) => answers.setOther(true),
    async check(visit) {
      const { read, select, sandbox, dispatch, endpoints } = await startApp(visit);
      expect(read(select.user.wantsEmails)).toBe(true);
      // The order matters, because each update builds on the channels that the one before has
      // left. `unwrap` makes a failed update throw, so the case stops there.
      for (const payload of [{ firstName: 'Kim' }, { marketing: { SMS: true } }, { marketing: { EMAIL: false } }]) {
        await dispatch(endpoints.updateUserInfo.initiate({ payload })).unwrap();
      }
      // The profile starts with EMAIL. Changing the name keeps it, turning SMS on adds to it, and
      // turning EMAIL off leaves SMS. Each request carries the full list, not just the change.
      const sent = [['EMAIL'], ['EMAIL', 'SMS'], ['SMS']];
      expect(sandbox.requests('PUT /customerInfo')).toMatchObject(
        sent.map((marketing) => ({ body: { preferences: { marketing } } })),
      );
    },
  },
  {
    sent: 'the channels of the profile in a form that nobody knows',
    before({ profiles }) {
      // `as never` gets the unknown form past the type check.
      const preferences = { marketing: { email: 'Y' } as never };
      for (const brand of ['MERVOS', 'ZAQ', 'NOBIX'] as const)
        profiles.change(brand, 'alex@example.com', { preferences });
    },
    async check(visit) {
      const { sandbox, dispatch, endpoints } = await startApp(visit);
      await dispatch(endpoints.updateUserInfo.initiate({ payload: { firstName: 'Kim' } }));
      // The app can't interpret these preferences, so it has to send them back as they came.
      // Otherwise, saving a name would wipe or change them.
      expect(sandbox.requests('PUT /customerInfo')).toMatchObject([
        { body: { firstName: 'Kim', preferences: { marketing: { email: 'Y' } } } },
      ]);
    },
  },
]);
