/*
 * Drives the account screens through the whole app: each test opens a screen with `openScreen`,
 * presses visible texts and then checks the routes, the store or the requests that reached the
 * sandbox. `app.sandbox` plays the server and can change a profile behind the app's back or make a
 * call fail, while `phone` plays the device and records opened links, toasts and web data. A
 * sandbox change made in `before` is there when the screen opens; one made after `openScreen`
 * stands for a change the app has not seen yet.
 */
import { EPromotionsOptions } from '@corvane/core/domain';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';

/**
 * The profile and team changes are stored under this address, and the signed-in screens are
 * expected to show them.
 */
const ALEX = 'alex@example.com';

test('a guest signs in from the app menu, opens a tab from the account, and signs out', async () => {
  const app = await openScreen('APP_MENU_SCREEN', undefined);
  await app.press('Nutrition Info');
  expect(phone.openedUrls).toEqual([expect.stringContaining('nutrition')]);

  await app.press('Sign in');
  await app.press('My Account');
  expect(screen.queryByText('My Teams')).toBeNull();
  await app.press('Order History');
  // The account tab replaces the menu: only the tabs are left at the root, so going back can't
  // reveal the menu again.
  expect([app.rootRoutes(), app.currentRoute()?.name]).toEqual([['APP_TABS'], 'ORDERS_SUMMARY']);

  await app.open('APP_MENU_SCREEN', undefined);
  await app.press('My Account');
  await app.press('Sign Out');
  expect(app.read(app.select.user.isLoggedIn)).toBe(false);
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'APP_MENU_SCREEN']);
});

test('only a message of the deletion page itself can end the session', async () => {
  const app = await openScreen('DELETE_ACCOUNT_WEBVIEW', undefined, { signedIn: true });
  // Without a `url` the message claims to come from the address the page was opened with, which is
  // what the real deletion page would send.
  async function post(data: string, url?: string) {
    const page = screen.getByLabelText('Delete Account');
    fireEvent(page, 'message', { nativeEvent: { data, url: url ?? page.props.source.uri } });
    await app.idle();
  }
  const success = JSON.stringify({ messageCode: 'account_deletion_success' });

  // Three messages that must change nothing: a success code from a foreign address, text that is
  // not JSON, and a code that reports progress but no completed deletion. The single route check
  // below covers all three, because any of them closing the page would leave another route.
  await post(success, 'https://elsewhere.example/delete-account');
  await post('{');
  await post('{"messageCode":"account_deletion_processed"}');
  expect(app.currentRoute()?.name).toBe('DELETE_ACCOUNT_WEBVIEW');

  // A cancellation closes the page just as a success does, so the login state is what tells the
  // two apart.
  await post('{"messageCode":"account_deletion_cancelled"}');
  expect([app.rootRoutes(), app.read(app.select.user.isLoggedIn)]).toEqual([['APP_TABS'], true]);

  await app.open('DELETE_ACCOUNT_WEBVIEW', undefined);
  await post(success);
  expect([app.rootRoutes(), app.read(app.select.user.isLoggedIn)]).toEqual([['APP_TABS'], false]);
  // Signing out is not enough here: the data of web pages must be gone from the device too.
  expect(phone.hasWebData).toBe(false);
});

test('the password e-mail fails, and is sent by a retry', async () => {
  const app = await openScreen('CHANGE_PASSWORD', undefined, { signedIn: true });
  // `times: 1` fails only the first request, so the retry gets through to the sandbox without any
  // further setup.
  app.sandbox.faults.add('POST /oidc/dbconnections/change_password', { status: 400, times: 1 });
  await app.press('Email Me the Link');
  await app.press('Try again');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'EMAIL_SENT']);
});

test('turning the e-mails off removes every record of that channel, and turns no text messages back on', async () => {
  const { EMAIL, SMS } = EPromotionsOptions;
  // The same channel is listed twice, once with a date and once without. Removing just the first
  // match would leave one record behind, and the customer would still be subscribed.
  const emails = [{ type: EMAIL, since: '2020' }, { type: EMAIL }];
  const app = await openScreen('NOTIFICATIONS', undefined, {
    signedIn: true,
    before: ({ profiles }) =>
      profiles.change('MERVOS', ALEX, { preferences: { postalCode: '60614', marketing: [...emails, { type: SMS }] } }),
  });
  // Another device turns the text messages off in the meantime.
  app.sandbox.profiles.change('MERVOS', ALEX, { preferences: { postalCode: '60601', marketing: emails } });
  // The request must be built from the profile as it is now, not as it was when the screen opened.
  // A stale copy would send postal code 60614 and the SMS record back to the server, undoing what
  // the other device did. `marketing: []` has to match in length, so both e-mail records must be
  // gone.
  await app.press('Email');
  expect(app.sandbox.requests('PUT /customerInfo')).toMatchObject([
    { body: { preferences: { postalCode: '60601', marketing: [] } } },
  ]);
  expect(screen.getByText('Marketing emails turned off')).toBeOnTheScreen();
});

test.each([
  ['Mervos', 'MERVOS', 'NOTIFICATIONS'],
  ['ZAQ', 'ZAQ', 'SETTINGS'],
] as const)('a %s member without last name and phone adds only the name to turn the e-mails off', async (...row) => {
  const [brand, id, page] = row;
  const app = await openScreen(page, undefined, {
    brand,
    signedIn: true,
    before: ({ profiles }) => profiles.change(id, ALEX, { lastName: '', phones: [] }),
  });
  await app.press('Email');
  expect(screen.getByText(/needs your full name/)).toBeOnTheScreen();

  await app.fill('Enter Last Name', 'Rivera');
  await app.press('Apply');
  await app.press('Email');
  // The first press is refused with 400 because the name is missing, "Apply" saves the name, and
  // the second press turns the e-mails off. The phone list stays empty throughout, which shows
  // that the phone number is not needed.
  expect(app.sandbox.requests('PUT /customerInfo').map(({ status }) => status)).toEqual([400, 200, 200]);
});

