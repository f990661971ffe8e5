/*
 * Drives the bag screen of the brands ZAQ and Nobix against a sandbox back end, and checks what
 * becomes of a promo code that is typed, applied, refused, removed or left unchecked. openBag
 * fills the bag in its callback, and a test then makes requests fail through sandbox.faults, or
 * has changed offers and flags in before. Results are read from the field and its messages, the
 * toasts, and the store's applied offers and discount. The order of faults and presses matters,
 * because a fault with a limit is used up by the next matching requests.
 */
import type { Offer } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { applyPromoCode, BURGER } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { openBag, textOfTestId } from '../../../../testing/openBag';
import { eventually } from '../../../../testing/showApp';
import type { App } from '../../../../testing/startApp';

type Sandbox = App['sandbox'];

const APPLY = 'POST /customer/rewards/apply';
const REMOVE = 'POST /customer/rewards/remove';
/**
 * Fails one request and then lets the next through, so a second press can show the recovery. Tests
 * that need a lasting outage spread it and set times to 99.
 */
const OUTAGE = { status: 503, body: { message: 'Please try again later.' }, times: 1 };

const field = () => screen.getByPlaceholderText('Enter promo code');

test('Nobix locks a rejected code, applies a valid one, and keeps it if its removal fails', async () => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, (app) => app.add('fudge-sundae'));

  await bag.enterCode('outage');
  // An outage leaves the code unchecked, which must not lock the field. The refusal of 'expired'
  // below is final, so that code can only be removed.
  expect(field()).toBeEnabled();
  await bag.enterCode('expired');
  expect(screen.getByText('Promo Code has expired.')).toBeOnTheScreen();
  expect(field()).toBeDisabled();
  await bag.press('RemovePromoButton');
  expect(field()).toHaveDisplayValue('');

  await bag.enterCode('treat ');
  expect(textOfTestId('promoCodeReminderLabel')).toBe('Promo Code: $1 Off a Treat');
  expect(textOfTestId('totalAmount')).toBe('$2.19');

  async function remove() {
    await bag.user.press(screen.getByTestId('Remove'));
    await bag.idle();
  }
  bag.sandbox.faults.add(REMOVE, OUTAGE);
  // The first removal meets the fault and must keep the offer. The fault is then used up, so the
  // second one succeeds.
  await remove();
  expect(bag.appliedOffers()).toHaveLength(1);
  await remove();
  expect(bag.appliedOffers()).toEqual([]);
  expect(textOfTestId('totalAmount')).toBe('$3.19');
  expect(bag.toasts()).toEqual([
    'Promo code has been applied.',
    'Please try again later.',
    'Promo code has been removed.',
  ]);
});

test("an applied Nobix code isn't listed among the customer's rewards", async () => {
  // The account gets exactly one reward, so the counts of 1 below would become 2 if the applied
  // code were listed too.
  const holdOne = ({ offers }: Sandbox) => offers.set('NOBIX', 'alex@example.com', ['set-price']);
  const bag = await openBag({ brand: 'Nobix', signedIn: true, before: holdOne }, (app) => app.add('fudge-sundae'));
  await bag.enterCode('treat');

  expect(screen.getByLabelText('Deals, 1')).toBeOnTheScreen();
  expect(screen.getAllByTestId(/offerContainer/)).toHaveLength(1);
  await bag.press('rewards tab');
  expect(screen.queryByText('$1 Off a Treat')).toBeNull();
});

test.each([
  ['newer', true],
  ['older', false],
])('a typed Nobix code replaces a deal of another restaurant, in one message: %s order system', async (_, isNewer) => {
  const setSystem = ({ flags }: Sandbox) => flags.setRemoteConfig({ newOMSMigrationFlagEnabled: isNewer });
  const visit = { brand: 'Nobix', signedIn: true, restaurant: '3002', before: setSystem } as const;
  const bag = await openBag(visit, (app) => {
    app.add(BURGER.Nobix);
    app.redeem('one-store');
  });
  await bag.enterCode('SAVE10');

  // One toast has to carry both facts. Two toasts, one for the lost deal and one for the code,
  // would fail the comparison.
  expect(bag.appliedOffers()).toEqual(['offer-save10']);
  expect(bag.toasts()).toEqual(['Promo code has been applied. It replaces “$1 Pretzel at Our First Drive-In”.']);
});

