import { phone } from '@corvane/platform/testing';
import { confirmAddress } from '../../../testing/checkout';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { startApp } from '../../../testing/startApp';

const chicago = (time: string, day = 10) => new Date(`2026-06-${day}T${time}-05:00`).toISOString();

describe('useTimeslots', () => {
  it('shortly before closing, the night isn’t taken for the length of a time slot', async () => {
    const times = [chicago('21:45:00'), chicago('22:00:00'), chicago('10:00:00', 11), chicago('10:15:00', 11)];
    const body = { PICKUP: { times, timezone: 'America/Chicago' } };
    const app = await startApp({
      restaurant: true,
      now: chicago('21:30:00'),
      before: ({ faults }) => faults.add('GET /order/PICKUP/timeslots', { status: 200, body }),
    });
    const { result } = await renderHookOnScreen(app, appHooks().useTimeslots);
    expect(result.current).toMatchObject({ times, slotMinutes: 15 });
  });
});

describe('useValidateSelectedTime', () => {
  it.each([
    ['Mervos', { position: 'bottom', bottomOffset: 19 }],
    ['ZAQ', { position: 'top' }],
  ] as const)('%s shows the kind of order, and keeps its toast at %j', async (brand, place) => {
    const app = await startApp({ brand, restaurant: true });
    await confirmAddress(app);
    const { result } = await renderHookOnScreen(app, appHooks().useValidateSelectedTime);
    result.current.showErrorToast();
    expect(phone.toasts.at(-1)).toMatchObject({ ...place, autoHide: false });
    expect(result.current.timeValidationErrorMessage).toMatch(/selected Delivery time/);
  });
});
