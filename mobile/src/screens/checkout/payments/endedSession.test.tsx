/*
 * Checks what becomes of an order when the customer's session ends on the sandbox's side during
 * checkout. Ending the session doesn't tell the app, which finds out from its next request, so the
 * tests call `endSession` first and then pay, change the time or load something. `presentOrder`
 * builds the order as it would be sent, so that it can be compared before and after. The tests
 * steer the shared `phone`, whose `signInForm` decides who signs in again, and empty its alerts
 * and toasts before they check for new ones.
 */
import { EPickUpOptions, ETipType, isDeepEqual } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  applyGiftCard,
  BURGER,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  payWithoutAnswer,
  pressPayByCard,
} from '../../../../testing/checkout';
import { killApp } from '../../../../testing/killApp';
import { openBag } from '../../../../testing/openBag';
import { openCheckout } from '../../../../testing/openCheckout';
import { agreeToWalletSheet } from '../../../../testing/payments';
import { eventually, showApp } from '../../../../testing/showApp';
import type { App } from '../../../../testing/startApp';

/**
 * The tests compare this exact string with the stored time, so an equal time in another notation
 * would fail.
 */
const TWO = '2026-06-10T14:00:00-05:00';
const SAM = { email: 'sam@example.com', password: 'sandbox' };

const DRIVER_NOTE = /instructions \(optional\)/i;

/**
 * Mervos shows no field for the driver's note, and neither does pickup, so the tests fill in and
 * look for the note only where this is true.
 */
const hasNote = (brand: App['brand'], isDelivery: boolean) => isDelivery && brand !== 'Mervos';

type Visitor = Awaited<ReturnType<typeof openCheckout>>;

/** Ends all of Alex's sessions, as a change of the password does. */
const endSession = ({ brand, sandbox }: App) =>
  sandbox.accounts.endSessions(brand.toUpperCase() as 'ZAQ', 'alex@example.com');

/**
 * Returns what the wallet's sheet showed, so that a test can compare the totals of two attempts.
 */
async function payByWallet(app: Visitor) {
  await app.press('Pay with Google Pay');
  return agreeToWalletSheet(app);
}

/** Opens checkout with Alex's order for two o'clock, with a deal and all other choices. */
async function openChosenOrder(brand: App['brand'], isDelivery: boolean) {
  const app = await openCheckout({
    brand,
    isDelivery,
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
    async arrange(started) {
      // Loads the saved cards first, because `card-work` is chosen below and a test compares the
      // list of cards before and after.
      await started.dispatch(started.endpoints.getUserPaymentCards.initiate());
      started.dispatch(started.core.setFulfillmentTimeAction(TWO));
      started.redeem('set-price');
      await started.settled();
    },
  });
  const { checkout } = app.slices;
  await act(async () => {
    // An order has either a pickup option or a delivery option, so only the one that fits is set.
    if (!isDelivery) app.dispatch(checkout.actions.setOptionForPickUp(EPickUpOptions.DRIVE_THROUGH));
    else app.dispatch(checkout.actions.setSelectedOptionForDelivery('Hand it to Me'));
    app.dispatch(app.slices.payment.actions.chooseCard('card-work'));
  });
  if (hasNote(brand, isDelivery)) await app.fill(DRIVER_NOTE, 'Ring twice');
  await app.idle();
  // Removes alerts that the preparation caused, because tests compare the whole list of alerts
  // later.
  phone.alerts.length = 0;
  return app;
}

/** Returns what would be sent if Alex paid now. */
function presentOrder({ getState }: App) {
  // `requireActual` gets the real module even if a mock is registered for it. The order is thus
  // built by the app's own function, and a comparison covers each field in its `orderData`.
  const { createApprovedOrder } = jest.requireActual<
    typeof import('../../../store/listeners/order/createApprovedOrder')
  >('../../../store/listeners/order/createApprovedOrder');
  return createApprovedOrder(getState()).orderData;
}