test('a Nobix code that the new restaurant does not take leaves the bag together with its offer', async () => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, async (app) => {
    app.add(BURGER.Nobix);
    await applyPromoCode(app, 'LOCAL');
    // Without this, a refetch of the rewards would remove the code.
    app.sandbox.faults.add('GET /customer/account/rewards', { status: 400, times: 99 });
    await app.pickRestaurant('3003');
  });
  // A code that the app knows doesn't apply here fills the field as a locked NOT_AVAILABLE error,
  // so the button at the field removes the code.
  expect(field()).toHaveDisplayValue('LOCAL');

  await bag.press('RemovePromoButton');

  expect(bag.appliedOffers()).toEqual([]);
  expect(field()).toHaveDisplayValue('');
});

test.each(['ZAQ', 'Nobix'] as const)(
  '%s keeps a code that could not be checked, and sends it again before checkout opens',
  async (brand) => {
    const bag = await openBag({ brand, signedIn: brand === 'Nobix' }, (app) => app.add(BURGER[brand]));
    // Four ways to get no verdict on the code: a broken connection, an outage, a rate limit, and a
    // 400 whose EXTERNAL_ERR shows that the status alone doesn't mean a refusal. enterCode meets
    // the first, and the presses on checkout in the loop meet the other three as attempts 2, 3 and
    // 4. The fifth request, after the loop, meets no fault.
    bag.sandbox.faults.add(APPLY, { breakOff: 'before' });
    bag.sandbox.faults.add(APPLY, OUTAGE);
    bag.sandbox.faults.add(APPLY, { status: 429, body: { message: 'Too many requests.' } });
    bag.sandbox.faults.add(APPLY, { status: 400, body: { message: 'Not now.', data: [{ code: 'EXTERNAL_ERR' }] } });
    await bag.enterCode('SAVE10');

    for (const attempt of [2, 3, 4]) {
      expect(field()).toBeEnabled();
      expect(screen.getByText(/To order without the code, delete it/)).toBeOnTheScreen();
      await bag.press('CheckoutButton');
      expect([attempt, bag.route(), field().props.value]).toEqual([attempt, 'BAG_SCREEN', 'SAVE10']);
    }

    await bag.press('CheckoutButton');
    expect([bag.route(), bag.read(bag.select.tally.offersDiscountsAmount) > 0]).toEqual(['CHECKOUT', true]);
  },
);

test.each(['ZAQ', 'Nobix'] as const)('%s opens checkout in an outage once the code is deleted', async (brand) => {
  const bag = await openBag({ brand, signedIn: brand === 'Nobix' }, (app) => app.add(BURGER[brand]));
  await bag.enterCode('OUTAGE');
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('BAG_SCREEN');

  // An empty field has nothing to check: submitTyped returns true without a request, even though
  // the outage goes on.
  await bag.user.clear(field());
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');
});

test('ZAQ gives the discount of a code that the back end has applied, although its response was lost', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  // With 'after', the back end applies the code and only the response is lost, so the app still
  // takes the code for unchecked.
  bag.sandbox.faults.add(APPLY, { breakOff: 'after', times: 1 });
  await bag.enterCode('SAVE10');
  // The repeated request gets the answer of a back end that has the code already. The app must
  // read this 400 as a success, or the customer would lose the discount of 1.1.
  bag.sandbox.faults.add(APPLY, { status: 400, body: { message: 'Promo code is already applied.' }, times: 1 });

  await bag.press('CheckoutButton');
  expect([bag.route(), bag.read(bag.select.tally.offersDiscountsAmount)]).toEqual(['CHECKOUT', 1.1]);
});

