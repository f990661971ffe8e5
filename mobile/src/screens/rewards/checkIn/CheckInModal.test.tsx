/*
 * Runs the check-in sheet inside the whole app, with a simulated phone and a sandbox that answers
 * the requests. The tests move the phone, refuse the location or hold back an answer, then check
 * the texts, the routes and the chosen restaurant. In the first two, restaurant 2003 is chosen but
 * the check-in happens at 2001, so the sheet offers a change.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { openRewards } from '../../../../testing/openRewards';
import { eventually } from '../../../../testing/showApp';

const CHECK_IN = 'POST /customer/account/checkin';

test('a check-in fails far away, succeeds at another restaurant, and can make that the chosen one', async () => {
  const app = await openRewards('USER_REWARDS', undefined, { restaurant: '2003' });
  // Keep the original position, because the retry has to happen back at the restaurant.
  const atTheRestaurant = phone.position;
  phone.position = { latitude: 45, longitude: -100 };

  await app.user.press(screen.getByText('Check In'));
  await app.idle();
  expect(screen.getByText('You need to be at a restaurant to check in.')).toBeOnTheScreen();

  phone.position = atTheRestaurant;
  await app.press('Try again');
  expect(screen.getByText('You’re checked in, and 10 points richer.')).toBeOnTheScreen();
  await app.press('Continue');
  await app.press('Yes');
  expect(app.read(app.select.user.storeId)).toBe('2001');
  expect(screen.getByText(/head to the Play page/)).toBeOnTheScreen();
});

test('a sheet that is closed before the restaurant has answered changes none', async () => {
  const app = await openRewards('USER_REWARDS', undefined, { restaurant: '2003' });
  await app.press('Check In');
  await app.press('Continue');
  // Holding this answer leaves the change unfinished, so the sheet can be closed in between.
  app.sandbox.faults.add('GET /stores/2001/details', { isHeld: true });
  await app.user.press(screen.getByText('Yes'));
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await app.goBack();
  app.sandbox.faults.release();
  await app.idle();

  // The released answer must not select 2001, because closing the sheet aborts the request.
  expect(app.read(app.select.user.storeId)).toBe('2003');
});

test('the sheet shows no result before its own request, and closes with an alert when the location is refused', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  phone.allowsWhenAsked = false;

  act(() => app.navigationRef.current?.navigate('USER_CHECKIN'));
  // Checked before `idle`, while no check-in has ended yet, so the flow must still report
  // progress.
  expect(screen.getByText('In Progress')).toBeOnTheScreen();
  await app.idle();
  expect(phone.alerts.at(-1)?.title).toBe('Location services are required to check in.');
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  expect(app.sandbox.requests(CHECK_IN)).toEqual([]);
});
