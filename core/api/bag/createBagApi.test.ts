import { addOfferToBagAction } from '../../store/actions/bag';
import { anOffer } from '../../testing/builders';
import { visitSandbox } from '../../testing/visitSandbox';

const DISCOUNT = 'POST /customer/account/discount';

const typed = (promocode: string) => ({
  promocode,
  customerTimezone: 'America/Chicago',
  deviceInfo: { deviceId: 'test-device' },
  location: { id: '1001' },
});

describe('a promo code', () => {
  test('is sent in capitals and adds its offer to the bag, and an error has the code as typed', async () => {
    const { dispatch, endpoints, getState, run, settled } = await visitSandbox();
    await run(endpoints.applyPromoCode.initiate(typed('save10')));
    await settled();
    expect(getState().bag.appliedDiscounts).toMatchObject([
      { name: '10% Off Your Order', endDate: expect.any(String) },
    ]);

    const { error } = await dispatch(endpoints.applyPromoCode.initiate(typed('expired')));
    expect(error).toMatchObject({
      defaultPromocode: 'expired',
      status: 400,
      errorReasonCode: expect.stringMatching(/./),
    });
  });

  test.each([
    [200, 0],
    [400, 0],
    [500, 1],
  ])('whose removal responds with %d leaves %d offers in the bag', async (status, count) => {
    const { sandbox, dispatch, endpoints, getState, run, settled } = await visitSandbox();
    await run(endpoints.applyPromoCode.initiate(typed('SAVE10')));
    sandbox.faults.add('POST /customer/rewards/remove', { status });
    await dispatch(endpoints.removePromoCode.initiate(typed('SAVE10')));
    await settled();

    expect(getState().bag.appliedDiscounts).toHaveLength(count);
    expect(getState().bag.appliedPromoCode !== undefined).toBe(count > 0);
  });
});

describe('the bag’s discount', () => {
  async function withDealOnOneOfThree() {
    const visit = await visitSandbox();
    const { dispatch, endpoints, getState, slices } = visit;
    await visit.signIn();
    await visit.enter('1001');
    const offers = (await visit.run(endpoints.getUserRewards.initiate()))?.offers;
    const deal = offers?.find(({ name }) => name === '$3 Hearth Classic') ?? anOffer();
    visit.addLine('hearth-classic', 3);
    visit.addLine('brown-butter-cookie');
    dispatch(slices.bag.actions.markItemsToRemove([201]));
    dispatch(addOfferToBagAction(deal));

    const onError = jest.fn();
    function ask(subTotal = '0.00') {
      const allBagItems = getState().bag.items;
      const mergedEqualBagItems = allBagItems.slice(0, 1);
      const items = mergedEqualBagItems.map(({ categoryValidity, ...line }) => line);
      const fulfillment = { locationId: '1001', pickupDateAndTime: new Date().toISOString() };
      const body = { offers: [{ id: deal.userOfferId }], order: { subTotal, items, fulfillment } };
      return dispatch(endpoints.getRewardsDiscount.initiate({ body, mergedEqualBagItems, allBagItems, onError }));
    }
    const lines = () => getState().bag.items.map(({ lineItemId, quantity }) => `${quantity} on ${lineItemId}`);
    return { ...visit, ask, lines, onError };
  }

  test('moves the discounted unit to its own line, and keeps the lines marked for removal', async () => {
    const { ask, lines } = await withDealOnOneOfThree();
    await ask().unwrap();
    expect(lines()).toEqual(['1 on 101', '2 on 301', '1 on 201']);
  });

  test('does not undo what the customer does during the request', async () => {
    const { sandbox, ask, lines, addLine, getState, until } = await withDealOnOneOfThree();
    sandbox.faults.add(DISCOUNT, { isHeld: true });
    const asked = ask();
    await until(() => sandbox.requests(DISCOUNT).length);
    addLine('apple-hand-pie');
    sandbox.faults.release();
    await asked.unwrap();

    expect(lines()).toEqual(['3 on 101', '1 on 201', '1 on 301']);
    expect(getState().bag.discount).toEqual({});
  });

  test('does not change the lines of an order that is being paid', async () => {
    const { sandbox, ask, lines, dispatch, slices, until } = await withDealOnOneOfThree();
    sandbox.faults.add(DISCOUNT, { isHeld: true });
    const asked = ask();
    await until(() => sandbox.faults.heldCount());
    dispatch(slices.payment.actions.setStage('paying'));
    sandbox.faults.release();
    await asked.unwrap();

    expect(lines()).toEqual(['3 on 101', '1 on 201']);
  });

  const line = { lineItemId: 101, productId: 'hearth-classic', quantity: 3, discountableQuantity: 1 };
  const combo = { ...line, price: 0, childItems: [{ price: 3.5 }, { price: 1.49 }] };
  test.each([
    { sent: 'a line', answer: { items: [{ ...line, price: 4.99, discountedPrice: 3 }] }, total: 12.98 },
    { sent: 'a combo', answer: { items: [{ ...combo, discountedPrice: 3 }] }, total: 12.98 },
    { sent: 'no price', answer: { items: [{ ...line, price: 4.99 }] }, total: 14.97 },
    { sent: 'no subtotal', answer: { items: [{ ...line, price: 4.99 }], discountedPrice: 11 }, total: 11 },
    { sent: 'the total', answer: { discountedPrice: 11 }, total: 11 },
  ])('is calculated if the response has only $sent', async ({ answer, total }) => {
    const { sandbox, ask } = await withDealOnOneOfThree();
    sandbox.faults.add(DISCOUNT, { garbled: { body: JSON.stringify(answer) } });
    const { subTotal, discountedPrice } = await ask('14.97').unwrap();
    expect([subTotal, discountedPrice].map(Number)).toEqual([14.97, total]);
  });

  test('that is rejected tells the customer why', async () => {
    const { sandbox, ask, onError, settled } = await withDealOnOneOfThree();
    sandbox.faults.add(DISCOUNT, { status: 400, body: { message: 'This deal has ended.' } });
    await ask();
    await settled();
    expect(onError.mock.calls).toEqual([['This deal has ended.']]);
  });
});
