import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, TextInput } from 'react-native';
import { BURGER, eventsNamed } from '../../../testing/checkout';
import { openScreen } from '../../../testing/openScreen';
import { AMEX, hostedForm, openCheckoutToPay } from '../../../testing/payments';
import { eventually } from '../../../testing/showApp';
import type { App } from '../../../testing/startApp';

const ALEX = 'alex@example.com';
const SAVE = 'POST /wallet/cards';

test('removing the default card passes over an expired one, and makes room for a new card', async () => {
  const app = await openScreen('PAYMENT_METHODS', undefined, {
    signedIn: true,
    before: (sandbox) => sandbox.wallets.change('MERVOS', ALEX, 'card-work', { expiryYear: 2020 }),
  });
  const defaultCard = () => app.read(app.select.user.preferredCreditCardName);
  expect(screen.queryByTestId('addNewCreditCardButton')).toBeNull();

  await app.press('removeCardButton - XXXXXXXXXXXX1111');
  await app.press('Yes, Delete');
  expect(defaultCard()).toBe('Always dec');

  await app.press('addNewCreditCardButton');
  const form = hostedForm(app);
  fireEvent.changeText(screen.getByLabelText(/^Card name/), 'Card 2');
  await app.press('payButtonOverlay');
  expect(screen.getAllByRole('alert')).toHaveLength(3);
  await app.fill("Enter Cardholder's First Name", 'Ann');
  await app.fill("Enter Cardholder's Last Name", 'O’Lee');
  await form.submit(AMEX);
  expect(screen.getByText(/special characters and numbers are not allowed/)).toBeOnTheScreen();
  expect(app.sandbox.requests(SAVE)).toEqual([]);

  await app.fill(/^Card name/, 'Travel');
  app.sandbox.hostedForms.repeatNext();
  await form.submit(AMEX);
  expect(app.sandbox.requests(SAVE)).toMatchObject([{ body: { nameOnCard: 'Ann O’Lee', preferred: false } }]);

  await app.press('makeDefaultButton - XXXXXXXXXXX0005');
  expect(defaultCard()).toBe('Travel');
});

test.each([
  { route: 'ADD_CARD', params: { from: 'Account' } },
  { route: 'PAYMENT_MODAL', params: { newCardPayment: true } },
] as const)('the form of $route is covered only while a field is wrong, however many it reports', async (visit) => {
  const app = await openCheckoutToPay({ brand: 'ZAQ' });
  await app.open(visit.route, visit.params);
  const cover = () => screen.queryByTestId('payButtonOverlay');
  const report = (isValid: boolean) => hostedForm(app).post([{ type: 3, emittedBy: 'number', isValid }]);
  await app.fill("Enter Cardholder's First Name", '');
  expect(cover()).not.toBeNull();

  await app.fill("Enter Cardholder's First Name", 'Ann');
  await app.fill("Enter Cardholder's Last Name", 'Lee');
  expect(cover()).toBeNull();
  await report(false);
  expect(cover()).not.toBeNull();
  await report(true);
  expect(cover()).toBeNull();
});

test.each([
  { brand: 'Mervos', before: 'card-everyday', named: 'Work ****4444' },
  { brand: 'ZAQ', before: 'card-everyday', named: 'Work ****4444' },
  { brand: 'ZAQ', meanwhile: 'card-everyday', named: 'Everyday ****1111' },
] as const)(
  '$brand: checkout names $named, where Work is made the default, the wallet closes, and these are chosen: $before, $meanwhile',
  async ({ brand, named, ...choice }) => {
    const { before, meanwhile }: { before?: string; meanwhile?: string } = choice;
    const choose = ({ dispatch, slices }: App, card?: string) =>
      card && dispatch(slices.payment.actions.chooseCard(card));
    const arrange = (started: App) => {
      started.add(BURGER[brand]);
      choose(started, before);
    };
    const app = await openScreen('PAYMENT_METHODS', undefined, { brand, signedIn: true, restaurant: true, arrange });
    app.sandbox.faults.add('PUT /wallet', { isHeld: true });
    await app.user.press(screen.getByTestId('makeDefaultButton - XXXXXXXXXXXX4444'));
    await act(() => app.until(() => app.sandbox.faults.heldCount()));
    await act(async () => app.navigationRef.current?.goBack());
    const isHidden = { includeHiddenElements: true };
    await eventually(() => expect(screen.queryAllByTestId(/^makeDefaultButton/, isHidden)).toEqual([]));
    choose(app, meanwhile);
    app.sandbox.faults.release();
    await app.idle();

    await app.open('CHECKOUT', { showAsapTime: true });
    expect(screen.getByText(`Pay with ${named}`)).toBeOnTheScreen();
  },
);

