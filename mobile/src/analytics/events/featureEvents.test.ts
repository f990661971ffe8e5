import { EConfirmationModalVariant, ETipType } from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { loadAs } from '../../../../testing/loadAs';
import { ELocationEvent } from '../vocabulary/parameterValues';
import { logCrossSellAdd } from './bag';
import { logDoordashDeliveryInfos, logPickUpTime } from './fulfillment';
import { logLocationEngagement, logUserSelectedMaps } from './locations';
import { logMenuTileEvent } from './menu';
import { logCTAPromoModalEvent, logCTAViewDetailsModalEvent, logImpressionPromoModalEvent } from './modals';
import { logReOrderFromOrderHistory } from './orders';
import { logPaymentInfoOnPayCTA, logSelectedTip, logTips } from './payment';
import { logRewardScanSuccess } from './receipts';

const sent = () => callsTo('analytics', 'logEvent');
const sentParams = () => sent().map(([, params]) => params);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a hand-off without a store name', () => logDoordashDeliveryInfos('1', '', 'Start')],
  ['a maps chooser that was closed', () => logUserSelectedMaps(null)],
  ['a promotion without a name', () => logImpressionPromoModalEvent('')],
  ['a promotion button without a text', () => logCTAPromoModalEvent('Summer')],
  [
    'a payment without an issuer',
    () => logPaymentInfoOnPayCTA({ storeId: '1', paymentMethod: '', fulfillmentType: 'pickup', paymentType: 'new' }),
  ],
  ['a custom tip not yet typed', () => logSelectedTip(true, { type: ETipType.variable, amount: 0 })],
  ['an order without a tip', () => logTips()],
  ['a recommendation without parameters', () => logCrossSellAdd()],
])('%s isn’t logged', (_, log) => {
  log();
  expect(sent()).toEqual([]);
});

test.each([
  [
    'the first tile is number 1',
    () => logMenuTileEvent('Mains', 0),
    { item_category: 'Mains', item_list_name: 'Menu', index: 1 },
  ],
  [
    'an empty free text is kept',
    () => logReOrderFromOrderHistory('7', ''),
    { order_interaction: 'reorder', orderId: '7', order_freeform_text: '' },
  ],
  [
    'an absent free text has no key',
    () => logReOrderFromOrderHistory('7'),
    { order_interaction: 'reorder', orderId: '7' },
  ],
  [
    'a shared location has no store',
    () => logLocationEngagement(ELocationEvent.LOCATION_SHARED),
    { event: 'location', location_engagement: 'Location Shared' },
  ],
  [
    'a button of the details has no modal type',
    () => logCTAViewDetailsModalEvent('Go'),
    { modal_interaction: 'CTA Click', modal_name: 'View Details', link_text: 'Go' },
  ],
  [
    'a fixed tip of Nobix',
    () => logSelectedTip(true, { type: ETipType.fixed, amount: 3, currency: 'USD', text: '$3' }),
    { tipping_amount: 3, tipping_choice: '3USD' },
  ],
  [
    'a tip without a label',
    () => logSelectedTip(false, { type: ETipType.fixed, amount: 3, percent: 15 }),
    { tipping_amount: 3, tipping_choice: '15%' },
  ],
  [
    'a typed receipt',
    () => logRewardScanSuccess('120', EConfirmationModalVariant.RECEIPT_DETAILS),
    { reward_placement: 'Rewards Page', reward_engagement: 'Manual Entry - Success', points_earned: '120' },
  ],
])('%s', (_, log, params) => {
  log();
  expect(sentParams()).toStrictEqual([params]);
});

test.each([
  ['ASAP', '2026-03-10', 'ASAP'],
  ['2026-03-11T04:30:00Z', '2026-03-10', '23:30'],
  ['2026-03-10T00:30:00', '2026-03-11', '00:30'],
])('at 22:00 in the store, the pickup time %s is reported as %s %s', (time, pickup_date, pickup_time) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-11T03:00:00Z'));
  logPickUpTime(time, 'America/Chicago');
  expect(sentParams()).toEqual([{ pickup_date, pickup_time, handoff_type: 'Pickup' }]);
});

test.each([
  ['Mervos', 'REWARDS_AND_DEALS', { LABEL: 'View Deal', view_deal: 'Free fries' }],
  ['ZAQ', 'REWARDS_AND_DEALS', { LABEL: 'View Deal', view_deal: 'Free fries' }],
  ['Nobix', 'rewards', { reward_engagement: 'View Details Rewards Page', offer_name: 'Free fries' }],
] as const)('%s reports a viewed deal as %s', (brand, event, params) => {
  loadAs<typeof import('./deals')>(brand, () => require('./deals')).logDealsViewDeal({ name: 'Free fries' });
  expect(sent()).toMatchObject([[event, params]]);
});
