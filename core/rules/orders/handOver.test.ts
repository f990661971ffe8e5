import { dropOffInstructionsOf, handOverTimeOf, trackingUrlOf } from './handOver';

test.each([
  ['just submitted', { instructions: ['Ring'], fulfillment: { pickupTime: '18:00', deliveryTrackingURL: '/track' } }],
  [
    'submitted for pickup',
    {
      instructions: ['Ring'],
      fulfillment: { pickup: { pickupTime: '18:00' }, pickupTime: '17:55', statusUrl: '/track' },
    },
  ],
  [
    'from the history',
    {
      instructions: [],
      pickupTime: '18:00',
      fulfillment: { pickup: { pickupTime: '' }, instructions: ['Ring'], statusUrl: '/track' },
    },
  ],
])('the time, instructions and tracking page can be read from an order %s', (_, order) => {
  expect([handOverTimeOf(order), dropOffInstructionsOf(order), trackingUrlOf(order)]).toEqual([
    '18:00',
    ['Ring'],
    '/track',
  ]);
});