test('a Nobix code that the rewards contained after a lost response stays removed', async () => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, (app) => app.add(BURGER.Nobix));
  bag.sandbox.faults.add(APPLY, { breakOff: 'after', times: 1 });
  await bag.enterCode('SAVE10');
  expect(bag.appliedOffers()).toEqual(['offer-save10']);
  await bag.user.press(screen.getByTestId('Remove'));
  await bag.idle();

  // No request may send SAVE10 again here. If the failed attempt were still remembered as
  // unchecked, checkout would submit it once more and bring back the offer that the customer
  // removed.
  await bag.press('CheckoutButton');
  expect([bag.route(), bag.appliedOffers()]).toEqual(['CHECKOUT', []]);
});

test.each([
  { brand: 'ZAQ', outcome: 'is applied when the response comes', deletes: false, applied: 'SAVE10' },
  { brand: 'Nobix', outcome: 'is applied when the response comes', deletes: false, applied: 'SAVE10' },
  { brand: 'ZAQ', outcome: 'can be deleted, to order without it', deletes: true, applied: undefined },
  { brand: 'Nobix', outcome: 'can be deleted, to order without it', deletes: true, applied: undefined },
] as const)('a $brand code that takes over five seconds $outcome', async ({ brand, deletes, applied }) => {
  const bag = await openBag({ brand, signedIn: brand === 'Nobix' }, (app) => app.add(BURGER[brand]));
  bag.sandbox.faults.add(APPLY, { isHeld: true });
  // Set up before the code is submitted, so that the timer of the long wait, which starts with the
  // submission, is caught.
  const passFiveSeconds = holdTimers('Timeout', 5000);
  await bag.user.paste(field(), 'SAVE10');
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  await bag.until(() => bag.sandbox.faults.heldCount());
  await act(() => passFiveSeconds());
  jest.restoreAllMocks();
  expect(screen.getByText(/still checking this code. To order without the code, delete it/)).toBeOnTheScreen();
  // The hint would be the field's error.
  expect(field()).not.toHaveProp('accessibilityHint');

  if (deletes) {
    // Clearing the field aborts the submission, so checkout must open while the request is still
    // held.
    await bag.user.clear(field());
    await bag.user.press(screen.getByTestId('CheckoutButton'));
  } else bag.sandbox.faults.release();
  await eventually(() => expect(bag.route()).toBe('CHECKOUT'));
  await bag.idle();
  expect(bag.read(bag.select.bag.appliedPromoCode)?.promoCode).toBe(applied);
  expect(bag.read(bag.select.tally.offersDiscountsAmount) > 0).toBe(!deletes);
  bag.sandbox.faults.release();
});

test('ZAQ cleans the typed code, sends a guest to the members’ alert, and removes a code at the back end', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));

  await bag.enterCode('members');
  expect(screen.getByText(/This promo code is for members only/)).toBeOnTheScreen();
  // The error is reset when the alert asks for the sign-in, so a guest who goes back finds an
  // empty field.
  await bag.goBack();
  expect(field()).toHaveDisplayValue('');

  await bag.enterCode('save-1 0!');
  expect(field()).toHaveDisplayValue('SAVE10');

  bag.sandbox.faults.add(REMOVE, OUTAGE);
  // Once the field is locked, submit removes the code instead of applying it, so this button now
  // takes it away. The first press meets the outage and has to keep the code.
  await bag.press('ApplyPromoButton');
  expect(field()).toHaveDisplayValue('SAVE10');
  await bag.press('ApplyPromoButton');
  expect(field()).toHaveDisplayValue('');
  expect(bag.toasts()).toEqual(['Please try again later.', 'Promo code has been removed.']);
  expect(Object.keys(bag.sandbox.requests(REMOVE).at(-1)?.body ?? {}).sort()).toEqual([
    'customerTimezone',
    'deviceInfo',
    'location',
    'promocode',
  ]);
});

