/*
 * Checks gift cards for two brands. ZAQ takes them through the hosted form and can combine several
 * with another payment; Nobix takes one, typed or saved, and can reload it before the order.
 * `submittedPayments` and `reloads` show what the app has sent, while `balanceOf` shows what the
 * back end has really charged. Faults decide where a request is lost: `before` means that the back
 * end didn't get it, `after` that only the response is missing, and `isHeld` keeps it waiting
 * until `release`.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import {
  eventsNamed,
  ORDER_STATUS_ROUTE,
  ORDER_SUBMIT_ROUTE,
  STATUS_POLLING_TIMEOUT_MS,
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { textOf } from '../../../../testing/openCheckout';
import {
  AMEX,
  agreeToWalletSheet,
  hostedForm,
  openCheckoutToPay,
  submittedPayments,
} from '../../../../testing/payments';
import { eventually } from '../../../../testing/showApp';

type Checkout = Awaited<ReturnType<typeof openCheckoutToPay>>;

/**
 * The last digits of these numbers give the dollars on the card: 0005 holds $5, and 0100 holds
 * $100.
 */
const FIVE_DOLLARS = '6006490000000005';
const TEN_DOLLARS = '6006490000000010';
const HUNDRED_DOLLARS = '6006490000000100';
/** The number of Alex's gift card with $25. */
const BIRTHDAY = '6006490000000025';

/**
 * The back end knows this card but refuses it as not active, unlike an unknown number, which asks
 * for another look at number and PIN.
 */
const INACTIVE = '6006490000000040';

/**
 * This promise is only true while no order can have used the card, so some tests demand the toast
 * and others forbid it.
 */
const TAKEN_OFF = 'Gift card taken off this order. It was not charged.';

const RELOAD = 'POST /gift-card/reload';

/** Some servers write balances as records instead of amounts, or the reverse. */
const writeOtherwise = ({ answers }: Checkout['sandbox']) => answers.setOther(true);

/**
 * Counts attempts, not successes: requests that were declined or lost are in the list too.
 */
const reloads = ({ sandbox }: Checkout) => sandbox.requests(RELOAD).map(({ body }) => body);