const ORDERS = [
  { brand: 'Mervos', isDelivery: false },
  { brand: 'Mervos', isDelivery: true },
  { brand: 'ZAQ', isDelivery: false },
  { brand: 'ZAQ', isDelivery: true },
  { brand: 'Nobix', isDelivery: false },
  { brand: 'Nobix', isDelivery: true },
] as const;

test.each(ORDERS)(
  '$brand, delivery $isDelivery: a session that ends changes nothing of the order for the same customer',
  async ({ brand, isDelivery }) => {
    const app = await openChosenOrder(brand, isDelivery);
    const chosen = presentOrder(app);
    const cards = app.read(app.select.user.creditCards);
    // Without this, the comparison of the cards below would also pass if no cards had been loaded
    // at all.
    expect(cards).not.toEqual([]);
    endSession(app);
    const total = await payByWallet(app);
    // The first attempt only finds out that the session has ended. It must not place the order,
    // although the customer has agreed to the wallet's sheet.
    expect(app.sandbox.orders.placed()).toEqual([]);

    // The error page covers checkout, so it must be closed before the button can be pressed again.
    if (app.currentRoute()?.name === 'CHECKOUT_ERROR_MODAL') await app.goBack();
    expect(presentOrder(app)).toEqual(chosen);
    if (hasNote(brand, isDelivery)) expect(screen.getByLabelText(DRIVER_NOTE)).toHaveDisplayValue('Ring twice');
    expect(app.read(app.select.user.creditCards)).toEqual(cards);
    expect(app.read(app.select.payment.chosenCard)).toBe('card-work');
    // The second attempt must show the same total as the first, which proves that the deal and the
    // other choices still count, and it places exactly one order.
    expect(await payByWallet(app)).toBe(total);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
    expect(phone.alerts).toEqual([]);
  },
);

// Delivery orders end the app on the sign-out page and pickup orders on the sign-in page, so each
// of the two pages is tested with the three brands.
test.each(ORDERS.map((order) => ({ ...order, page: order.isDelivery ? 'sign-out' : 'sign-in' }) as const))(
  '$brand, delivery $isDelivery: nor does it silently if the app ends during the $page that follows',
  async ({ brand, isDelivery, page }) => {
    const ended = await openChosenOrder(brand, isDelivery);
    endSession(ended);
    phone.endsAppDuring = page;
    await ended.user.press(screen.getByLabelText('Pay with Google Pay'));
    // Takes the open alert off the list and presses its last button, which agrees to the payment.
    // Without `pop`, the alert would still be counted later.
    await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
    // The app may be killed only once the phone has a link to start it with. An earlier end would
    // not test a return from the page.
    await act(() => ended.until(() => phone.initialLink));
    phone.setAppState('background');
    await killApp(ended);
    // Must be reset before the restart, or the new start could be ended in the same way.
    phone.endsAppDuring = undefined;
    phone.alerts.length = 0;

    const app = await showApp(await ended.restart());
    await app.started();
    // After the restart only the dish is left of the order, which is why the customer must be
    // asked to check it.
    expect(app.lines()).toEqual([`101: 1 ${BURGER[brand]}`]);
    // A customer whose app ended during the sign-in is signed in after the restart. One whose app
    // ended during the sign-out is not.
    expect(app.read(app.select.user.isLoggedIn)).toBe(page === 'sign-in');
    // A function, because `filter` returns a new list and the alerts are counted twice.
    const questions = () => phone.alerts.filter(({ title }) => title === 'Please check your order');
    expect(questions()).toHaveLength(1);
    await (await showApp(await ended.restart())).started();
    // The alerts weren't emptied in between, so a count that is still 1 means that the second
    // start didn't ask again.
    expect(questions()).toHaveLength(1);
  },
);

