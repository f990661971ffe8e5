/*
 * Starts the app on a simulated phone with a simulated server, and checks what happens around a
 * launch: required updates, refused regions, quick taps, saving and the logged store. Most tests
 * set up the server or the phone, start the app, and then move it to the background and back or
 * advance the clock. The retry test calls `checkForAppUpdate` directly instead, with a mocked
 * request.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { coldStart, eventually, showApp } from '../../testing/showApp';
import { relaunch, startApp } from '../../testing/startApp';
import { checkForAppUpdate } from './useCheckForUpdate';

test('a required update replaces the app, opens the app store, and doesn’t ask about notifications', async () => {
  const { sandbox, setNow } = await startApp({ brand: 'Nobix', restaurant: true });
  // The stored menu and configuration are too old after an hour.
  setNow(Date.now() + 60 * 60_000);
  // Set between the two launches, so that only the relaunched app meets the required update.
  sandbox.appVersion.setOutcome('updateRequired');
  // Keep home from opening before the update page, because home asks for the notification permission at once.
  sandbox.faults.add('GET /menu', { status: 404, times: 99 });
  const app = await showApp(await relaunch('Nobix'));
  await eventually(() => screen.getByText('App Update Available'));
  await app.idle();

  // `queryByTestId` returns null for a missing element, where `getByTestId` would throw.
  expect(screen.queryByTestId('menu tab')).toBeNull();
  fireEvent.press(screen.getByText('Update Now'));
  await eventually(() => expect(phone.openedUrls).toEqual([expect.stringMatching(/play-store$/)]));

  expect(phone.pushStatus).toBe(-1);
  sandbox.appVersion.setOutcome('current');
  sandbox.faults.clear();
  // A normal launch changes the status from -1 to 1. This shows that the -1 above was due to the
  // update page, and not to a prompt that never appears.
  await (await showApp(await relaunch('Nobix'))).started();
  expect(phone.pushStatus).toBe(1);
});

test('a required update is also found after a long absence, and opens the app store even if the response has no link', async () => {
  const app = await coldStart('Mervos');
  await app.started();
  // The body has no link, so `App` must fall back to `APP_STORE_URLS`.
  app.sandbox.faults.add('GET /appVersion', { status: 200, body: { UPDATE_REQUIRED: true }, times: 9 });
  await act(async () => phone.setAppState('background'));
  // The clock must move while the app is in the background, so that it finds an absence of 31
  // minutes on its return.
  jest.setSystemTime(Date.now() + 31 * 60_000);
  await act(async () => phone.setAppState('active'));
  await eventually(() => screen.getByText('App update available'));
  fireEvent.press(screen.getByText('Update'));
  await eventually(() => expect(phone.openedUrls).toEqual([expect.stringMatching(/play-store$/)]));
  await app.idle();
});

test.each([false, true])(
  'a second tap at once presses another control only if the remote config says so: %s',
  async (isOn) => {
    const app = await coldStart('Mervos', ({ flags }) => flags.setRemoteConfig({ acceptEveryPress: isOn }));
    await app.started();
    // Both taps share this position and time, so the second seems to come at the same moment as
    // the first. If it is ignored, the route stays at `MENU`.
    const touch = { pageX: 100, pageY: 100, timestamp: 5000 };
    for (const tab of ['menu tab', 'bag tab']) {
      const control = screen.getByTestId(tab);
      fireEvent(control, 'touchStart', { nativeEvent: { ...touch, touches: [touch] } });
      fireEvent.press(control, { nativeEvent: { ...touch, changedTouches: [touch] } });
    }
    await app.idle();
    expect(app.currentRoute()?.name).toBe(isOn ? 'BAG_SCREEN' : 'MENU');
  },
);

test('the last change is saved when the customer leaves the app', async () => {
  const app = await coldStart('Mervos');
  await app.started();
  // Saves everything that is pending, so that the change below is the only unsaved one.
  await app.save();
  act(() => void app.dispatch(app.slices.bag.actions.updateCustomerInfo({ instructions: 'Ring twice' })));
  const isStored = () => [...phone.files.values()].join().includes('Ring twice');
  // Proves that the change is still only in memory. Otherwise the check after leaving would pass
  // without a save.
  expect(isStored()).toBe(false);

  await act(async () => phone.setAppState('background'));
  // There is no `eventually` here: the save must be complete once the change to the background has
  // been handled.
  expect(isStored()).toBe(true);
  await app.idle();
});

test('if the region isn’t allowed, the check is repeated when the customer returns', async () => {
  const app = await coldStart('Mervos', ({ appVersion }) => appVersion.setOutcome('regionRefused'));
  await eventually(() => screen.getByText(/not available in your country or region/));
  await app.idle();

  app.sandbox.appVersion.setOutcome('current');
  // The clock isn't moved, so unlike the update test, this one expects a new check even after a
  // short absence.
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.started();
});

test('the version check is retried after about a minute until it has a response', async () => {
  jest.useFakeTimers();
  // Fixes the random part of the delay, so that the retry times are exact.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  // Only the third answer ends the retries. The second has the same status, but a small "g" in its
  // text, and doesn't count as a refused region.
  const unwrap = jest
    .fn()
    .mockRejectedValueOnce({ status: 'FETCH_ERROR' })
    .mockRejectedValueOnce({ status: 403, data: 'geo restricted' })
    .mockRejectedValueOnce({ status: 403, data: 'Geo restricted' });
  // Not awaited yet, because the promise can't settle until the fake clock advances.
  const outcome = checkForAppUpdate(() => ({ unwrap }), '5.2.0', 'ios');

  // The two waits add up to 120,000 ms: one millisecond earlier there are two calls, and then the
  // third.
  await jest.advanceTimersByTimeAsync(119_999);
  expect(unwrap).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(1);
  expect(await outcome).toEqual({ shouldUpdate: false, locationRestricted: true });
  jest.restoreAllMocks();
});

test.each([
  ['with a store', true, 'active', 1],
  ['without one', false, 'active', 0],
  ['in the background', true, 'background', 0],
] as const)('a start %s logs the chosen store once, or not at all', async (_, restaurant, state, reports) => {
  // Must be set before the start, because the test is about the state in which the app launches.
  phone.appState = state;
  const app = await showApp(await startApp({ restaurant }));
  await app.started();

  const events = callsTo('analytics', 'logEvent').map((event) => JSON.stringify(event));
  // Searches the whole event as text, so it doesn't matter which parameter holds the value.
  expect(events.filter((event) => event.includes('Location Selected - App Start'))).toHaveLength(reports);
});
