import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { ORDER_STATUS_ROUTE, ORDER_SUBMIT_ROUTE, STATUS_POLLING_TIMEOUT_MS } from '../../../../../testing/checkout';
import { holdTimers } from '../../../../../testing/clock';
import { agreeToWalletSheet, openCheckoutToPay } from '../../../../../testing/payments';
import { eventually } from '../../../../../testing/showApp';
import type { App } from '../../../../../testing/startApp';

const PROMISE = /it will not be placed or charged twice/;
const WARNING = /Before you pay again, please check your email for an order confirmation/;

afterEach(() => jest.restoreAllMocks());

type Fault = Parameters<App['sandbox']['faults']['add']>[1];

/** Pays for an order that is placed, but gets no response. `fault` is what happens when the app asks for its status. */
async function payWithoutAnswer(brand: App['brand'], fault: Fault, visit?: Parameters<typeof openCheckoutToPay>[0]) {
  const app = await openCheckoutToPay({ brand, ...visit });
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'after' });
  app.sandbox.faults.add(ORDER_STATUS_ROUTE, { ...fault, times: 99 });
  const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
  await app.press('Pay with Google Pay');
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).not.toEqual([]));
  return { app, stopAsking };
}

test.each([
  { brand: 'Mervos', question: 'gets no answer', fault: { breakOff: 'before' }, isOpen: true, notice: PROMISE },
  { brand: 'Mervos', question: 'gets no answer', fault: { breakOff: 'before' }, isOpen: false, notice: PROMISE },
  { brand: 'Mervos', question: 'ends the session', fault: { status: 401 }, isOpen: true, notice: WARNING },
  { brand: 'ZAQ', question: 'ends the session', fault: { status: 401 }, isOpen: false, notice: WARNING },
  { brand: 'Nobix', question: 'ends the session', fault: { status: 401 }, isOpen: true, notice: WARNING },
] as const)(
  '$brand: an order without a response, whose status request $question (checkout is still open: $isOpen)',
  async ({ brand, fault, isOpen, notice }) => {
    const { app, stopAsking } = await payWithoutAnswer(brand, fault);
    if ('status' in fault) await eventually(() => expect(app.getState().order.pending).toBeUndefined());
    if (!isOpen) await app.user.press(screen.getByTestId('checkoutCloseButton'));

    await act(async () => stopAsking());
    await app.idle();
    if (isOpen) expect(screen.getByText(notice)).toBeVisible();
    else expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(notice) });
  },
);

test.each([
  { place: 'the bag', page: undefined, end: 'ORDER_DETAILS' },
  { place: 'a page over the bag', page: 'ACCOUNT_STACK', end: 'ACCOUNT' },
])('a customer at $place is at $end once their order is found', async ({ page, end }) => {
  const { app, stopAsking } = await payWithoutAnswer('Mervos', { breakOff: 'before' });
  await app.user.press(screen.getByTestId('checkoutCloseButton'));
  await act(async () => stopAsking());
  await app.idle();
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  if (page) await app.navigate(page);

  app.sandbox.faults.clear();
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.lines()).toEqual([]);
  expect(app.currentRoute()?.name).toBe(end);
});

test('a total that rises while the outcome is unknown does not say that nothing was placed', async () => {
  const lateInHappyHour = { now: '2026-06-10T16:40:00-05:00', arrange: ({ add }: App) => add('mini-pork') };
  const { app, stopAsking } = await payWithoutAnswer('Mervos', { breakOff: 'before' }, lateInHappyHour);
  await act(async () => stopAsking());
  await app.idle();
  await app.goBack();

  app.setNow('2026-06-10T17:01:00-05:00');
  await act(
    async () => void app.dispatch(app.slices.bag.actions.checkoutInputChange({ name: 'instructions', value: '' })),
  );
  await app.idle();
  expect(screen.getByText(/do not know yet whether your order was placed.+ it comes to \$/)).toBeVisible();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a customer who pays without a connection reads that nothing was placed or charged',
  async (brand) => {
    const app = await openCheckoutToPay({ brand });
    phone.isOnline = false;
    await app.press('Pay with Google Pay');
    await agreeToWalletSheet(app);
    const notice = /could not connect.+ your order was not placed, and you were not charged/;
    if (brand === 'Nobix') expect(screen.getByText(notice)).toBeVisible();
    else expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(notice) });
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toEqual([]);
  },
);