test('nor if the session ends while the alert to sign in again is open', async () => {
  const ended = await openChosenOrder('ZAQ', true);
  endSession(ended);
  // Without a form, nobody signs in, so the app stops at the alert that asks for it.
  phone.signInForm = undefined;
  await payByWallet(ended);
  // `splice(0)` returns the alerts and empties the list, but presses no button. The app is
  // therefore killed with the question unanswered.
  expect(phone.alerts.splice(0)).toMatchObject([{ title: 'You have been signed out' }]);
  phone.setAppState('background');
  await killApp(ended);

  await (await showApp(await ended.restart())).started();
  expect(phone.alerts.map(({ title }) => title)).toContain('Please check your order');
});

test.each([
  { brand: 'Mervos', option: EPickUpOptions.PICKUP },
  { brand: 'ZAQ', option: undefined },
  { brand: 'Nobix', option: undefined },
] as const)("$brand: nor does one that ends at the press on the bag's button", async ({ brand, option }) => {
  // The session ends while the customer is still in the bag, so the time and the deal are chosen
  // here and not by `openChosenOrder`.
  const app = await openBag({ brand, signedIn: true }, async (started) => {
    started.add(BURGER[brand]);
    started.dispatch(started.core.setFulfillmentTimeAction(TWO));
    started.redeem('set-price');
    await started.settled();
  });
  endSession(app);
  // Another request notices the end first. Which one does decides whether the first press already opens checkout.
  app.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
  await app.press('Checkout Now');
  // The first press only leads to a new sign-in and stays in the bag. The second one opens
  // checkout with the time and the deal that were chosen before.
  expect(app.route()).toBe('BAG_SCREEN');
  await app.press('Checkout Now');
  const { appliedDiscounts } = app.getState().bag;
  const { fulfillmentTime } = app.getState().checkout;
  const pickupOption = app.read(app.select.checkout.selectedOptionForPickUp);
  // `option` is what each brand has selected at this point without a choice by the customer:
  // `PICKUP` for Mervos and nothing for the other two.
  expect([app.route(), fulfillmentTime, pickupOption]).toEqual(['CHECKOUT', TWO, option]);
  expect(appliedDiscounts).toMatchObject([{ id: 'set-price' }]);
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: nor does one that ends during a pricing call, and no new total is announced',
  async (brand) => {
    const app = await openCheckout({ brand, arrange: ({ redeem }) => redeem('set-price') });
    const total = app.read(app.select.tally.totalAmount);
    phone.toasts.length = 0;
    endSession(app);
    // A new time needs a new price, so the pricing call is the request that meets the ended
    // session. `void` means that `act` doesn't wait for it; `idle` does.
    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(TWO)));
    await app.idle();
    expect([app.currentRoute()?.name, app.getState().checkout.fulfillmentTime]).toEqual(['CHECKOUT', TWO]);
    // The order must be payable at the old total, so the deal has survived the new sign-in.
    expect([app.read(app.select.tally.isPayable), app.read(app.select.tally.totalAmount)]).toEqual([true, total]);
    expect(phone.toasts.map(({ text1 }) => text1).join()).not.toMatch(/wrong|difficulties/i);
  },
);

/** Alex pays, must sign in again, and does so. The response with the profile is held back. */
async function signInAgainByPaying(app: Visitor) {
  endSession(app);
  // Holds back the profile, so the customer is signed in again but the app doesn't know yet who it
  // is. The caller must release it.
  app.sandbox.faults.add('GET /retrieveCustomerinfo', { isHeld: true });
  await app.user.press(screen.getByLabelText('Pay with Google Pay'));
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  // Waits until the request for the profile has arrived and is held. If the function returned
  // earlier, a test could act before the sign-in.
  await act(() => app.until(() => app.sandbox.faults.heldCount()));
}

test('what the customer chooses before the profile has loaded is kept', async () => {
  const app = await openChosenOrder('ZAQ', false);
  await signInAgainByPaying(app);
  const tip = { id: 'custom', amount: 3, type: ETipType.variable };
  // Chosen while the order is still suspended, so the restoring must add to the present choices
  // and not replace them.
  await act(async () => void app.dispatch(app.slices.checkout.actions.setSelectedTip(tip)));
  app.sandbox.faults.release();
  await app.idle();

  const { fulfillmentTime, tips } = app.getState().checkout;
  // The time comes from the suspended order and the tip from the customer's choice in the
  // meantime. Both must be there.
  expect([fulfillmentTime, tips?.selected]).toEqual([TWO, expect.objectContaining(tip)]);
});

