/*
 * Tests the price request (tally) through the real endpoints and store, against a sandbox back end
 * whose routes can be made to fail, wait or return a given body. The first tests check that failed
 * or outdated preconditions stop the call before `/bag/tally` is requested. The later ones check
 * what a rejected tally reports, and how the discounts in a successful one are matched with the
 * promo code and the offers.
 */
import { EOfferType } from '../../domain/enums/offers';
import { EOrderOption } from '../../domain/enums/orders';
import { toAppliedOffer } from '../../rules/offers/toAppliedOffer';
import { appliedDiscountsForOrder } from '../../select/order/orders';
import { addOfferToBagAction } from '../../store/actions/bag';
import { resetSelectedStore } from '../../store/actions/userData';
import { anOffer } from '../../testing/builders';
import { visitSandbox } from '../../testing/visitSandbox';

/**
 * These route names serve both to set up faults and to look up the requests that the sandbox has
 * received.
 */
const TALLY = 'POST /bag/tally';
const SLOTS = 'GET /order/PICKUP/timeslots';
const NEXT = 'GET /order/next-available-timeslot';

/**
 * Chooses restaurant 1001 and adds one cookie, so that only the fault under test stands between
 * the bag and a price.
 */
async function withBag() {
  const visit = await visitSandbox();
  await visit.enter('1001');
  visit.addLine('brown-butter-cookie');
  return visit;
}

