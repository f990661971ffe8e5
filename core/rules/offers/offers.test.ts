/*
 * Checks the offer rules for stores, expiry, start times, usable hours, prices and claim numbers,
 * mostly as tables of cases. Where a result depends on the present, the test freezes the clock
 * before the call, because the functions read Date.now() themselves, and the real clock returns
 * after each test. The weekday cases rely on June 3, 2024 being a Monday.
 */
import { EOfferType } from '../../domain/enums/offers';
import { anOffer } from '../../testing/builders';
import { inZone } from '../time/inZone';
import { createClaimNumber, transformTotal } from './claimNumber';
import { dealPriceCalculator } from './dealPriceCalculator';
import { checkIsRewardAvailable, filterOffersByStoreId } from './offersAtStore';
import { getStartOfUsableHours, isAutoDiscountActive, isPastDeal, startsLater } from './offerTimes';

const CHICAGO = 'America/Chicago';

afterEach(() => jest.useRealTimers());

// The results differ only where exclusion matters: checkIsRewardAvailable ignores it and just
// reports whether store 42 is covered, while the filter inverts the list. isAllLocations wins over
// exclusion in both.
test.each([
  [undefined, false, false],
  [{ isAllLocations: true, exclusion: true }, true, true],
  [{ locations: [{ id: '42' }] }, true, true],
  [{ locations: [{ id: '43' }] }, false, false],
  [{ locations: [{ id: '42' }], exclusion: true }, false, true],
  [{ locations: [{ id: '43' }], exclusion: true }, true, false],
])(
  'an offer with the restrictions %j applies at store 42: %p, and lists it: %p',
  (locationRestrictions, applies, isListed) => {
    const offer = anOffer({ locationRestrictions });
    expect(filterOffersByStoreId([offer], '42')).toEqual(applies ? [offer] : []);
    expect(checkIsRewardAvailable(offer, '42')).toBe(isListed);
  },
);

// Expiry counts in whole days: 08:00 UTC is 3 a.m. on June 3 in Chicago, so the first offer lasts
// until midnight although its end time has passed. An empty redemptionDate still counts as
// redeemed, because only undefined means unused.
test.each([
  [{ endDateTime: '2024-06-03T08:00:00Z' }, false],
  [{ endDateTime: '2024-06-02T23:59:00Z' }, true],
  [{ endDateTime: '2024-06-03T04:59:59Z', displayExpirationDate: '06/02/2024' }, true],
  [{ endDateTime: '2030-01-01', displayExpirationDate: '00/00/0000' }, false],
  [{ endDateTime: '2030-01-01', redemptionDate: '' }, true],
  [{}, false],
])('on the evening of June 3, an offer with %j is over: %p', (offer, isPast) => {
  jest.useFakeTimers({ now: new Date('2024-06-03T22:00:00-05:00') });
  expect(isPastDeal(anOffer(offer), CHICAGO)).toBe(isPast);
});

// In New York this end falls at 00:59 on June 3, but lastDayOf takes the earlier of Chicago's day
// and the local one, so June 2 is the last day in all four zones.
test.each([CHICAGO, 'America/New_York', 'America/Los_Angeles', 'Pacific/Honolulu'])(
  'in %s, an offer that ends at midnight in Chicago can be used on that day, but not on the next one',
  (zone) => {
    const offer = anOffer({ endDateTime: '2024-06-03T04:59:59.999Z' });
    const isPastAt = (time: string) => {
      jest.useFakeTimers({ now: inZone(time, zone).toMillis() });
      return isPastDeal(offer, zone);
    };
    expect(['2024-06-02T12:00', '2024-06-03T12:00'].map(isPastAt)).toEqual([false, true]);
  },
);

// The clock stands at 03:00 UTC on June 4. A bare date or exact midnight means the local day, so
// both are still ahead in Chicago, but 00:20 UTC is a real instant that has passed. 03:04 lies
// within the five minutes allowed for a slow clock.
test.each([
  ['2024-06-04T17:00:00Z', true],
  ['2024-06-04', true],
  ['2024-06-04T00:00:00Z', true],
  ['2024-06-04T03:00:00Z', false],
  ['2024-06-04T00:20:00Z', false],
  ['2024-06-04T03:04:00Z', false],
  ['soon', false],
  [undefined, false],
])('on the evening of June 3, an offer from %s starts later: %p', (startDateTime, isLater) => {
  jest.useFakeTimers({ now: new Date('2024-06-03T22:00:00-05:00') });
  expect(startsLater(anOffer({ startDateTime }), CHICAGO)).toBe(isLater);
});