describe('ZAQ', () => {
  const enterGiftCard = (app: Checkout, number: string) => hostedForm(app).submit(number, { pin: '12341234' });

  test('two gift cards and a card share an order, and the next order is paid by a gift card alone', async () => {
    const app = await openCheckoutToPay({ brand: 'ZAQ', burgers: 2 });
    await app.press('More Options');
    await app.press('Pay With Gift Card');
    await enterGiftCard(app, FIVE_DOLLARS);

    // The same card again must be refused, or its $5 would count twice towards the total.
    await app.press('Add another gift card');
    await enterGiftCard(app, FIVE_DOLLARS);
    expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: 'Gift card has already been applied to order.' });

    await app.press('Add another gift card');
    await enterGiftCard(app, TEN_DOLLARS);
    // Two burgers cost $25.22, and 25.22 − 5 − 10 = 10.22.
    expect(screen.getByText('Remaining $10.22 to be paid')).toBeOnTheScreen();
    await app.press('Add Credit Card');
    await hostedForm(app).submit();

    // One order with three parts. The credit card gets only what the gift cards leave open.
    expect(submittedPayments(app)).toMatchObject([
      [{ amount: 5 }, { amount: 10 }, { amount: 10.22, cardToken: 'card-everyday' }],
    ]);
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');

    // The first order deselected the restaurant, so the next order has to start by picking one.
    await act(async () => {
      await app.pickRestaurant();
      app.add('rookie-burger');
    });
    await app.open('CHECKOUT', { showAsapTime: true });
    await app.press('More Options');
    await app.press('Pay With Gift Card');
    await enterGiftCard(app, HUNDRED_DOLLARS);
    expect(screen.queryByRole('progressbar')).toBeNull();
    await app.press('Pay With Gift Card');

    // The second order costs $13.11, and 100 − 13.11 = 86.89.
    expect(app.sandbox.giftCards.balanceOf('ZAQ', HUNDRED_DOLLARS)).toBe(86.89);
    // Gift cards that have paid also leave the payment, but this must not be reported as if they
    // had been spared.
    expect(phone.toasts.map(({ text1 }) => text1)).not.toContain(TAKEN_OFF);
  });

  test('no toast says that a gift card was not charged if it may have paid a pending order', async () => {
    const app = await openCheckoutToPay({ brand: 'ZAQ' });
    app.sandbox.faults.add('POST /payment', { status: 400 });
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await app.press('Try again');
    await enterGiftCard(app, HUNDRED_DOLLARS);

    // The back end places the order and charges the card, but the app hears neither the response
    // nor, because of the next fault, any answer about the status.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'after' });
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { breakOff: 'before', times: 99 });
    // Holds the timer that ends the polling, so that the test can end it without waiting.
    const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
    await app.user.press(screen.getByTestId('Pay With Gift Card'));
    // Ends the wait only after the app has begun to ask for the status.
    await eventually(() => expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).not.toEqual([]));
    await act(async () => stopAsking());
    await app.idle();
    jest.restoreAllMocks();
    // The first step closes the error, the second the gift card screen, which drops the card.
    await app.goBack();
    await app.goBack();

    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    // The card was in fact charged (100 − 13.11), so a toast that denies it would be wrong.
    expect(app.sandbox.giftCards.balanceOf('ZAQ', HUNDRED_DOLLARS)).toBe(86.89);
    expect(phone.toasts.map(({ text1 }) => text1)).not.toContain(TAKEN_OFF);

    // The counterpart: this card was applied but not submitted, so leaving does show the toast,
    // even with the earlier order still pending.
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await enterGiftCard(app, FIVE_DOLLARS);
    await app.goBack();
    expect(phone.toasts.at(-1)?.text1).toBe(TAKEN_OFF);
  });

  test('a gift card that was emptied elsewhere shows its new balance after it was rejected, and another one pays', async () => {
    const app = await openCheckoutToPay({ brand: 'ZAQ', before: writeOtherwise });
    await app.press('More Options');
    await app.press('Pay With Gift Card');
    await enterGiftCard(app, HUNDRED_DOLLARS);
    // The app still believes in the $100 that it read when the card was entered.
    app.sandbox.giftCards.change('ZAQ', HUNDRED_DOLLARS, { dollars: 0 });
    await app.press('Pay With Gift Card');
    expect(screen.getByText('The balance of your gift card is too low.')).toBeOnTheScreen();
    await app.goBack();

    // With a balance of 0, the card covers nothing, and the full $13.11 is open again.
    expect(screen.getByText('Remaining $13.11 to be paid')).toBeOnTheScreen();
    await app.press('Add another payment method');
    await app.press('Add Credit Card');
    await hostedForm(app).submit();
    // The emptied card must not appear as a part with an amount of zero.
    expect(submittedPayments(app).at(-1)).toMatchObject([{ amount: 13.11, cardToken: 'card-everyday' }]);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  test.each([
    { answer: 'Pay', payments: [[{ amount: 5 }, { type: 'GOOGLE_PAY', amount: 8.11 }]] },
    { answer: 'Cancel', payments: [] },
  ])("a gift card's late balance waits until the wallet's sheet is closed: $answer", async ({ answer, payments }) => {
    const app = await openCheckoutToPay({ brand: 'ZAQ' });
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await enterGiftCard(app, FIVE_DOLLARS);
    await app.press('Add another payment method');
    // The app goes on counting on $5, so the first order is rejected and the app looks up the
    // balance again.
    app.sandbox.giftCards.change('ZAQ', FIVE_DOLLARS, { dollars: 0 });
    await app.press('Pay with Google Pay');
    // Keeps the new balance on its way until the second sheet is open.
    app.sandbox.faults.add('POST /gift-card/balance', { isHeld: true });
    // Agrees to the first sheet. `pop` also removes it, so that the next `pop` finds the second
    // one.
    await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
    await app.until(() => app.sandbox.faults.heldCount());

    await act(async () => app.navigationRef.current?.goBack());
    await app.user.press(screen.getByRole('button', { name: /Google Pay/ }));
    // The balance of 0 arrives while the sheet shows $8.11. Applying it now would raise the charge
    // to $13.11 behind the customer's back.
    app.sandbox.faults.release();
    await app.idle();
    const sheet = phone.alerts.pop();
    expect(sheet?.message).toContain('$8.11');
    await act(async () => sheet?.buttons.find(({ text }) => text === answer)?.onPress?.());
    await app.idle();
    // `slice(1)` skips the first, rejected order. "Pay" sends the amounts that the sheet was based
    // on, and "Cancel" sends nothing more.
    expect(submittedPayments(app).slice(1)).toMatchObject(payments);
    // Once the sheet is closed, the new balance is applied, whatever the answer was.
    expect(app.read(app.select.payment.giftCards)).toMatchObject([{ balanceValue: 0 }]);
  });

  test("the phone's wallet pays only the rest, even after a rejected order or an attempt to leave", async () => {
    const app = await openCheckoutToPay({ brand: 'ZAQ' });
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await enterGiftCard(app, FIVE_DOLLARS);
    // Outside a payment, the customer may leave, which takes the card off the order.
    await app.goBack();
    expect(phone.toasts.at(-1)).toMatchObject({ text1: TAKEN_OFF });
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await enterGiftCard(app, FIVE_DOLLARS);
    await app.press('Add another payment method');

    app.sandbox.gateway.declineNext();
    await app.press('Pay with Google Pay');
    await agreeToWalletSheet(app);
    await app.goBack();
    await app.press('Pay with Google Pay');
    // 13.11 − 5 = 8.11: the gift card is still applied after the declined order.
    expect(phone.alerts.at(-1)?.message).toContain('$8.11');

    // Holds the wallet's payment, so that the attempt to leave falls in the middle of it.
    app.sandbox.faults.add('POST /payment/apple-google-pay/init', { isHeld: true });
    await act(async () => phone.alerts.at(-1)?.buttons.at(-1)?.onPress?.());
    await act(async () => app.navigationRef.current?.goBack());
    // The step back was refused. Otherwise the gift card would be dropped, and the wallet would
    // have to cover more than $8.11.
    expect(app.currentRoute()?.name).toBe('PAYMENTS_SCREEN');
    app.sandbox.faults.release();
    await app.idle();

    expect(submittedPayments(app).at(-1)).toMatchObject([{ amount: 5 }, { type: 'GOOGLE_PAY', amount: 8.11 }]);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  // The app can notice the ended deal in two ways: the back end refuses the order, or the app asks
  // for a price by itself.
  test.each<[string, learn: (app: Checkout) => unknown]>([
    ['the order is rejected', ({ press }) => press('Pay With Gift Card')],
    [
      'a new price is requested',
      async ({ dispatch, idle, setNow }) => {
        setNow('2026-06-10T12:15:01-05:00');
        // The clock alone triggers nothing; an action makes the listeners notice the time.
        await act(async () => dispatch({ type: 'anything' }));
        await idle();
      },
    ],
  ])('the customer learns the new total when %s, and that it takes the gift card off the order', async (_, learn) => {
    const app = await openCheckoutToPay({ brand: 'ZAQ', arrange: ({ redeem }) => redeem('set-price') });
    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    await enterGiftCard(app, HUNDRED_DOLLARS);
    app.sandbox.offers.change('ZAQ', 'alex@example.com', 'set-price', { endDateTime: '2026-06-10T16:00:00Z' });
    await learn(app);

    expect(screen.getByText(/It now comes to/)).toBeOnTheScreen();
    // The new total closes the gift card screen, so the customer must also hear that the card was
    // dropped.
    expect(phone.toasts.map(({ text1 }) => text1)).toContain(TAKEN_OFF);
  });
});

describe('Nobix', () => {
  // A guest must give contact details first. The button is disabled without them, and the hint
  // names the phone number when only that is missing.
  async function openAsGuest(before?: (sandbox: Checkout['sandbox']) => void) {
    const app = await openCheckoutToPay({ brand: 'Nobix', signedIn: false, before });
    expect(screen.getByTestId('payWithGiftCard')).toBeDisabled();
    await app.fill(/first name/i, 'Kim');
    await app.fill(/last name/i, 'Lee');
    await app.fill(/email/i, 'kim@example.com');
    expect(screen.getByText('Please provide a valid phone number to proceed to payment.')).toBeOnTheScreen();
    await app.fill(/mobile number/i, '3125550199');
    await app.press('payWithGiftCard');
    return app;
  }

  async function typeGiftCard({ fill, press }: Checkout, number: string) {
    await fill('Enter 16-Digit Card Number', number);
    await fill('Enter 4-Digit PIN', '1234');
    await press('Add Gift Card - Add');
  }

  test('a doubled press pays once with the saved gift card that was picked', async () => {
    const app = await openCheckoutToPay({
      brand: 'Nobix',
      // Gives Alex a second saved card, so that there is something to pick.
      before: (sandbox) => sandbox.giftCards.change('NOBIX', TEN_DOLLARS, { owner: 'alex@example.com' }),
    });
    await app.press('payWithGiftCard');
    await app.press('giftCard - 0');

    const button = screen.getByTestId('payWithGiftCardButton');
    // Both presses happen within one `act`, before React renders the button again, so disabling
    // the button would come too late for the second.
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await app.idle();

    expect(submittedPayments(app)).toEqual([[{ type: 'GIFT_CARD', prepaidCardNumber: TEN_DOLLARS, amount: 5.83 }]]);
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
  });

  test('a saved card that was emptied elsewhere shows its new balance after it was rejected', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix' });
    await app.press('payWithGiftCard');
    // $1 is less than the order's $5.83, but the app still shows the old balance, so the button
    // can be pressed.
    app.sandbox.giftCards.change('NOBIX', BIRTHDAY, { dollars: 1 });
    await app.press('payWithGiftCardButton');
    expect(screen.getByText('The balance of your gift card is too low.')).toBeOnTheScreen();
    await app.goBack();

    await app.press('payWithGiftCard');
    expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$1.00');
    // The rejection made the app read the balance again, and $1.00 doesn't cover the order.
    expect(screen.getByTestId('payWithGiftCardButton')).toBeDisabled();
  });

  test('with reloads switched off, a guest learns that a card falls short and pays with another', async () => {
    const app = await openAsGuest((sandbox) => sandbox.appVersion.setConfig({ disableReloadGiftCard: true }));

    // No gift card has this number. The fields keep their text, so that the customer can correct a
    // digit instead of typing everything again.
    await typeGiftCard(app, '6006490000000006');
    expect(screen.getByTestId('modalWarningNote')).toHaveTextContent(/check its number and PIN/);
    expect(screen.getByDisplayValue('6006 4900 0000 0006')).toBeVisible();
    expect(screen.getByDisplayValue('1234')).toBeVisible();
    await typeGiftCard(app, INACTIVE);
    expect(screen.getByTestId('modalWarningNote')).toHaveTextContent('This gift card is not active.');
    await app.press('Try a Different Gift Card');

    // $5.00 is less than $5.83. With reloads off, a different card is the only way on.
    await typeGiftCard(app, FIVE_DOLLARS);
    expect(screen.getByText('Card Balance: $5.00')).toBeOnTheScreen();
    await app.press('Try a Different Gift Card');
    await typeGiftCard(app, TEN_DOLLARS);
    await app.press('payWithGiftCardButton');

    expect(submittedPayments(app)).toMatchObject([[{ prepaidCardNumber: TEN_DOLLARS, prepaidCardPin: '1234' }]]);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  // The $5 card was applied for the reload. If it stayed applied after going back, the wallet
  // would be asked for $0.83 only.
  test('a gift card whose reload was abandoned does not pay before the next way of paying', async () => {
    const app = await openAsGuest();
    await typeGiftCard(app, FIVE_DOLLARS);
    await app.press('Reload Gift Card');
    expect(screen.getByTestId('placeOrderButton')).toBeDisabled();
    await app.goBack();

    await app.press('Pay with Google Pay');
    await agreeToWalletSheet(app);

    expect(submittedPayments(app)).toMatchObject([[{ type: 'GOOGLE_PAY', amount: 5.83 }]]);
  });

  test('the response to a lookup applies no card after the modal has closed', async () => {
    const app = await openAsGuest();
    await app.fill('Enter 16-Digit Card Number', FIVE_DOLLARS);
    await app.fill('Enter 4-Digit PIN', '1234');
    // Holds the lookup, so that the modal can be closed before the response arrives.
    app.sandbox.faults.add('POST /gift-card/prepaid', { isHeld: true });
    await act(async () => fireEvent.press(screen.getByTestId('Add Gift Card - Add')));
    await screen.findByText('Your Gift Card is Being Added');
    const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
    expect(said).toHaveBeenLastCalledWith('Your Gift Card is Being Added', expect.anything());

    await act(async () => fireEvent.press(screen.getByTestId('modalCloseButton')));
    app.sandbox.faults.release();
    await app.idle();

    // An applied card would join the next payment without the customer seeing it.
    expect(app.read(app.select.payment.giftCards)).toEqual([]);
  });

  test("a guest's reload whose response is lost isn't offered again", async () => {
    const app = await openAsGuest(writeOtherwise);
    await typeGiftCard(app, FIVE_DOLLARS);
    await app.press('Reload Gift Card');

    // The $10 or more do reach the card, but the app isn't told and has to read the balance to
    // find out.
    app.sandbox.faults.add(RELOAD, { breakOff: 'after' });
    await app.press('Pay with Google Pay');
    await agreeToWalletSheet(app);

    // A second request would charge the wallet twice for one reload.
    expect(reloads(app)).toHaveLength(1);
    expect(submittedPayments(app)).toMatchObject([[{ prepaidCardNumber: FIVE_DOLLARS, amount: 5.83 }]]);
    // Revenue is the order's $5.83 in cents; the money that was reloaded doesn't count.
    expect(callsTo('experiments', 'track').at(-1)?.[3]).toMatchObject({ revenue: 583 });
  });

  // Six burgers cost $34.99, so the card with $25 needs a reload, and $10 brings it to $35.
  test('an order whose price rose after a reload without a response needs one more press, and no second reload', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    app.sandbox.faults.add(RELOAD, { breakOff: 'after' });
    // The balance can't be read either, so the app can't know whether the reload went through, and
    // orders nothing.
    app.sandbox.faults.add('GET /wallet/cards', { status: 500, times: 1 });
    await app.press('placeOrderButton');
    expect(screen.getByTestId('giftCardReloadError')).toBeOnTheScreen();
    // The failed attempt must release the payment, or each later press would be ignored.
    expect(app.getState().order.paymentUnderWay).toBeUndefined();
    await app.goBack();

    await act(async () => void app.add('cruiser-burger'));
    await app.idle();
    await app.press('payWithGiftCard');
    // The first reload did arrive: 25 + 10 = 35. The added dish now costs more than that.
    expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$35.00');
    await app.press('Reload Gift Card');
    await app.press('placeOrderButton');

    // The list counts both requests: the one without a response, and the one made for the dish
    // that was added since.
    expect(reloads(app)).toHaveLength(2);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  // A missing balance is unknown, not zero. Treated as $0.00, it would make the app offer a reload
  // that the card may not need.
  test('a saved card without a balance is neither paid with nor reloaded before it can be read', async () => {
    const app = await openCheckoutToPay({
      brand: 'Nobix',
      before: ({ faults }) => faults.add('GET /wallet/cards', { nullMember: 'balance', times: 99 }),
    });
    await app.press('payWithGiftCard');
    expect(screen.getByText('We can’t read the balance of this card right now.')).toBeOnTheScreen();
    expect(screen.queryByText(/\$0\.00|reload/i)).toBeNull();
    expect(screen.getByTestId('payWithGiftCardButton')).toBeDisabled();

    app.sandbox.faults.clear();
    await app.press('Refresh');
    await app.press('payWithGiftCardButton');
    expect(submittedPayments(app)).toEqual([[{ type: 'GIFT_CARD', prepaidCardNumber: BIRTHDAY, amount: 5.83 }]]);
  });

  // The card starts with $25, and each reload adds $10: 25 + 2 × 10 = 45, and 25 + 3 × 10 = 55.
  test.each([
    { times: 'twice', balance: 45, reloaded: '$20.00' },
    { times: 'three times', balance: 55, reloaded: '$30.00' },
  ])('a reload that was sent $times pays the order, and the customer is told', async ({ balance, reloaded }) => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    app.sandbox.faults.add(RELOAD, { isHeld: true, breakOff: 'after' });
    await app.user.press(screen.getByTestId('placeOrderButton'));
    await app.until(() => app.sandbox.faults.heldCount());
    // Sets the balance as if the request had arrived several times, while the app still waits for
    // the response.
    app.sandbox.giftCards.change('NOBIX', BIRTHDAY, { dollars: balance });
    app.sandbox.faults.release();
    await app.idle();

    expect(phone.alerts.at(-1)?.title).toBe('More was reloaded than you asked for');
    // The app compares the balance with the one before the reload: 45 − 25 = 20, though $10 was
    // asked for.
    expect(phone.alerts.at(-1)?.message).toContain(`${reloaded} went through instead of $10.00`);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  test('a reload that comes through late is not repeated, though the card has been used elsewhere', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    // The reload doesn't arrive for now, and the purchase elsewhere takes $5, so the balance
    // alone, $20, shows no trace of it.
    app.sandbox.faults.add(RELOAD, { breakOff: 'before' });
    app.sandbox.giftCards.change('NOBIX', BIRTHDAY, { dollars: 20 });
    await app.press('placeOrderButton');
    expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$20.00');

    // 20 + 10 = 30: the reload comes through late.
    app.sandbox.giftCards.change('NOBIX', BIRTHDAY, { dollars: 30 });
    await app.press('Reload Gift Card');
    await app.press('placeOrderButton');
    // The press finds the missing $10 on the card and sends no second request. $30 still doesn't
    // pay $34.99, so nothing is ordered yet.
    expect(reloads(app)).toHaveLength(1);
    expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$30.00');

    await app.press('Reload Gift Card');
    await app.press('placeOrderButton');
    // This reload is a new decision by the customer, who has seen the $30.
    expect(reloads(app)).toHaveLength(2);
    expect(submittedPayments(app)).toHaveLength(1);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  test('a reload of a card that was used elsewhere says what is still missing, and that nothing was ordered', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    const name = textOf(screen.getByTestId('giftCardName'));
    await app.press('Reload Gift Card');
    // The app asked for $10 on the basis of $25, but the card holds only $3 by then.
    app.sandbox.giftCards.change('NOBIX', BIRTHDAY, { dollars: 3 });
    await app.press('placeOrderButton');

    // 3 + 10 = 13, and 34.99 − 13 = 21.99.
    expect(screen.getByTestId('giftCardReloadError')).toHaveTextContent(
      'Your gift card was reloaded and now holds $13.00. This order needs $21.99 more, so nothing was ordered.',
    );
    expect(app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY)).toBe(13);
    expect(app.sandbox.orders.placed()).toEqual([]);
    expect(screen.getByTestId('giftCardName')).toHaveTextContent(name);
    expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$13.00');
    await app.press('Try a Different Gift Card');
    expect(screen.getByPlaceholderText('Enter 4-Digit PIN')).toBeOnTheScreen();
  });

  /** Presses pay, and returns when the app has stopped waiting for the outcome of the order. */
  async function payWithoutAnswer(app: Checkout, press: () => Promise<unknown>) {
    // Remembers the earlier requests, so that a second use waits for a new one instead of being
    // satisfied by an old one.
    const asked = app.sandbox.requests(ORDER_STATUS_ROUTE).length;
    // Must come before the press, since the app sets this timer during the payment.
    const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
    await press();
    await eventually(() => expect(app.sandbox.requests(ORDER_STATUS_ROUTE).length).toBeGreaterThan(asked));
    await act(async () => stopAsking());
    await app.idle();
    jest.restoreAllMocks();
  }

  const pressReload = ({ user }: Checkout) => user.press(screen.getByTestId('placeOrderButton'));

  test("a reload whose order got no response isn't paid again while that order is pending", async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    const balance = () => app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY);
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    // The order is placed, but neither its response nor any answer about its status gets through,
    // so it stays pending for the app.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'after' });
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { breakOff: 'before', times: 99 });
    await payWithoutAnswer(app, () => pressReload(app));
    expect(screen.getByText(/Your gift card was reloaded. It held \$35.00 before this order/)).toBeOnTheScreen();
    // 25 + 10 − 34.99 = 0.01: the reload and the order both went through.
    expect(balance()).toBe(0.01);
    await app.goBack();

    // A changed bag looks like a new order, but the pending one must be settled before more money
    // is moved.
    await act(async () => void app.add('soft-pretzel', { quantity: 3 }));
    await app.idle();
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    await payWithoutAnswer(app, () => pressReload(app));
    // The status is still unknown, so the app refuses to reload.
    expect(screen.getByTestId('giftCardReloadError')).toHaveTextContent(/your gift card was not reloaded/);
    expect(balance()).toBe(0.01);

    // Now the status can be read. The app finds the earlier order and opens it instead of
    // reloading for the new bag.
    app.sandbox.faults.clear();
    await app.press('Reload Gift Card');
    await app.press('placeOrderButton');
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
    expect(phone.toasts.at(-1)?.text1).toMatch(/Nothing else was ordered or charged/);
    expect(reloads(app)).toHaveLength(1);
    expect(balance()).toBe(0.01);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  test('a reload is not offered again when the sign-in can’t be confirmed for its order', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    // The order is refused for its sign-in, and the next fault keeps the app from renewing it. By
    // then, the reload is done.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 401 });
    app.sandbox.faults.add('POST /oidc/token', { status: 503, times: 99 });
    await app.press('placeOrderButton');
    expect(reloads(app)).toHaveLength(1);
    // `usePlaceOrder` closes the reload page before it offers to order as a guest, so the button
    // that would reload again is gone.
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(phone.alerts.at(-1)?.message).toMatch(
      /order as a guest. Nothing was ordered, but your gift card was reloaded/,
    );
  });

  test('after an order that never reached the back end, a reload waits until this is certain, and then pays the next one', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    // The back end doesn't get this order, but the app can't tell that from a lost response.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'before' });
    await payWithoutAnswer(app, async () => {
      await app.user.press(screen.getByRole('button', { name: /Google Pay/ }));
      await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
    });
    await app.goBack();
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    await payWithoutAnswer(app, () => pressReload(app));
    // The wallet's order might still turn up, so the card must not be charged for another one yet.
    expect(reloads(app)).toEqual([]);

    // Holds the question about the order, so that the clock can jump while the app waits for the
    // answer.
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { isHeld: true });
    await app.press('Reload Gift Card');
    await pressReload(app);
    await app.until(() => app.sandbox.faults.heldCount());
    // 31 minutes in milliseconds, as if the phone had slept. The customer's press is too old by
    // then to move money on.
    app.setNow(Date.now() + 31 * 60_000);
    app.sandbox.faults.release();
    await app.idle();
    expect(screen.getByTestId('giftCardReloadError')).toHaveTextContent(/^Your phone fell asleep/);
    expect(reloads(app)).toEqual([]);

    // Enough time has passed to be certain that the first order doesn't exist, so a fresh press
    // reloads and orders.
    await app.press('Reload Gift Card');
    await app.press('placeOrderButton');
    expect(reloads(app)).toHaveLength(1);
    expect(app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY)).toBe(0.01);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });

  // The order costs $34.99 and the card holds $25. A minimum of $12 raises the reload above the
  // missing $9.99, and a maximum of $9 makes it useless, so it isn't offered.
  test.each([
    { minReloadAmount: 12, says: 'Balance is too low, please reload at least $12.00', isOffered: true },
    { maxReloadAmount: 9, says: 'A reload adds $9 at most, which is too little for this order.', isOffered: false },
  ])('a card that lacks $9.99: $says', async ({ says, isOffered, ...config }) => {
    const app = await openCheckoutToPay({
      brand: 'Nobix',
      burgers: 6,
      before: ({ appVersion }) => appVersion.setConfig(config),
    });
    await app.press('payWithGiftCard');
    expect(screen.getByTestId('giftCardBalanceWarning')).toHaveTextContent(says);
    expect(!!screen.queryByText('Reload Gift Card')).toBe(isOffered);
  });

  // 34.99 − 25 = 9.99. The exact text also fails if a missing maximum is written into the label.
  test('a reload without a greatest amount names only the least', async () => {
    const app = await openCheckoutToPay({
      brand: 'Nobix',
      burgers: 6,
      before: ({ appVersion }) => appVersion.setConfig({ maxReloadAmount: undefined }),
    });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    expect(screen.getByText('$ 9.99 min')).toBeOnTheScreen();
  });

  // Eight burgers cost $46.66, so the card with $25 lacks $21.66.
  test.each(['android', 'ios'])('on %s the wallet is asked for the amount that is reloaded', async (os) => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 8, keys: { PLATFORM_OS: os } });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');

    await app.press('$10');
    // A second press on $10 still leaves the amount too low.
    await app.press('$10');
    expect(screen.getByText('Balance is too low, please reload at least $21.66.')).toBeOnTheScreen();
    expect(screen.getByText(/21\.66 min/)).toBeOnTheScreen();
    await app.press('$25');
    await app.press(/(Google|Apple) Pay$/);

    // The amounts replace each other instead of adding up: after $10, $10 and $25, the sheet asks
    // for $25.00.
    expect(await agreeToWalletSheet(app)).toContain('$25.00');
    expect(reloads(app)).toMatchObject([{ payments: [{ amount: 25, cardIssuer: 'Visa' }] }]);
    // 25 + 25 − 46.66 = 3.34.
    expect(app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY)).toBe(3.34);
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
  });

  test('a failed reload says so; a new card then reloads once, although the order fails at first', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');
    app.sandbox.gateway.declineNext();
    await app.press('placeOrderButton');
    expect(screen.getByTestId('giftCardReloadError')).toBeOnTheScreen();
    // If the reload fails, the order must not be submitted, as the card couldn't pay it.
    expect(submittedPayments(app)).toEqual([]);

    await app.press('Reload Gift Card');
    await app.press('reloadCardDropdown');
    // A reload has to be paid at once, so payment in the store isn't a choice here.
    expect(screen.queryByText('Pay In Store')).toBeNull();
    await app.press('Add New Credit Card');
    await hostedForm(app).submit(AMEX);
    const refusal = { code: 'POS_FAILED', type: 'POS_FAILED', message: 'The restaurant did not answer.' };
    // Refuses the order after the reload has gone through.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: refusal });
    await app.press('placeOrderButton');
    expect(reloads(app).at(-1)).toMatchObject({ payments: [{ maskedCardNumber: '0005', amount: 10 }] });
    // 25 + 10 = 35: the reload stays on the card although nothing was ordered.
    expect(app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY)).toBe(35);
    expect(screen.getByText(/your gift card was reloaded. It keeps its \$35.00/)).toBeOnTheScreen();
    expect(screen.queryByText(/voided/)).toBeNull();
    // One event for two attempts: the declined reload isn't tracked.
    expect(eventsNamed('wallet')).toMatchObject([{ wallet_action: 'Reload', wallet_reload_method: 'CARD' }]);

    await app.goBack();
    app.setNow(Date.now() + 3000);
    await app.press('payWithGiftCard');
    // $35 covers $34.99, so the customer can pay without another reload.
    await app.press('payWithGiftCardButton');
    expect(app.sandbox.giftCards.balanceOf('NOBIX', BIRTHDAY)).toBe(0.01);
  });

  test('nothing is reloaded when the chosen time has passed', async () => {
    const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction('2026-06-10T13:00:00-05:00')));
    await app.idle();
    await app.press('payWithGiftCard');
    await app.press('Reload Gift Card');

    // The chosen time, 13:00, has now passed by five minutes.
    app.setNow('2026-06-10T13:05:00-05:00');
    await app.press('placeOrderButton');

    // The time has to be checked before the reload; afterwards, the money would already be on the
    // card for an order that can't be placed.
    expect(reloads(app)).toEqual([]);
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
  });
});
