import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ORDER_SUBMIT_ROUTE, orderOutcome, pressPayByCard } from '../../../../testing/checkout';
import { openCheckout } from '../../../../testing/openCheckout';

const SAM = 'sam@example.com';

test('a guest whose phone fills in the details, without a press on a field, can pay', async () => {
  const app = await openCheckout({
    brand: 'ZAQ',
    signedIn: false,
    arrange: ({ dispatch, slices }) => dispatch(slices.bag.actions.updateCustomerInfo({ email: 'old@example.com' })),
  });
  const fillIn = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
  const payButton = () => screen.getByTestId(/payWithCreditCardButton/);
  expect(app.read(app.select.bag.checkout).email).toBe('');

  // By default, phones begin each text with a capital letter.
  expect(screen.getByLabelText('Email')).toHaveProp('autoCapitalize', 'none');
  fillIn('First name', 'José');
  fillIn('Last name', 'Müller-St. James');
  fillIn('Mobile number', '+44 20 7946 0958');
  fillIn('Email', 'jose@example.com ');
  expect(payButton()).toBeDisabled();
  expect(screen.getByText('Please provide a valid phone number to proceed to payment.')).toBeOnTheScreen();

  fillIn('Mobile number', '+1 312-555-0199');
  expect(payButton()).toBeEnabled();
  expect(app.read(app.select.order.orderBody).orderData).toMatchObject({
    firstName: 'José',
    lastName: 'Müller-St. James',
    phoneNumber: '3125550199',
    email: 'jose@example.com',
  });
});

test('a member adds the missing phone number; the sheet outlasts the saved cards and a failed save', async () => {
  const { press, fill, idle, dispatch, endpoints, sandbox, currentRoute, read, select } = await openCheckout({
    signedIn: SAM,
    before: ({ flags }) => flags.setRemoteConfig({ enableMFA: false }),
  });
  expect(screen.getAllByText('Please provide a valid phone number to proceed to payment.')).toHaveLength(2);

  await press('Edit');
  expect(screen.getByTestId('applyButton')).toBeDisabled();
  await fill('Mobile number', '3125550188');
  await act(() =>
    dispatch(endpoints.getUserPaymentCards.initiate(undefined, { forceRefetch: true, subscribe: false })),
  );
  await idle();
  sandbox.faults.add('PUT /customerInfo', { status: 400, times: 1 });
  await press('Apply');
  expect(currentRoute()?.name).toBe('EDIT_CUSTOMER_INFO');

  await press('Apply');
  expect(currentRoute()?.name).toBe('CHECKOUT');
  expect(screen.getByTestId('profile - phonenumber')).toHaveTextContent('(312) 555-0188');

  await press('subscribe - checkbox');
  expect(read(select.order.orderBody).orderData).toMatchObject({ phoneNumber: '3125550188', marketingSignup: true });
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s: the number that a guest has typed waits for its code once they are a member without one',
  async (brand) => {
    const app = await openCheckout({ brand, signedIn: false });
    fireEvent.changeText(screen.getByLabelText('Mobile number'), '3125550188');
    await act(() => app.signIn(SAM));
    await app.press('Edit');
    expect(screen.getByLabelText('Mobile number')).toHaveDisplayValue('(312) 555-0188');
    await app.press('Apply');
    expect(app.currentRoute()).toMatchObject({ name: 'MFA_VERIFY_OTP', params: { phoneNumber: '3125550188' } });
    expect(app.sandbox.requests('PUT /customerInfo')).toEqual([]);
  },
);

test('with one-time codes a new number is saved only by the code screen, after which the sheet closes', async () => {
  const { press, fill, sandbox, currentRoute, read, select } = await openCheckout();
  const elsewhere = { firstName: 'Robin', preferences: { postalCode: '60601', marketing: [] } };
  await press('Edit');
  sandbox.profiles.change('MERVOS', 'alex@example.com', elsewhere);

  await fill('Mobile number', '3125550177');
  await press('Apply');
  expect(screen.getByText(/already in use/)).toBeOnTheScreen();

  await fill('Mobile number', '3125550188');
  await press('Apply');
  expect(currentRoute()).toMatchObject({ name: 'MFA_VERIFY_OTP', params: { phoneNumber: '3125550188' } });
  expect(sandbox.requests('PUT /customerInfo')).toEqual([]);

  await fill(/6 digit code/i, sandbox.oneTimeCodes.sentTo('3125550188') ?? '');
  await press('Verify');
  expect(currentRoute()?.name).toBe('CHECKOUT');
  expect(screen.getByTestId('profile - phonenumber')).toHaveTextContent('(312) 555-0188');
  expect(sandbox.requests('PUT /customerInfo')).toMatchObject([{ body: { ...elsewhere, birthDate: '04-17' } }]);
  expect(read(select.user.userDetails)).toMatchObject(elsewhere);
});

test.each([
  ['Mervos', 'MERVOS'],
  ['ZAQ', 'ZAQ'],
  ['Nobix', 'NOBIX'],
] as const)('an order at %s goes out with the number and the e-mail that were changed elsewhere', async (brand, id) => {
  const app = await openCheckout({ brand });
  const phones = [{ number: '(312) 555-0188', isPreferred: true }];
  app.sandbox.profiles.change(id, 'alex@example.com', { phones, email: 'new@example.com' });
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(screen.getByTestId('profile - phonenumber')).toHaveTextContent('(312) 555-0188');

  await act(async () => pressPayByCard(app));
  await orderOutcome(app);
  expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
    { body: { orderData: { phoneNumber: '3125550188', email: 'new@example.com' } } },
  ]);
});