test('the push switch needs both the customer’s choice and the system’s permission', async () => {
  phone.pushStatus = 1;
  const app = await openScreen('SETTINGS', undefined, { brand: 'Nobix', signedIn: true });
  // The state of the switch is read from its `testID`. Hidden elements are included so that the
  // switch is still found while something covers the screen.
  const pushSwitch = () => screen.getByTestId(/^rewardsAndPromotions toggle/, { includeHiddenElements: true });
  async function turn(isOn: boolean) {
    fireEvent(pushSwitch(), 'valueChange', isOn);
    await app.idle();
  }

  await turn(true);
  expect(pushSwitch().props.testID).toContain('isActive: true');

  await turn(false);
  expect(pushSwitch().props.testID).toContain('isActive: false');
  await act(async () => phone.pressAlertButton('Settings'));
  expect(phone.openedUrls).toEqual(['app-settings:']);
  // The customer's choice is on again before the permission goes away, so the inactive switch
  // below can come only from the system's side.
  await turn(true);

  phone.pushStatus = 0;
  // The app learns of a changed permission when it returns to the foreground, so the test has to
  // go through the background first.
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(pushSwitch().props.testID).toContain('isActive: false');

  await turn(true);
  // Without the permission, turning the switch on leads to a modal instead, and leaving that modal
  // must not count as a yes.
  expect(app.currentRoute()?.name).toBe('REWARDS_PUSH_MODAL');
  await app.goBack();
  expect(pushSwitch().props.testID).toContain('isActive: false');
});

test('a team is added and another removed, and a failed save is taken back', async () => {
  const SAVE = 'PUT /customer/account/survey';
  const app = await openScreen('MY_TEAMS', undefined, { brand: 'ZAQ', signedIn: true });
  // The names come from the test IDs in display order, so the expectations below also check the
  // order of the list.
  const teams = () => screen.queryAllByTestId(/^teamName/).map(({ props }) => props.testID.replace('teamName - ', ''));
  async function add(league: string, team: string) {
    await app.press(league);
    await app.press(team);
    await app.press('Save');
  }

  // Another device adds a baseball team.
  app.sandbox.teams.set('ZAQ', ALEX, ['football-1', 'baseball-1']);
  await add('NBA', 'Uptown Owls');
  await app.press('Lakeshore Bisons - remove item');
  // The team from the other device survives although the screen was opened before it was added, so
  // a save must start from the current list. The removed team is sent as the answer `football-0`
  // rather than being left out of the request.
  expect(teams()).toEqual(['Bayside Pilots', 'Uptown Owls']);
  expect(app.sandbox.requests(SAVE).at(-1)?.body).toContainEqual({ questionId: 'football', answerId: 'football-0' });

  app.sandbox.faults.add(SAVE, { status: 400 });
  await add('MLS', 'Foundry FC');
  // The list is back to what it was before the failed save, and the toast tells the customer why
  // the new team is missing.
  expect(teams()).toEqual(['Bayside Pilots', 'Uptown Owls']);
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error' });
});

test('the teacher’s page closes at exactly the return link, and the banner follows the profile', async () => {
  const app = await openScreen('APP_MENU_SCREEN', undefined, { brand: 'Nobix', signedIn: true });
  // The real configuration is read here, so the test compares with the same link that the screen
  // uses.
  const { BRANCH_ACCOUNT_LINK } = jest.requireActual('../../config/BuildConfig').BuildConfig;
  await app.press('Verify You Are a Teacher');
  const { source, onShouldStartLoadWithRequest: mayLoad } = screen.getByLabelText('Verify You Are a Teacher').props;
  expect(source.uri).toMatch(/\?accountId=.+&firstName=Alex&lastName=Rivera$/);
  // A longer address that merely begins with the return link must still load, so a prefix
  // comparison would fail here.
  expect(mayLoad({ url: `${BRANCH_ACCOUNT_LINK}/more` })).toBe(true);

  app.sandbox.profiles.change('NOBIX', ALEX, { segments: [{ name: 'TEACHER' }] });
  await act(async () => expect(mayLoad({ url: BRANCH_ACCOUNT_LINK })).toBe(false));
  // The banner changes only once the profile has been read again, which can take longer than the
  // default waiting time, hence the 15 seconds.
  expect(await screen.findByText('Verified', {}, { timeout: 15_000 })).toBeOnTheScreen();
});

test.each([true, false])('the legal page offers the cookie preferences when consent is asked for: %s', async (isOn) => {
  const app = await openScreen('LEGAL_INFO', undefined, {
    before: (sandbox) =>
      sandbox.flags.setExperiments({
        ketch_consent_flag: { enabled: isOn, variables: { ketch_consent_enabled: isOn } },
      }),
  });
  if (isOn) await app.press('Cookie Preferences');
  else expect(screen.queryByText('Cookie Preferences')).toBeNull();
  // Each inner array holds the arguments of one call: exactly one call with the consents tab when
  // the flag is on, and none when it is off.
  expect(callsTo('consent', 'showPreferences')).toMatchObject(isOn ? [[{ tab: 'consentsTab' }]] : []);
});
