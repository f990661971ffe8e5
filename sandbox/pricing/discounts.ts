import { EOfferType, type MenuIdRef, type Offer } from '@corvane/core/domain';
import { type Cents, sum, toCents } from '../money';

/** One piece of a line. An offer lowers the product's own price, never that of its modifiers. */
type Unit<Line> = { line: Line; price: Cents; offer?: Offer; saving: Cents };

type DiscountableLine = { productId: string; quantity: number; ownPrice: Cents; unitTotal: Cents };

/** The units of a line that one offer has made cheaper by the same amount each, or those that no offer has. */
export type Portion<Line> = { line: Line; quantity: number; offer?: Offer; saving: Cents };

export type Discounts<Line> = { portions: Portion<Line>[]; amounts: Map<Offer, Cents> };

/** `share` units divide the offer's price or amount between them. */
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

/** The units that get the offer: the cheapest that qualify. `open` are the units without an offer, cheapest first. */
function chooseUnits<Line extends DiscountableLine>(open: Unit<Line>[], { applicability = {} }: Offer): Unit<Line>[] {
  const { eligibleIds = [], buyIds, getIds = [], buyCount = 1, maxRecurrence } = applicability;
  const among = (ids: MenuIdRef[]) => open.filter(({ line }) => ids.some(({ menuId }) => menuId === line.productId));
  const limit = maxRecurrence || Number.POSITIVE_INFINITY;

  if (!buyIds) {
    const eligible = among(eligibleIds).slice(0, limit);
    return eligible.slice(0, eligible.length - (eligible.length % buyCount));
  }

  const rewards = among(getIds.flatMap(({ menuIds = [] }) => menuIds));
  const payers = among(buyIds.flatMap(({ menuIds = [] }) => menuIds)).reverse();
  const taken = new Set<Unit<Line>>();
  const chosen: Unit<Line>[] = [];
  for (const reward of rewards) {
    const paying = payers.filter((unit) => unit !== reward && !taken.has(unit)).slice(0, buyCount);
    if (taken.has(reward) || paying.length < buyCount || chosen.length === limit) continue;
    chosen.push(reward);
    for (const unit of [reward, ...paying]) taken.add(unit);
  }
  return chosen;
}

function portionsOf<Line>(units: Unit<Line>[]): Portion<Line>[] {
  const portions: Portion<Line>[] = [];
  for (const { line, offer, saving } of units) {
    const same = portions.find((other) => other.line === line && other.offer === offer && other.saving === saving);
    if (same) same.quantity++;
    else portions.push({ line, offer, saving, quantity: 1 });
  }
  return portions;
}

/**
 * Offers on items come first, in the given order, and a unit takes one offer at most. Offers on the whole order then
 * work on what is left to pay. An offer for which the bag does not qualify has the amount 0.
 */
export function applyOffers<Line extends DiscountableLine>(
  lines: Line[],
  offers: Offer[],
  roundsDown: boolean,
): Discounts<Line> {
  const units = lines.flatMap((line) =>
    Array.from({ length: line.quantity }, (): Unit<Line> => ({ line, price: line.ownPrice, saving: 0 })),
  );
  const subTotal = sum(units, ({ line }) => line.unitTotal);
  const amounts = new Map(offers.map((offer) => [offer, 0]));
  const qualifying = offers.filter((offer) => subTotal >= toCents(offer.checkRestrictions?.minimumCheckAmount?.amount));

  for (const offer of qualifying.filter(({ isCheckLevel }) => !isCheckLevel)) {
    const open = units.filter((unit) => !unit.offer).sort((a, b) => a.price - b.price);
    const share = offer.applicability?.buyIds ? 1 : offer.applicability?.buyCount;
    const chosen = chooseUnits(open, offer);
    for (const unit of chosen) {
      unit.saving = savingOn(unit.price, offer, roundsDown, share);
      if (unit.saving > 0) unit.offer = offer;
    }
    amounts.set(
      offer,
      sum(chosen, ({ saving }) => saving),
    );
  }

  for (const offer of qualifying.filter(({ isCheckLevel }) => isCheckLevel)) {
    amounts.set(offer, savingOn(subTotal - sum([...amounts.values()], Number), offer, roundsDown));
  }

  return { portions: portionsOf(units), amounts };
}
