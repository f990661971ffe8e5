import { type DealStep, EOfferType, type MenuIdRef, type Offer } from '@corvane/core/domain';
import { type Cents, sum, toCents } from '../money';

type Priced = { productId: string; price: Cents };

type DiscountableLine = { productId: string; quantity: number; basePrice: Cents; unitTotal: Cents; parts: Priced[] };

/**
 * One unit of a line. A line with the quantity 3 has three units, because an offer may discount only one of them.
 * `partIds` are the items of a combo that `offer` discounts.
 */
type Unit<Line> = { line: Line; offer?: Offer; saving: Cents; partIds: string[] };

/**
 * Something that an offer on items can discount: a unit of a line, or an item of a combo. The `price` contains no
 * modifiers, because these offers don't discount them.
 */
type Target<Line> = Priced & { unit: Unit<Line>; isPart: boolean };

/**
 * The units of one line that have the same offer and the same discount. Example: if one of three burgers is free, the
 * line has two portions, with the quantities 1 and 2.
 */
export type Portion<Line> = Unit<Line> & { quantity: number };

/**
 * The result of `applyOffers`: `portions` are the lines, split by their discounts, and `amounts` has the total discount
 * of each offer.
 */
export type Discounts<Line> = { portions: Portion<Line>[]; amounts: Map<Offer, Cents> };

type Rules = {
  roundsDown: boolean;
  /** True if an offer such as "Two for $3" contains the price of one unit ($1.50), and not the total ($3). */
  isPerUnit: boolean;
};

/**
 * Returns how much the offer subtracts from this price. `share` is the number of units among which the offer's amount
 * is divided: 2 for "Two for $3".
 */
function savingOn(price: Cents, { type, applicability }: Offer, roundsDown: boolean, share = 1): Cents {
  const amount = Math.round(toCents(applicability?.price) / share);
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

/**
 * Returns the units and the combo items that the offer can discount. All units come first, then the combo items, each
 * sorted by price. Automatic discounts don't apply to combo items.
 */
function targetsOf<Line extends DiscountableLine>(units: Unit<Line>[], { autoDiscount }: Offer): Target<Line>[] {
  return units
    .filter((unit) => !unit.offer)
    .flatMap((unit) => [
      { unit, productId: unit.line.productId, price: unit.line.basePrice, isPart: false },
      ...(autoDiscount ? [] : unit.line.parts.map((part) => ({ ...part, unit, isPart: true }))),
    ])
    .sort((one, other) => Number(one.isPart) - Number(other.isPart) || one.price - other.price);
}

/** True if the item is one of these products. Without a list, every item with a price matches. */
const fits = ({ productId, price }: Priced, ids?: MenuIdRef[]) =>
  ids ? ids.some(({ menuId }) => menuId === productId) : price > 0;

/**
 * Finds the items that a deal requires, one for each step. A step is a list of products, and any of them will do.
 * Returns `undefined` if a step has no matching item.
 */
function fill<Item extends Priced>(steps: DealStep[], from: Item[], taken: Item[]): Item[] | undefined {
  const found: Item[] = [];
  for (const { menuIds } of steps) {
    const item = from.find((candidate) => fits(candidate, menuIds) && ![...taken, ...found].includes(candidate));
    if (!item) return undefined;
    found.push(item);
  }
  return found;
}

/**
 * Repeats the steps of a deal, so that there is one for each required item. Example: "Buy 4 burgers" has one step and
 * the `count` 4, and gets four steps.
 */
const repeated = (steps: DealStep[], count = 1): DealStep[] =>
  steps.flatMap((step) => Array.from({ length: Math.ceil(count / steps.length) }, () => step));

/**
 * Selects the items that the offer discounts, the cheapest first. In a deal such as "Buy one, get one free", the most
 * expensive items count as bought.
 */
function chooseTargets<Item extends Priced>(open: Item[], { applicability = {} }: Offer): Item[] {
  const { eligibleIds = [], buyIds, getIds = [], buyCount = 1, getCount, maxRecurrence } = applicability;
  const limit = maxRecurrence || Number.POSITIVE_INFINITY;
  if (!buyIds) {
    const eligible = open.filter((item) => fits(item, eligibleIds)).slice(0, limit);
    return eligible.slice(0, eligible.length - (eligible.length % buyCount));
  }

  const buySteps = buyIds.length > 0 ? repeated(buyIds, buyCount) : [{}];
  const getSteps = repeated(getIds, getCount);
  const dearestFirst = [...open].reverse();
  const taken: Item[] = [];
  const chosen: Item[] = [];
  while (getSteps.length > 0 && chosen.length < limit) {
    // Reserve the cheapest items for the discount, and look for the bought items among the others. If there are too few
    // others, choose the bought items from all, and discount what is left.
    const cheapest = fill(getSteps, open, taken) ?? [];
    const payers = fill(buySteps, dearestFirst, [...taken, ...cheapest]) ?? fill(buySteps, dearestFirst, taken);
    const rewards = payers && fill(getSteps, open, [...taken, ...payers]);
    if (!rewards) break;
    chosen.push(...rewards);
    taken.push(...rewards, ...payers);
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

/**
 * Applies all offers. Offers on items come first, in the given order, and each unit gets at most one of them. Offers on
 * the whole order then apply to the rest of the price. An offer whose conditions aren't met has the amount 0.
 */
export function applyOffers<Line extends DiscountableLine>(
  lines: Line[],
  offers: Offer[],
  { roundsDown, isPerUnit }: Rules,
): Discounts<Line> {
  const units = lines.flatMap((line) =>
    Array.from({ length: line.quantity }, (): Unit<Line> => ({ line, saving: 0, partIds: [] })),
  );
  const subTotal = sum(units, ({ line }) => line.unitTotal);
  const amounts = new Map(offers.map((offer) => [offer, 0]));
  const qualifying = offers.filter((offer) => subTotal >= minimumOf(offer));

  for (const offer of qualifying.filter(({ isCheckLevel }) => !isCheckLevel)) {
    const share = isPerUnit || offer.applicability?.buyIds ? 1 : offer.applicability?.buyCount;
    const chosen = chooseTargets(targetsOf(units, offer), offer);
    const otherSpend = subTotal - sum(chosen, ({ price }) => price);
    if (offer.excludeEligSpend === 'Y' && otherSpend < Math.max(1, minimumOf(offer))) continue;
    for (const { unit, productId, price, isPart } of chosen) {
      const saving = savingOn(price, offer, roundsDown, share);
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
  for (const offer of qualifying.filter(({ isCheckLevel }) => isCheckLevel)) {
    amounts.set(offer, savingOn(subTotal - sum([...amounts.values()], Number), offer, roundsDown));
  }

  return { portions: portionsOf(units), amounts };
}