test('if the app loads the profile first on its return, the order is restored before it can be paid', async () => {
  const app = await openChosenOrder('ZAQ', true);
  const chosen = presentOrder(app);
  await signInAgainByPaying(app);
  await act(async () => phone.setAppState('background'));
  // The return to the foreground makes the app load the profile again, while the first response is
  // still held.
  await act(async () => phone.setAppState('active'));
  await act(() => app.until(app.select.tally.isPayable));
  // Compared as soon as the order is payable. If it became payable earlier than it was restored,
  // the customer could pay for the wrong order.
  expect(presentOrder(app)).toEqual(chosen);
  app.sandbox.faults.release();
  await app.idle();
  // The held response arrives last and must not restore or change anything a second time.
  expect(presentOrder(app)).toEqual(chosen);
});

test("after a sign-out before the profile has loaded, the suspended order isn't restored", async () => {
  const app = await openChosenOrder('ZAQ', false);
  endSession(app);
  // 99 failures are enough to cover repeated requests, so the profile can't load during this test.
  app.sandbox.faults.add('GET /retrieveCustomerinfo', { status: 400, times: 99 });
  await app.user.press(screen.getByLabelText('Pay with Google Pay'));
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(phone.alerts).toMatchObject([{ title: 'We couldn’t load your profile' }]));
  // Presses the first button here, not the last one as for the wallet's sheet. The sign-out
  // follows below as a separate step.
  await act(async () => phone.alerts.pop()?.buttons[0]?.onPress?.());
  await app.idle();

  await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
  await app.idle();
  // The order was still suspended at the sign-out. It is given up then, and the customer is told
  // so by this alert.
  expect(phone.alerts).toMatchObject([{ title: 'Please check your order' }]);
});

test('a wallet payment ends if another call finds out that the session has ended, and the customer is told', async () => {
  const app = await openCheckout();
  endSession(app);
  // The wallet's request hangs and is never released, so it can't be the one that reports the end
  // of the session.
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { isHeld: true });
  await app.user.press(screen.getByLabelText('Pay with Google Pay'));
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await act(() => app.until(() => app.sandbox.faults.heldCount()));
  // Loading the orders is the other call. Its rejection must end the payment that is still
  // waiting.
  await act(async () => void (await app.dispatch(app.endpoints.getOrders.initiate())));
  await app.idle();
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching('You had been signed out') });
});

test("the same status from the wallet's gateway doesn't sign the customer out", async () => {
  const app = await openCheckout();
  // Here a 401 comes from the payment gateway and says nothing about the customer's session, so
  // the message must be the one for technical trouble.
  app.sandbox.faults.add('POST /gateway', { status: 401 });
  await payByWallet(app);
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching('technical difficulties') });
});

test('another customer who signs in gets only the dishes, and is told that the order has changed', async () => {
  const app = await openChosenOrder('ZAQ', true);
  endSession(app);
  // Sam signs in on the page where Alex was expected.
  phone.signInForm = SAM;
  await payByWallet(app);

  expect(phone.alerts).toMatchObject([{ title: 'Please check your order' }]);
  // Alex had chosen delivery at two o'clock. Sam gets the defaults, which are pickup as soon as
  // possible.
  expect(presentOrder(app)).toMatchObject({ firstName: 'Sam', fulfillmentType: 'PICKUP', isAsap: true });
  const { bag, payment } = app.getState();
  expect(payment.chosenCard).toBeUndefined();
  expect(bag).toMatchObject({ items: [{ productId: 'rookie-burger' }], appliedDiscounts: [], discount: {} });
  await app.save();
  // Looks for Alex's note in the state and in the phone's files, since it must not pass to Sam by
  // either way. `save` comes first, so that the files hold the present state.
  expect(JSON.stringify([app.getState(), ...phone.files.values()])).not.toContain('Ring twice');
});

