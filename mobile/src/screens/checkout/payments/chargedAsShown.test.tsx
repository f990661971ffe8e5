/*
 * Pays with Google Pay while the order changes before the press or while the wallet's sheet is
 * open, and checks that no customer is charged for anything but what the screen showed. Seeded
 * choices build the scenarios; `make` applies a change, `pressPay` records the total, restaurant
 * and dishes at the press, and `paidOrders` puts the accepted requests into the same shape, so the
 * two can be compared directly. If the first attempt places no order and the bag still has items,
 * `tryAgain` must succeed.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import type { Brand } from '../../../../../testing/setBuild';
import { BURGER, confirmAddress, ORDER_SUBMIT_ROUTE } from '../../../../testing/checkout';
import { shownTotals } from '../../../../testing/openCheckout';
import { agreeToWalletSheet, openCheckoutToPay } from '../../../../testing/payments';
import { eventually } from '../../../../testing/showApp';

type Visitor = Awaited<ReturnType<typeof openCheckoutToPay>>;
type Submission = {
  orderData: { locationId: string; products: unknown[] };
  payments: { amount?: number; details?: { amount?: number } }[];
};

/**
 * The `Record` type makes the compiler demand an entry for a new brand. The numbers are strings
 * because they are compared with the store's `storeId` and the order's `locationId`.
 */
const OTHER_RESTAURANT: Record<Brand, string> = { Mervos: '1002', ZAQ: '2002', Nobix: '3002' };
const MINUTE_MS = 60_000;

/** What can change between the price and the press, or while the wallet's sheet is open. */
const CHANGES = {
  'a link to the restaurants': () => phone.openLink('app://open/locations'),
  'a link to the bag': () => phone.openLink('app://open/bag'),
  'a link to the menu': () => phone.openLink('app://open/menu'),
  'another restaurant': ({ pickRestaurant, brand }: Visitor) => pickRestaurant(OTHER_RESTAURANT[brand]),
  'one more dish': ({ add, brand }: Visitor) => add(BURGER[brand]),
  'a delivery address': (app: Visitor) => confirmAddress(app),
  'a deal': ({ redeem, read, select }: Visitor) => {
    // Guests skip this change, as they do the sign-out below, so such a scenario runs with an
    // unchanged order.
    if (read(select.user.isLoggedIn)) redeem('set-price');
  },
  'a dearer dish': ({ sandbox, brand }: Visitor) => sandbox.catalog.setPrice(BURGER[brand], 9.99),
  'a sign-in': ({ signIn }: Visitor) => signIn(),
  'a sign-out': async ({ dispatch, endpoints, read, select }: Visitor) => {
    if (read(select.user.isLoggedIn)) await dispatch(endpoints.logout.initiate());
  },
  'twenty minutes': ({ setNow }: Visitor) => setNow(Date.now() + 20 * MINUTE_MS),
  'the happy hour': ({ setNow }: Visitor) => setNow('2026-06-10T14:05:00-05:00'),
};
type Change = keyof typeof CHANGES;

/** Returns the same pseudorandom choices in every run, so that a failure can be repeated. */
function choicesFrom(seed: number) {
  let state = seed;
  return <Value,>(values: readonly Value[]): Value => {
    // The product can exceed 2 ** 53 and lose its lowest digits, but it's rounded in the same way
    // in each run. For example, seed 7919 gives state 626273788.
    state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
    // The state stays below 2 ** 31, so the quotient is below 1 and the index within the list.
    // State 626273788 gives about 0.29, which picks index 3 of 12 values.
    return values[Math.floor((state / 2 ** 31) * values.length)] as Value;
  };
}

async function make(app: Visitor, change: Change) {
  // `act` waits for a change that returns a promise, and `void` drops the result, because `act`
  // expects a callback without one.
  await act(async () => void (await CHANGES[change](app)));
  await app.idle();
}

type Shown = { total?: string; restaurant?: string; dishes: number };

/**
 * Has the same three keys as the entries of `paidOrders`, because the test compares them with
 * `toEqual`. `dishes` counts the rows on the screen, not the items in the store.
 */
const whatIsShown = ({ read, select }: Visitor): Shown => ({
  total: shownTotals().Total,
  restaurant: read(select.user.storeId),
  dishes: screen.queryAllByTestId(/-reviewOrderItemPrice$/).length,
});

async function answerCheckout({ brand, fill, press }: Visitor) {
  const details = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };
  for (const [field, text] of Object.entries(details)) {
    // Fills in only fields that are on the screen and still empty, so names that were already
    // filled in for a member stay, and a second call from `tryAgain` does no harm.
    if (screen.queryByLabelText(field)?.props.value === '') await fill(field, text);
  }
  if (brand === 'Nobix' && screen.queryByText(/^Choose a pick up option/)) await press('Drive-Thru');
}

