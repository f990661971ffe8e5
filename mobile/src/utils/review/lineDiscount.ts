import {
  type AppliedDiscountItem,
  ETallyDiscountProvidedType,
  type PricedLine,
  sumOf,
  type TallyDiscount,
} from '@corvane/core';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_RECURRENCE } from '../../config/features/offers';

type Line = Pick<PricedLine, 'lineItemId' | 'productId' | 'quantity'>;

const entriesOfLine = (line: Line, { appliedItems = [] }: TallyDiscount) =>
  appliedItems.filter(({ lineItemId }) => lineItemId === line.lineItemId);

const entriesNaming = (line: Line, offer: TallyDiscount) =>
  entriesOfLine(line, offer).filter(({ menuItemId }) => menuItemId === line.productId);

const savingOf = (entries: AppliedDiscountItem[]) =>
  sumOf(entries, ({ amount = 0, quantity = 0 }) => amount * quantity);

const isAutomatic = ({ offerType }: TallyDiscount) => offerType === ETallyDiscountProvidedType.AUTO_DISCOUNT;

function isDiscountOnLine(line: Line, offer: TallyDiscount): boolean {
  const entries = entriesOfLine(line, offer);
  if (isAutomatic(offer) || (offer.appliedItems ?? []).length > 1) return entries.length > 0;
  return entries.some(({ quantity, menuItemId = line.productId }) => !!quantity && menuItemId === line.productId);
}

/** The average for one unit. If one of two burgers is $2 cheaper, this is $1. */
function savingByLine(line: Line, offer: TallyDiscount, isNewOrderSystem: boolean): number {
  const entries = entriesOfLine(line, offer);
  const { amount = 0, quantity } = entries[0] ?? {};
  // In the older order system, `amount` is for the whole line, not for one unit.
  if (!isNewOrderSystem) return amount / line.quantity;
  return quantity ? savingOf(entries) / line.quantity : amount;
}

/** The average for one unit, or 0 if it isn't known. Nobix uses `savingByLine` instead. */
function savingByProduct(line: Line, offer: TallyDiscount): number {
  const { appliedItems = [], amount = 0 } = offer;
  if (isAutomatic(offer)) {
    const entry = appliedItems.find(({ menuItemId }) => menuItemId === line.productId);
    return (entry?.amount ?? 0) / line.quantity;
  }
  // With several units, all of them could look discounted, even if the offer discounts only one.
  if (line.quantity !== 1) return 0;
  return appliedItems.length > 1 ? savingOf(entriesNaming(line, offer)) : amount;
}

/** `discount` is the average for one unit. With 0, the offer may belong to another line. */
export function getLineDiscount(
  line: Line,
  /** The order's own offers, because the customer's current deals may lack a past order's deal. */
  offers: readonly TallyDiscount[],
  isNewOrderSystem: boolean,
  brand = BuildConfig.BRAND,
): { offer?: TallyDiscount; discount: number } {
  const goesByLine = isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE, brand);
  const covers = ({ lineItemId, menuItemId }: AppliedDiscountItem) =>
    goesByLine ? lineItemId === line.lineItemId : menuItemId === line.productId;

  const candidates = offers.filter(({ appliedItems }) => appliedItems?.some(covers));
  const offer = candidates.find((candidate) => isDiscountOnLine(line, candidate));
  // This offer may belong to another line. `LineSaving` checks that before it shows a saving.
  if (!offer) return { offer: candidates[0], discount: 0 };
  return {
    offer,
    discount: goesByLine ? savingByLine(line, offer, isNewOrderSystem) : savingByProduct(line, offer),
  };
}

/** For all units of the line together. `undefined` if the offer's `appliedItems` don't contain the line. */
export function getSavingOnLine(line: Line, offer: TallyDiscount): number | undefined {
  const entries = entriesNaming(line, offer);
  return entries.length > 0 ? savingOf(entries) || (offer.amount ?? 0) : undefined;
}
