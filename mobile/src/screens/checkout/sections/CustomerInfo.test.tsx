import { act, screen } from '@testing-library/react-native';
import { openCheckout } from '../../../../testing/openCheckout';

const SAM = 'sam@example.com';

test('a guest starts with empty details, which reach the bag once they are typed and open the way to pay', async () => {
  const { fill, read, select } = await openCheckout({
    brand: 'ZAQ',
    signedIn: false,
    arrange: ({ dispatch, slices }) => dispatch(slices.bag.actions.updateCustomerInfo({ email: 'old@example.com' })),
  });
  const payButton = () => screen.getByTestId(/payWithCreditCardButton/);
  expect(read(select.bag.checkout).email).toBe('');

  await fill('First name', 'K1m');
  await fill('Last name', 'Lee');
  await fill('Email', 'kim@example.com');
  await fill('Mobile number', '3125550199');
  expect(screen.getByText('First Name cannot contain non-alphabetic characters')).toBeOnTheScreen();
  expect(payButton()).toBeDisabled();

  await fill('First name', 'Kim');
  expect(payButton()).toBeEnabled();
  expect(read(select.bag.checkout)).toMatchObject({ firstName: 'Kim', phoneNumber: '(312) 555-0199' });
});

test('a member adds the missing phone number; the sheet outlasts the saved cards and a failed save', async () => {
  const { press, fill, idle, dispatch, endpoints, sandbox, currentRoute, read, select } = await openCheckout({
    signedIn: SAM,
    before: ({ flags }) => flags.setRemoteConfig({ enableMFA: false }),
  });
  expect(screen.getByText('Please provide a valid phone number to proceed to payment.')).toBeOnTheScreen();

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
  expect(read(select.bag.checkout)).toMatchObject({ phoneNumber: '(312) 555-0188', signup: true });
});

test('with one-time codes a new number is saved only by the code screen, after which the sheet closes', async () => {
  const { press, fill, sandbox, currentRoute, read, select } = await openCheckout();
  const { birthDate, preferences } = read(select.user.userDetails);
  await press('Edit');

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
  expect(birthDate && preferences?.postalCode).toBeTruthy();
  expect(read(select.user.userDetails)).toMatchObject({
    birthDate,
    preferences: { postalCode: preferences?.postalCode },
  });
});