// A window that is already running is skipped for a later one, as on Monday at 19:30, and is
// returned only if no other remains before the offer ends. A start inside a window shortens it, so
// 11:16 replaces 11:00. An end at 17:00 rules out the 17:30 window, while an end given as a bare
// date does not.
test.each([
  ['2024-06-03T18:59:00-05:00', {}, 'Mon 19:00'],
  ['2024-06-03T18:59:00-05:00', { startDateTime: '2024-06-04T05:00:00Z' }, 'Thu 11:00'],
  ['2024-06-03T19:30:00-05:00', {}, 'Thu 11:00'],
  ['2024-06-06T12:00:00-05:00', {}, 'Thu 17:30'],
  ['2024-06-06T18:00:00-05:00', {}, 'Mon 19:00'],
  ['2024-06-03T19:30:00-05:00', { endDateTime: '2024-06-05T12:00:00-05:00' }, 'Mon 19:00'],
  ['2024-06-04T12:00:00-05:00', { endDateTime: '2024-06-05T12:00:00-05:00' }, undefined],
  ['2024-06-06T10:00:00-05:00', { startDateTime: '2024-06-06T11:16:00-05:00' }, 'Thu 11:16'],
  ['2024-06-06T11:05:00-05:00', { startDateTime: '2024-06-06T11:16:00-05:00' }, 'Thu 11:16'],
  ['2024-06-06T10:00:00-05:00', { startDateTime: '2024-06-06T15:00:00-05:00' }, 'Thu 17:30'],
  ['2024-06-06T15:00:00-05:00', { endDateTime: '2024-06-06T17:00:00-05:00' }, undefined],
  ['2024-06-06T15:00:00-05:00', { endDateTime: '2024-06-06' }, 'Thu 17:30'],
])('at %s, an offer for Monday evenings and Thursdays with %j can be used next on %s', (now, fields, next) => {
  jest.useFakeTimers({ now: new Date(now) });
  // Thursday's later window comes first, and the weekday's case and the time format vary, so the
  // rows also prove the sorting and the parsing.
  const redemptionTimeRanges = [
    { weekday: 'THURSDAY', startTime: '17:30', endTime: '19:00' },
    { weekday: 'Thursday', startTime: '11:00:00', endTime: '14:00:00' },
    { weekday: 'MONDAY', startTime: '19:00', endTime: '23:59' },
  ];
  expect(getStartOfUsableHours(anOffer({ ...fields, redemptionTimeRanges }), CHICAGO)?.toFormat('ccc HH:mm')).toBe(
    next,
  );
});

// Both limits are inclusive to the second: 14:00:00 matches, but 14:00:01 doesn't. With an unknown
// zone, the time is expected to be read as UTC.
test.each([
  ['2024-06-03T10:00:00-05:00', CHICAGO, true],
  ['2024-06-03T14:00:00-05:00', CHICAGO, true],
  ['2024-06-03T14:00:01-05:00', CHICAGO, false],
  ['2024-06-03T23:00:00-05:00', CHICAGO, false],
  ['2024-06-04T12:00:00-05:00', CHICAGO, false],
  ['2024-06-03T10:00:00Z', 'Nowhere/Known', true],
])('Monday windows of 10-14 and 22-02 at %s in %s: %p', (now, storeTimezone, isActive) => {
  jest.useFakeTimers({ now: new Date(now) });
  // No second of the day is both after 22:00 and before 02:00, so the unsplit first window can't
  // match, even at 23:00.
  const locationHours = [
    { dayOfWeek: 'Monday', openTime: '22:00:00', closeTime: '02:00:00' },
    { dayOfWeek: 'Monday', openTime: '10:00', closeTime: '14:00' },
  ];
  expect(isAutoDiscountActive({ storeTimezone, locationHours })).toBe(isActive);
});

// Half of 349 cents is 174.5, which becomes 175 by rounding and 174 by truncating. A set price of
// 0 is a real price, whereas a missing one leaves the regular price.
test.each([
  [{ offerType: EOfferType.PERCENT, percentDiscount: 50 }, 1.75],
  [{ offerType: EOfferType.BUY_X_GET_Y_PERCENT, percentDiscount: 50, locationDiscountDown: true }, 1.74],
  [{ regularPrice: 4.6, offerType: EOfferType.PERCENT, percentDiscount: 10, locationDiscountDown: true }, 4.14],
  [{ offerType: EOfferType.SET_PRICE, priceDiscount: 5, buyCount: 2 }, 2.5],
  [{ offerType: EOfferType.SET_PRICE, priceDiscount: 0 }, 0],
  [{ offerType: EOfferType.BUY_X_GET_Y_SET_PRICE }, 3.49],
  [{ offerType: EOfferType.FIXED_AMOUNT, priceDiscount: 1 }, 2.49],
  [{ offerType: EOfferType.FIXED_AMOUNT, priceDiscount: 5 }, 0],
  [{ offerType: EOfferType.BUY_X_GET_Y_FIXED }, 3.49],
  [{ offerType: EOfferType.OFFER_CODE, priceDiscount: 1 }, 3.49],
])('an item under %j costs %p (regular price: 3.49 by default)', (deal, price) => {
  expect(dealPriceCalculator({ regularPrice: 3.49, ...deal })).toBe(price);
});

test('a receipt becomes a claim number', () => {
  const receipt = { storeNumber: '1234', checkNumber: '56', total: '12.34' };
  expect(createClaimNumber({ ...receipt, date: '03/07/2024' })).toBe('1234-240307-56-1234');
  expect(createClaimNumber({ ...receipt, date: '12/31/23', total: '10' })).toBe('1234-231231-56-1000');
  // An empty string counts as missing, so a receipt with nothing else yields no number.
  expect(createClaimNumber({ total: '' })).toBeUndefined();
});

test('only a well-formed total is converted to cents', () => {
  // One leading zero is accepted only before a digit from 1 to 9, so "09.99" passes while "00.50"
  // and "010" fail.
  expect(['0.50', '09.99', '0'].map(transformTotal)).toEqual(['050', '0999', '000']);
  expect(['1.5', '00.50', '.50', '12.345', '1,000', '010'].filter(transformTotal)).toEqual([]);
});
