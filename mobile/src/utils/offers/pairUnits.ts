import type { OfferApplicability } from '@corvane/core';

type Priced = { price?: number };

/** The units in the bag that a deal discounts (`gets`), and the required purchases (`buys`). */
export type Pairing<Unit> = { gets: Unit[]; buys: Unit[] };

/** The units that a buy-X-get-Y deal can use. The same unit may be in `getPool` and in `buyPool`. */
type Deal<Unit> = {
  /** The units that the deal can discount, with the cheapest first. */
  getPool: readonly Unit[];
  /** The units in the bag that can count as the required purchase, with the cheapest first. */
  buyPool: readonly Unit[];
  /** True if the purchase of the unit `buy` can earn the discount on the unit `get`. */
  mayPay: (buy: Priced, get: Priced) => boolean;
};

/**
 * Chooses the required purchases for the discounted units (`gets`). For each discounted unit, returns up to
 * `buysPerGet` units from `buyPool`.
 */
function findPayers<Unit extends Priced>(
  { buyPool, mayPay }: Deal<Unit>,
  gets: readonly Unit[],
  buysPerGet = 1,
): Unit[] {
  const taken = new Set(gets);
  const payers: Unit[] = [];
  for (const candidate of buyPool) {
    const get = gets[payers.length % gets.length];
    if (!get || payers.length >= gets.length * buysPerGet) break;
    if (!taken.has(candidate) && mayPay(candidate, get)) payers.push(candidate);
  }
  return payers;
}

/**
 * Finds up to `limit` units that the deal can discount. Only tries units that follow each other in `getPool`. If it
 * finds too few, `pairUnits` tries other combinations.
 */
function searchWindows<Unit extends Priced>(deal: Deal<Unit>, limit: number, buysPerGet: number): Pairing<Unit> {
  let best: Pairing<Unit> = { gets: [], buys: [] };
  for (let start = 0; start < deal.getPool.length; start += 1) {
    const window = deal.getPool.slice(start, start + limit);
    const buys = findPayers(deal, window, buysPerGet);
    if (buys.length >= window.length * buysPerGet)
      return buys.length >= best.buys.length ? { gets: window, buys } : best;
    if (buys.length > best.buys.length) best = { gets: window.slice(0, buys.length), buys };
  }
  return best;
}

/** Returns the `count` cheapest units. `units` must be sorted by price. */
function cheapest<Unit extends Priced>(units: readonly Unit[], count: number): Unit[] {
  const last = units[count - 1];
  if (!last) return [];
  const cheaper = units.slice(0, count).filter(({ price }) => price !== last.price);
  const equallyCheap = units.filter(({ price }) => price === last.price);
  // If several units cost the same, take the last ones in the bag. `preferLastInBag` below follows the same rule.
  return [...cheaper, ...equallyCheap.slice(cheaper.length - count)];
}

/** Returns ways to discount exactly `size` units. Each pairing also contains the purchases that earn the discount. */
function pairingsOfSize<Unit extends Priced>(deal: Deal<Unit>, size: number): Pairing<Unit>[] {
  const { getPool } = deal;
  const buyUnits = new Set(deal.buyPool);
  // Units that can be discounted or be the required purchase, but not both at once.
  const couldPay = getPool.filter((unit) => buyUnits.has(unit));
  // Units that can be discounted, but can't be the required purchase.
  const getOnly = getPool.filter((unit) => !buyUnits.has(unit));

  const pairings: Pairing<Unit>[] = [];
  const fewestGetOnly = Math.max(0, size - couldPay.length);
  const mostGetOnly = Math.min(size, getOnly.length);
  for (let getOnlyCount = fewestGetOnly; getOnlyCount <= mostGetOnly; getOnlyCount += 1) {
    // Discount the cheapest units. In some deals, the required purchase must cost at least as much as the discounted
    // unit.
    const chosen = new Set([...cheapest(getOnly, getOnlyCount), ...cheapest(couldPay, size - getOnlyCount)]);
    const gets = getPool.filter((unit) => chosen.has(unit));
    const buys = findPayers(deal, gets);
    if (buys.length === size) pairings.push({ gets, buys });
  }

  const preferLastInBag = (a: Pairing<Unit>, b: Pairing<Unit>) => {
    const firstDifference = getPool.find((unit) => a.gets.includes(unit) !== b.gets.includes(unit));
    return a.gets.some((unit) => unit === firstDifference) ? 1 : -1;
  };
  // Of equally cheap pairings, `cheapestPairing` returns the first. So sort the pairings: like `cheapest`, prefer the
  // last units in the bag.
  return pairings.sort(preferLastInBag);
}

/** Returns pairings that discount as many units as possible. */
function largestPairings<Unit extends Priced>(deal: Deal<Unit>, minSize: number, maxSize: number): Pairing<Unit>[] {
  if (minSize > maxSize) return [];
  // Binary search works, because if a number of units can be discounted, any smaller number can be, too.
  const size = Math.ceil((minSize + maxSize) / 2);
  const pairings = pairingsOfSize(deal, size);
  if (pairings.length === 0) return largestPairings(deal, minSize, size - 1);
  const larger = largestPairings(deal, size + 1, maxSize);
  return larger.length > 0 ? larger : pairings;
}

/**
 * Returns the pairing whose discounted units (`gets`) have the lowest total price before the discount. Ignores pairings
 * with an unknown price.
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
 * Chooses the units that a buy-X-get-Y deal discounts, and the purchases that earn the discount. Discounts as many
 * units as possible, preferably cheap ones.
 */
export function pairUnits<Unit extends Priced>(
  /** The units that the deal can discount, with the cheapest first. */
  getPool: readonly Unit[],
  /** The units in the bag that can count as the required purchase, with the cheapest first. */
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

  // `searchWindows` only tries units that follow each other in `getPool`. Other combinations may discount more units,
  // so try them, too.
  const larger = largestPairings(deal, window.gets.length + 1, limit);
  const size = (larger[0] ?? window).gets.length;
  return cheapestPairing([window, ...larger].filter(({ buys }) => buys.length === size));
}