/** Gives up after a while, because checkout may have no price until the customer changes the order. */
const untilPriced = ({ read, select }: Visitor) =>
  eventually(() => {
    // A pricing error ends the wait as well as a current price does.
    if (!read(select.tally.hasCurrentPrice) && !read(select.tally.data).error) throw new Error('There is no price yet');
  }).catch(() => undefined);

/** Returns what the customer saw at the press, or `undefined` if the button was disabled. */
async function pressPay(app: Visitor): Promise<Shown | undefined> {
  await answerCheckout(app);
  if (app.currentRoute()?.name === 'CHECKOUT') await untilPriced(app);
  const button = screen.queryByRole('button', { name: 'Pay with Google Pay', disabled: false });
  if (!button || app.currentRoute()?.name !== 'CHECKOUT') return undefined;
  // Read this before the press, because the press may already change the order or the screen.
  const shown = whatIsShown(app);
  await app.user.press(button);
  await app.idle();
  // The open sheet shows up as an alert. A press that opened none counts as no payment, so the
  // test doesn't expect a total in the wallet.
  return phone.alerts.length > 0 ? shown : undefined;
}

const paidOrders = ({ sandbox }: Visitor) =>
  sandbox
    .requests(ORDER_SUBMIT_ROUTE)
    .filter(({ status }) => status === 200)
    .map(({ body }) => {
      const { orderData, payments } = body as Submission;
      // Takes the amount in `details` first, then the outer one, and 0 if there is neither. `{
      // amount: 5 }` and `{ details: { amount: 4.99 } }` add up to "$9.99".
      const paid = payments.reduce((sum, { amount, details }) => sum + (details?.amount ?? amount ?? 0), 0);
      return { total: `$${paid.toFixed(2)}`, restaurant: orderData.locationId, dishes: orderData.products.length };
    });

/** Does what customers do after a failed payment: accepts the bag's changes or opens checkout again, and pays. */
async function tryAgain(app: Visitor) {
  if (app.currentRoute()?.name === 'BAG_CHANGES') await app.press(/proceed to checkout/i);
  if (app.currentRoute()?.name !== 'CHECKOUT') await app.open('CHECKOUT', { showAsapTime: true });
  const shown = await pressPay(app);
  await agreeToWalletSheet(app);
  return shown;
}

const brands: Brand[] = ['Mervos', 'ZAQ', 'Nobix'];
// To search for more faults: SEED=100 RUNS=50 npx jest chargedAsShown
const RUNS = Number(process.env.RUNS ?? 4);
/**
 * `SEED` is the first seed and `RUNS` the number of seeds for a brand. By default, seeds 1 to 4
 * give twelve scenarios for the three brands.
 */
const FIRST = Number(process.env.SEED ?? 1);
const scenarios = brands.flatMap((brand) =>
  Array.from({ length: RUNS }, (_, index) => {
    // Brands with the same seed start from neighbouring numbers, such as 7919, 7920 and 7921 for
    // seed 1, so they get different choices.
    const choose = choicesFrom(7919 * (FIRST + index) + brands.indexOf(brand));
    const names = Object.keys(CHANGES) as Change[];
    // Throws the first choice away. Starting numbers that differ by 1 give first states that
    // differ by a fixed step, so the first choices of the brands would be related.
    choose(names);
    return {
      brand,
      signedIn: choose([true, false]),
      before: choose(names),
      during: choose(names),
      seed: FIRST + index,
    };
  }),
);

test.each(scenarios)(
  '$seed $brand (a member: $signedIn): $before before the press, $during in the wallet',
  async ({ brand, signedIn, before, during }) => {
    const app = await openCheckoutToPay({
      brand,
      signedIn,
      before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
    });
    // `pressPay` takes any alert for the wallet's sheet, so alerts from the opening of checkout
    // must go.
    phone.alerts.length = 0;
    await make(app, before);

    const shown = await pressPay(app);
    if (shown) {
      await make(app, during);
      expect(await agreeToWalletSheet(app)).toContain(shown.total);
    }
    // At most one order may have been paid. If one was paid although `pressPay` returned
    // `undefined`, this fails too, because `[undefined]` doesn't equal a list with an order.
    if (paidOrders(app).length > 0) return expect(paidOrders(app)).toEqual([shown]);

    // With an empty bag there is nothing left to pay for, so the scenario ends here.
    if (app.read(app.select.bag.items).length === 0) return undefined;
    const where = app.currentRoute()?.name;
    const shownNext = await tryAgain(app);
    // `where` is on both sides and can't make the test fail. It only shows in the failure message
    // on which screen the first attempt ended.
    expect([where, app.currentRoute()?.name, paidOrders(app)]).toEqual([where, 'ORDER_DETAILS', [shownNext]]);
  },
);
