import type { OfferApplicability } from '@corvane/core';

type Priced = { price?: number };

/** The units that receive a deal and those that pay for them. */
export type Pairing<Unit> = { gets: Unit[]; buys: Unit[] };

/** Both pools are sorted cheapest first, and a unit may stand in both. */
type Deal<Unit> = {
  getPool: readonly Unit[];
  buyPool: readonly Unit[];
  mayPay: (buy: Priced, get: Priced) => boolean;
};

/** For each get unit in turn the cheapest payer left, `passes` times over. Ends at the first unit that finds none. */
function findPayers<Unit extends Priced>({ buyPool, mayPay }: Deal<Unit>, gets: readonly Unit[], passes = 1): Unit[] {
  const taken = new Set(gets);
  const payers: Unit[] = [];
  for (const candidate of buyPool) {
    const get = gets[payers.length % gets.length];
    if (!get || payers.length >= gets.length * passes) break;
    if (!taken.has(candidate) && mayPay(candidate, get)) payers.push(candidate);
  }
  return payers;
}

/** Slides a window of `limit` get units up the pool until all of it is paid for; gives the one with the most payers. */
function searchWindows<Unit extends Priced>(deal: Deal<Unit>, limit: number, passes: number): Pairing<Unit> {
  let best: Pairing<Unit> = { gets: [], buys: [] };
  for (let start = 0; start < deal.getPool.length; start += 1) {
    const window = deal.getPool.slice(start, start + limit);
    const buys = findPayers(deal, window, passes);
    if (buys.length >= window.length * passes) return buys.length >= best.buys.length ? { gets: window, buys } : best;
    if (buys.length > best.buys.length) best = { gets: window.slice(0, buys.length), buys };
  }
  return best;
}

/** The `count` cheapest of sorted units. Where only some of one price fit, the later ones are taken. */
function cheapest<Unit extends Priced>(units: readonly Unit[], count: number): Unit[] {
  const last = units[count - 1];
  if (!last) return [];
  const cheaper = units.slice(0, count).filter(({ price }) => price !== last.price);
  return [...cheaper, ...units.filter(({ price }) => price === last.price).slice(cheaper.length - count)];
}

/**
 * The pairings of `size` get units, one payer each, that can be the cheapest; those of later units come first.
 * Get units differ only in price and in whether they could pay instead, and within either sort a cheaper unit is never
 * harder to pay for. So only the mix of the two sorts has to be tried, not every subset.
 */
function pairingsOfSize<Unit extends Priced>(deal: Deal<Unit>, size: number): Pairing<Unit>[] {
  const { getPool } = deal;
  const buyUnits = new Set(deal.buyPool);
  const couldPay = getPool.filter((unit) => buyUnits.has(unit));
  const getOnly = getPool.filter((unit) => !buyUnits.has(unit));

  const pairings: Pairing<Unit>[] = [];
  for (let count = Math.max(0, size - couldPay.length); count <= Math.min(size, getOnly.length); count += 1) {
    const chosen = new Set([...cheapest(getOnly, count), ...cheapest(couldPay, size - count)]);
    const gets = getPool.filter((unit) => chosen.has(unit));
    const buys = findPayers(deal, gets);
    if (buys.length === size) pairings.push({ gets, buys });
  }

  return pairings.sort((a, b) => {
    const firstDifference = getPool.find((unit) => a.gets.includes(unit) !== b.gets.includes(unit));
    return a.gets.some((unit) => unit === firstDifference) ? 1 : -1;
  });
}

/** Part of a pairing is a pairing too, so the largest size can be found by halving. */
function largestPairings<Unit extends Priced>(deal: Deal<Unit>, smallest: number, largest: number): Pairing<Unit>[] {
  if (smallest > largest) return [];
  const size = Math.ceil((smallest + largest) / 2);
  const pairings = pairingsOfSize(deal, size);
  if (pairings.length === 0) return largestPairings(deal, smallest, size - 1);
  const larger = largestPairings(deal, size + 1, largest);
  return larger.length > 0 ? larger : pairings;
}

/** The first of those whose get units cost least. A sum with an unknown price never wins. */
function cheapestPairing<Unit extends Priced>(pairings: readonly Pairing<Unit>[]): Pairing<Unit> {
  let best: Pairing<Unit> = { gets: [], buys: [] };
  let lowest = Infinity;
  for (const pairing of pairings) {
    const sum = pairing.gets.reduce((total, { price = Number.NaN }) => total + price, 0);
    if (sum < lowest) [best, lowest] = [pairing, sum];
  }
  return best;
}

/** Gives a buy-X-get-Y deal to as many units as can be paid for, the cheapest ones. */
export function pairUnits<Unit extends Priced>(
  getPool: readonly Unit[],
  buyPool: readonly Unit[],
  applicability: OfferApplicability = {},
): Pairing<Unit> {
  const buyCount = applicability.buyCount ?? 1;
  const getCount = applicability.getCount ?? 1;
  const needsDearerPayer = applicability.getRestrictions?.getItemValueIsLessThanBuyItemValue;
  const mayPay = (buy: Priced, get: Priced) =>
    !needsDearerPayer || (buy.price ?? Number.NaN) >= (get.price ?? Number.NaN);
  const deal = { getPool, buyPool, mayPay };

  const unitCount = new Set([...getPool, ...buyPool]).size;
  const limits = [unitCount / (buyCount + getCount), getPool.length / getCount, buyPool.length / buyCount];
  const limit = Math.floor(Math.min(...limits, getPool.length, applicability.maxRecurrence || Infinity)) || 0;

  const window = searchWindows(deal, limit, Math.max(buyCount, getCount));
  if (window.gets.length === limit) return window;

  const larger = largestPairings(deal, window.gets.length + 1, limit);
  const size = (larger[0] ?? window).gets.length;
  return cheapestPairing([window, ...larger].filter(({ buys }) => buys.length === size));
}
