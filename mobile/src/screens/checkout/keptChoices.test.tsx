import { EPickUpOptions, ETipType } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER, typeGuestDetails } from '../../../testing/checkout';
import { killApp } from '../../../testing/killApp';
import { openCheckout, TALLY } from '../../../testing/openCheckout';
import { agreeToWalletSheet } from '../../../testing/payments';
import { showApp } from '../../../testing/showApp';

type Checkout = Awaited<ReturnType<typeof openCheckout>>;

const TWO = '2026-06-10T14:00:00-05:00';
const NEXT_RESTAURANT = { Mervos: '1002', ZAQ: '2002', Nobix: '3002' };
const NOTE = /instructions \(optional\)/i;

/** Returns what a press on the main button would order, and how it would be paid. */
function approved({ getState, read, select }: Checkout) {
  const { createApprovedOrder } = jest.requireActual<typeof import('../../store/listeners/order/createApprovedOrder')>(
    '../../store/listeners/order/createApprovedOrder',
  );
  const { savedCardForPayment: cardToPay } = jest.requireActual<typeof import('./payments/paySection/payButtonRules')>(
    './payments/paySection/payButtonRules',
  );
  const { orderData } = createApprovedOrder(getState());
  return {
    option: orderData.fulfillmentSubType,
    steps: orderData.instructions,
    time: orderData.isAsap || orderData.requestedDateTime,
    tip: orderData.driverTip ?? orderData.serverTip,
    payment: read(select.user.isPayInStoreEnabled) ? 'in store' : cardToPay(getState())?.nickname,
  };
}

async function chooseTime(app: Checkout, time: string) {
  await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(time)));
  await app.idle();
}

/** Chooses another time, whose pricing call fails, and then the former time again. */
async function failToPrice(app: Checkout, fault: { status: number; body?: object }) {
  app.sandbox.faults.add(TALLY, { ...fault, times: 9 });
  await chooseTime(app, '2026-06-10T15:00:00-05:00');
  app.sandbox.faults.clear();
  await chooseTime(app, TWO);
}

const INTERRUPTIONS: Record<string, (app: Checkout) => Promise<unknown>> = {
  async 'a look at the bag'(app) {
    await app.press('checkoutCloseButton');
    expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
    await app.press('Checkout Now');
  },
  async 'another restaurant, or another flat'(app) {
    const { deliveryAddress } = app.getState().userData;
    const next = { ...deliveryAddress, addressLine2: 'Apt 4' } as Parameters<typeof app.core.setDeliveryAddress>[0];
    if (!app.read(app.select.user.isDelivery)) await act(() => app.pickRestaurant(NEXT_RESTAURANT[app.brand]));
    else await act(async () => void app.dispatch(app.core.changeOrderPlace({ deliveryAddress: next })));
    await app.idle();
  },
  'a refused time': (app) => failToPrice(app, { status: 400, body: { code: 'INVALID_PICKUP_TIME' } }),
  'a price that never came': (app) => failToPrice(app, { status: 500 }),
};

test.each([
  { brand: 'Mervos', press: ['Drive-Thru'], chosen: { option: 'DRIVE_THROUGH' } },
  { brand: 'ZAQ', press: ['More Options', 'Pay In Store'], chosen: { payment: 'in store' } },
  { brand: 'ZAQ', isDelivery: true, signedIn: false, note: 'Gate 12', chosen: { steps: ['Gate 12'] } },
  {
    brand: 'Nobix',
    press: ['Drive-Thru', 'Change Payment Option', 'Work **** 4444'],
    chosen: { option: 'DRIVE_THROUGH', payment: 'Work' },
  },
  {
    brand: 'Nobix',
    isDelivery: true,
    press: ['Hand it to Me'],
    note: 'Gate 12',
    chosen: { steps: ['Hand it to Me:||:Gate 12'] },
  },
] as const)('$brand: $chosen stays until the order is placed, and then goes', async (row) => {
  const { brand, isDelivery = false, signedIn = true, press = [], note, chosen }: ChoiceRow = row;
  const app = await openCheckout({ brand, isDelivery, signedIn });
  const unchosen = approved(app);
  await chooseTime(app, TWO);
  const tip = { id: 'own', amount: 2, type: ETipType.fixed };
  await act(async () => void app.dispatch(app.slices.checkout.actions.setSelectedTip(tip)));
  for (const control of press) await app.press(control);
  if (note) await app.fill(NOTE, note);
  const order = approved(app);
  expect(order).toMatchObject({ ...chosen, time: '2026-06-10T19:00:00Z' });

  for (const [name, interrupt] of Object.entries(INTERRUPTIONS)) {
    await interrupt(app);
    expect([name, approved(app)]).toEqual([name, order]);
  }

  const { store, deliveryAddress } = app.getState().userData;
  const place = { store, ...(isDelivery && { deliveryAddress }) } as Parameters<typeof app.core.changeOrderPlace>[0];
  if (!signedIn) act(() => typeGuestDetails(app));
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
  await act(async () => void app.dispatch(app.core.changeOrderPlace(place)));
  await app.idle();
  app.add(BURGER[brand]);
  await app.open('CHECKOUT', { showAsapTime: true });
  expect(approved(app)).toEqual(unchosen);
});

