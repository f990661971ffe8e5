import { EPickUpOptions } from '../domain/enums/orders';
import { PriceType } from '../domain/enums/pricing';
import { aState } from '../testing/aState';
import { anOrder, aProduct, productsOf } from '../testing/builders';
import { coreSelect } from './coreSelect';

const { order, tally } = coreSelect;

test('orders are sorted by when they were submitted or else created, and found by their number', () => {
  const orders = [
    anOrder({ orderId: '1' }),
    anOrder({ orderId: '2', created: '2024-06-02' }),
    anOrder({ orderId: '3', created: '2024-06-01', submittedAt: '2024-06-03' }),
    anOrder({ orderId: '4', submittedAt: '2024-06-01' }),
  ];
  const state = aState({ order: { orders } });

  expect(
    order
      .recentList(3)(state)
      .map(({ orderId }) => orderId),
  ).toEqual(['3', '2', '4']);
  expect(order.byId('2')(state)).toBe(orders[1]);
  expect(order.byIdOrLatest('9')(state)).toBe(orders[0]);
  expect(order.byTimestamp(undefined)(state)).toBeUndefined();
});

test.each([
  ['the saving on every unit', 4, 3],
  ['nothing if the menu no longer has the happy-hour price', undefined, 0],
])('the happy-hour discount is %s', (_, happyHourPrice, discount) => {
  const line = { lineItemId: 101, productId: 'burger', price: 4, quantity: 3 };
  const placed = anOrder({
    items: [{ ...line, priceType: PriceType.HAPPY_HOUR }, line],
    subTotal: 20,
    tax: 1.1,
    total: 22.6,
  });
  const state = aState({ order: { orders: [placed] }, menu: { products: productsOf(aProduct({ happyHourPrice })) } });
  expect(order.happyHourDiscount('1')(state)).toBe(discount);
});

test('only offers that the back end has accepted for the price are shown and ordered', () => {
  const appliedDiscounts = ['refused', 'accepted'].map((id) => ({ id, userOfferId: id, image: `${id}.png` }));
  const discounts = ['refused', 'accepted'].map((code) => ({ code, applied: { success: code === 'accepted' } }));
  const state = aState({ bag: { appliedDiscounts }, tally: { original: { discounts } } });

  expect(tally.offersDiscountsExtended(state)).toMatchObject([{ code: 'accepted', image: 'accepted.png' }]);
  expect(order.appliedDiscountsForOrder(state)).toEqual({
    discountType: 'PROVIDED',
    discountDetails: [{ type: 'OFFER_CODE', code: 'accepted' }],
  });
  expect(order.appliedDiscountsForOrder(aState({ bag: { appliedDiscounts } }))).toBeUndefined();
});

test.each([
  [true, undefined, ['Park', 'Honk']],
  [true, { pickupOptionType: 'PATIO' }, ['Open the app']],
  [true, { instructionType: 'DEFAULT' }, ['Find a stall']],
  [false, undefined, ['Find a stall']],
  [false, { pickupOptionType: 'PATIO' }, ['Come in']],
])('the instructions for a pickup at a stall (signed in: %p) with %j', (isLoggedIn, request, texts) => {
  const pickUpInstructions = [
    { instruction: 'Park', type: 'AUTHENTICATED_MOBILE', serviceType: 'STALL' },
    { instruction: 'Open the app', type: 'AUTHENTICATED_MOBILE' },
    { instruction: 'Find a stall', serviceType: 'STALL' },
    { instruction: 'Come in' },
    { instruction: 'Honk', type: 'AUTHENTICATED_MOBILE', serviceType: 'STALL' },
  ];
  const state = aState({
    userData: { isLoggedIn },
    checkout: { selectedOptionForPickUp: EPickUpOptions.STALL },
    applicationConfig: { config: { pickUpInstructions } },
  });
  expect(order.getInstructionsBasedOnPickUpOptionAndInstructionType(request)(state)).toEqual(texts);
});

test.each([
  [false, { isOrderCompleted: true }, 'ORDER_COMPLETED_MOBILE'],
  [false, { isCheckedIn: true }, 'GUEST'],
  [true, { isCheckedIn: true, isGeolocationPermissionBlocked: true }, 'AUTHENTICATED_CHECKED_IN'],
  [true, { isGeolocationPermissionBlocked: true }, 'AUTHENTICATED_LOCATION_NOT_SHARED'],
])('the instruction type (signed in: %p) for %j is %s', (isLoggedIn, situation, type) => {
  expect(order.getInstructionType(situation)(aState({ userData: { isLoggedIn } }))).toBe(type);
});
