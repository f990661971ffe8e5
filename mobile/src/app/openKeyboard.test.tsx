/*
 * Checks that the first press on a button works while a text field has the focus, and that the
 * text typed last is sent. A simulated press doesn't show whether a scroll view would have taken
 * it, so `isTakenByList` walks up from the control and looks at the scroll views around it. Three
 * tests wrap their presses in `pressable`, which asserts this first, and then look at the request.
 * The last test applies the same check to all buttons of the bag at once.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { BURGER, ORDER_SUBMIT_ROUTE } from '../../testing/checkout';
import { openBag } from '../../testing/openBag';
import { openCheckout } from '../../testing/openCheckout';

type Control = ReturnType<typeof screen.getByText>;

/** While the keyboard is open, a scroll view takes presses by default (`keyboardShouldPersistTaps`). */
function isTakenByList(control: Control | null): boolean {
  // Above the root there is no parent, so no list has taken the press.
  if (!control) return false;
  const { keyboardShouldPersistTaps = 'never' } = control.props;
  const takesPresses = String(control.type) === 'RCTScrollView' && keyboardShouldPersistTaps === 'never';
  // A single scroll view with 'never' is enough, however far up it is, even if a nearer one lets
  // presses through.
  return takesPresses || isTakenByList(control.parent);
}

/**
 * Returns its argument, so that it can stand inside `press(...)` and the check can't be separated
 * from the press.
 */
function pressable(testID: string | RegExp) {
  expect(screen.getAllByTestId(testID).filter(isTakenByList)).toEqual([]);
  return testID;
}

/** Types into the field, which keeps the focus. */
const type = (field: string | RegExp, text: string) =>
  fireEvent.changeText(screen.queryByLabelText(field) ?? screen.getByTestId(field), text);

test('a member types a note and a tip, and the first press on the pay button sends both', async () => {
  const { press, sandbox } = await openCheckout({ brand: 'Nobix', isDelivery: true });
  type(/instructions/i, 'Ring twice');
  await press(pressable(/^tipTextField/));
  type(/^customTipInput/, '3.5');

  await press(pressable('payWithSavedCardButton'));
  // The request joins the delivery option and the typed note into one instruction, and has the tip
  // as a number, not as the typed text.
  const orderData = { instructions: ['Leave at Door:||:Ring twice'], driverTip: 3.5 };
  expect(sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([{ body: { orderData } }]);
});

test('a guest types their last name last, and the first press on the pay button sends it', async () => {
  const { press, sandbox } = await openCheckout({
    brand: 'Nobix',
    signedIn: false,
    before: ({ catalog }) => catalog.changeStore('3001', { isPayInStoreOnlyAvailable: true }),
  });
  type('First name', 'Kim');
  type('Mobile number', '3125550199');
  type('Email', 'kim@example.com');
  // This field must come last: it still has the focus when the pay button is pressed.
  type('Last name', 'Lee');

  await press(pressable('payInStore'));
  expect(sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
    { body: { orderData: { firstName: 'Kim', lastName: 'Lee' } } },
  ]);
});

test('a gift card is reloaded with the amount that is being typed', async () => {
  const { press, sandbox } = await openCheckout({
    brand: 'Nobix',
    arrange: ({ add }) => add(BURGER.Nobix, { quantity: 5 }),
  });
  for (const control of ['Drive-Thru', 'payWithGiftCard', 'Reload Gift Card']) await press(control);
  await press(pressable(/^tipTextField/));
  // No real keyboard opens in a test, so the event is sent by hand. `act` lets React finish the
  // updates that it causes.
  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  type(/^customTipInput/, '25');
  // Another press on the field's label keeps the typed amount.
  await press(pressable(/^tipTextField:true/));

  await press(pressable('placeOrderButton'));
  // The list has one entry, so the card must be reloaded exactly once.
  expect(sandbox.requests('POST /gift-card/reload')).toMatchObject([{ body: { payments: [{ amount: 25 }] } }]);
});

test.each(['ZAQ', 'Nobix'] as const)(
  '%s: while the promo code is being typed, the first press on any button of the bag works',
  async (brand) => {
    await openBag({ brand, signedIn: true }, ({ add }) => add(BURGER[brand]));
    const buttons = within(screen.getByTestId('bagPageContainer')).getAllByRole('button');
    const names = (controls: Control[]) => controls.map(({ props }) => props.testID ?? props.accessibilityLabel);

    // Proves that the search found the bag's buttons, because the next check would also pass for
    // an empty list.
    expect(names(buttons)).toContainEqual(expect.stringMatching(/^Redeem Button/));
    expect(names(buttons.filter(isTakenByList))).toEqual([]);
  },
);