test('a ZAQ customer who pays by card is told, too, although the restaurant’s next time is requested first', async () => {
  const app = await openCheckout({ brand: 'ZAQ' });
  endSession(app);
  await act(async () => pressPayByCard(app));
  await app.idle();
  // `isUnsent` matters as much as `isSignedOut`: the order never left the phone, so paying again
  // can't charge the customer twice.
  expect((await orderOutcome(app)).error).toMatchObject({ isSignedOut: true, isUnsent: true });
});

// With two times "Continue", the first one opens a page that is closed again and the second one
// signs Alex in. With "Not now", the customer gives up the order.
test.each([
  { answers: ['Continue', 'Continue'], isKept: true },
  { answers: ['Continue', 'Not now'], isKept: false },
])('after a closed sign-in page and $answers, the order is kept: $isKept', async ({ answers, isKept }) => {
  const app = await openChosenOrder('ZAQ', true);
  const chosen = presentOrder(app);
  const { signInForm } = phone;
  endSession(app);
  phone.signInForm = undefined;
  await payByWallet(app);
  for (const answer of answers) {
    expect(phone.alerts).toMatchObject([{ title: 'You have been signed out' }]);
    // While the question is open, the state holds a default order. The chosen one is set aside and
    // comes back only after a sign-in.
    expect(presentOrder(app)).toMatchObject({ fulfillmentType: 'PICKUP', isAsap: true });
    const [alert] = phone.alerts.splice(0);
    await act(async () => alert?.buttons.find(({ text }) => text === answer)?.onPress?.());
    await app.idle();
    // Put back only after the first answer, so the first "Continue" still meets a page without a
    // sign-in.
    phone.signInForm = signInForm;
  }
  // Without this sign-in, the order would differ anyway, because it contains the customer's name.
  // So it shows that a later sign-in doesn't bring the order back.
  if (!isKept) await app.signIn();
  expect(isDeepEqual(presentOrder(app), chosen)).toBe(isKept);
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a customer who is signed out before choosing a time or a deal is told, too',
  async (brand) => {
    const app = await openBag({ brand, signedIn: true }, async (started) => {
      started.add(BURGER[brand]);
      await started.settled();
    });
    endSession(app);
    phone.signInForm = undefined;
    // Empties both lists, so the checks below see only what the press on the button causes.
    phone.alerts.length = phone.toasts.length = 0;
    await app.press('Checkout Now');
    await app.idle();
    expect(phone.alerts).toMatchObject([{ title: 'You have been signed out' }]);
    // The alert already tells the customer, so a toast on top of it would be one message too many.
    expect(phone.toasts).toEqual([]);
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a member whose sign-in can’t be confirmed orders as a guest, but never by themselves',
  async (brand) => {
    const app = await openCheckout({ brand });
    const lines = app.lines();
    await act(
      async () => void app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.DRIVE_THROUGH)),
    );
    phone.alerts.length = 0;
    app.sandbox.accounts.changeKeys();
    // Together with the changed keys, this leaves the sign-in unconfirmed: the token can't be
    // renewed, but the server hasn't said that the session is over either.
    app.sandbox.faults.add('POST /oidc/token', { status: 503, times: 99 });
    await payByWallet(app);
    expect([phone.alerts[0]?.title, app.currentRoute()?.name]).toEqual(['Your order has not been placed', 'CHECKOUT']);

    // Asks for a new price, which fails for the same reason. The message must then be on the page,
    // with the customer still signed in and nothing ordered.
    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(TWO)));
    await app.idle();
    expect(screen.getByText(/can’t confirm your sign-in/)).toBeOnTheScreen();
    expect([app.read(app.select.user.isLoggedIn), app.sandbox.orders.placed()]).toEqual([true, []]);

    const signOut = screen.getByText('Sign Out');
    // Presses twice within one `act`, as an impatient customer does, before the screen can react
    // to the first press.
    await act(async () => [1, 2].map(() => fireEvent.press(signOut)));
    await app.idle();
    expect(screen.queryByText(/can’t confirm your sign-in|technical difficulties/)).toBeNull();
    // As a guest, the customer gets a new price at once, and the dishes are the same as before.
    expect([app.read(app.select.user.isLoggedIn), app.read(app.select.tally.hasCurrentPrice)]).toEqual([false, true]);
    expect(app.lines()).toEqual(lines);
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a member whose earlier order may have been placed is not led on to order again as a guest',
  async (brand) => {
    const app = await openCheckout({ brand });
    await act(
      async () => void app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.DRIVE_THROUGH)),
    );
    // Leaves an order without an answer, so the app can't know whether it was placed.
    await act(async () => payWithoutAnswer(app, true));
    phone.alerts.length = 0;
    app.sandbox.accounts.changeKeys();
    app.sandbox.faults.add('POST /oidc/token', { status: 503, times: 99 });
    await payByWallet(app);
    // The test above expects an alert at this point. Here there must be none, because it would say
    // that the order hasn't been placed.
    expect(phone.alerts).toEqual([]);
    expect(screen.getByText(/do not know yet whether your order was placed/)).toBeOnTheScreen();
    if (app.currentRoute()?.name === 'CHECKOUT_ERROR_MODAL') await app.goBack();
    phone.toasts.length = 0;

    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(TWO)));
    await app.idle();
    expect(screen.getAllByText(/do not know yet whether your order was placed/)).not.toEqual([]);
    // "Sign Out" would let the customer order as a guest, and the dishes could then be paid for
    // twice.
    expect(screen.queryByText('Sign Out')).toBeNull();
  },
);

