/*
 * Checks what the checkout slice does with a restaurant's times when the customer picks another
 * restaurant or when there is no next time. Mocked answers run through a whole store, so the tests
 * also cover how responses reach the slice.
 */
import { EOrderOption } from '../../domain/enums/orders';
import { aStore } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { setFulfillmentTimeAction, setNextAvailableTimeslotAction } from '../actions/checkout';
import { pickStoreAction } from '../actions/userData';

const server = sandboxPerTest();
const TIME = '2030-01-01T12:00:00Z';

test('a change of the restaurant deletes its times, but not the time that the customer has chosen', async () => {
  const { dispatch, endpoints, getState, settled } = createTestStore();
  const pick = (storeId: string) => dispatch(pickStoreAction(aStore({ storeId })));
  // Sets `timesOf` to '1', so that the slice accepts the times requested for that restaurant
  // below.
  pick('1');
  server.answer('GET /order/', { PICKUP: { times: [TIME] } });
  dispatch(endpoints.getTimeSlots.initiate({ locationId: '1', fulfillmentType: EOrderOption.PICKUP }));
  await settled();
  dispatch(setNextAvailableTimeslotAction({ time: TIME }));
  dispatch(setFulfillmentTimeAction(TIME));
  const before = getState().checkout;
  expect(before).toMatchObject({ timeslots: { PICKUP: { times: [TIME] } }, nextAvailableTimeslot: TIME });

  pick('1');
  // `toBe` demands the same object: picking the same restaurant again must not change the checkout
  // state at all.
  expect(getState().checkout).toBe(before);

  pick('2');
  // Spreading `before` shows that everything else stays, including the chosen `fulfillmentTime`.
  expect(getState().checkout).toEqual({
    ...before,
    timesOf: '2',
    timeslots: undefined,
    nextAvailableTimeslot: undefined,
    timesLoadedAt: undefined,
  });
});

test('a restaurant without a next time clears the old one', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  // Sets a time first, so that there is an old one to clear.
  dispatch(setNextAvailableTimeslotAction({ time: TIME }));
  server.answer('GET /order/next-available-timeslot', '');
  await dispatch(
    endpoints.getNextAvailableTimeSlot.initiate({ locationId: '1', fulfillmentType: EOrderOption.PICKUP }),
  );
  expect(getState().checkout.nextAvailableTimeslot).toBeUndefined();
});
