/*
 * Checks until when an offer can be used, and which expiry text and badge it shows. The tables
 * concentrate on the edges of a day, where UTC and the restaurant's time zone disagree about the
 * date.
 */
import { anOffer } from '@corvane/core/testing';
import { getExpiryText, getOfferBadge } from './offerLabels';
import { isOfferUsable } from './usableOffers';

afterEach(() => jest.useRealTimers());

test.each`
  name                     | fields                                       | zone                 | isUsable
  ${'on its last day'}     | ${{ endDateTime: '2026-06-10T00:00:00Z' }}   | ${'America/Chicago'} | ${true}
  ${'a day later'}         | ${{ endDateTime: '2026-06-10T00:00:00Z' }}   | ${'Europe/Berlin'}   | ${false}
  ${'without a time zone'} | ${{ endDateTime: '2026-06-12T00:00:00Z' }}   | ${''}                | ${true}
  ${'without an end'}      | ${{}}                                        | ${'America/Chicago'} | ${true}
  ${'that starts later'}   | ${{ startDateTime: '2026-06-11T05:00:00Z' }} | ${''}                | ${false}
  ${'that was used'}       | ${{ redemptionDate: '2026-06-01' }}          | ${'America/Chicago'} | ${false}
`('an offer $name can be used: $isUsable', ({ fields, zone, isUsable }) => {
  // At this instant it is still June 10 in Chicago, but already 05:00 on June 11 in Berlin, so the
  // same last day gives two answers. The offer that starts later begins two hours from now.
  jest.useFakeTimers({ now: new Date('2026-06-10T22:00:00-05:00') });
  expect(isOfferUsable(anOffer(fields), zone)).toBe(isUsable);
});

// 04:59:59 UTC on July 5 is the last second of July 4 in Chicago. Midnight UTC on July 4 also
// reads 07/04, although it is still July 3 there. A given display date wins over the end, and
// loses its year.
test.each`
  offer                                                                           | text
  ${{ endDateTime: '2026-07-04T12:00:00Z' }}                                      | ${'Expires 07/04'}
  ${{ endDateTime: '2026-07-05T04:59:59Z' }}                                      | ${'Expires 07/04'}
  ${{ endDateTime: '2026-07-04T00:00:00Z' }}                                      | ${'Expires 07/04'}
  ${{ endDateTime: '2026-07-05T12:00:00Z', displayExpirationDate: '07/04/2026' }} | ${'Expires 07/04'}
  ${{}}                                                                           | ${''}
`('$offer reads "$text"', ({ offer, text }) => {
  expect(getExpiryText(offer)).toBe(text);
});

test.each`
  offer                                | isInstoreOn | badge
  ${{ isRedeemableOnlineOnly: true }}  | ${false}    | ${'Online Only'}
  ${{ isRedeemableInStoreOnly: true }} | ${false}    | ${'In-Store Only'}
  ${{ isRedeemableInStoreOnly: true }} | ${true}     | ${''}
`('$offer has the badge "$badge"', ({ offer, isInstoreOn, badge }) => {
  expect(getOfferBadge(offer, isInstoreOn)).toBe(badge);
});