test.each([
  ['', false],
  [', with the reason why it is refused then', true],
])('ZAQ’s field holds a members’ code after the sign-in%s', async (_, isRefused) => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  await bag.enterCode('members');
  // Changed after the guest's attempt, so the refusal can only come from the attempt that follows
  // the sign-in.
  bag.sandbox.promoCodes.change('MEMBERS', { isUsedUp: isRefused });

  await bag.press('Sign In');

  expect(field()).toHaveDisplayValue('MEMBERS');
  const reasons = screen.queryAllByTestId('This promo code is no longer available. - errorMessage');
  expect(reasons).toHaveLength(isRefused ? 1 : 0);
  expect(!!bag.read(bag.select.bag.appliedPromoCode)).toBe(!isRefused);
});

test('a ZAQ guest who signs in during an outage can remove the code, and order', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  await bag.enterCode('SAVE10');
  // Both routes fail for longer than the test lasts, so neither checking nor removing the code at
  // the back end can succeed, and the removal below has to work without it.
  for (const route of [APPLY, REMOVE]) bag.sandbox.faults.add(route, { ...OUTAGE, times: 99 });
  await act(() => bag.signIn());
  await bag.press('CheckoutButton');
  expect(screen.getByText(/can’t check your promo code/)).toBeOnTheScreen();

  await bag.press('Back to Bag');
  await bag.press('Remove');
  expect(field()).toHaveDisplayValue('');
  expect(bag.toasts().at(-1)).toBe('Promo code has been removed.');
  await bag.press('CheckoutButton');
  expect([bag.route(), bag.read(bag.select.tally.offersDiscountsAmount)]).toEqual(['CHECKOUT', 0]);
});

test('checkout can try a ZAQ guest’s code again after a short outage', async () => {
  // Otherwise, the member's deals would save more than the code.
  const takeDeals = ({ offers }: Sandbox) => offers.set('ZAQ', 'alex@example.com', []);
  const bag = await openBag({ brand: 'ZAQ', before: takeDeals }, (app) => app.add(BURGER.ZAQ));
  await bag.enterCode('SAVE10');
  await act(() => bag.signIn());
  // Added after the sign-in, so that the single failure is kept for the check before checkout, and
  // 'Try again' goes through.
  bag.sandbox.faults.add(APPLY, OUTAGE);
  await bag.press('CheckoutButton');

  await bag.press('Try again');
  expect(bag.read(bag.select.tally.offersDiscountsAmount)).toBe(1.1);
});

test('ZAQ keeps the field of an applied code when codes are switched off, until the code is removed', async () => {
  const switchOff = ({ flags }: Sandbox) => flags.setRemoteConfig({ showPromocode: false });
  const bag = await openBag({ brand: 'ZAQ', before: switchOff }, (app) => {
    app.add(BURGER.ZAQ);
    return applyPromoCode(app, 'SAVE10');
  });
  expect(field()).toHaveDisplayValue('SAVE10');
  const banner = () => screen.queryByTestId('haveAPromoCodeScreen - badge');
  expect(banner()).toBeOnTheScreen();

  await bag.press('Remove');

  expect(bag.read(bag.select.bag.appliedPromoCode)).toBeUndefined();
  expect(screen.queryByPlaceholderText('Enter promo code')).toBeNull();
  expect(banner()).toBeNull();
});

test('ZAQ keeps a valid code in the field if the new restaurant only rejects the deal in the bag', async () => {
  const bag = await openBag({ brand: 'ZAQ', signedIn: true }, (app) => app.add('charred-corn-regular'));
  await bag.enterCode('SAVE10');
  await bag.press('Redeem Button - $2 Corn at Our First Sports Bar');
  await act(() => bag.pickRestaurant('2002'));
  await bag.open('BAG_SCREEN', undefined);

  // The deal stays in the bag and the code in the field. Since the restaurant refuses only the
  // deal, no alert may blame the code.
  expect(bag.appliedOffers()).toEqual(['one-store']);
  expect(field()).toHaveDisplayValue('SAVE10');
  expect(screen.queryByRole('alert')).toBeNull();
});

