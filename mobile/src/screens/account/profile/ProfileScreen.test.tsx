/*
 * Drives the profile page, the code page and the update prompts through the running app, with a
 * sandbox as the back end. A test first arranges profiles, flags or faults, then types and presses
 * as a customer would, and compares the screen, the route and the requests that the sandbox
 * recorded. The order within a test matters: a fault must be in place before the press that should
 * meet it, and a code can be read only once it has been sent.
 */
import type { UserDetails } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { BURGER, pressPayInStore, priceBag, typeGuestDetails } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { NOON } from '../../../../testing/startApp';

const ALEX = 'alex@example.com';
const UPDATE = 'PUT /customerInfo';
const SEND_CODE = 'POST /notification/mfa-send-otp';
/**
 * Typed as bare digits; the app formats it, so the updates below contain '(312) 555-0100'.
 */
const NEW_NUMBER = '3125550100';
const CODE = 'Enter the 6-digit code';

/**
 * A function, because the button has to be looked up again after each change of the page.
 */
const saveButton = () => screen.getByTestId(/^ProfileSave/);

test('without one-time codes a name and a number are saved at once, also in a profile without an e-mail', async () => {
  const app = await openScreen('PROFILE', undefined, {
    signedIn: true,
    before(sandbox) {
      sandbox.flags.setRemoteConfig({ enableMFA: false });
      sandbox.profiles.change('MERVOS', ALEX, { email: '' });
    },
  });
  // Nine digits, one too few, bring up the message about ten digits.
  fireEvent.changeText(screen.getByPlaceholderText('Enter Mobile Number'), '312555014');
  expect(await screen.findByText(/valid 10-digit/)).toBeOnTheScreen();
  await app.fill('Enter Mobile Number', '3125550142');
  // The number is now complete, and Save is still disabled because it equals the stored one, which
  // leaves no change to save.
  expect(saveButton()).toBeDisabled();
  expect(screen.queryByText('Change password')).toBeNull();

  // The spaces around the name must be gone in the update below.
  await app.fill('Enter First Name', ' Kim ');
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  const changeElsewhere = (change: UserDetails) => app.sandbox.profiles.change('MERVOS', ALEX, change);
  const reload = () =>
    act(() => app.dispatch(app.endpoints.getUserInfo.initiate(undefined, { forceRefetch: true, subscribe: false })));
  // A refetch of the profile doesn't replace the typed values.
  changeElsewhere({ lastName: 'Stone' });
  await reload();
  // No reload follows this change, so the app still holds 'Stone'. If the update contains
  // 'Miller', saving has fetched the latest profile for the fields that the customer didn't touch.
  changeElsewhere({ lastName: 'Miller' });
  await app.press('Save');

  expect(app.sandbox.requests(UPDATE)).toMatchObject([
    { body: { firstName: 'Kim', lastName: 'Miller', phones: [{ number: '(312) 555-0100' }] } },
  ]);
  // The typed values now equal the stored ones, so there is nothing left to save.
  expect(saveButton()).toBeDisabled();

  // Once saved, the values no longer count as this device's changes.
  changeElsewhere({ firstName: 'Robin', phones: [{ number: '(312) 555-0111', isPreferred: true }] });
  await reload();
  await app.idle();
  expect(screen.getByPlaceholderText('Enter First Name')).toHaveDisplayValue('Robin');
  expect(screen.getByPlaceholderText('Enter Mobile Number')).toHaveDisplayValue('(312) 555-0111');
});

test('if the profile fails to load at the sign-in, the page shows a retry and no empty form', async () => {
  const app = await openScreen('PROFILE', undefined, {
    async arrange({ sandbox, dispatch, endpoints, until }) {
      // The high count makes repeated attempts fail too, until the faults are cleared below.
      sandbox.faults.add('GET /retrieveCustomerinfo', { status: 404, times: 99 });
      // Not awaited yet, because the sign-in waits for an answer to its alert. Awaiting it here
      // would block the test before it could press 'Not now'.
      const signingIn = dispatch(endpoints.getAuth.initiate(undefined));
      await until(() => phone.alerts.length);
      phone.alerts[0]?.buttons.find(({ text }) => text === 'Not now')?.onPress?.();
      await signingIn;
    },
  });
  // The page itself reports the failure, so no toast may repeat it.
  expect(phone.toasts).toEqual([]);
  expect(screen.getByText('We couldn’t load your profile')).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Enter First Name')).toBeNull();

  app.sandbox.faults.clear();
  await app.press(/try again|refresh/i);
  expect(screen.getByPlaceholderText('Enter First Name')).toHaveDisplayValue('Alex');
});

