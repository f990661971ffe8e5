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

const entriesNaming = (line: Line, { appliedItems = [] }: TallyDiscount) =>
  appliedItems.filter(({ menuItemId, lineItemId }) => menuItemId === line.productId && lineItemId === line.lineItemId);

const savingOf = (entries: AppliedDiscountItem[]) =>
  sumOf(entries, ({ amount = 0, quantity = 0 }) => amount * quantity);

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
  const matchesByLine = isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE, brand);
  const isOfLine = ({ lineItemId }: AppliedDiscountItem) => lineItemId === line.lineItemId;
  const matches = (entry: AppliedDiscountItem) =>
    matchesByLine ? isOfLine(entry) : entry.menuItemId === line.productId;

  const offer = offers.find(({ appliedItems }) => appliedItems?.some(matches));
  const entries = offer?.appliedItems ?? [];
  const entry = entries.find(matches);
  if (!offer || !entry) return { discount: 0 };

  const isAutomatic = offer.offerType === ETallyDiscountProvidedType.AUTO_DISCOUNT;
  const namesLine =
    isAutomatic || entries.length > 1
      ? entries.some(isOfLine)
      : isOfLine(entry) && !!entry.quantity && (entry.menuItemId ?? line.productId) === line.productId;
  const showsSaving = namesLine && (line.quantity === 1 || matchesByLine || isAutomatic);
  if (!showsSaving) return { offer, discount: 0 };

  // The newer order system gives the amount for one unit, and the offer may cover only some of the line's units.
  const perUnitEntries = matchesByLine ? entries.filter(isOfLine) : entriesNaming(line, offer);
  const listsUnits = matchesByLine ? isNewOrderSystem : !isAutomatic && entries.length > 1;
  const lumpSum = (matchesByLine || isAutomatic ? entry.amount : offer.amount) ?? 0;
  if (matchesByLine && isNewOrderSystem && !entry.quantity) return { offer, discount: lumpSum };
  return { offer, discount: (listsUnits ? savingOf(perUnitEntries) : lumpSum) / line.quantity };
}

/** What an offer that names this very line has saved on it. Undefined when the offer does not name the line. */
export function getSavingOnLine(line: Line, offer: TallyDiscount): number | undefined {
  const entries = entriesNaming(line, offer);
  return entries.length > 0 ? savingOf(entries) || (offer.amount ?? 0) : undefined;
}