// Following the link must not swap the deal for the code. That decision waits until checkout,
// where the largest saving wins: TREAT leaves the deal's 3.99, while ONTHEHOUSE ends at 30.97.
test.each([
  { code: 'TREAT', saves: 'nothing', discount: 3.99 },
  // Another offer saves more than both the code and the deal.
  { code: 'SAVE10', saves: 'less than the deal', discount: 5 },
  { code: 'ONTHEHOUSE', saves: 'more than the deal', discount: 30.97 },
])('the ZAQ link to a code that saves $saves takes away no deal', async ({ code, discount }) => {
  const bag = await openBag({ brand: 'ZAQ', signedIn: true }, (app) => {
    app.add('title-game-burger', { quantity: 2 });
    app.add('sideline-fries-regular');
    app.redeem('get-free');
  });
  await act(() => phone.openLink(`app://open/promo-code?code=${code}`));
  await bag.idle();
  expect(bag.appliedOffers()).toEqual(['get-free']);

  await bag.press('CheckoutButton');
  // Checkout can ask for a confirmation first, so this button is pressed only if the route hasn't
  // changed yet.
  if (bag.route() !== 'CHECKOUT') await bag.press('confirmRemovalButton');
  expect([bag.route(), bag.read(bag.select.tally.offersDiscountsAmount)]).toEqual(['CHECKOUT', discount]);
});

test('ZAQ hides the field from the group that the configuration names', async () => {
  const bag = await openBag(
    { brand: 'ZAQ', before: ({ appVersion }) => appVersion.setConfig({ disablePromoCode: 'Guest Users' }) },
    (app) => app.add(BURGER.ZAQ),
  );
  expect(screen.queryByPlaceholderText('Enter promo code')).toBeNull();

  // The bag is emptied to sign in from it, and then filled again, with the configuration
  // unchanged. Only the customer's group differs when the field appears.
  await bag.press('Rookie Burger-remove');
  await bag.open('MENU', undefined);
  await bag.open('BAG_SCREEN', undefined);
  await bag.press('signin');
  await act(async () => bag.add(BURGER.ZAQ));
  await bag.open('BAG_SCREEN', undefined);
  expect(field()).toBeOnTheScreen();
});

const missingAmount = () => screen.queryByTestId('promoInsufficientProducts')?.children.join('');

test('ZAQ says at the field what the bag lacks of a code’s minimum', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  await bag.enterCode('FIVEOFF');
  expect(missingAmount()).toBe('Only $9.01 more needed to use this deal.');

  // The missing amount falls from $9.01 to $0.52, so the pretzel bats count for $8.49 toward the
  // minimum. The brownie covers the rest, and the message goes.
  await act(async () => void bag.add('pretzel-bats'));
  expect(missingAmount()).toBe('Only $0.52 more needed to use this deal.');
  await act(async () => void bag.add('fudge-brownie'));
  expect(missingAmount()).toBeUndefined();
  // An item that is only marked for removal must no longer count, so the message returns with
  // $6.52.
  await act(async () => void bag.dispatch(bag.slices.bag.actions.markItemsToRemove([101])));
  expect(missingAmount()).toBe('Only $6.52 more needed to use this deal.');
});

test.each<[string, change: Partial<Offer>, then: (app: App) => unknown]>([
  ['has ended', { endDateTime: '2026-06-10T12:05:00-05:00' }, (app) => app.setNow('2026-06-10T12:10:00-05:00')],
  ['is not taken here', { locationRestrictions: { locations: [{ id: '2001' }] } }, (app) => app.pickRestaurant('2002')],
])('ZAQ asks for no further dishes once the code %s', async (_, change, then) => {
  // Set before the code is entered, which still succeeds under either change. Only then does the
  // clock move to 12:10, five minutes past the end, or the restaurant to 2002, which isn't in the
  // list.
  const before = ({ promoCodes }: Sandbox) => promoCodes.change('FIVEOFF', change);
  const bag = await openBag({ brand: 'ZAQ', before }, (app) => app.add(BURGER.ZAQ));
  await bag.enterCode('FIVEOFF');
  expect(missingAmount()).toMatch(/more needed/);

  await act(async () => void (await then(bag)));
  await bag.open('BAG_SCREEN', undefined);
  expect(field()).toHaveDisplayValue('FIVEOFF');
  expect(missingAmount()).toBeUndefined();
});