/** On a busy machine, the request can come a moment after the press. */
async function codeSentBy({ sandbox }: Awaited<ReturnType<typeof openScreen>>): Promise<string> {
  await waitFor(() => expect(sandbox.oneTimeCodes.sentTo(NEW_NUMBER)).toBeDefined());
  // The fallback only satisfies the type, since the line above has already waited for a code.
  return sandbox.oneTimeCodes.sentTo(NEW_NUMBER) ?? '';
}

test('a new number needs the right code, and leaves the preferences as they were', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'ZAQ', signedIn: true });
  const { preferences } = app.read(app.select.user.userDetails);
  // Read anew at each use, because Resend replaces the code and an earlier one would no longer
  // work.
  const sentCode = () => app.sandbox.oneTimeCodes.sentTo(NEW_NUMBER) ?? '';
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.press('Save');

  // The first attempt gets this response, a status of 200 whose body says no. The second one is
  // refused by the sandbox itself. Both must look the same to the customer: the same message and
  // an empty field.
  app.sandbox.faults.add('POST /notification/mfa-verify-otp', { status: 200, body: { isValid: false } });
  for (const _form of ['a success that says no', 'a refusal']) {
    await app.fill(CODE, '000000');
    await app.press('Verify');
    expect(screen.getByText(/that code didn’t work/)).toBeOnTheScreen();
    expect(screen.getByPlaceholderText(CODE)).toHaveDisplayValue('');
  }
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  expect(said).toHaveBeenLastCalledWith(expect.stringMatching(/that code didn’t work/), expect.anything());

  // Six minutes after noon, the code sent at the start is too old. It is the right code, so the
  // message must speak of expiry and not of a wrong code.
  app.setNow(Date.parse(NOON) + 6 * 60_000);
  await app.fill(CODE, sentCode());
  await app.press('Verify');
  expect(screen.getByText(/code has expired/)).toBeOnTheScreen();
  expect(screen.getByPlaceholderText(CODE)).toHaveDisplayValue('');
  // Three failed attempts must not have saved the number.
  expect(app.sandbox.requests(UPDATE)).toEqual([]);

  // The back end accepts the code, but the response is lost. A second attempt with the same code would be rejected.
  app.sandbox.faults.add('POST /notification/mfa-verify-otp', { garbled: { status: 504 } });
  await app.press('Resend');
  await app.fill(CODE, sentCode());
  await app.press('Verify');
  expect(screen.getByText(/got no answer/)).toBeOnTheScreen();

  await app.press('Resend');
  // The text with the last four digits is back, so the resend has cleared the earlier error.
  expect(screen.getByText(/\*\*\*-0100/)).toBeOnTheScreen();
  await app.fill(CODE, sentCode());
  await app.press('Verify');

  // Guards the comparison below: without a stored postal code, it would hardly show that the
  // preferences were kept.
  expect(preferences?.postalCode).toBeTruthy();
  expect(app.sandbox.requests(UPDATE)).toMatchObject([
    { body: { phones: [{ number: '(312) 555-0100' }], preferences } },
  ]);
  expect(app.currentRoute()?.name).toBe('PROFILE');
});

test('a late response neither opens nor closes a screen after the customer has left', async () => {
  const app = await openScreen('ACCOUNT', undefined, { signedIn: true });
  async function leaveDuring(call: string, button: string) {
    // The response is held until `release`, so the customer can leave while the request is still
    // open. Waiting for one held call makes sure that the request went out before `goBack`;
    // releasing it earlier would make the response arrive in time.
    app.sandbox.faults.add(call, { isHeld: true });
    await act(async () => fireEvent.press(screen.getByRole('button', { name: button })));
    await waitFor(() => expect(app.sandbox.faults.heldCount()).toBe(1), { timeout: 15_000 });
    await act(async () => app.navigationRef.current?.goBack());
    app.sandbox.faults.release();
    await app.idle();
  }

  await app.press('Profile & Settings');
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  // The code was requested from the profile page, which is closed when the response arrives. The
  // code page must not open on top of the menu.
  await leaveDuring(SEND_CODE, 'Save');
  expect(app.currentRoute()?.name).toBe('ACCOUNT');

  await app.press('Profile & Settings');
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.press('Save');
  // This time the customer leaves the code page for the profile. `handleSendMfaOtpCode` finds its
  // screen out of focus, so it must not announce that a code was sent.
  await leaveDuring(SEND_CODE, 'Resend');
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  expect(said).not.toHaveBeenCalledWith(expect.stringContaining('***-0100'), expect.anything());

  await app.press('Save');
  await app.fill(CODE, await codeSentBy(app));
  // The code is correct, and the response arrives after the return to the profile. `saveProfile`
  // must not close that page as if it were the code page, but the confirmed number still has to be
  // saved, once.
  await leaveDuring('POST /notification/mfa-verify-otp', 'Verify');
  expect(app.currentRoute()?.name).toBe('PROFILE');
  expect(app.sandbox.requests(UPDATE)).toHaveLength(1);
});

