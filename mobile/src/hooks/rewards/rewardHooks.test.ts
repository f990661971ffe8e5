import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../testing/checkout';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, NOON, startApp } from '../../../testing/startApp';

const CHECK_IN = 'POST /customer/account/checkin';
const REWARDS = 'GET /customer/account/rewards';
const TOMORROW = Date.parse(NOON) + 24 * 60 * 60_000;

const leaveAndReturn = () => (['background', 'active'] as const).map(phone.setAppState);

describe('the daily check-in', () => {
  const confirmations = () => phone.toasts.filter(({ text1 }) => text1?.includes('checked in')).length;

  function visitRoot(app: App) {
    const { useAutoCheckIn, useCanCheckinToday, useUserCheckIn } = appHooks();
    return renderHookOnScreen(app, () => {
      useAutoCheckIn();
      return { ...useCanCheckinToday(), call: useUserCheckIn() };
    });
  }

  test('happens automatically once a day, and is confirmed each time, but not at the next start', async () => {
    phone.permissions.location = 'granted';
    const app = await startApp({ brand: 'ZAQ', signedIn: true });
    const { result, perform } = await visitRoot(app);
    expect(result.current.canCheckInToday).toBe(true);

    await perform(leaveAndReturn);
    await perform(leaveAndReturn);
    expect([app.sandbox.requests(CHECK_IN).length, confirmations()]).toEqual([1, 1]);
    expect(result.current).toMatchObject({ canCheckInToday: false, call: { isSuccess: true } });
    expect(eventsNamed('check_in')).toEqual([{ store_id: '2001' }]);

    const nextRun = await visitRoot(await app.restart());
    expect(confirmations()).toBe(1);

    app.setNow(TOMORROW);
    await nextRun.cover();
    await nextRun.goBack();
    expect(nextRun.result.current.canCheckInToday).toBe(true);
    await nextRun.perform(leaveAndReturn);
    expect(confirmations()).toBe(2);
  });

  test('isn’t confirmed if it is rejected, and is repeated at the next return to the app', async () => {
    phone.permissions.location = 'granted';
    const app = await startApp({ brand: 'ZAQ', signedIn: true });
    const { perform } = await visitRoot(app);

    app.sandbox.faults.add(CHECK_IN, { status: 400 });
    await perform(leaveAndReturn);
    expect(confirmations()).toBe(0);
    await perform(leaveAndReturn);
    expect(confirmations()).toBe(1);
  });

  test.each([
    ['a guest', 'ZAQ', false, 'granted'],
    ['another brand', 'Mervos', true, 'granted'],
    ['a customer who keeps their position private', 'ZAQ', true, 'blocked'],
  ] as const)('isn’t attempted for %s', async (_, brand, signedIn, permission) => {
    phone.permissions.location = permission;
    const { result, perform } = await visitRoot(await startApp({ brand, signedIn }));
    await perform(leaveAndReturn);
    expect(result.current.call.isUninitialized).toBe(true);
  });
});

test('a failed load of the rewards is logged and keeps Nobix’s automatic discounts; a response removes those that it lacks', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const saving = () => {
    const { defaultPrice = 0, happyHourPrice = 0 } = app.read(app.select.product.byId('cheese-dippers'));
    return defaultPrice - happyHourPrice;
  };
  const { result, perform } = await renderHookOnScreen(app, appHooks().useGetRewards);

  app.sandbox.faults.add(REWARDS, { status: 400 });
  await perform(() => result.current.getUserRewardsAsync());
  expect(saving()).toBeCloseTo(1);
  expect(eventsNamed('errors')).toMatchObject([{ error_category: 'Rewards Error' }]);

  app.sandbox.faults.add(REWARDS, { status: 200, body: { offers: [], certificates: [] } });
  await perform(() => result.current.getUserRewardsAsync());
  expect(saving()).toBe(0);
});
