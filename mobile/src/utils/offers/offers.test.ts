/*
 * Checks which offers are listed and in what order, where and when they can be redeemed, and which
 * bag lines count as discounted. The clock is fixed before each test, because the lists, the
 * redemption hours and the opening texts depend on the current time.
 */
import { type Offer, PriceType, RedemptionType } from '@corvane/core';
import { aBagLine, anOffer, aStore } from '@corvane/core/testing';
import { getAppliedAutoDiscounts } from '../unused';
import { getAppliedAutoDiscountItems, getAppliedDiscountItems } from './appliedDiscounts';
import { getDisplayedOffers, getNationalRewards, sortOffersByEndDate } from './offerLists';
import { checkOfferRedemptionTimeRangeAvailability, isDeepLinkOfferLocationApplicable } from './offerRestrictions';
import { isOfferOver, nextOfferTimeText, unusableDealText } from './usableOffers';

// Monday, 15:00 in Chicago.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-01T20:00:00Z') }));
afterEach(() => jest.useRealTimers());

const idsOf = (offers: Offer[]) => offers.map(({ id }) => id);

test('offers are shown until their last day, unless they are redeemed or automatic', () => {
  // This instant has already passed, but the offer stays usable because its end counts as a whole
  // day. An end on May 31 is over.
  const open = { endDateTime: '2026-06-01T00:00:00Z', isRedeemableOnline: true };
  const everywhere = { ...open, locationRestrictions: { isAllLocations: true } };
  // The offers without an `id` of their own are the ones that must be left out.
  const offers = [
    anOffer({ id: 'local', ...open, redemptionType: RedemptionType.IN_APP_ONLY }),
    anOffer({ id: 'national', ...everywhere }),
    anOffer({ id: 'not redeemable', ...everywhere, isRedeemableOnline: false }),
    anOffer({ ...everywhere, endDateTime: '2026-05-31T23:00:00Z' }),
    anOffer({ id: 'endless', ...everywhere, endDateTime: undefined }),
    anOffer({ ...everywhere, redemptionDate: '2026-05-30' }),
    anOffer({ ...everywhere, autoDiscount: true }),
    anOffer({ ...everywhere, redemptionType: RedemptionType.NOT_REQUIRED }),
  ];
  expect(idsOf(getDisplayedOffers(offers, 'America/Chicago'))).toEqual([
    'local',
    'national',
    'not redeemable',
    'endless',
  ]);
  // `local` is not valid at all locations, and `not redeemable` can be redeemed neither online nor
  // in a store.
  expect(idsOf(getNationalRewards(offers, 'America/Chicago'))).toEqual(['national', 'endless']);
});

test("offers are sorted by the instant of their end, and the store's frozen list is left alone", () => {
  // 08:00 at -05:00 is 13:00 UTC, so `later` ends after `sooner`, although comparing the texts
  // would put it first. Sorting the frozen list in place would throw.
  const offers = Object.freeze([
    anOffer({ id: 'later', endDateTime: '2026-06-02T08:00:00-05:00' }),
    anOffer({ id: 'endless' }),
    anOffer({ id: 'sooner', endDateTime: '2026-06-02T10:00:00Z' }),
  ]);
  expect(idsOf(sortOffersByEndDate(offers))).toEqual(['sooner', 'later', 'endless']);
});

// With `exclusion`, the list names the stores where the offer does not hold. An offer without any
// restrictions object holds nowhere.
test.each([
  [{ isAllLocations: true }, true],
  [{ locations: [{ id: '1' }] }, true],
  [{ locations: [{ id: '2' }] }, false],
  [{ locations: [{ id: '1' }], exclusion: true }, false],
  [{ locations: [{ id: '2' }], exclusion: true }, true],
  [undefined, false],
])('an offer restricted by %j holds at store 1: %s', (locationRestrictions, holds) => {
  expect(isDeepLinkOfferLocationApplicable({ locationRestrictions }, '1')).toBe(holds);
});