type ChoiceRow = {
  brand: Checkout['brand'];
  isDelivery?: boolean;
  signedIn?: boolean;
  press?: readonly string[];
  note?: string;
  chosen: object;
};

test.each([
  { brand: 'Mervos', others: ['PICKUP'], instead: 'PICKUP' },
  { brand: 'Nobix', others: ['PICKUP', 'STALL', 'PATIO'], instead: undefined },
  { brand: 'Nobix', others: [], instead: undefined },
] as const)(
  '$brand says that the next restaurant has no drive-thru, but $others',
  async ({ brand, others, instead }) => {
    const next = NEXT_RESTAURANT[brand];
    const app = await openCheckout({
      brand,
      before({ catalog }) {
        const { features, services = [] } = catalog.storeOf(brand === 'Mervos' ? 'MERVOS' : 'NOBIX', next);
        catalog.changeStore(next, {
          features: { ...features, hasDriveThrough: false },
          services: services.filter(
            ({ serviceType: type }) => !(type in EPickUpOptions) || others.some((id) => id === type),
          ),
        });
      },
    });
    const notice = /^Drive-Thru isn’t available at this restaurant/;
    await app.press('Drive-Thru');
    expect(screen.queryByText(notice)).toBeNull();

    await act(() => app.pickRestaurant(next));
    await app.idle();
    expect(screen.getByText(notice)).toBeOnTheScreen();
    expect(approved(app).option).toBe(instead);

    await act(() => app.pickRestaurant());
    await app.idle();
    expect(screen.queryByText(notice)).toBeNull();
    expect(approved(app).option).toBe('DRIVE_THROUGH');
  },
);

test('a Nobix customer reads that the card they chose has left their wallet, before another one is charged', async () => {
  const app = await openCheckout({ brand: 'Nobix' });
  await app.press('Drive-Thru');
  await app.press('Change Payment Option');
  await app.press('Work **** 4444');
  app.sandbox.wallets.change('NOBIX', 'alex@example.com', 'card-work', null);
  await INTERRUPTIONS['a look at the bag']?.(app);
  expect(screen.getByText(/no longer in your wallet/)).toBeOnTheScreen();
  expect(approved(app).payment).toBe('Everyday');

  await app.press('Change Payment Option');
  await app.press('Everyday **** 1111');
  expect(screen.queryByText(/no longer in your wallet/)).toBeNull();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: if a card was chosen before the app was closed, checkout says that another one may pay, until the customer chooses again',
  async (brand) => {
    const ended = await openCheckout({ brand });
    await act(async () => void ended.dispatch(ended.slices.payment.actions.chooseCard('card-work')));
    await act(async () => phone.setAppState('background'));
    await ended.idle();
    await killApp(ended);
    expect([...phone.files.values(), ...phone.keyValues.values()].join()).not.toContain('card-work');

    const app = await showApp(await ended.restart());
    await app.started();
    await app.navigate('CHECKOUT_STACK', { screen: 'CHECKOUT' });
    await app.idle();
    const notice = /check which one pays/;
    expect(screen.getByText(notice)).toBeOnTheScreen();
    await act(async () => void app.dispatch(app.slices.payment.actions.chooseCard('card-everyday')));
    expect(screen.queryByText(notice)).toBeNull();
  },
);

test('"Pay In Store" can be changed without a card, and says where it is not possible', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    before: ({ catalog }) => catalog.changeStore('3002', { payInStore: false }),
  });
  const notice = 'This order can’t be paid in the store.';
  for (const control of ['Drive-Thru', 'Change Payment Option', 'Pay In Store']) await app.press(control);
  expect(screen.queryByText(notice)).toBeNull();

  await act(() => app.pickRestaurant('3002'));
  await app.idle();
  expect(screen.getByText(notice)).toBeOnTheScreen();
  expect(approved(app).payment).toBe('Everyday');

  await act(() => app.pickRestaurant());
  for (const { token } of app.read(app.select.user.creditCards)) {
    app.sandbox.wallets.change('NOBIX', 'alex@example.com', token, null);
  }
  await INTERRUPTIONS['a look at the bag']?.(app);
  expect(approved(app).payment).toBe('in store');
  await app.press('Change Payment Option');
  expect(screen.getByText('Add New Credit Card')).toBeOnTheScreen();
});
