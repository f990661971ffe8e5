import {
  collectBasePriceAndCalories,
  type DealStep,
  type MenuIdRef,
  type MenuProducts,
  type Offer,
} from '@corvane/core';

/** The customer pays the full price for `BUY` items, and gets a discount on `GET` items. */
export enum EDealStepType {
  BUY = 'BUY',
  GET = 'GET',
}

export type MissingStep = DealStep & { type: EDealStepType };

/** `unit` is the bag's unit that serves as the deal's item. Without `menuIds`, any dish can fill the step. */
type FilledStep<Unit> = MissingStep & { unit?: Unit };

type Deal = Pick<Offer, 'applicability'>;
/** Without a `price`, a unit can't take part in deals that compare prices. */
export type DealUnit = { productId: string; price?: number; isCondiment?: boolean; isComboItem?: boolean };

/** Despite the name, the products can also be those that a deal requires. */
export const getDiscountedIds = (entries?: readonly MenuIdRef[]): string[] =>
  (entries ?? []).map(({ menuId }) => menuId);

export const productIdsOfSteps = (steps?: readonly DealStep[]): string[] =>
  (steps ?? []).flatMap(({ menuIds }) => getDiscountedIds(menuIds));

function stepsOfType(type: EDealStepType, lists: readonly DealStep[], count: number): MissingStep[] {
  // If the items can't be divided equally among the lists, each item can be from any list.
  const steps = count % lists.length === 0 ? lists : [{ menuIds: lists.flatMap(({ menuIds = [] }) => menuIds) }];
  return Array.from({ length: count }, (_, at) => ({ ...steps[at % steps.length], type }));
}

/** One step for each item that the deal needs. Without `menuIds`, any dish can fill the step. */
export function getAllSteps({ applicability = {} }: Deal): MissingStep[] {
  const { buyIds, getIds, buyCount, getCount } = applicability;
  const listsOf = (steps?: DealStep[]) => (steps?.length ? steps : [{}]);
  const toBuy = stepsOfType(EDealStepType.BUY, listsOf(buyIds), buyCount || 1);
  const toGet = stepsOfType(EDealStepType.GET, listsOf(getIds), getCount || 1);
  // If any purchase counts, fill the other steps first. Otherwise, the free popcorn would count as the purchase.
  return buyIds?.length ? [...toBuy, ...toGet] : [...toGet, ...toBuy];
}

export const limitsPriceOfY = ({ applicability }: Deal) =>
  !!applicability?.getRestrictions?.getItemValueIsLessThanBuyItemValue;

/** A combo without its own price costs as much as its items. */
export const comparedPriceOf = (id: string, products: MenuProducts = {}) =>
  products[id]?.defaultPrice || collectBasePriceAndCalories(products[id], products).price;

/** What a bought item must cost if the customer chooses the cheapest discounted items. */
function lowestBuyPrice(deal: Deal, products?: MenuProducts): number {
  const cheapest = getAllSteps(deal).map(({ type, menuIds }) => {
    const prices = getDiscountedIds(menuIds).flatMap((id) => comparedPriceOf(id, products) ?? []);
    return type === EDealStepType.GET && prices.length > 0 ? Math.min(...prices) : 0;
  });
  return Math.max(...cheapest);
}

/** Returns the products that can earn a discount. */
const dearEnough = (menuIds: readonly MenuIdRef[], deal: Deal, products?: MenuProducts) => {
  const lowest = lowestBuyPrice(deal, products);
  return menuIds.filter(({ menuId }) => (comparedPriceOf(menuId, products) ?? 0) >= lowest);
};

/**
 * False for the drink of "Buy a burger and a drink, get a burger of equal or lesser value". No drink is dear enough, so
 * the customer can buy any, and only the burgers' prices are compared.
 */
function comparesPrice(step: MissingStep, deal: Deal, products?: MenuProducts): boolean {
  const canEarn = ({ menuIds }: MissingStep) => !menuIds || dearEnough(menuIds, deal, products).length > 0;
  const canOthersEarn = getAllSteps(deal).some((other) => other.type === EDealStepType.BUY && canEarn(other));
  return step.type === EDealStepType.GET || canEarn(step) || !canOthersEarn;
}

/** `limit` is the lowest price of a bought item, and the highest price of a discounted one. */
type Place = { step: MissingStep; ids?: ReadonlySet<string>; limit?: number };
type UnitOfPlace<Unit> = ReadonlyMap<Place, Unit>;

/** Returns a place for each step, once for each price that could separate bought from discounted items. */
function placesByLimit(deal: Deal, units: readonly DealUnit[], products?: MenuProducts): Place[][] {
  const places = getAllSteps(deal).map((step) => ({
    step,
    ids: step.menuIds && new Set(getDiscountedIds(step.menuIds)),
  }));
  if (!limitsPriceOfY(deal)) return [places];
  const lowest = lowestBuyPrice(deal, products);
  const compared = places.filter(({ step }) => comparesPrice(step, deal, products));
  const prices = units.flatMap(({ price = 0 }) => (price > lowest ? price : []));
  const limits = [...new Set([lowest, ...prices])].sort((a, b) => a - b);
  return limits.map((limit) => places.map((place) => (compared.includes(place) ? { ...place, limit } : place)));
}

