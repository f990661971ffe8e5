import { roundPriceToString, roundToCents } from '@corvane/format';
import type { CoreConfig } from '../../CoreConfig';
import type { BagLine } from '../../domain/records/bagLine';
import type { BagDiscount, DiscountLine, DiscountRequest } from '../../domain/records/offer';
import {
  findMergeableLines,
  getPromoBagItemHelper,
  getSplitBagItemsHelper,
  updateLineItemIdsForDiscountItems,
} from '../../rules/bag/discountLines';
import { getFilteredItems } from '../../rules/bag/lineIds';
import { getLineSaving, unitPriceOf } from '../../rules/bag/lineSaving';
import { restoreLinePositions } from '../../rules/bag/restoreLinePositions';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import { sumOf } from '../../rules/values/lists';
import * as selectBag from '../../select/bag';
import { isBeingPaid } from '../../select/order';
import { remoteConfig } from '../../select/remoteConfig';
import * as selectUser from '../../select/user';
import { setBagItems } from '../../store/actions/bag';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure } from '../client/call';

export type DiscountArgs = {
  body: DiscountRequest;
  /** Without the lines marked for removal. Equal lines are merged. */
  mergedEqualBagItems: BagLine[];
  /** Includes the lines marked for removal. */
  allBagItems: BagLine[];
  /** What `body.order.items` cost before the discount. Only needed if the response lacks `subTotal`. */
  fullPrice?: number;
  /** Called with a message for the customer. */
  onError?: (message: string) => void;
  /** Called if the bag or the restaurant has changed during the call. Then request the discount again. */
  onStaleResponse?: () => void;
};

/** If one of these values changes during the call, the response is stale. */
const discountInputsOf = ({ bag, userData }: RootState) => [
  bag.items,
  bag.itemsIdsToRemove,
  bag.appliedDiscounts,
  userData.store?.storeId,
];

const unmarkedLines = ({ bag }: RootState) =>
  bag.items.filter(({ lineItemId }) => !bag.itemsIdsToRemove.includes(lineItemId));

/** Returns how much a promotion saves on a combo. For other lines, returns 0. */
function promotionOn(line: DiscountLine, requested: readonly DiscountLine[]): number {
  const combo = requested.find(({ lineItemId, childItems }) => lineItemId === line.lineItemId && childItems?.length);
  // For other products, the price in `requested` already includes the promotion.
  if (!combo) return 0;
  // The request (`combo`) contains a combo's regular price. The price in the response (`line`) can be promotional.
  const regularPrice = unitPriceOf(combo);
  return Math.max(0, regularPrice - (unitPriceOf(line) || regularPrice)) * line.quantity;
}

/** Calculates `subTotal` and `discountedPrice` from the discounted lines, if the response lacks the totals. */
function withTotals(discount: BagDiscount, { body, fullPrice }: DiscountArgs, isOnWholeOrder = false): BagDiscount {
  const promotions = sumOf(discount.items, (line) => promotionOn(line, body.order.items));
  const priceWithPromotions = fullPrice && roundToCents(fullPrice - promotions);
  // Use `body.order.subTotal` last, because it ignores promotional prices.
  const subTotal = discount.subTotal ?? priceWithPromotions ?? body.order.subTotal;
  if (discount.discountedPrice !== undefined) return { ...discount, subTotal };
  if (!discount.items?.length) return discount;

  const saving = sumOf(discount.items, getLineSaving);
  const discountedPrice = roundPriceToString(Number(subTotal) - saving);
  // If an offer on the whole order lowers no line's price, only the order's price (tally) contains the saving.
  return { ...discount, discountedPrice, subTotal, isSavingUnknown: isOnWholeOrder && saving === 0 };
}

/** Splits or merges the bag's lines to fit the discount. Returns `undefined` if they needn't change. */
function splitLinesForDiscount(
  { items = [] }: BagDiscount,
  args: DiscountArgs,
  state: RootState,
): BagLine[] | undefined {
  const { mergedEqualBagItems: merged, allBagItems } = args;
  // An earlier offer may have split equal lines, to discount only one unit. An offer on the whole order merges them.
  if (state.bag.appliedDiscounts[0]?.isCheckLevel && items.length > 0) return merged;

  const promoLineId = getPromoBagItemHelper(items, selectBag.isDealLocationApplicable(state));
  const promoLine = merged.find(({ lineItemId }) => lineItemId === promoLineId);
  if (!promoLine || promoLine.quantity <= 1) return undefined;
  const mergedIds = merged.map(({ lineItemId }) => lineItemId);
  const [, rest] = findMergeableLines(promoLine.lineItemId, unmarkedLines(state), mergedIds);
  // If one of three burgers is discounted, this burger gets its own line.
  return getSplitBagItemsHelper([...allBagItems, ...state.bag.unavailableItems], merged, promoLine, rest?.lineItemId);
}

export function createDiscountLoader({ brandId }: CoreConfig) {
  let latestCall: Call | undefined;

  return async (args: DiscountArgs, call: Call): Promise<BagDiscount> => {
    latestCall = call;
    const before = call.state();
    const isMigrated = remoteConfig.newOMSMigrationFlagEnabled(before);
    const url = isMigrated && !selectUser.isLoggedIn(before) ? '/guest/discount' : '/customer/account/discount';
    const outcome = await call.send<BagDiscount>({ url, method: 'POST', params: { brandId }, body: args.body });

    const state = call.state();
    // During a payment, keep the lines and the price that the customer has approved.
    if (isBeingPaid(state)) return state.bag.discount;
    const isLatest = latestCall === call;
    if (!isLatest || !isDeepEqual(discountInputsOf(before), discountInputsOf(state))) {
      // The response is stale. If no later call is running, `onStaleResponse` requests the discount again.
      if (isLatest) args.onStaleResponse?.();
      return call.state().bag.discount;
    }
    if (outcome.error) throw new CallFailure(outcome.error);

    const { itemsIdsToRemove, unavailableItems } = state.bag;
    const takenIds = [...itemsIdsToRemove, ...unavailableItems.map(({ lineItemId }) => lineItemId)];
    const priced = withTotals(outcome.data, args, state.bag.appliedDiscounts[0]?.isCheckLevel);
    const discount = isMigrated
      ? {
          ...priced,
          items: updateLineItemIdsForDiscountItems(priced.items ?? [], takenIds, unmarkedLines(state)),
        }
      : priced;

    const lines = splitLinesForDiscount(discount, args, state);
    if (lines) {
      const marked = getFilteredItems(args.allBagItems, itemsIdsToRemove);
      call.dispatch(setBagItems(restoreLinePositions(marked, lines, args.allBagItems), { forceSet: true }));
    }
    return discount;
  };
}