describe('a tally', () => {
  // The first two rows differ in the outcome: a failed request gives an API error, while an empty
  // list of times gives the error about canceled tallies. In the third row the response succeeds,
  // but contains no time.
  test.each([
    ['the time slots fail', SLOTS, { status: 404 }, 'Timeslots API error'],
    [
      'no time slot is left',
      SLOTS,
      { status: 200, body: { PICKUP: { times: [] } } },
      'No time slots, canceling Tally request.',
    ],
    ['there is no next available time', NEXT, { status: 200, body: {} }, 'Next available timeslots API error'],
  ])('is not requested if %s', async (_, route, fault, error) => {
    const { sandbox, dispatch, endpoints } = await withBag();
    sandbox.faults.add(route, fault);
    // Both checks are switched on in every row, so the row's fault alone decides which one fails.
    const result = await dispatch(
      endpoints.postTally.initiate({ timeSlotsEnabled: true, nextAvailableTimeslotEnabled: true }),
    );

    expect(result.error).toMatchObject({ status: 'CUSTOM_ERROR', error });
    // The error alone wouldn't prove that the checks came first, so also make sure that no tally
    // was sent.
    expect(sandbox.requests(TALLY)).toEqual([]);
  });

  test('is not requested if the latest response has no times, although an earlier one had some', async () => {
    const { sandbox, dispatch, endpoints } = await withBag();
    const loadTimes = () =>
      dispatch(endpoints.getTimeSlots.initiate({ locationId: '1001', fulfillmentType: EOrderOption.PICKUP }));
    await loadTimes();
    // From here on, the response has no entry for `PICKUP`, which must count as having no times.
    sandbox.faults.add(SLOTS, { status: 200, body: {}, times: 2 });
    await loadTimes();
    const { error } = await dispatch(endpoints.postTally.initiate({ timeSlotsEnabled: true }));

    expect(error).toMatchObject({ error: 'No time slots, canceling Tally request.' });
    expect(sandbox.requests(TALLY)).toEqual([]);
  });

  test('is not requested if a sign-out during the checks has removed the restaurant', async () => {
    const { sandbox, dispatch, endpoints, until } = await withBag();
    sandbox.faults.add(SLOTS, { isHeld: true });
    const call = dispatch(endpoints.postTally.initiate({ timeSlotsEnabled: true }));
    // Wait until the request for the time slots is held. Otherwise, the restaurant could be gone
    // before the checks begin.
    await until(() => sandbox.faults.heldCount());
    dispatch(resetSelectedStore());
    // Release before awaiting `call`, which can't finish while its check is held.
    sandbox.faults.release();
    await call;

    expect(sandbox.requests(TALLY)).toEqual([]);
  });

  test('that is rejected says what has changed', async () => {
    const { sandbox, dispatch, endpoints } = await withBag();
    // The line was added at the old price, so the bag no longer agrees with the catalog.
    sandbox.catalog.setPrice('brown-butter-cookie', 9);
    const { error } = await dispatch(endpoints.postTally.initiate({}));

    expect(error).toMatchObject({ meta: { priceChangesItems: [{ productId: 'brown-butter-cookie' }] } });
  });

  test('adds the details of the promo code and the offers to the applied discounts', async () => {
    const { sandbox, dispatch, endpoints, slices, run, signIn } = await withBag();
    await signIn();
    // Loading the rewards also puts them in the store, where the tally looks up the offer by its
    // `userOfferId`.
    const offer = (await run(endpoints.getUserRewards.initiate()))?.offers?.[0];
    const promoCode = anOffer({ userOfferId: 'promo', promoCode: 'SAVE2', type: EOfferType.PERCENT });
    dispatch(slices.bag.actions.addPromoCodeToBag(promoCode));
    const applied = { success: true };
    // One discount for each case: it belongs to the promo code, belongs to a reward, matches
    // nothing, or wasn't applied.
    const discounts = [
      { code: 'promo', type: 'PROMO_CODE', applied },
      { code: offer?.userOfferId, type: 'OFFER_CODE', amount: 2, applied },
      { code: 'unknown', applied },
      { code: 'refused', applied: { success: false } },
    ];
    sandbox.faults.add(TALLY, { status: 200, body: { total: 1, discounts } });

    // Four discounts go in and three come out, because the filter drops `refused`. The first had
    // no amount, so it gets 0, and its old type moves to `offerType`. The unknown one stays as it
    // was.
    expect((await run(endpoints.postTally.initiate({ shouldFilterDiscountsBySuccess: true }))).discounts).toEqual([
      {
        code: 'promo',
        promocode: 'SAVE2',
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

  // Each discount names the same promo code differently. `Save2` matches because letter case is
  // ignored, `promo` matches the offer's `userOfferId`, and `class-7` matches nothing, so there
  // `promocode` has to decide.
  test.each([{ code: 'SAVE2' }, { code: 'Save2' }, { promocode: 'promo' }, { code: 'class-7', promocode: 'SAVE2' }])(
    'finds the promo code by %j',
    async (named) => {
      const { sandbox, dispatch, endpoints, run, slices } = await withBag();
      dispatch(slices.bag.actions.addPromoCodeToBag(anOffer({ userOfferId: 'promo', promoCode: 'SAVE2' })));
      const discounts = [{ ...named, amount: 2, applied: { success: true } }];
      sandbox.faults.add(TALLY, { status: 200, body: { total: 1, discounts } });

      // Whichever name matched, the result has the offer's own `userOfferId` and promo code.
      expect((await run(endpoints.postTally.initiate({}))).discounts).toMatchObject([
        { code: 'promo', promocode: 'SAVE2' },
      ]);
    },
  );

  test.each(['userOfferId', 'code', 'id'] as const)(
    "keeps a deal in the order, even if the discount has the deal's %s as its code",
    async (name) => {
      const { sandbox, dispatch, endpoints, getState, run, signIn } = await withBag();
      await signIn();
      // If the sandbox returns no rewards, a built offer takes their place.
      const [offer = anOffer()] = (await run(endpoints.getUserRewards.initiate()))?.offers ?? [];
      dispatch(addOfferToBagAction(toAppliedOffer(offer)));
      // With `id`, for example, the discount's code differs from the `userOfferId`. The tally
      // replaces it with the `userOfferId`, which the order's `discountDetails` must then contain.
      const discounts = [{ code: offer[name], amount: 2, applied: { success: true } }];
      sandbox.faults.add(TALLY, { status: 200, body: { total: 1, discounts } });
      await run(endpoints.postTally.initiate({}));

      expect(appliedDiscountsForOrder(getState())).toMatchObject({ discountDetails: [{ code: offer.userOfferId }] });
    },
  );
});