// The end of a range still counts, as 15:00 does in the first row, and the case of the weekday
// does not matter. The range from 19:00 contains the current time in UTC, 20:00, but not in the
// store's zone, so it must fail.
test.each([
  [[{ weekday: 'MONDAY', startTime: '14:00', endTime: '15:00' }], true],
  [[{ weekday: 'monday', startTime: '14:00:00', endTime: '16:00:00' }], true],
  [[{ weekday: 'Monday', startTime: '19:00', endTime: '21:00' }], false],
  [[{ weekday: 'Tuesday', startTime: '14:00', endTime: '16:00' }], false],
  [[], false],
  [undefined, null],
])('an offer for %j may be redeemed now: %s', (redemptionTimeRanges, answer) => {
  expect(checkOfferRedemptionTimeRangeAvailability({ redemptionTimeRanges }, aStore())).toBe(answer);
});

// An empty list does not end the offer, but hours that are reversed or unreadable do, and then
// there is no opening time to show.
test.each([
  ['without hours', [], false, undefined],
  ['for this evening', [{ weekday: 'MONDAY', startTime: '19:00', endTime: '21:00' }], false, '7:00 PM'],
  ['whose hours end before they begin', [{ weekday: 'MONDAY', startTime: '21:00', endTime: '02:00' }], true, undefined],
  ['with hours in another form', [{ weekday: 'MONDAY', startTime: '7 PM', endTime: '9 PM' }], true, undefined],
])('an offer %s', (_, redemptionTimeRanges, isOver, opening) => {
  const offer = anOffer({ redemptionTimeRanges });
  const use = { storeTimezone: 'America/Chicago' };
  expect([isOfferOver(offer, use), nextOfferTimeText(offer, use)]).toEqual([isOver, opening]);
});

// The text gets less precise with distance: only the time for today, the weekday and time for this
// week, and the date for next month. A start without a time means midnight at the restaurant, not
// in UTC.
test.each([
  ['2026-06-01T23:00:00Z', '6:00 PM'],
  ['2026-06-03', 'Wednesday, 12:00 AM'],
  ['2026-07-04', '07/04'],
])('an offer that starts on %s can be used from %s', (startDateTime, opening) => {
  const offer = anOffer({ startDateTime });
  const use = { storeTimezone: 'America/Chicago' };
  expect([isOfferOver(offer, use), nextOfferTimeText(offer, use)]).toEqual([false, opening]);
  // While no restaurant is chosen, the time zone is empty.
  expect(unusableDealText(offer, '')).toBe(`This offer can be used from ${opening}.`);
});

test('the pricing request names only the lines that a discount really covers', () => {
  const covered = aBagLine({ lineItemId: 201, quantity: 2, priceType: PriceType.HAPPY_HOUR });
  const applied = [{ lineItemId: 201, menuItemId: 'burger', quantity: 2 }];

  // The first line lacks the happy hour price, and the fries have it but are not eligible, so only
  // the middle line is covered.
  const lines = [aBagLine(), covered, { ...covered, productId: 'fries' }];
  expect(getAppliedAutoDiscountItems(lines, { eligibleIds: [{ menuId: 'burger' }] })).toEqual(applied);
  expect(getAppliedAutoDiscounts(lines, (id) => (id === 'burger' ? anOffer({ code: 'HH' }) : undefined))).toEqual([
    { id: 'offer', code: 'HH' },
  ]);
  // A line needs both a discountable quantity above zero and an offer. The result carries the
  // line's full quantity of 2, not the discountable 1.
  expect(
    getAppliedDiscountItems([
      { ...aBagLine(), discountableQuantity: 0, offers: [anOffer()] },
      { ...aBagLine(), discountableQuantity: 1, offers: [] },
      { ...covered, discountableQuantity: 1, offers: [anOffer()] },
    ]),
  ).toEqual(applied);
});
