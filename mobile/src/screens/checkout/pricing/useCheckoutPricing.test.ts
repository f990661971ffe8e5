import { phone } from '@corvane/platform/testing';
import { act, screen, waitFor } from '@testing-library/react-native';
import { openCheckout, TALLY } from '../../../../testing/openCheckout';

const AFRESH = { subscribe: false, forceRefetch: true };

type Checkout = Awaited<ReturnType<typeof openCheckout>>;

const EVENING = '2026-06-10T18:00:00-05:00';
const ANOTHER_DISH = { Mervos: 'garden-turkey', ZAQ: 'west-coast-burger', Nobix: 'cheese-dippers' };
const ANOTHER_STORE = { Mervos: '1003', ZAQ: '2003', Nobix: '3003' };

const payButton = () => screen.getByRole('button', { name: /^Pay with Everyday/ });

async function make(change: (app: Checkout) => unknown, app: Checkout) {
  await act(async () => void (await change(app)));
  await app.idle();
}

test.each([
  { brand: 'Mervos', signedIn: true },
  { brand: 'Mervos', signedIn: false },
  { brand: 'ZAQ', signedIn: true, isDelivery: true },
  { brand: 'ZAQ', signedIn: false },
  { brand: 'Nobix', signedIn: true },
  { brand: 'Nobix', signedIn: false, isDelivery: true },
] as const)(
  'a settled checkout asks for its price once, also while a guest types and time passes: %j',
  async (visit) => {
    const app = await openCheckout(visit);
    await make(({ dispatch, setNow, slices }) => {
      dispatch(slices.bag.actions.checkoutInputChange({ name: 'email', value: 'kim@example.com' }));
      dispatch(slices.bag.actions.checkoutInputChange({ name: 'instructions', value: 'Ring twice' }));
      setNow('2026-06-10T12:02:00-05:00');
    }, app);

    expect(app.sandbox.requests(TALLY)).toHaveLength(1);
    expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
  },
);

const CHANGES: Record<string, (app: Checkout) => unknown> = {
  'a dish was added': (app) => app.add(ANOTHER_DISH[app.brand]),
  'a quantity grew': ({ dispatch, slices }) => dispatch(slices.bag.actions.incrementBagItem(101)),
  'a deal was redeemed': ({ redeem }) => redeem('set-price'),
  'another restaurant was picked': (app) => app.pickRestaurant(ANOTHER_STORE[app.brand]),
  'a later time was chosen': ({ core, dispatch }) => dispatch(core.setFulfillmentTimeAction(EVENING)),
  'the session ended': ({ core, dispatch }) => dispatch(core.logoutSuccess()),
};

describe.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s prices the order again, and once, after', (brand) => {
  test.each(Object.keys(CHANGES))('%s', async (title) => {
    const app = await openCheckout({ brand });
    await make(CHANGES[title] ?? (() => {}), app);

    expect(app.sandbox.requests(TALLY)).toHaveLength(2);
    expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
  });
});

test('no price is requested before a slow discount has loaded', async () => {
  const app = await openCheckout({ brand: 'Nobix' });
  app.sandbox.faults.add('POST /customer/account/discount', { isHeld: true, times: 9 });
  await act(async () => app.redeem('set-price'));
  await waitFor(() => expect(app.sandbox.requests('POST /customer/account/discount').length).toBeGreaterThan(0));
  expect(payButton()).toBeDisabled();
  expect(app.sandbox.requests(TALLY)).toHaveLength(1);

  app.sandbox.faults.release();
  await app.idle();
  expect(app.sandbox.requests(TALLY)).toHaveLength(2);
  expect(app.read(app.select.tally.offersDiscountsAmount)).toBeGreaterThan(0);
});

test('a slow refetch of the menu delays no pricing call', async () => {
  await openCheckout({
    arrange({ dispatch, endpoints, sandbox }) {
      sandbox.faults.add('GET /menu/products', { isHeld: true });
      void dispatch(endpoints.getMenuData.initiate({ locationId: '1001', includeAutoDiscounts: false }, AFRESH));
    },
  });

  expect(payButton()).toBeEnabled();
});

test('nothing can be paid at the old price while the new one is loading', async () => {
  const app = await openCheckout();
  expect(payButton()).toBeEnabled();
  app.sandbox.faults.add(TALLY, { isHeld: true });

  await act(async () => app.add('garden-turkey'));
  expect(payButton()).toBeDisabled();
  await app.until(() => app.sandbox.requests(TALLY).length === 2);
  expect(payButton()).toBeDisabled();

  app.sandbox.faults.release();
  await app.idle();
  expect(payButton()).toBeEnabled();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a %s phone that falls asleep during a pricing call has a price soon after the return',
  async (brand) => {
    const app = await openCheckout({ brand });
    app.sandbox.faults.add(TALLY, { isHeld: true, breakOff: 'after' });
    await act(async () => app.add(ANOTHER_DISH[brand]));
    await waitFor(() => expect(app.sandbox.faults.heldCount()).toBe(1));

    await act(async () => phone.setAppState('background'));
    await act(async () => phone.setAppState('active'));
    app.sandbox.faults.release();
    await app.idle();
    expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
  },
);
