import { EOrderOption } from '@corvane/core';
import { aBagLine, aProduct, productsOf } from '@corvane/core/testing';
import { callsTo } from '@corvane/platform/testing';
import { loadAs } from '../../../../testing/loadAs';
import { aProductData, waitForAnalyticsEvents } from '../../../testing/analytics';
import { getProductDataFiller } from '../productData/getProductDataFiller';
import { logAddToBag, logRemoveFromBag } from './bag';
import { logAddPaymentInfo, logBeginCheckout, logBeginCheckoutEvent } from './checkout';
import { logViewItem } from './products';
import { logPurchase, logPurchaseEvent } from './purchase';

const sent = () => callsTo('analytics', 'logEvent');
const item = { item_id: 'burger', item_name: 'Burger', item_category: 'Mains', quantity: 1 };

afterEach(waitForAnalyticsEvents);

test('a view reports the price before the discount, and keeps "false" and "0"', () => {
  logViewItem(
    aProductData({ price: 3.49, discount: 0.5, isFavorite: false, index: 0, sauces: 'Ranch' }),
    {},
    EOrderOption.DELIVERY,
  );

  const items = [{ ...item, price: 3.99, discount: 0.5, is_favorite: 'false', index: '0' }];
  expect(sent()).toEqual([['view_item', { currency: 'USD', value: 3.49, handoff_type: 'Delivery', items }]]);
});

test("a guest's addition to the bag has no empty values, and isn’t sent to the attribution service", async () => {
  logAddToBag(aProductData({ price: 0, isLoggedIn: false, promotionId: 'p1' }));
  await waitForAnalyticsEvents();

  const params = { event_category: 'ORDER', user_action: 'CLICK', is_logged_in: false, is_local_product: false };
  expect(sent()).toEqual([
    ['add_to_cart', { ...params, promotion_id: 'p1', items: [{ ...item, promotion_id: 'p1' }] }],
  ]);
  expect(callsTo('attribution')).toEqual([]);
});

test('Nobix logs the amount of an addition, and the count of a removal', () => {
  const bag = loadAs<typeof import('./bag')>('Nobix', () => require('./bag'));
  bag.logAddToBag(aProductData({ price: 5.5, discount: 1 }));
  bag.logRemoveFromBag([aProductData({ isFavorite: true }), undefined, aProductData()], undefined, '1');

  const removed = { ...item, price: 5, is_favorite: 'true' };
  expect(sent()).toEqual([
    ['add_to_cart', { currency: 'USD', value: 5.5, items: [{ ...item, price: 6.5, discount: 1, is_favorite: '' }] }],
    [
      'remove_from_cart',
      { currency: 'USD', value: 2, location_id: '1', handoff_type: 'Pickup', items: [removed, removed] },
    ],
  ]);
});

test('a removal without products is sent as a crash report, not as an event', () => {
  logRemoveFromBag([undefined]);
  expect(sent()).toEqual([]);
  expect(callsTo('crashReports', 'recordError')).toHaveLength(1);
});

test('the events of checkout need the progress data, and only the first one lists the items', () => {
  const progress = { value: 9, items: [item] };
  logBeginCheckout({}, undefined);
  logBeginCheckout({}, progress);
  logAddPaymentInfo(progress);

  const params = { currency: 'USD', event_category: 'ORDER', value: 9 };
  expect(sent()).toEqual([
    ['begin_checkout', { ...params, checkout_progress: 1, user_action: 'CLICK', items: [item] }],
    ['add_payment_info', { ...params, checkout_progress: 3, user_action: 'SET' }],
  ]);
});

test('the checkout event for Nobix combines the priced lines, the bag lines and the discounts', () => {
  logBeginCheckoutEvent({
    productDataFiller: getProductDataFiller({ products: productsOf(aProduct()), isLoggedIn: false }),
    items: [aBagLine({ lineItemId: 201, listName: 'Top Picks', index: 2 })],
    orderItems: [
      { lineItemId: 101, productId: 'burger', price: 0, quantity: 1 },
      { lineItemId: 201, productId: 'burger', price: 1.1, quantity: 3 },
    ],
    discounts: [{ promocode: 'SAVE', appliedItems: [{ lineItemId: 201, amount: 1 }] }],
    favoriteItems: [],
    subTotal: 2.675,
    mParticleCheckoutParams: {},
  });

  const fromList = { item_list_name: 'Top Picks', index: '2', is_favorite: 'false' };
  const items = [
    { price: 0 },
    { ...fromList, price: 0.1, quantity: 1, discount: 1, coupon: 'SAVE' },
    { ...fromList, price: 1.1, quantity: 2 },
  ];
  expect(sent()).toMatchObject([['begin_checkout', { value: 2.68, items }]]);
});

test('the purchase event for Nobix contains neither a tip of 0 nor the positions', () => {
  const orderItems = [aProductData({ price: 0, index: 1 }), aProductData()];
  logPurchaseEvent({
    coupon: 'SAVE',
    orderItems,
    orderId: 7,
    subTotal: 5,
    tax: 1.005,
    tip: 0,
    handoffType: 'UNKNOWN',
    mParticlePurchaseParams: { orderId: 7 },
  });

  const items = [
    { ...item, price: 0 },
    { ...item, price: 5 },
  ];
  expect(sent()).toEqual([
    [
      'purchase',
      { transaction_id: '7', value: 5, tax: 1.01, currency: 'USD', coupon: 'SAVE', handoff_type: 'Pickup', items },
    ],
  ]);
});

test('a purchase without progress data is only sent to the customer-data service', async () => {
  logPurchase(undefined, 7, {}, { user_id: 'c1' }, { orderId: 7 });
  await waitForAnalyticsEvents();

  expect(callsTo('analytics')).toEqual([]);
  expect(callsTo('customerData')).toMatchObject([[{ action: 'purchase' }]]);
});

test('a purchase only logs the issuer and the type of the payment, even if the payment data contain more', async () => {
  const user = { user_id: 'c1', payment_method: 'VISA', cardNumber: '4111111111111111', token: 'secret' };
  logPurchase({ is_logged_in: true, value: 9 }, 7, { tip: 2 }, user, { orderId: 7 });
  await waitForAnalyticsEvents();

  expect(sent()).toMatchObject([['purchase', { checkout_progress: 4, transaction_id: '7', value: 9, tip: 2 }]]);
  expect(callsTo('analytics', 'setUserProperties')).toMatchObject([
    [{ user_id: 'c1', payment_method: 'VISA', store_number: '' }],
  ]);
  expect(JSON.stringify(globalThis.serviceCalls)).not.toMatch(/4111111111111111|secret/);
});