test("a customer whose session ends before the order's response is told that the order was placed", async () => {
  const app = await openChosenOrder('ZAQ', false);
  // The order has been sent, but its response is held. The session thus ends between the request
  // and the answer.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
  await app.user.press(screen.getByLabelText('Pay with Google Pay'));
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await act(() => app.until(() => app.sandbox.faults.heldCount()));
  phone.signInForm = undefined;
  endSession(app);
  // This call finds out about the end of the session while the order is still under way.
  await act(async () => void (await app.dispatch(app.endpoints.getOrders.initiate())));

  phone.toasts.length = 0;
  app.sandbox.faults.release();
  await app.idle();
  // The late response still counts: the bag is emptied, because its dishes have been ordered.
  expect([app.currentRoute()?.name, app.lines()]).toEqual(['BAG_SCREEN', []]);
  expect(phone.toasts).toMatchObject([{ text1: 'Your order has been placed.' }]);
});

test("an order that is rejected after the customer was signed out isn't placed as a guest’s", async () => {
  const app = await openCheckout();
  // Held and then rejected with a 401, so the rejection arrives when the customer is already
  // signed out.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true, status: 401 });
  await app.user.press(screen.getByLabelText('Pay with Google Pay'));
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await act(() => app.until(() => app.sandbox.faults.heldCount()));
  phone.signInForm = undefined;
  endSession(app);
  await act(async () => void (await app.dispatch(app.endpoints.getOrders.initiate())));

  app.sandbox.faults.release();
  await app.idle();
  // Exactly one request means that the order wasn't sent again without the customer's account.
  expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
  expect(screen.getByText(/You had been signed out/)).toBeOnTheScreen();
});

test("a gift card that was applied when the session ended doesn't pay for the next customer", async () => {
  const app = await openCheckout();
  await act(async () => void (await applyGiftCard(app, '6006490000000010')));
  endSession(app);
  phone.signInForm = SAM;
  await act(async () => pressPayByCard(app));
  await app.idle();
  // Makes sure that Sam has really signed in. Otherwise, the empty list below would say nothing
  // about the next customer.
  expect(app.read(app.select.user.name)).toBe('Sam');
  expect(app.getState().payment.giftCardData.giftCards).toEqual([]);
});