function serves({ productId, price = Number.NaN, isCondiment }: DealUnit, { step, ids, limit }: Place): boolean {
  if (limit !== undefined && !(step.type === EDealStepType.BUY ? price >= limit : price <= limit)) return false;
  return ids ? ids.has(productId) : !isCondiment;
}

/** Fills as many places as possible, each with another unit. `units` must begin with the cheapest. */
function findUnits<Unit extends DealUnit>(
  places: readonly Place[],
  units: readonly Unit[],
  /** These places stay filled, but can get another unit. */
  earlier: UnitOfPlace<Unit> = new Map(),
): UnitOfPlace<Unit> {
  const dearestFirst = [...units].reverse();
  const unitOf = new Map(earlier);
  const placeOf = new Map([...earlier].map(([place, unit]) => [unit, place]));

  function fill(place: Place, tried: Set<Unit>): boolean {
    // Discount the cheapest units, as the back end does.
    const unit = (place.step.type === EDealStepType.BUY ? dearestFirst : units).find((candidate) => {
      if (tried.has(candidate) || !serves(candidate, place)) return false;
      tried.add(candidate);
      const holder = placeOf.get(candidate);
      // A place gives up its unit only if it finds another one.
      return !holder || fill(holder, tried);
    });
    if (!unit) return false;
    unitOf.set(place, unit);
    placeOf.set(unit, place);
    return true;
  }

  for (const place of places) fill(place, new Set());
  return unitOf;
}

/** The cheapest units come first, and the items of combos last, as the back end discounts them. */
export const sortByPrice = <Unit extends DealUnit>(units: readonly Unit[]) =>
  [...units].sort(
    (a, b) =>
      Number(a.isComboItem ?? false) - Number(b.isComboItem ?? false) ||
      (a.price ?? Number.MAX_VALUE) - (b.price ?? Number.MAX_VALUE),
  );

/** The deal's alerts and steps follow this decision. */
export function fillSteps<Unit extends DealUnit>(
  deal: Deal,
  units: readonly Unit[],
  products?: MenuProducts,
): FilledStep<Unit>[] {
  const cheapestFirst = sortByPrice(units);
  let mostFilled = -1;
  let filled: FilledStep<Unit>[] = [];
  for (const places of placesByLimit(deal, cheapestFirst, products)) {
    const unitOf = findUnits(places, cheapestFirst);
    if (unitOf.size <= mostFilled) continue;
    mostFilled = unitOf.size;
    filled = places.map((place) => ({ ...place.step, unit: unitOf.get(place) }));
    if (unitOf.size === places.length) break;
  }
  return filled;
}

/** Discounts as many units as the bag pays for, and of these the cheapest. */
export function pairUnits<Unit extends DealUnit>(deal: Deal, units: readonly Unit[], products?: MenuProducts) {
  const { getCount, maxRecurrence } = deal.applicability ?? {};
  const maxSets = Math.ceil((maxRecurrence || Number.POSITIVE_INFINITY) / (getCount || 1));
  const cheapestFirst = sortByPrice(units);
  let unitOf: UnitOfPlace<Unit> = new Map();
  for (const places of placesByLimit(deal, cheapestFirst, products)) {
    while (unitOf.size < maxSets * places.length) {
      const nextSet = places.map((place) => ({ ...place }));
      const withNextSet = findUnits(nextSet, cheapestFirst, unitOf);
      if (withNextSet.size < unitOf.size + nextSet.length) break;
      unitOf = withNextSet;
    }
  }
  const stepOf = new Map([...unitOf].map(([{ step }, unit]) => [unit, step]));
  const unitsFor = (wanted: EDealStepType) => cheapestFirst.filter((unit) => stepOf.get(unit)?.type === wanted);
  return { gets: unitsFor(EDealStepType.GET), buys: unitsFor(EDealStepType.BUY) };
}

/** Leaves out what is too expensive to be discounted beside `boughtIds`, or too cheap to earn any discount. */
export function leaveOutByPrice(
  step: MissingStep,
  deal: Deal,
  boughtIds: readonly string[],
  products?: MenuProducts,
): MissingStep {
  if (!limitsPriceOfY(deal)) return step;
  if (step.type === EDealStepType.BUY) {
    if (!comparesPrice(step, deal, products)) return step;
    return { ...step, menuIds: dearEnough(step.menuIds ?? [], deal, products) };
  }
  const priceOf = (id: string) => comparedPriceOf(id, products) ?? Number.MAX_VALUE;
  const lowest = lowestBuyPrice(deal, products);
  const limit = Math.min(...boughtIds.map(priceOf).filter((price) => price >= lowest));
  return { ...step, menuIds: step.menuIds?.filter(({ menuId }) => priceOf(menuId) <= limit) };
}
