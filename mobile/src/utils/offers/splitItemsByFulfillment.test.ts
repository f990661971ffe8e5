import { EOfferType, type OfferApplicability } from '@corvane/core';
import { splitItemsByFulfillment } from './splitItemsByFulfillment';

const RESTRICTED = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };

type Bag = { prices: Record<string, number | undefined>; get?: string[]; buy?: string[]; terms?: OfferApplicability };

/**
 * Splits a bag with one unit of each product. By default, every product can be discounted (`get`) and can earn the
 * discount (`buy`).
 */
const split = ({ prices, get, buy, terms }: Bag) =>
  splitItemsByFulfillment({
    appliedDiscount: { applicability: terms },
    type: EOfferType.BUY_X_GET_Y_PERCENT,
    allBagItems: Object.keys(prices),
    priceExtractor: (id) => prices[id],
    itemIdExtractor: (id) => id,
    discountedProductsIds: get,
    affectedProductIds: buy,
  });

const oneToSix = { f: 6, e: 5, d: 4, c: 3, b: 2, a: 1 };

test.each<[string, Bag, string, string]>([
  ['buy one, get one', { prices: { P1: 3, P2: 5, P3: 7, P4: 9 } }, 'P1 P2', 'P3 P4'],
  ['buy two, get one', { prices: oneToSix, terms: { buyCount: 2 } }, 'a b', 'c d e f'],
  ['buy one, get two', { prices: oneToSix, terms: { getCount: 2 } }, 'a b', 'c d e f'],
  ['at most once', { prices: oneToSix, terms: { maxRecurrence: 1 } }, 'a', 'b'],
  ['equal prices', { prices: { first: 2, second: 2 } }, 'first', 'second'],
  ['a unit alone cannot pay for itself', { prices: { X: 4 } }, '', ''],
  ['a unit without a price is no dearer than any', { prices: { X: 4, gone: undefined }, terms: RESTRICTED }, '', ''],
  [
    'the cheapest units together find no payers, but others do',
    { prices: { P1: 2, P2: 8, P3: 8, P4: 4 }, buy: ['P1', 'P3', 'P4'], terms: RESTRICTED },
    'P1 P2',
    'P4 P3',
  ],
])('%s', (_, bag, discounted, paying) => {
  const { discountedItems, assignedBuyItems } = split(bag);
  expect([discountedItems.join(' '), assignedBuyItems.join(' ')]).toEqual([discounted, paying]);
});

test('if one unit pays for two get units, the later window wins, because all of its units are paid for', () => {
  const prices = { G5: 5, G6: 6, B4: 4, B6: 6 };
  expect(split({ prices, get: ['G5', 'G6'], buy: ['B4', 'B6'], terms: RESTRICTED })).toEqual({
    splitBagItems: ['G5', 'G6', 'B4', 'B6'],
    discountedItems: ['G6'],
    assignedBuyItems: ['B6'],
    unusedGetItems: ['G5'],
    unassignedUnappliedBuyItems: ['B4'],
  });
});

/** Returns the subsets with this number of units. Those with later units come first: [2, 3], [1, 3], [1, 2]. */
function subsetsOf(units: string[], size: number): string[][] {
  const [first, ...rest] = units;
  if (size === 0) return [[]];
  if (first === undefined) return [];
  return [...subsetsOf(rest, size), ...subsetsOf(rest, size - 1).map((subset) => [first, ...subset])];
}

/**
 * Calculates the expected result by brute force. Tries units that are neighbors by price (`window`) and, if needed,
 * subsets with more units.
 */
function exhaustively({ prices, get = [], buy = [], terms = {} }: Bag) {
  const { buyCount = 1, getCount = 1, maxRecurrence, getRestrictions } = terms;
  const priceOf = (id: string) => prices[id] ?? Number.NaN;
  const poolOf = (ids: string[]) => [...ids].sort((a, b) => (prices[a] ?? 99) - (prices[b] ?? 99));
  const [getPool, buyPool] = [poolOf(get), poolOf(buy)];
  const limits = [new Set([...get, ...buy]).size / (buyCount + getCount), get.length / getCount, buy.length / buyCount];
  const limit = Math.floor(Math.min(...limits, maxRecurrence || Infinity));

  function pay(gets: string[], passes: number) {
    let left = buyPool.filter((id) => !gets.includes(id));
    const buys: string[] = [];
    for (const id of Array.from({ length: passes }, () => gets).flat()) {
      const at = left.findIndex((payer) => !getRestrictions || priceOf(payer) >= priceOf(id));
      if (at < 0) return { gets: gets.slice(0, buys.length), buys, isPaid: false };
      buys.push(...left.slice(at, at + 1));
      left = left.slice(at + 1);
    }
    return { gets, buys, isPaid: true };
  }

  const byPayerCount: ReturnType<typeof pay>[] = [];
  for (const start of getPool.keys()) {
    const window = pay(getPool.slice(start, start + limit), Math.max(buyCount, getCount));
    if (window.isPaid || !byPayerCount[window.buys.length]) byPayerCount[window.buys.length] = window;
    if (window.isPaid) break;
  }
  const window = byPayerCount.at(-1) ?? pay([], 1);
  if (window.gets.length === limit) return { ...window, isSubset: false };

  const sizes = Array.from({ length: limit - window.gets.length }, (_, step) => window.gets.length + 1 + step);
  const subsets = sizes.flatMap((size) => subsetsOf(getPool, size)).map((subset) => pay(subset, 1));
  const contenders = [window, ...subsets.filter(({ isPaid }) => isPaid)];
  const most = Math.max(...contenders.map(({ gets }) => gets.length));
  const sumOf = ({ gets }: typeof window) => gets.reduce((sum, id) => sum + priceOf(id), 0);
  const [best] = contenders
    .filter((contender) => contender.buys.length === most && !Number.isNaN(sumOf(contender)))
    .sort((a, b) => sumOf(a) - sumOf(b));
  return { ...(best ?? pay([], 1)), isSubset: !!best && best !== window };
}

test('chooses the same units as trying every subset, in 4000 random bags', () => {
  let seed = 7;
  const below = (bound: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % bound;
  };
  let wonBySubsets = 0;

  for (let round = 0; round < 4000; round += 1) {
    const ids = Array.from({ length: 2 + below(9) }, (_, at) => `u${at}`);
    const bag = {
      prices: Object.fromEntries(ids.map((id) => [id, below(15) ? 1 + below(5) : undefined])),
      get: ids.filter((_, at) => at === 0 || below(4)),
      buy: ids.filter((_, at) => at === 1 || below(3)),
      terms: {
        buyCount: below(4) ? 1 : 2,
        getCount: below(6) ? 1 : 2,
        maxRecurrence: below(2) * below(4),
        ...(below(4) ? RESTRICTED : {}),
      },
    };
    const { discountedItems: gets, assignedBuyItems: buys } = split(bag);
    const expected = exhaustively(bag);
    expect({ bag, gets, buys }).toEqual({ bag, gets: expected.gets, buys: expected.buys });
    wonBySubsets += Number(expected.isSubset);
  }
  expect(wonBySubsets).toBeGreaterThan(100);
});
