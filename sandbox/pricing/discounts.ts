import { type DealStep, EOfferType, type MenuIdRef, type Offer } from '@corvane/core/domain';
import { type Cents, sum, toCents } from '../money';

type Priced = { productId: string; price: Cents };

type DiscountableLine = {
  productId: string;
  quantity: number;
  basePrice: Cents;
  unitTotal: Cents;
  markdown: Cents;
  parts: Priced[];
};

/** If the line is a combo, `partIds` contains the ids of the discounted parts. */
type Unit<Line> = { line: Line; offer?: Offer; saving: Cents; partIds: string[] };

/** One item that an offer can discount: a unit of a bag line, or a part of a combo. `price` excludes modifiers. */
type Target<Line> = Priced & { unit: Unit<Line>; isPart: boolean };

/** The units of a line with the same discount. If one of three burgers is free, the line has two portions. */
export type Portion<Line> = Unit<Line> & { quantity: number };

export type Discounts<Line> = {
  /** Covers the whole bag, also the units without a discount. */
  portions: Portion<Line>[];
  /** How much each offer saves on the food. 0 if the offer doesn't apply. */
  amounts: Map<Offer, Cents>;
};

type Rules = {
  roundsDown: boolean;
  /** True if an offer such as "Two for $3" contains the price of one unit ($1.50), and not the total ($3). */
  isPerUnit: boolean;
  /** True if an offer for both a meal and its sandwich discounts only the meal. */
  countsComboOnce: boolean;
  /** True if dishes on sale count with their regular price towards the minimum amount. */
  countsRegularPrices: boolean;
  /** Ignores promotions. `undefined` if the restaurant doesn't sell the product. */
  menuPriceOf: (productId: string) => Cents | undefined;
};

/** How many items `chooseTargets` tries, so that a large order can't block the server. */
const MAX_TRIES = 50_000;

function savingOn(price: Cents, { type, applicability }: Offer, roundsDown: boolean, unitsPerAmount = 1): Cents {
  const amount = Math.round(toCents(applicability?.price) / unitsPerAmount);
  switch (type) {
    case EOfferType.SET_PRICE:
    case EOfferType.BUY_X_GET_Y_SET_PRICE:
      return Math.max(0, price - amount);
    case EOfferType.PERCENT:
    case EOfferType.BUY_X_GET_Y_PERCENT: {
      const reduced = (price * (100 - Number(applicability?.percent ?? 0))) / 100;
      return price - (roundsDown ? Math.floor(reduced) : Math.round(reduced));
    }
    default:
      return Math.min(price, amount);
  }
}

/** The cheapest items come first, and parts of combos last. Automatic discounts don't apply to these parts. */
function targetsOf<Line extends DiscountableLine>(
  units: Unit<Line>[],
  { autoDiscount, applicability }: Offer,
  { countsComboOnce }: Rules,
): Target<Line>[] {
  const partsOf = ({ productId, parts }: Line) => {
    const coversCombo = applicability?.eligibleIds?.some(({ menuId }) => menuId === productId);
    return autoDiscount || (countsComboOnce && coversCombo) ? [] : parts;
  };
  return units
    .filter((unit) => !unit.offer)
    .flatMap((unit) => [
      { unit, productId: unit.line.productId, price: unit.line.basePrice, isPart: false },
      ...partsOf(unit.line).map((part) => ({ ...part, unit, isPart: true })),
    ])
    .sort((one, other) => Number(one.isPart) - Number(other.isPart) || one.price - other.price);
}

/** True if the item is one of these products. Without `ids`, every item with a price matches. */
const fits = ({ productId, price }: Priced, ids?: MenuIdRef[]) =>
  ids ? ids.some(({ menuId }) => menuId === productId) : price > 0;

/** Returns a step for each of `count` items. If the items can't be divided equally, each can be from any step. */
function stepsForItems(steps: DealStep[], count: number): DealStep[] {
  const given = steps.length > 0 ? steps : [{}];
  const lists = count % given.length === 0 ? given : [{ menuIds: given.flatMap(({ menuIds = [] }) => menuIds) }];
  return Array.from({ length: count }, (_, at) => lists[at % lists.length] ?? {});
}

