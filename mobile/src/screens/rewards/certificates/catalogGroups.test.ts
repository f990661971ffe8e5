/*
 * Checks the carousel's choice and the price ranges with certificates that have nothing but an id
 * and a price.
 */
import type { RewardCertificate } from '@corvane/core';
import { getCarouselCertificates, groupByPrice } from './catalogGroups';

const priced = (prices: number[]): RewardCertificate[] => prices.map((points) => ({ id: String(points), points }));
const pricesOf = (certificates: RewardCertificate[]) => certificates.map(({ points }) => points);

// At 499 only four are affordable, so the five cheapest appear. At 500 there are exactly five,
// which switches to the dearest first.
test.each([
  { balance: 50, shown: [100, 200, 300, 400, 500] },
  { balance: 499, shown: [100, 200, 300, 400, 500] },
  { balance: 500, shown: [500, 400, 300, 200, 100] },
  { balance: 2000, shown: [700, 600, 500, 400, 300] },
])('the carousel for a balance of $balance', ({ balance, shown }) => {
  expect(pricesOf(getCarouselCertificates(priced([700, 300, 100, 600, 200, 500, 400]), balance))).toEqual(shown);
});

test.each([
  { prices: [300, 999, 1600, 2000], ranges: { '300-999': [300, 999], '1,500-1,999': [1600], '2,000+': [2000] } },
  { prices: [1200, 1800], ranges: { '1,200-1,499': [1200], '1,500-1,999': [1800] } },
])('the ranges of $prices', ({ prices, ranges }) => {
  // The lowest price raises the first label: 1,200 replaces 1,000, the start of its range.
  const found = groupByPrice(priced(prices), Math.min(...prices));
  expect(found.map(({ label, certificates }) => [label, pricesOf(certificates)])).toEqual(Object.entries(ranges));
});
