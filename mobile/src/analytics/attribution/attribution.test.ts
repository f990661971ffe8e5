import { callsTo } from '@corvane/platform/testing';
import { loadAs } from '../../../../testing/loadAs';
import { aProductData, waitForAnalyticsEvents } from '../../../testing/analytics';
import { logBranchIOAddToBag } from './browsingEvents';
import { logBranchPurchaseEvent } from './conversionEvents';

const sent = () => callsTo('attribution', 'logEvent');

test('an addition to the bag only has a content item if the deep link named a product, and then with the product id of the link', async () => {
  logBranchIOAddToBag(aProductData(), {});
  await waitForAnalyticsEvents();
  logBranchIOAddToBag(aProductData({ sauces: 'Ranch' }), { deeplinkParams: { item_id: 'fries' } });
  await waitForAnalyticsEvents();

  const eventData = { description: 'Item added to bag', currency: 'USD', customData: { product_id: 'burger' } };
  const contentMetadata = { sku: 'burger', productBrand: 'Mains', customMetadata: { sauces: 'Ranch' } };
  expect(sent()).toMatchObject([
    ['ADD_TO_CART', undefined, eventData],
    ['ADD_TO_CART', [{ canonicalId: 'item/fries', properties: { contentMetadata } }], eventData],
  ]);
});

test("a guest's purchase without a link has an empty item and no custom data", async () => {
  await logBranchPurchaseEvent({ transaction_id: 7, revenue: 9.5 });
  await logBranchPurchaseEvent({ transaction_id: 8, item_id: 'fries', developer_identity: 'c1' });

  expect(sent()).toEqual([
    ['PURCHASE', [{ canonicalId: '', properties: {} }], { transactionID: '7', revenue: 9.5 }],
    [
      'PURCHASE',
      [{ canonicalId: 'item/fries', properties: {} }],
      { transactionID: '8', customData: { developer_identity: 'c1' } },
    ],
  ]);
});

test.each([
  ['Mervos', {}],
  ['Nobix', { user_id: 'c1' }],
] as const)('a registration with %s adds %j', async (brand, more) => {
  const events = loadAs<typeof import('./conversionEvents')>(brand, () => require('./conversionEvents'));
  await events.logBranchRegistrationEvent({ user_id: 'c1', http_referrer: 'link' });

  expect(sent()[0]?.[2]).toEqual({ customData: { http_referrer: 'link', developer_identity: 'c1', ...more } });
});
