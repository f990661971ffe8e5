import type { RewardCertificate } from '@corvane/core';
import { formatPoints } from '../../../utils/texts/formatPoints';

export const CAROUSEL_SIZE = 5;

/** The highest price in each group, in points. An extra last group has no limit. */
const ACCORDION_THRESHOLDS = [0, 999, 1499, 1999];

/** A certificate without a price can't be bought, and is sorted last. */
const priceOf = ({ points }: RewardCertificate) => points ?? Number.MAX_SAFE_INTEGER;

export const sortCheapestFirst = (certificates: readonly RewardCertificate[]) =>
  [...certificates].sort((a, b) => priceOf(a) - priceOf(b));

/** `withinReach` contains the certificates that the member can't afford yet. */
export const splitByBalance = (certificates: readonly RewardCertificate[], balance: number) => ({
  redeemable: certificates.filter((certificate) => priceOf(certificate) <= balance),
  withinReach: certificates.filter((certificate) => priceOf(certificate) > balance),
});

/** The most expensive certificates that the member can afford. If there are too few, the catalog's cheapest ones. */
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

/** The groups have labels such as "250-999" or "2,000+". */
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
