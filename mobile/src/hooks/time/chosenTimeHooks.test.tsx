import { phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { confirmAddress } from '../../../testing/checkout';
import { holdTimers } from '../../../testing/clock';
import { type App, startApp } from '../../../testing/startApp';
import { appHooks, visitHook } from '../../../testing/visitScreen';

const chicago = (time: string, day = 10) => new Date(`2026-06-${day}T${time}-05:00`).toISOString();

afterEach(() => jest.restoreAllMocks());

/** The hook looks at the clock once a second. From now on it does so only when the returned function is called. */
function holdChecks() {
  const runOut = holdTimers('Interval', 1000);
  return () => act(() => runOut());
}

function choose({ core, dispatch, slices }: App, time: string, type = core.EPickupType.SCHEDULE_FOR_LATER) {
  dispatch(slices.checkout.actions.setPickUpType(type));
  dispatch(core.setFulfillmentTimeAction(time));
}

describe('useTimeslots', () => {
  it.each([
    ['Mervos', [], true],
    ['ZAQ', ['ASAP'], false],
  ] as const)('without a store %s offers %j', async (brand, timeslots, isNoTimeslotsAvailable) => {
    const app = await startApp({ brand });
    const { result } = await visitHook(app, appHooks().useTimeslots);
    expect(result.current).toMatchObject({ timeslots, isNoTimeslotsAvailable });
  });

  it('Nobix starts its list anew when asked, also after midnight', async () => {
    const app = await startApp({ brand: 'Nobix', restaurant: true, now: chicago('23:40:00') });
    const { result, perform } = await visitHook(app, appHooks().useTimeslots);
    expect(result.current.timeslots).toEqual(['ASAP', chicago('23:50:00'), chicago('23:55:00')]);

    app.setNow(chicago('00:01:00', 11));
    await perform(result.current.resetCurrentTime);
    expect(result.current.timeslots.slice(0, 2)).toEqual(['ASAP', chicago('00:10:00', 11)]);
  });

  it('a time for later expires one slot ahead of itself, an ASAP order never', async () => {
    const app = await startApp({ restaurant: true });
    choose(app, chicago('18:00:00'));
    const oneCheck = holdChecks();
    const { result, perform } = await visitHook(app, appHooks().useTimeslots);
    app.setNow(chicago('17:44:30'));
    await oneCheck();
    expect(result.current.isSelectedTimeExpired).toBe(false);

    app.setNow(chicago('17:45:01'));
    await oneCheck();
    expect(result.current.isSelectedTimeExpired).toBe(true);
    expect(result.current.currentTime > chicago('17:45:00')).toBe(true);

    await perform(() => choose(app, chicago('18:00:00'), app.core.EPickupType.ASAP));
    expect(result.current.isSelectedTimeExpired).toBe(true);
    await perform(result.current.resetSelectedTimeExpiration);
    await oneCheck();
    expect(result.current.isSelectedTimeExpired).toBe(false);
  });

  it('shortly before closing, the night does not count as one slot', async () => {
    const times = [chicago('21:45:00'), chicago('22:00:00'), chicago('10:00:00', 11), chicago('10:15:00', 11)];
    const body = { PICKUP: { times, timezone: 'America/Chicago' } };
    const app = await startApp({
      restaurant: true,
      now: chicago('21:30:00'),
      before: ({ faults }) => faults.add('GET /order/PICKUP/timeslots', { status: 200, body }),
    });
    choose(app, chicago('22:00:00'));
    const oneCheck = holdChecks();
    const { result } = await visitHook(app, appHooks().useTimeslots);
    await oneCheck();
    expect(result.current).toMatchObject({ times, isSelectedTimeExpired: false });
  });
});

describe('useValidateSelectedTime', () => {
  it('refuses a time that passed while the screen stood still, until another is chosen', async () => {
    const app = await startApp({ restaurant: true });
    choose(app, chicago('12:30:00'));
    const { result, perform } = await visitHook(app, appHooks().useValidateSelectedTime);
    const validate = async () => [
      await perform(result.current.validateSelectedTimeMiddleware),
      result.current.selectedTimeSurpassed,
    ];
    expect(await validate()).toEqual([true, false]);

    app.setNow(chicago('12:31:00'));
    expect(await validate()).toEqual([false, true]);

    await perform(() => choose(app, 'ASAP'));
    expect(await validate()).toEqual([true, false]);
  });

  it.each([
    ['Mervos', { position: 'bottom', bottomOffset: 19 }],
    ['ZAQ', { topOffset: 56 }],
  ] as const)('%s names the kind of order, and keeps its toast at %j', async (brand, place) => {
    const app = await startApp({ brand, restaurant: true });
    await confirmAddress(app);
    const { result } = await visitHook(app, appHooks().useValidateSelectedTime);
    result.current.showErrorToast();
    expect(phone.toasts.at(-1)).toMatchObject({ ...place, autoHide: false });
    expect(result.current.timeValidationErrorMessage).toMatch(/selected Delivery time/);
  });
});