/** `open` begins with the cheapest item. Discounts cheap items, and uses expensive ones as the required purchase. */
function chooseTargets<Item extends Priced>(
  open: Item[],
  { applicability = {} }: Offer,
  { menuPriceOf }: Rules,
  /** Before the discount, the items that don't count as the other purchase can't cost more than this together. */
  maxTotal: Cents,
): Item[] {
  const {
    eligibleIds = [],
    buyIds,
    getIds = [],
    buyCount = 1,
    getCount,
    maxRecurrence,
    getRestrictions,
  } = applicability;
  const limit = maxRecurrence || Number.POSITIVE_INFINITY;
  const totalOf = (items: Item[]) => sum(items, ({ price }) => price);
  if (!buyIds) {
    const eligible = open.filter((item) => fits(item, eligibleIds)).slice(0, limit);
    const all = eligible.slice(0, eligible.length - (eligible.length % buyCount));
    // If the offer needs `buyCount` items, further ones can be the other purchase.
    const excluded = all.slice(0, applicability.buyCount || maxRecurrence || 1);
    return totalOf(excluded) > maxTotal ? [] : all;
  }

  const getSteps = stepsForItems(getIds, getCount || 1);
  const buySteps = stepsForItems(buyIds, buyCount || 1);
  const steps = [...getSteps, ...buySteps];
  const menuPrices = ({ menuIds = [] }: DealStep) => menuIds.flatMap(({ menuId }) => menuPriceOf(menuId) ?? []);
  const lowestPrice = Math.max(...getSteps.map((step) => Math.min(...menuPrices(step))).filter(Number.isFinite), 0);
  // With "Buy a burger and a drink, get a burger of equal or lesser value", the drink can cost less.
  const canEarn = (step: DealStep) => !step.menuIds || menuPrices(step).some((price) => price >= lowestPrice);
  const isCompared = (step: DealStep) =>
    getRestrictions?.getItemValueIsLessThanBuyItemValue && (canEarn(step) || !buySteps.some(canEarn));
  let tries = 0;

  /** Adds a different item to `found` for each step of the other sets. Returns `undefined` if the bag lacks an item. */
  function complete(found: Item[], left: Item[], sets: number): Item[] | undefined {
    const at = found.length % steps.length;
    const step = steps[at];
    if (!step || found.length === sets * steps.length) return found;
    const isReward = at < getSteps.length;
    const rewards = found.slice(found.length - at).slice(0, getSteps.length);
    // A bought item on promotion counts with its regular price.
    const isDearEnough = ({ productId, price }: Item) =>
      !isCompared(step) || rewards.every((reward) => reward.price <= Math.max(price, menuPriceOf(productId) ?? 0));
    const tried = new Set<string>();
    for (const item of isReward ? left : [...left].reverse()) {
      if (tried.has(item.productId) || !fits(item, step.menuIds)) continue;
      if (!isReward && !isDearEnough(item)) continue;
      if (++tries > MAX_TRIES) return undefined;
      // Try the other products, too, because a later step may need this one.
      tried.add(item.productId);
      const others = left.filter((other) => other !== item);
      const all = complete([...found, item], others, sets);
      if (all) return all;
    }
    return undefined;
  }

  let chosen: Item[] = [];
  // Find the items of all sets together, because an item of the first set may be the only one that fits into another.
  for (let sets = 1; chosen.length < limit && sets * steps.length <= open.length; sets++) {
    const rewards = complete([], open, sets)?.filter((_, at) => at % steps.length < getSteps.length);
    // Two drinks of combos can cost less than one combo.
    if (!rewards || totalOf(rewards) < totalOf(chosen) || totalOf(rewards) > maxTotal) break;
    chosen = rewards;
  }
  return chosen;
}

const minimumOf = (offer: Offer): Cents => toCents(offer.checkRestrictions?.minimumCheckAmount?.amount);

function portionsOf<Line>(units: Unit<Line>[]): Portion<Line>[] {
  const portions: Portion<Line>[] = [];
  for (const { line, offer, saving, partIds } of units) {
    const same = portions.find((other) => other.line === line && other.offer === offer && other.saving === saving);
    if (same) same.quantity++;
    else portions.push({ line, offer, saving, partIds, quantity: 1 });
  }
  return portions;
}

export function applyOffers<Line extends DiscountableLine>(
  lines: Line[],
  offers: Offer[],
  rules: Rules,
): Discounts<Line> {
  const { roundsDown, isPerUnit, countsRegularPrices } = rules;
  // Split each line into units, because an offer may discount only one of three burgers.
  const units = lines.flatMap((line) =>
    Array.from({ length: line.quantity }, (): Unit<Line> => ({ line, saving: 0, partIds: [] })),
  );
  const subTotal = sum(units, ({ line }) => line.unitTotal);
  const amounts = new Map(offers.map((offer) => [offer, 0]));
  const spend = subTotal + (countsRegularPrices ? sum(units, ({ line }) => line.markdown) : 0);
  const qualifying = offers.filter((offer) => spend >= minimumOf(offer));
  const itemOffers = qualifying.filter(({ isCheckLevel }) => !isCheckLevel);
  const wholeOrderOffers = qualifying.filter(({ isCheckLevel }) => isCheckLevel);

  for (const offer of itemOffers) {
    const unitsPerAmount = isPerUnit || offer.applicability?.buyIds ? 1 : offer.applicability?.buyCount;
    const needsPurchase = offer.excludeEligSpend === 'Y';
    const maxTotal = needsPurchase ? spend - Math.max(1, minimumOf(offer)) : Number.POSITIVE_INFINITY;
    const chosen = chooseTargets(targetsOf(units, offer, rules), offer, rules, maxTotal);
    for (const { unit, productId, price, isPart } of chosen) {
      const saving = savingOn(price, offer, roundsDown, unitsPerAmount);
      if (saving === 0) continue;
      unit.offer = offer;
      unit.saving += saving;
      if (isPart) unit.partIds.push(productId);
    }
    amounts.set(
      offer,
      sum(units, (unit) => (unit.offer === offer ? unit.saving : 0)),
    );
  }
  for (const offer of wholeOrderOffers) {
    amounts.set(offer, savingOn(subTotal - sum([...amounts.values()], Number), offer, roundsDown));
  }

  return { portions: portionsOf(units), amounts };
}
