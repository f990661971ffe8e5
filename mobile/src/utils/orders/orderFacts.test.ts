import { EOrderStatuses } from '@corvane/core';
import { canCheckInLater } from './orderFacts';

test.each`
  name                                | order                                             | awaits
  ${'is to be accepted'}              | ${{}}                                             | ${true}
  ${'has been accepted'}              | ${{ orderStatus: EOrderStatuses.PREPARING_FOOD }} | ${false}
  ${'is over'}                        | ${{ orderStatus: EOrderStatuses.FULFILLED }}      | ${false}
  ${'is for the evening'}             | ${{ pickupTime: '2026-06-10T23:00:00Z' }}         | ${false}
  ${'was never closed, and is stale'} | ${{ pickupTime: '2026-06-09T17:00:00Z' }}         | ${false}
`('the customer checks in later for an order that $name: $awaits', ({ order, awaits }) => {
  jest.useFakeTimers({ now: Date.parse('2026-06-10T17:00:00Z') });
  const usual = { orderId: '1', orderStatus: EOrderStatuses.PAID, pickupTime: '2026-06-10T17:10:00Z' };
  expect(canCheckInLater({ ...usual, ...order })).toBe(awaits);
});