test('no code goes out for a barred name, a number in use, or a check that failed, which Save repeats', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'Nobix', signedIn: true });
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.fill('Enter Last Name', 'Darn');
  expect(screen.getByText(/use a different name/)).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
  // With the name check out of order, 'Lee' is neither accepted nor refused, and the message has
  // to say so.
  app.sandbox.faults.add('POST /customer/account/customerNameValidation', { status: 503, times: 9 });
  await app.fill('Enter Last Name', 'Lee');
  expect(screen.getByText(/couldn’t check this name/)).toBeOnTheScreen();

  // Cleared first, because clearing later would also remove the fault added next. Save stays
  // enabled for an unchecked name, and the press repeats the check, which now succeeds. That lets
  // the request for the number go out and fail.
  app.sandbox.faults.clear();
  app.sandbox.faults.add('POST /customer/account/customer-verification', { status: 400, times: 1 });
  await app.press('Save');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error' });
  // A check that failed says nothing about the number, so the field must not call it taken, and
  // Save stays enabled for another try.
  expect(screen.queryByText(/already in use/)).toBeNull();
  expect(saveButton()).toBeEnabled();

  // The sandbox treats this number as belonging to another customer. Unlike the failed check, this
  // answer is final for the number, so Save is disabled.
  await app.fill('Enter Mobile Number', '3125550177');
  await app.press('Save');
  expect(screen.getByText(/already in use/)).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
  // Covers the whole test: none of the presses above may have sent a code.
  expect(app.sandbox.requests(SEND_CODE)).toEqual([]);
});

test('a Nobix member whose stored birthday is too recent can save another name', async () => {
  const app = await openScreen('PROFILE', undefined, {
    brand: 'Nobix',
    signedIn: true,
    // This date would fail the age rule as new input. As the stored value it has to pass, because
    // an error on it would keep Save disabled for a change of the name as well.
    before: (sandbox) => sandbox.profiles.change('NOBIX', ALEX, { birthDate: '01/02/2015' }),
  });
  await app.fill('Enter First Name', 'Kim');
  await app.press('Save');
  expect(app.sandbox.requests(UPDATE)).toMatchObject([{ body: { firstName: 'Kim' } }]);
});

test('the prompts offer the number that the customer has ordered with as a guest', async () => {
  const app = await openScreen('UPDATE_PROFILE_FORMS', undefined, {
    restaurant: true,
    before: ({ catalog }) => catalog.changeStore('1001', { payInStore: true }),
    // The order is placed before the sign-in, so its number comes from a guest and not from the
    // profile. `settled` lets the order finish first.
    async arrange(started) {
      started.add(BURGER.Mervos);
      typeGuestDetails(started);
      await priceBag(started);
      pressPayInStore(started, Date.now());
      await started.settled();
      await started.signIn('sam@example.com');
    },
  });
  // Nothing is typed before this press, so the number in the route params must have been filled in
  // by the app.
  await app.press('Verify');
  expect(app.currentRoute()).toMatchObject({ name: 'MFA_VERIFY', params: { phoneNumber: '3125550199' } });
});

