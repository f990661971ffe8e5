import { phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { TALLY } from '../../../../testing/openCheckout';
import { agreeToWalletSheet, hostedForm, openCheckout } from '../../../../testing/payments';

const FIVE_DOLLARS = '6006490000000005';

const sendSecurityCode = (app: Awaited<ReturnType<typeof openCheckout>>) => hostedForm(app).submit();

test.each([
  ['Mervos', 'a saved card', [/^Pay with Everyday/], sendSecurityCode],
  ['ZAQ', 'a saved card', ['payWithSavedCardButton'], sendSecurityCode],
  ['ZAQ', 'Google Pay', ['Pay with Google Pay'], agreeToWalletSheet],
  ['Nobix', 'Google Pay', ['Pay with Google Pay'], agreeToWalletSheet],
  [
    'Nobix',
    'a gift card that is reloaded first',
    ['payWithGiftCard', 'giftCard - 0', 'Reload Gift Card', 'Pay with Google Pay'],
    agreeToWalletSheet,
  ],
] as const)('%s: %s pays also when the phone is locked right after the press', async (brand, _, presses, pay) => {
  const app = await openCheckout({
    brand,
    before({ flags, giftCards }) {
      flags.setRemoteConfig({ showVisaAnimation: false });
      if (brand === 'Nobix') giftCards.change('NOBIX', FIVE_DOLLARS, { owner: 'alex@example.com' });
    },
  });
  for (const control of presses) await app.press(control);

  await act(async () => phone.setAppState('background'));
  await pay(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);

  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
});

test('a payment that a server fails at first is tried again while the phone is locked', async () => {
  const app = await openCheckout({ brand: 'ZAQ' });
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { status: 500 });
  await app.press('Pay with Google Pay');
  await act(async () => phone.setAppState('background'));
  await agreeToWalletSheet(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test.each([
  ['goes on', {}],
  ['is broken off', { breakOff: 'after' }],
] as const)('a card that waits for its price pays when the phone is locked and the call %s', async (_, fault) => {
  const app = await openCheckout({ brand: 'ZAQ' });
  await app.press('payWithSavedCardButton');
  const form = hostedForm(app);
  app.setNow('2026-06-10T12:15:01-05:00');
  app.sandbox.faults.add(TALLY, { isHeld: true, ...fault });
  const paying = form.submit();
  await app.until(() => app.sandbox.faults.heldCount());
  phone.setAppState('background');
  phone.setAppState('active');
  app.sandbox.faults.release();
  await paying;
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('a payment that fails while the phone is locked says so when the customer is back', async () => {
  const app = await openCheckout({});
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { status: 400 });
  await app.press('Pay with Google Pay');
  phone.toasts = [];

  await act(async () => phone.setAppState('background'));
  await agreeToWalletSheet(app);
  expect(phone.toasts).toEqual([]);

  await act(async () => phone.setAppState('active'));
  expect(phone.toasts).toMatchObject([{ type: 'error' }]);
});