test('a card whose removal fails stays with a message, and one that is already gone disappears', async () => {
  const app = await openScreen('PAYMENT_METHODS', undefined, { signedIn: true });
  async function remove(number: string) {
    await app.press(`removeCardButton - ${number}`);
    await app.press('Yes, Delete');
  }
  app.sandbox.faults.add('DELETE /wallet', { status: 400 });
  await remove('XXXXXXXXXXXX1111');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: expect.stringMatching(/couldn't remove/) });

  app.sandbox.faults.add('PUT /wallet', { status: 400 });
  await app.press('makeDefaultButton - XXXXXXXXXXXX4444');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: expect.stringMatching(/couldn't change/) });

  app.sandbox.wallets.change('MERVOS', ALEX, 'card-work', null);
  await remove('XXXXXXXXXXXX4444');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Credit card removed' });
  expect(screen.queryByTestId('removeCardButton - XXXXXXXXXXXX4444')).toBeNull();
});

test('a second press on a sheet that is closing leaves the wallet open', async () => {
  const app = await openScreen('PAYMENT_METHODS', undefined, { signedIn: true });
  await app.press('removeCardButton - XXXXXXXXXXXX1111');
  const keep = screen.getByTestId('cancelRemovalButton');

  await act(async () => {
    fireEvent.press(keep);
    fireEvent.press(keep);
  });
  await app.idle();

  expect(app.navigationRef.current?.getCurrentRoute()?.name).toBe('PAYMENT_METHODS');
});

test('Nobix renames a card, and saves a gift card after another one was rejected', async () => {
  const { press, fill } = await openScreen('PAYMENT_METHODS', undefined, { brand: 'Nobix', signedIn: true });

  await press('editCardButton - XXXXXXXXXXXX4444');
  await fill(/^Card Nickname/, 'x'.repeat(21));
  expect(screen.getByTestId('confirmSaveButton - Disabled')).toBeDisabled();
  await fill(/^Card Nickname/, 'Office ');
  await press('Save');
  expect(screen.getByText('Office')).toBeOnTheScreen();
  expect(eventsNamed('wallet')).toEqual([{ wallet_action: 'Edit', wallet_type: 'Credit', wallet_section: 'Account' }]);

  await press('addNewGiftCardButton');
  await fill('Enter 16-Digit Card Number', '6006490000000040');
  await fill('Enter 4-Digit PIN', '1234');
  await press('AddGiftCard');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: 'This gift card is not active.' });

  await fill('Enter 16-Digit Card Number', '6006490000000010');
  expect(phone.hiddenScreens.size).toBe(1);
  await press('AddGiftCard');
  expect(phone.hiddenScreens.size).toBe(0);
  expect(screen.getAllByTestId('giftCardBalance').map(({ children }) => children.join())).toEqual(['$10.00', '$25.00']);
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a new card at %s leaves the default card of a wallet that has not been loaded',
  async (brand) => {
    const wallet = 'GET /wallet/cards';
    const app = await openScreen(
      'ADD_CARD',
      { from: 'Account' },
      {
        brand,
        signedIn: true,
        before: ({ faults }) => faults.add(wallet, { status: 400, times: 99 }),
      },
    );
    const makeDefault = screen.getByTestId(/^(setDefaultCard|makeDefaultCheckbox)$/);

    expect(app.read(app.select.user.creditCards)).toEqual([]);
    expect(makeDefault).not.toBeChecked();
    expect(makeDefault).toBeEnabled();
  },
);

test.each([
  { brand: 'Mervos', answer: { status: 404 } },
  { brand: 'ZAQ', answer: { status: 204 } },
  { brand: 'Nobix', answer: { status: 200, body: [] } },
] as const)(
  'a first card can be saved at $brand if the back end says $answer of the wallet',
  async ({ brand, answer }) => {
    const app = await openScreen('PAYMENT_METHODS', undefined, {
      brand,
      signedIn: 'sam@example.com',
      before: ({ faults }) => faults.add('GET /wallet/cards', { ...answer, times: 99 }),
    });
    await app.press('addNewCreditCardButton');
    expect(screen.getByTestId(/^(setDefaultCard|makeDefaultCheckbox)$/)).toBeChecked();
  },
);

test('a gift card without a balance can be renamed but not removed, and is read again at a press', async () => {
  const app = await openScreen('PAYMENT_METHODS', undefined, {
    brand: 'Nobix',
    signedIn: true,
    before: ({ faults }) => faults.add('GET /wallet/cards', { nullMember: 'balance', times: 99 }),
  });
  expect(screen.queryByTestId('giftCardBalance')).toBeNull();
  expect(screen.queryByTestId(/removeGiftCardButton/)).toBeNull();
  expect(screen.getByTestId(/editGiftCardButton/)).toBeOnTheScreen();

  app.sandbox.faults.clear();
  await app.press('Refresh');
  expect(screen.getByTestId('giftCardBalance')).toHaveTextContent('$25.00');
  expect(screen.queryByTestId('unknownBalance')).toBeNull();
});

test('Nobix offers one retry after a network failure of the card form, and reports the second', async () => {
  const app = await openScreen('PAYMENT_METHODS', undefined, { brand: 'Nobix', signedIn: 'sam@example.com' });
  await app.press('addNewCreditCardButton');
  expect(screen.getByTestId('setDefaultCard')).toBeChecked();

  app.sandbox.faults.add(SAVE, { breakOff: 'before' });
  await hostedForm(app).submit(AMEX);
  await app.press('Refresh');
  app.sandbox.hostedForms.failNext();
  await hostedForm(app).submit(AMEX);

  expect(app.currentRoute()?.name).toBe('PAYMENT_METHODS');
  expect(screen.getByText("We couldn't save this card.")).toBeOnTheScreen();
});

test('an iPhone scrolls to the card form once when the keyboard opens for one of its fields', async () => {
  await openScreen('ADD_CARD', { from: 'Account' }, { signedIn: true, keys: { PLATFORM_OS: 'ios' } });
  const scrollTo = screen.UNSAFE_getAllByType(ScrollView).at(-1)?.instance.scrollTo;
  fireEvent(screen.getByTestId('hostedFormBox'), 'layout', { nativeEvent: { layout: { y: 260 } } });

  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  focused.mockReturnValue(screen.UNSAFE_getAllByType(TextInput)[0]?.instance);
  DeviceEventEmitter.emit('keyboardDidShow', {});
  expect(scrollTo).not.toHaveBeenCalled();

  focused.mockRestore();
  for (const event of ['keyboardDidShow', 'keyboardDidShow']) DeviceEventEmitter.emit(event, {});
  expect(scrollTo.mock.calls).toEqual([[{ y: 260 }]]);
});
