import { phone } from '@corvane/platform/testing';
import type { Brand } from '../../../../../testing/setBuild';
import { ORDER_SUBMIT_ROUTE } from '../../../../testing/checkout';
import { killApp } from '../../../../testing/killApp';
import { agreeToWalletSheet, hostedForm, openCheckoutToPay } from '../../../../testing/payments';

type Checkout = Awaited<ReturnType<typeof openCheckoutToPay>>;

const RELOAD = ['payWithGiftCard', 'giftCard - 0', 'Reload Gift Card', 'Pay with Google Pay'];
const WALLET = ['Pay with Google Pay'];
const SAVED_CARD = ['payWithSavedCardButton'];
const sendSecurityCode = (app: Checkout) => hostedForm(app).submit();

/** Locks the phone right after the press. On Android, timers stop then, and with them the delayed save. */
const lockedPhone = (pay: (app: Checkout) => unknown) => (app: Checkout) => {
  phone.lock();
  return pay(app);
};

/** A rejected request can sign the customer out while the wallet's sheet is open. */
const signedOutMeanwhile = (pay: (app: Checkout) => unknown) => (app: Checkout) => {
  app.dispatch(app.core.clearAllOrders());
  return pay(app);
};

/** Starts a payment, and kills the app while the payment's call has no response. */
async function endWhilePaying(brand: Brand, presses: string[], pay: (app: Checkout) => unknown, call?: string) {
  const app = await openCheckoutToPay({
    brand,
    before: ({ giftCards }) =>
      brand === 'Nobix' && giftCards.change('NOBIX', '6006490000000005', { owner: 'alex@example.com' }),
  });
  for (const control of presses) await app.press(control);
  if (call) {
    app.sandbox.faults.add(call, { isHeld: true });
    void pay(app);
    await app.until(() => app.sandbox.faults.heldCount());
  }
  if (phone.appState === 'active') phone.setAppState('background');
  phone.alerts = [];
  await killApp(app);
  return app;
}

async function alertsOfTwoStarts(app: Checkout) {
  const next = await app.restart();
  await next.save();
  await next.restart();
  return phone.alerts.map(({ title, message }) => `${title}: ${message}`);
}

test.each([
  ['Mervos', 'the sheet of Google Pay', WALLET, agreeToWalletSheet, undefined, /not charged/],
  ['Mervos', 'the payment', WALLET, agreeToWalletSheet, 'POST /payment/apple-google-pay/init', /not charged/],
  [
    'ZAQ',
    'the order’s time',
    SAVED_CARD,
    lockedPhone(sendSecurityCode),
    'GET /order/next-available-timeslot',
    /not charged/,
  ],
  ['Nobix', 'the sheet of Google Pay', WALLET, agreeToWalletSheet, undefined, /not charged/],
  [
    'Nobix',
    'a gift card’s reload',
    RELOAD,
    lockedPhone(agreeToWalletSheet),
    'POST /gift-card/reload',
    /reload may have gone/,
  ],
  [
    'Nobix',
    'the reload of a customer who has been signed out',
    RELOAD,
    signedOutMeanwhile(agreeToWalletSheet),
    'POST /gift-card/reload',
    /reload may have gone/,
  ],
] as const)(
  '%s: if the app is killed during %s, the next start tells once that nothing was ordered',
  async (brand, _, presses, pay, call, reason) => {
    const app = await endWhilePaying(brand, [...presses], pay, call);
    const said = await alertsOfTwoStarts(app);
    expect(said).toEqual([expect.stringMatching(/^Your order was not placed: /)]);
    expect(said[0]).toMatch(reason);
    expect(app.sandbox.orders.placed()).toEqual([]);
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s doesn’t say so if the order was sent', async (brand) => {
  const app = await endWhilePaying(brand, WALLET, lockedPhone(agreeToWalletSheet), ORDER_SUBMIT_ROUTE);
  expect(await alertsOfTwoStarts(app)).toEqual([]);
});
