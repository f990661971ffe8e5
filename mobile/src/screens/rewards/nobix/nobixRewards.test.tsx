/*
 * Tests the rewards tab and the notification modal through the whole app, with a sandbox in place
 * of the server and a simulated phone. Faults added to the sandbox make the rewards request fail
 * or hang, so that the states in between can be checked. The modal's cases compare what the
 * callback receives with what the store keeps.
 */
import { EPushState } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { ALEX_EMAIL, openRewards } from '../../../../testing/openRewards';
import { eventually } from '../../../../testing/showApp';

const { SELECTED, ENABLED, DISABLED } = EPushState;

test('without featured deals, a failed load shows the error page, and one without a usable reward asks for a restaurant', async () => {
  const app = await openRewards('HOME', undefined, {
    brand: 'Nobix',
    before(sandbox) {
      sandbox.flags.setRemoteConfig({ showFeaturedDeals: false });
      sandbox.offers.set('NOBIX', ALEX_EMAIL, ['set-price']);
      // This reward has expired. It ended last night in Chicago, although the date in UTC is today's.
      const end = { endDateTime: '2026-06-10T04:59:59.999Z', displayExpirationDate: '06/09/2026' };
      sandbox.offers.change('NOBIX', ALEX_EMAIL, 'set-price', end);
    },
  });
  // Added after the app has opened and limited to one request, so the tab's first load fails and
  // Refresh succeeds.
  app.sandbox.faults.add('GET /customer/account/rewards', { status: 400, times: 1 });
  await app.open('USER_REWARDS', undefined);
  expect(screen.getByText('Rewards not loading?')).toBeOnTheScreen();

  await app.press('Refresh');
  expect(screen.getByText('Select Location')).toBeOnTheScreen();
  // The array must match in length, so exactly one event is allowed. The count stays 0 through the
  // failure and the retry, so the effect doesn't report again.
  expect(eventsNamed('view_deal')).toMatchObject([{ event_value: 0 }]);
});

test('rewards that are held stay in reach while the tab loads them again, and only a pull covers them', async () => {
  const route = 'GET /customer/account/rewards';
  const app = await openRewards('HOME', undefined, { brand: 'Nobix' });
  const loads = app.sandbox.requests(route).length;
  app.sandbox.faults.add(route, { isHeld: true });
  await app.user.press(screen.getByTestId('rewards tab'));
  // Waits until the new request has been sent, since otherwise the checks below could pass before
  // the reload began.
  await eventually(() => expect(app.sandbox.requests(route).length).toBeGreaterThan(loads));
  expect(screen.getByTestId('rewardsList')).toBeOnTheScreen();
  expect(screen.queryAllByLabelText('Loading')).toEqual([]);
  app.sandbox.faults.release();
  await app.idle();

  app.sandbox.faults.add(route, { isHeld: true });
  // `void` drops the promise of `onRefresh`. The request is held, so waiting for that promise here
  // could block the test before `release` is reached.
  await act(async () => void screen.getByTestId('rewardsList').props.refreshControl.props.onRefresh());
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  app.sandbox.faults.release();
  await eventually(() => expect(screen.queryAllByLabelText('Loading')).toEqual([]));
});

// Three presses, but only two open the rewards. Reloading the same rewards leaves the count
// unchanged and adds no event.
test('each opening of the tab is reported once', async () => {
  const app = await openRewards('HOME', undefined, { brand: 'Nobix' });
  await app.press('rewards tab');
  await app.press('bag tab');
  await app.press('rewards tab');
  expect(eventsNamed('view_deal')).toHaveLength(2);
});

// `ends` is what the callback receives and `stored` is what Redux holds afterwards. They differ in
// the last row: dismissing the alert gives `DISABLED` with `mustBeSaved` false, so the store keeps
// the `SELECTED` written when the modal closed.
test.each([
  { os: 'ios', status: -1, allows: true, ends: ENABLED, stored: ENABLED },
  { os: 'ios', status: -1, allows: false, ends: SELECTED, stored: SELECTED },
  { os: 'android', status: 0, allows: false, ends: DISABLED, stored: DISABLED },
  { os: 'ios', status: 0, alertButton: 'Not Now', ends: DISABLED, stored: SELECTED },
] as const)(
  'Continue on $os with the status $status ends with $ends',
  async ({ os, status, allows = true, alertButton, ends, stored }: Row) => {
    const continueCompletion = jest.fn();
    const app = await openRewards(
      'REWARDS_PUSH_MODAL',
      { continueCompletion },
      { brand: 'Nobix', signedIn: false, keys: { PLATFORM_OS: os } },
    );
    phone.pushStatus = status;
    phone.allowsWhenAsked = allows;

    await app.press('Continue');
    if (alertButton) await act(async () => phone.pressAlertButton(alertButton));
    expect(continueCompletion.mock.calls).toEqual([[ends]]);
    expect(app.read(app.select.user.pushState)).toBe(stored);
  },
);

/**
 * Some rows lack `allows` or `alertButton`. This type makes both optional, so the test can
 * destructure any row.
 */
type Row = { os: string; status: -1 | 0; allows?: boolean; alertButton?: string; ends: EPushState; stored: EPushState };
