import { ordinalOf } from '../time/formatInZone';
import { calendarPhrase } from './orderTexts';
import { getStatusText } from './statusText';

const now = Date.parse('2026-06-10T12:00:00-05:00');
const zone = 'America/Chicago';
const TODAY = '2026-06-10T11:05:00-05:00';
const JUNE = '2024-06-05T15:05:00-05:00';
const MAY = '2024-05-05T15:05:00-05:00';

test.each`
  status                  | createdAt    | MERVOS                        | ZAQ                     | NOBIX
  ${'PAID'}               | ${TODAY}     | ${'Placed 11:05 AM'}          | ${'Placed 11:05 AM'}    | ${'Placed 11:05 AM'}
  ${'PREPARING_FOOD'}     | ${JUNE}      | ${'Placed June 5, 2024'}      | ${'Placed Jun. 05'}     | ${'Placed Jun. 05, 2024'}
  ${'HOLD_FOR_EOD'}       | ${MAY}       | ${'Placed May 5, 2024'}       | ${'Placed May. 05'}     | ${'Placed May 05, 2024'}
  ${'READY_FOR_PICKUP'}   | ${TODAY}     | ${'Ready'}                    | ${'Ready'}              | ${'Ready'}
  ${'DELIVERED'}          | ${TODAY}     | ${'June 10, 2026'}            | ${'Jun. 10'}            | ${'Jun. 10, 2026'}
  ${'DELIVERY_CANCELLED'} | ${JUNE}      | ${'Jun. 05, 2024 - Canceled'} | ${'Jun. 05 - Canceled'} | ${'Jun. 05, 2024 - Canceled'}
  ${'CANCELLED'}          | ${undefined} | ${'Canceled'}                 | ${'Canceled'}           | ${'Canceled'}
  ${undefined}            | ${TODAY}     | ${''}                         | ${''}                   | ${''}
`('the badge of an order that is $status, placed at $createdAt', ({ status, createdAt, ...texts }) => {
  for (const brand of ['MERVOS', 'ZAQ', 'NOBIX']) {
    expect(getStatusText({ status, createdAt, zone, now }, brand)).toBe(texts[brand]);
  }
});

test.each`
  instant                        | phrase
  ${'2026-06-10T23:59:00-05:00'} | ${'11:59 PM'}
  ${'2026-06-11T00:30:00-05:00'} | ${'Tomorrow at 12:30 AM'}
  ${'2026-06-16T18:45:00-05:00'} | ${'Tuesday at 6:45 PM'}
  ${'2026-06-17T18:45:00-05:00'} | ${'06/17/2026 at 6:45 PM'}
  ${'2026-06-09T18:45:00-05:00'} | ${'Yesterday at 6:45 PM'}
  ${'2026-06-08T18:45:00-05:00'} | ${'Last Monday at 6:45 PM'}
  ${undefined}                   | ${''}
`("$instant reads '$phrase' by the store's calendar", ({ instant, phrase }) => {
  expect(calendarPhrase(instant, { zone, now })).toBe(phrase);
});

test('the days of a month as ordinals', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 30].map(ordinalOf).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 30th',
  );
});
