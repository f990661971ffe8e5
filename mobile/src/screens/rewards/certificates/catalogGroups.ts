import type { RewardCertificate } from '@corvane/core';
import { formatPoints } from '../../../utils/texts/formatPoints';

/** The maximum number of certificates (rewards that cost points) in the carousel. */
export const CAROUSEL_SIZE = 5;

/**
 * The highest price in each group of certificates, in points. Free certificates form the first group. An extra last
 * group has no limit.
 */
const ACCORDION_THRESHOLDS = [0, 999, 1499, 1999];

/** Returns the price in points. A certificate without a price can't be bought, and is sorted last. */
const priceOf = ({ points }: RewardCertificate) => points ?? Number.MAX_SAFE_INTEGER;

export const sortCheapestFirst = (certificates: readonly RewardCertificate[]) =>
  [...certificates].sort((a, b) => priceOf(a) - priceOf(b));

/**
 * Splits the certificates into those that the member can afford (`redeemable`) and can't afford yet (`withinReach`).
 */
export const splitByBalance = (certificates: readonly RewardCertificate[], balance: number) => ({
  redeemable: certificates.filter((certificate) => priceOf(certificate) <= balance),
  withinReach: certificates.filter((certificate) => priceOf(certificate) > balance),
});

/**
 * Returns the certificates for the carousel on the points page: the most expensive ones that the member can afford. If
 * these don't fill the carousel, returns the catalog's cheapest certificates instead.
 */
export function getCarouselCertificates(
  certificates: readonly RewardCertificate[],
  balance: number,
): RewardCertificate[] {
  const { redeemable } = splitByBalance(certificates, balance);
  const chosen =
    redeemable.length >= CAROUSEL_SIZE
      ? redeemable.sort((a, b) => priceOf(b) - priceOf(a))
      : sortCheapestFirst(certificates);
  return chosen.slice(0, CAROUSEL_SIZE);
}

/** Groups the certificates by their price in points. Each group has a label, such as "250-999" or "2,000+". */
export function groupByPrice(certificates: readonly RewardCertificate[], lowestPrice: number) {
  const bounds = [...ACCORDION_THRESHOLDS, Number.POSITIVE_INFINITY];

  return bounds.flatMap((upTo, index) => {
    const above = bounds[index - 1] ?? Number.NEGATIVE_INFINITY;
    const inRange = certificates.filter(({ points = Number.POSITIVE_INFINITY }) => points > above && points <= upTo);
    if (inRange.length === 0) return [];
    const from = formatPoints(Math.max(above + 1, lowestPrice));
    if (upTo === 0) return { label: '0', certificates: inRange };
    return { label: Number.isFinite(upTo) ? `${from}-${formatPoints(upTo)}` : `${from}+`, certificates: inRange };
  });
}
