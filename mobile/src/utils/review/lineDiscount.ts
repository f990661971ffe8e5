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

/** A single entry counts only with its units, and for the line's own product. */
function namesLine(line: Line, offer: TallyDiscount): boolean {
  const entries = entriesOfLine(line, offer);
  if (isAutomatic(offer) || (offer.appliedItems ?? []).length > 1) return entries.length > 0;
  return entries.some(({ quantity, menuItemId = line.productId }) => !!quantity && menuItemId === line.productId);
}

/** The newer order system gives the amount for one unit, and the offer may cover only some of the line's units. */
function savingByLine(line: Line, offer: TallyDiscount, isNewOrderSystem: boolean): number {
  const entries = entriesOfLine(line, offer);
  const { amount = 0, quantity } = entries[0] ?? {};
  if (!isNewOrderSystem) return amount / line.quantity;
  return quantity ? savingOf(entries) / line.quantity : amount;
}

/** Only an automatic offer says what it takes off a line of several units. */
function savingByProduct(line: Line, offer: TallyDiscount): number {
  const { appliedItems = [], amount = 0 } = offer;
  if (isAutomatic(offer)) {
    const entry = appliedItems.find(({ menuItemId }) => menuItemId === line.productId);
    return (entry?.amount ?? 0) / line.quantity;
  }
  if (line.quantity !== 1) return 0;
  return appliedItems.length > 1 ? savingOf(entriesNaming(line, offer)) : amount;
}

/**
 * The offer that covers a line, and what it takes off each unit where the line shows that. It goes by the discount's
 * own record alone: a past order no longer knows more of its offers, and must show what checkout has shown.
 */
export function getLineDiscount(
  line: Line,
  offers: readonly TallyDiscount[],
  isNewOrderSystem: boolean,
  brand = BuildConfig.BRAND,
): { offer?: TallyDiscount; discount: number } {
  const goesByLine = isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE, brand);
  const covers = ({ lineItemId, menuItemId }: AppliedDiscountItem) =>
    goesByLine ? lineItemId === line.lineItemId : menuItemId === line.productId;

  const offer = offers.find(({ appliedItems }) => appliedItems?.some(covers));
  if (!offer || !namesLine(line, offer)) return { offer, discount: 0 };
  return {
    offer,
    discount: goesByLine ? savingByLine(line, offer, isNewOrderSystem) : savingByProduct(line, offer),
  };
}

/** What an offer that names this very line has saved on it. Undefined when the offer does not name the line. */
export function getSavingOnLine(line: Line, offer: TallyDiscount): number | undefined {
  const entries = entriesNaming(line, offer);
  return entries.length > 0 ? savingOf(entries) || (offer.amount ?? 0) : undefined;
}
