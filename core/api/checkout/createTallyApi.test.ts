import { ASAP } from '../../domain/constants/fulfillment';
import { EOfferType } from '../../domain/enums/offers';
import { EOrderOption } from '../../domain/enums/orders';
import {
  selectedTimeValid,
  selectNextAvailableFulfillmentTime,
  setFulfillmentTimeAction,
} from '../../store/actions/checkout';
import type { ListenerRegistrar } from '../../store/ListenerRegistrar';
import { anOffer } from '../../testing/builders';
import { visitSandbox } from '../../testing/visitSandbox';

const TALLY = 'POST /bag/tally';
const SLOTS = 'GET /order/PICKUP/timeslots';
const NEXT = 'GET /order/next-available-timeslot';
const PICKUP = { locationId: '1001', fulfillmentType: EOrderOption.PICKUP };

async function withBag(listeners?: ListenerRegistrar[]) {
  const visit = await visitSandbox({ listeners });
  await visit.enter('1001');
  visit.addLine('brown-butter-cookie');
  return visit;
}

describe('pricing', () => {
  test.each([
    ['the time slots fail', SLOTS, { status: 404 }, 'Timeslots API error'],
    ['no time slot is left', SLOTS, { status: 200, body: {} }, 'No time slots, canceling Tally request.'],
    ['there is no next time', NEXT, { status: 200, body: {} }, 'Next available timeslots API error'],
  ])('is not asked for when %s', async (_, route, fault, error) => {
    const { sandbox, dispatch, endpoints } = await withBag();
    sandbox.faults.add(route, fault);
    const result = await dispatch(
      endpoints.postTally.initiate({ timeSlotsEnabled: true, nextAvailableTimeslotEnabled: true }),
    );

    expect(result.error).toMatchObject({ status: 'CUSTOM_ERROR', error });
    expect(sandbox.requests(TALLY)).toEqual([]);
  });

  test('is asked for the time that the check of the time slots has put in place of a lapsed one', async () => {
    const { sandbox, dispatch, endpoints, run } = await withBag([
      (startListening) =>
        startListening({
          actionCreator: selectNextAvailableFulfillmentTime,
          effect: (_action, listener) => void listener.dispatch(setFulfillmentTimeAction(ASAP)),
        }),
    ]);
    dispatch(setFulfillmentTimeAction('2020-01-01T18:00:00Z'));
    await run(endpoints.postTally.initiate({ timeSlotsEnabled: true }));

    expect(sandbox.requests(TALLY)).toMatchObject([{ body: { isAsap: true } }]);
  });

  test('that is refused says what has changed', async () => {
    const { sandbox, dispatch, endpoints } = await withBag();
    sandbox.catalog.setPrice('brown-butter-cookie', 9);
    const { error } = await dispatch(endpoints.postTally.initiate({}));

    expect(error).toMatchObject({ meta: { priceChangesItems: [{ productId: 'brown-butter-cookie' }] } });
  });

  test('joins the applied discounts with the promo code and the offers that they came from', async () => {
    const { sandbox, dispatch, endpoints, slices, run, signIn } = await withBag();
    await signIn();
    const offer = (await run(endpoints.getUserRewards.initiate()))?.offers?.[0];
    dispatch(slices.bag.actions.addPromoCodeToBag(anOffer({ userOfferId: 'promo', type: EOfferType.PERCENT })));
    const applied = { success: true };
    const discounts = [
      { code: 'promo', type: 'PROMO_CODE', applied },
      { code: offer?.userOfferId, type: 'OFFER_CODE', amount: 2, applied },
      { code: 'unknown', applied },
      { code: 'refused', applied: { success: false } },
    ];
    sandbox.faults.add(TALLY, { status: 200, body: { total: 1, discounts } });

    expect((await run(endpoints.postTally.initiate({ shouldFilterDiscountsBySuccess: true }))).discounts).toEqual([
      {
        code: 'promo',
        applied,
        type: 'PERCENT',
        offerType: 'PROMO_CODE',
        amount: 0,
        appliedItems: [],
        applicability: { buyCount: 1, getCount: 1 },
      },
      expect.objectContaining({
        type: offer?.type,
        amount: 2,
        applicability: expect.objectContaining(offer?.applicability),
      }),
      discounts[2],
    ]);
  });
});

describe('time slots', () => {
  test('put the soonest delivery first, but only before other delivery times', async () => {
    const { sandbox, endpoints, run } = await withBag();
    const ask = () =>
      run(endpoints.getTimeSlots.initiate({ ...PICKUP, timeSlotsEnabled: true, asapISOTimeString: 'soonest' }));

    expect((await ask()).DELIVERY).toEqual({ times: [] });
    sandbox.faults.add(SLOTS, { status: 200, body: { DELIVERY: { times: ['later'] } } });
    expect((await ask()).DELIVERY).toEqual({ times: ['soonest', 'later'] });
  });

  test('confirm a chosen time that is still offered, and have another one replaced', async () => {
    const { dispatch, endpoints, actions, run, settled } = await withBag();
    const ask = () => run(endpoints.getTimeSlots.initiate({ ...PICKUP, timeSlotsEnabled: true })).finally(settled);
    const verdicts = () =>
      actions.filter((action) => selectedTimeValid.match(action) || selectNextAvailableFulfillmentTime.match(action));
    const offered = (await ask()).PICKUP?.times?.[2] ?? '';

    for (const time of [offered, new Date(Date.parse(offered) + 1000).toISOString()]) {
      dispatch(setFulfillmentTimeAction(time));
      await ask();
    }
    expect(verdicts().slice(1)).toEqual([selectedTimeValid(), selectNextAvailableFulfillmentTime()]);
  });

  test('that are switched off ask nothing and fall back to as soon as possible', async () => {
    const { sandbox, dispatch, endpoints, getState, settled } = await withBag();
    dispatch(setFulfillmentTimeAction('2030-01-01T18:00:00Z'));
    const { error } = await dispatch(endpoints.getTimeSlots.initiate({ ...PICKUP, timeSlotsEnabled: false }));
    await settled();

    expect(error).toMatchObject({ name: 'AbortError' });
    expect(sandbox.requests(SLOTS)).toEqual([]);
    expect(getState().checkout.fulfillmentTime).toBe(ASAP);
  });
});
