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
export type DealUnit = { productId: string; price?: number; isCondiment?: boolean };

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

const limitsPriceOfY = ({ applicability }: Deal) =>
  !!applicability?.getRestrictions?.getItemValueIsLessThanBuyItemValue;

/** Fills as many steps as possible. No unit serves two steps. `units` must begin with the cheapest. */
function findUnits<Unit extends DealUnit>(
  steps: readonly MissingStep[],
  units: readonly Unit[],
  serves: (unit: Unit, step: MissingStep) => boolean,
): FilledStep<Unit>[] {
  const dearestFirst = [...units].reverse();
  const unitOf = new Map<MissingStep, Unit>();
  const stepOf = new Map<Unit, MissingStep>();

  function fill(step: MissingStep, tried: Set<Unit>): boolean {
    // Discount the cheapest units, as the back end does.
    const unit = (step.type === EDealStepType.BUY ? dearestFirst : units).find((candidate) => {
      if (tried.has(candidate) || !serves(candidate, step)) return false;
      tried.add(candidate);
      const holder = stepOf.get(candidate);
      // A step gives up its unit only if it finds another one.
      return !holder || fill(holder, tried);
    });
    if (!unit) return false;
    unitOf.set(step, unit);
    stepOf.set(unit, step);
    return true;
  }

  for (const step of steps) fill(step, new Set());
  return steps.map((step) => ({ ...step, unit: unitOf.get(step) }));
}

const countFilled = (steps: readonly FilledStep<DealUnit>[]) => steps.filter(({ unit }) => unit).length;

/** The deal's alerts, steps and discount all follow this decision. */
export function fillSteps<Unit extends DealUnit>(deal: Deal, units: readonly Unit[]): FilledStep<Unit>[] {
  const steps = getAllSteps(deal);
  const byPrice = [...units].sort((a, b) => (a.price ?? Number.MAX_VALUE) - (b.price ?? Number.MAX_VALUE));
  const serves = ({ productId, isCondiment }: Unit, { menuIds }: MissingStep) =>
    menuIds ? menuIds.some(({ menuId }) => menuId === productId) : !isCondiment;
  if (!limitsPriceOfY(deal)) return findUnits(steps, byPrice, serves);

  let best: FilledStep<Unit>[] = steps;
  // Find a price that each bought item reaches, and no discounted item exceeds.
  for (const limit of new Set([0, ...byPrice.flatMap(({ price }) => price ?? [])])) {
    const filled = findUnits(steps, byPrice, (unit, step) => {
      const { price = Number.NaN } = unit;
      return (step.type === EDealStepType.BUY ? price >= limit : price <= limit) && serves(unit, step);
    });
    if (countFilled(filled) > countFilled(best)) best = filled;
    if (countFilled(best) === steps.length) break;
  }
  return best;
}

/** A combo without its own price costs as much as its items. */
export const comparedPriceOf = (id: string, products: MenuProducts = {}) =>
  products[id]?.defaultPrice || collectBasePriceAndCalories(products[id], products).price;

/** Leaves out what is too expensive to be discounted beside `boughtIds`, or too cheap to earn any discount. */
export function leaveOutByPrice(
  step: MissingStep,
  deal: Deal,
  boughtIds: readonly string[],
  products?: MenuProducts,
): MissingStep {
  if (!limitsPriceOfY(deal)) return step;
  const priceOf = (id: string) => comparedPriceOf(id, products) ?? Number.MAX_VALUE;
  const limit = Math.min(...boughtIds.map(priceOf));
  const discountedIds = productIdsOfSteps(deal.applicability?.getIds);
  const earnsDiscount = (id: string) =>
    discountedIds.length === 0 || discountedIds.some((discountedId) => priceOf(discountedId) <= priceOf(id));
  const fits = (id: string) => (step.type === EDealStepType.BUY ? earnsDiscount(id) : priceOf(id) <= limit);
  return { ...step, menuIds: step.menuIds?.filter(({ menuId }) => fits(menuId)) };
}
