import { EOrderOption } from '../../domain/enums/orders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import {
  replaceSelectedAsapTimeWithTallyPickupTime,
  setNextAvailableTimeslotAction,
  updateTimeSlotsDuringTallyCall,
} from '../actions/checkout';

const server = sandboxPerTest();
const { PICKUP } = EOrderOption;
const [A, B, C] = ['2030-01-01T12:00:00Z', '2030-01-01T12:15:00Z', '2030-01-01T12:30:00Z'];

async function withPickupTimes(times: string[] | undefined, asapTime?: string) {
  const { dispatch, endpoints, getState, settled } = createTestStore();
  server.answer('GET /order/', { PICKUP: { times } });
  dispatch(endpoints.getTimeSlots.initiate({ timeSlotsEnabled: true, locationId: '1', fulfillmentType: PICKUP }));
  await settled();
  if (asapTime) dispatch(setNextAvailableTimeslotAction({ time: asapTime }));
  return { dispatch, checkout: () => getState().checkout };
}

test.each([
  ['takes the place of the earliest time, in whatever zone that is written', '2030-01-01T06:00:00-06:00', [B, C]],
  ['leaves the list alone when the earliest time is not known', undefined, [A, B, C]],
])('the priced time %s', async (_title, asapTime, times) => {
  const { dispatch, checkout } = await withPickupTimes([A, B, C], asapTime);
  dispatch(replaceSelectedAsapTimeWithTallyPickupTime({ tallyPickupTime: B, fulfillmentType: PICKUP }));
  expect(checkout()).toMatchObject({ timeslots: { PICKUP: { times } }, nextAvailableTimeslot: B, fulfillmentTime: B });
});

test('without time slots the priced time changes nothing', async () => {
  const { dispatch, checkout } = await withPickupTimes(undefined, A);
  const before = checkout();
  dispatch(replaceSelectedAsapTimeWithTallyPickupTime({ tallyPickupTime: B, fulfillmentType: PICKUP }));
  expect(checkout()).toBe(before);
});

test.each([
  [A, [B, A], [A, B]],
  [undefined, [B], [B]],
])('with the earliest time %s, fresh times %j become %j', async (asapTime, times, expected) => {
  const { dispatch, checkout } = await withPickupTimes([C], asapTime);
  dispatch(updateTimeSlotsDuringTallyCall({ times, orderType: PICKUP }));
  expect(checkout().timeslots?.PICKUP?.times).toEqual(expected);
});
