import { roundPriceToString, roundToCents } from '@corvane/format';
import type { CoreConfig } from '../../CoreConfig';
import type { BagLine } from '../../domain/records/bagLine';
import type { BagDiscount, DiscountLine, DiscountRequest } from '../../domain/records/offer';
import {
  findMergedLines,
  getPromoBagItemHelper,
  getSplitBagItemsHelper,
  updateLineItemIdsForDiscountItems,
} from '../../rules/bag/discountLines';
import { getFilteredItems } from '../../rules/bag/lineIds';
import { restoreLineOrder } from '../../rules/bag/restoreLineOrder';
import { savingOnLine, unitPriceOf } from '../../rules/bag/savingOnLine';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import { sumOf } from '../../rules/values/lists';
import * as selectBag from '../../select/bag';
import { remoteConfig } from '../../select/remoteConfig';
import * as selectUser from '../../select/user';
import { setBagItems } from '../../store/actions/bag';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure } from '../client/call';

export type DiscountArgs = {
  body: DiscountRequest;
  /** The lines without those marked for removal, and with equal ones joined. The request is about those that can be had. */
  mergedEqualBagItems: BagLine[];
  /** Every line as the bag holds it, also those marked for removal. */
  allBagItems: BagLine[];
  /** What the requested lines cost without their discounts, if that isn't the request's `subTotal`. */
  fullPrice?: number;
  /** Takes a text for the customer. */
  onError?: (message: string) => void;
  /** Called when the answer is dropped because the bag has changed, and asks anew. A later call does that by itself. */
  onStaleResponse?: () => void;
};

const questionOf = ({ bag, userData }: RootState) => [
  bag.items,
  bag.itemsIdsToRemove,
  bag.appliedDiscounts,
  userData.store?.storeId,
];

const unmarkedLines = ({ bag }: RootState) =>
  bag.items.filter(({ lineItemId }) => !bag.itemsIdsToRemove.includes(lineItemId));

/** A combo is asked about at its regular price, and the answer's own price can be a promotional one. */
function promotionOn(line: DiscountLine, requested: readonly DiscountLine[]): number {
  const combo = requested.find(({ lineItemId, childItems }) => lineItemId === line.lineItemId && childItems?.length);
  if (!combo) return 0;
  const regularPrice = unitPriceOf(combo);
  return Math.max(0, regularPrice - (unitPriceOf(line) || regularPrice)) * line.quantity;
}

/** Some back ends send the lines alone, which don't tell what an offer takes off the whole order. */
function withTotals(discount: BagDiscount, { body, fullPrice }: DiscountArgs, isOnWholeOrder = false): BagDiscount {
  const promotions = sumOf(discount.items, (line) => promotionOn(line, body.order.items));
  const todaysPrice = fullPrice && roundToCents(fullPrice - promotions);
  const subTotal = discount.subTotal ?? todaysPrice ?? body.order.subTotal;
  if (discount.discountedPrice !== undefined) return { ...discount, subTotal };
  if (!discount.items?.length) return discount;

  const saving = sumOf(discount.items, savingOnLine);
  const discountedPrice = roundPriceToString(Number(subTotal) - saving);
  return { ...discount, discountedPrice, subTotal, isSavingUnknown: isOnWholeOrder && saving === 0 };
}

/**
 * The lines as the discount needs them, or nothing when they can stay. A deal on one unit gets a line of its own. An offer
 * on the whole order needs none, so equal lines that an earlier deal kept apart become one again.
 */
function linesToHoldDiscount({ items = [] }: BagDiscount, args: DiscountArgs, state: RootState): BagLine[] | undefined {
  const { mergedEqualBagItems: merged, allBagItems } = args;
  if (state.bag.appliedDiscounts[0]?.isCheckLevel && items.length > 0) return merged;

  const promoLineId = getPromoBagItemHelper(items, selectBag.isDealLocationApplicable(state));
  const promoLine = merged.find(({ lineItemId }) => lineItemId === promoLineId);
  if (!promoLine || promoLine.quantity <= 1) return undefined;
  const mergedIds = merged.map(({ lineItemId }) => lineItemId);
  const [, rest] = findMergedLines(promoLine.lineItemId, unmarkedLines(state), mergedIds);
  return getSplitBagItemsHelper([...allBagItems, ...state.bag.unavailableItems], merged, promoLine, rest?.lineItemId);
}

/**
 * Asks for the bag's discount, and gives a deal on one of several units a line of its own. An answer about a bag that has
 * changed since is dropped: the stored discount stays.
 */
export function createDiscountLoader({ brandId }: CoreConfig) {
  let latestCall: Call | undefined;

  return async (args: DiscountArgs, call: Call): Promise<BagDiscount> => {
    latestCall = call;
    const before = call.state();
    const isMigrated = remoteConfig.newOMSMigrationFlagEnabled(before);
    const url = isMigrated && !selectUser.isLoggedIn(before) ? '/guest/discount' : '/customer/account/discount';
    const answer = await call.send<BagDiscount>({ url, method: 'POST', params: { brandId }, body: args.body });

    const state = call.state();
    const isLatest = latestCall === call;
    if (!isLatest || !isDeepEqual(questionOf(before), questionOf(state))) {
      if (isLatest) args.onStaleResponse?.();
      return call.state().bag.discount;
    }
    if (answer.error) throw new CallFailure(answer.error);

    const { itemsIdsToRemove, unavailableItems } = state.bag;
    const takenIds = [...itemsIdsToRemove, ...unavailableItems.map(({ lineItemId }) => lineItemId)];
    const priced = withTotals(answer.data, args, state.bag.appliedDiscounts[0]?.isCheckLevel);
    const discount = isMigrated
      ? {
          ...priced,
          items: updateLineItemIdsForDiscountItems(priced.items ?? [], takenIds, unmarkedLines(state)),
        }
      : priced;

    const lines = linesToHoldDiscount(discount, args, state);
    if (lines) {
      const marked = getFilteredItems(args.allBagItems, itemsIdsToRemove);
      call.dispatch(setBagItems(restoreLineOrder(marked, lines, args.allBagItems), { forceSet: true }));
    }
    return discount;
  };
}