test('the prompts ask for the names, the number and the terms, and end with a thank-you', async () => {
  const app = await openScreen('UPDATE_PROFILE_FORMS', undefined, {
    brand: 'Nobix',
    signedIn: 'sam@example.com',
    // The empty last name makes the prompts begin with the names.
    before: (sandbox) => sandbox.profiles.change('NOBIX', 'sam@example.com', { lastName: '' }),
  });
  await app.fill('Enter Last Name', 'Lee ');
  await app.press('Submit');
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  await app.press('Verify');
  await app.fill(CODE, await codeSentBy(app));
  await app.press('Verify');
  await app.press('Agree');

  // The names and the number arrive in one update after the code, so submitting the names alone
  // saves nothing yet. The terms follow in an update of their own. The space typed after 'Lee' is
  // gone.
  expect(app.sandbox.requests(UPDATE)).toMatchObject([
    { body: { firstName: 'Sam', lastName: 'Lee', phones: [{ number: '(312) 555-0100' }] } },
    { body: { termsAndConditions: { isAccepted: true, version: '1.0' } } },
  ]);
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'ACCOUNT_THANK_YOU_MODAL']);
});

test.each([
  ['Mervos', 'MERVOS'],
  ['Nobix', 'NOBIX'],
] as const)('%s’s prompts keep the names and the number if they can’t be saved after the code', async (brand, id) => {
  const app = await openScreen('UPDATE_PROFILE_FORMS', undefined, {
    brand,
    signedIn: 'sam@example.com',
    before: (sandbox) => sandbox.profiles.change(id, 'sam@example.com', { lastName: '' }),
  });
  async function confirmNumber() {
    await app.press('Verify');
    await app.fill(CODE, await codeSentBy(app));
    await app.press('Verify');
  }
  await app.fill('Enter Last Name', 'Lee');
  await app.press('Submit');
  await app.fill('Enter Mobile Number', NEW_NUMBER);
  // Only the first update fails, so the code is accepted but the profile isn't saved. The second
  // round can then succeed.
  app.sandbox.faults.add(UPDATE, { status: 400, times: 1 });
  await confirmNumber();
  expect(screen.getByPlaceholderText('Enter Mobile Number')).toHaveDisplayValue('(312) 555-0100');

  // Neither the name nor the number is typed again, so the last update shows that the prompts kept
  // both.
  await confirmNumber();
  expect(app.sandbox.requests(UPDATE).at(-1)).toMatchObject({
    status: 200,
    body: { lastName: 'Lee', phones: [{ number: '(312) 555-0100' }] },
  });
});

test('the prompts close once a return to the app shows that the last step was saved after all', async () => {
  const app = await openScreen('UPDATE_PROFILE_FORMS', undefined, {
    brand: 'Nobix',
    signedIn: 'sam@example.com',
    // With a number in the profile, the terms are the step that remains, and so the last one.
    before: ({ profiles }) =>
      profiles.change('NOBIX', 'sam@example.com', { phones: [{ number: '(312) 555-0111', isPreferred: true }] }),
  });
  // The back end saves the terms, but the connection breaks before the app gets the response. To
  // the app this looks like a failure, so the prompt stays.
  app.sandbox.faults.add(UPDATE, { breakOff: 'after' });
  await app.press('Agree');
  expect(screen.getByText('Agree')).toBeOnTheScreen();

  // Coming back from the background makes the app look at the profile again, where it finds the
  // terms accepted.
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

test.each([
  ['Mervos', 'MERVOS', 'in May'],
  ['ZAQ', 'ZAQ', 'in May'],
  ['ZAQ', 'ZAQ', ''],
  ['ZAQ', 'ZAQ', '0001-01-01'],
] as const)(
  'at %s a birth date is picked, not typed, as long as %s has none but "%s"',
  async (brand, id, birthDate) => {
    const app = await openScreen('PROFILE', undefined, {
      brand,
      signedIn: true,
      before: (sandbox) => sandbox.profiles.change(id, ALEX, { birthDate }),
    });

    await app.press('Date of Birth');
    // Months count from 0 in `Date`, so 4 is May. The update contains '05-17', without the year
    // that was picked.
    fireEvent(screen.getByTestId('datePicker'), 'valueChange', {}, new Date(1990, 4, 17));
    await app.press('Save');

    expect(app.sandbox.requests(UPDATE)).toMatchObject([{ body: { birthDate: '05-17' } }]);
  },
);

test('a birthday on 29 February stays locked in every year', async () => {
  await openScreen('PROFILE', undefined, {
    brand: 'ZAQ',
    signedIn: true,
    before: (sandbox) => sandbox.profiles.change('ZAQ', ALEX, { birthDate: '02-29' }),
  });
  // The stored birthday has no year. Read as a day of the current year, 29 February would be
  // invalid in 2026, and the field would open for editing like an unreadable date.
  expect(screen.getByLabelText(/Date of Birth/)).toBeDisabled();
});
