import type { OfferApplicability } from '@corvane/core';

type Priced = { price?: number };

/**
 * The units that a buy-X-get-Y deal discounts (`gets`), and the units that the customer has to buy for this (`buys`).
 * In this file, a unit of `buys` "pays for" a unit of `gets`.
 */
export type Pairing<Unit> = { gets: Unit[]; buys: Unit[] };

/**
 * The units to choose from: the deal can discount those of `getPool`, and those of `buyPool` can pay for them. Both
 * pools must be sorted by price, with the cheapest unit first. A unit may be in both.
 */
type Deal<Unit> = {
  getPool: readonly Unit[];
  buyPool: readonly Unit[];
  mayPay: (buy: Priced, get: Priced) => boolean;
};

/**
 * Returns the units that pay for the discounted units `gets`: `passes` units for each of them, if the bag contains
 * enough. The cheapest suitable units are taken first.
 */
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

/**
 * Looks for `limit` units that are neighbors in `getPool` and can all be discounted, because enough other units pay for
 * them. Begins with the cheapest. If it finds none, returns the pairing in which the most units pay.
 */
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

/**
 * Returns the `count` cheapest of the `units`, which must be sorted by price. If it can take only some of several units
 * with the same price, it takes the last of them.
 */
function cheapest<Unit extends Priced>(units: readonly Unit[], count: number): Unit[] {
  const last = units[count - 1];
  if (!last) return [];
  const cheaper = units.slice(0, count).filter(({ price }) => price !== last.price);
  return [...cheaper, ...units.filter(({ price }) => price === last.price).slice(cheaper.length - count)];
}

/**
 * Returns pairings that discount `size` units, with one unit that pays for each. The cheapest such pairing is among
 * them. Only the cheapest units have to be tried, because they are also the easiest to pay for. But a discounted unit
 * can't pay for another one. So it matters how many of the discounted units could have paid (`couldPay`), and each
 * possible number is tried.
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

  // Pairings with later units of the pool come first, because `cheapestPairing` keeps the first of several that cost
  // the same.
  return pairings.sort((a, b) => {
    const firstDifference = getPool.find((unit) => a.gets.includes(unit) !== b.gets.includes(unit));
    return a.gets.some((unit) => unit === firstDifference) ? 1 : -1;
  });
}

/**
 * Returns the pairings that discount the most units. Binary search finds their number, because if a number of units can
 * be discounted, any smaller number can be, too.
 */
function largestPairings<Unit extends Priced>(deal: Deal<Unit>, smallest: number, largest: number): Pairing<Unit>[] {
  if (smallest > largest) return [];
  const size = Math.ceil((smallest + largest) / 2);
  const pairings = pairingsOfSize(deal, size);
  if (pairings.length === 0) return largestPairings(deal, smallest, size - 1);
  const larger = largestPairings(deal, size + 1, largest);
  return larger.length > 0 ? larger : pairings;
}

/**
 * Returns the pairing whose discounted units cost the least. If there are several, it is the first of them. A pairing
 * with an unknown price is never chosen.
 */
function cheapestPairing<Unit extends Priced>(pairings: readonly Pairing<Unit>[]): Pairing<Unit> {
  let best: Pairing<Unit> = { gets: [], buys: [] };
  let lowest = Infinity;
  for (const pairing of pairings) {
    const sum = pairing.gets.reduce((total, { price = Number.NaN }) => total + price, 0);
    if (sum < lowest) [best, lowest] = [pairing, sum];
  }
  return best;
}

/**
 * Chooses the units that a buy-X-get-Y deal discounts, and the units that the customer has to buy for this. Discounts
 * as many units as the deal allows, and the cheapest ones.
 */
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
