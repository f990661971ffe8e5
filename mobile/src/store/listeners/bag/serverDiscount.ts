/*
 * Asks the back end for the bag's discount and, at brands with automatic discounts, writes the
 * resulting prices into the bag's lines. A `getBagDiscount` action makes the first listener build
 * a request from the state and send it under a fixed cache key, the same one that
 * `addRequestDiscountListener` watches. The second listener reacts to a successful response and
 * replaces the valid lines through `applyDiscountedPrices`. A call that takes too long is given
 * up, unless a newer call already holds the shared key.
 */
import {
  type BagLine,
  type DiscountLine,
  type DiscountRequest,
  EBagQueriesFixedCacheKey,
  getBagDiscount,
  type ListenerApi,
  type ListenerRegistrar,
  type RootState,
  sumOf,
  waitBriefly,
} from '@corvane/core';
import { deviceInfo } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { APPLY_ACTION_CODE, BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO } from '../../../config/features/requests';
import { setZeroPriceToDefaultModifiers } from '../../../utils/bag/changeModifiers';
import { mergeEqualBagItems } from '../../../utils/bag/mergeEqualBagItems';
import { prepareItemsInTheBag } from '../../../utils/bag/prepareItemsInTheBag';
import { updateBagItemsPrices } from '../../../utils/bag/refreshPrices';
import { convertToDiscountBagItems, convertToDiscountOffers } from '../../../utils/offers/discountLines';
import { select } from '../../select/select';
import { replaceValidLines, reservedLineIds } from './replaceValidLines';

/** The lines of these brands contain discounted prices, so a request must first restore the menu's prices. */
const hasAutoDiscounts = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);

const showDiscountError = (text: string) => showToast(text, EToastTypes.ERROR);

/**
 * Applied both to the request's lines and to the lines in `applyDiscountedPrices`, so that default
 * modifiers are treated alike in both directions. Other brands get the same array back, not a
 * copy.
 */
function withFreeDefaultModifiers(lines: BagLine[], state: RootState): BagLine[] {
  if (!isBrandIn(SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO)) return lines;
  return setZeroPriceToDefaultModifiers(lines, select.menu.products(state));
}

function requestLines(state: RootState): DiscountLine[] {
  const orderable = withFreeDefaultModifiers(select.bag.orderableItems(state), state);
  const undiscounted = hasAutoDiscounts ? updateBagItemsPrices(orderable, select.menu.products(state)) : orderable;
  const lines = convertToDiscountBagItems(mergeEqualBagItems(undiscounted));
  const marked = isBrandIn(APPLY_ACTION_CODE) ? select.product.checkAndAddActionCode(lines)(state) : lines;
  // Copies only the named fields, so anything else that a line carries stays out of the request. A
  // new optional field of `DiscountLine` is not sent until it is listed here.
  return marked.map(
    ({ lineItemId, productId, menuId, price, quantity, modifierGroups, childItems, description, note }) => ({
      lineItemId,
      productId,
      menuId,
      price,
      quantity,
      modifierGroups,
      childItems,
      description,
      note,
    }),
  );
}

/** `undefined` for brands without automatic discounts. */
function fullPriceOf(lines: DiscountLine[], state: RootState): number | undefined {
  if (!hasAutoDiscounts) return undefined;
  const unitPriceOf = select.bag.unitPriceOf(state);
  // Two units at 5 and one unit at 3 give 2 × 5 + 1 × 3 = 13.
  return sumOf(lines, (line) => unitPriceOf(line) * line.quantity);
}

/**
 * Only guests at brands with automatic discounts send a device id; otherwise the spread of `false`
 * adds no key. The pickup time falls back to the present moment if none is known, and must be a
 * valid date, because `toISOString` throws on an invalid one.
 */
const discountRequest = (state: RootState): DiscountRequest => ({
  offers: convertToDiscountOffers(select.bag.appliedDiscounts(state)),
  order: {
    ...(hasAutoDiscounts && !select.user.isLoggedIn(state) && { deviceInfo: { deviceId: deviceInfo.uniqueId() } }),
    subTotal: select.bag.orderableSubtotals(true)(state),
    items: requestLines(state),
    fulfillment: {
      locationId: select.user.storeId(state),
      pickupDateAndTime: new Date(select.bag.offerTimeContext(state).time ?? Date.now()).toISOString(),
    },
  },
});

/** Does nothing if the response contains dishes that have left the bag. */
export function applyDiscountedPrices({ dispatch, getState }: ListenerApi) {
  const state = getState();
  const lines = prepareItemsInTheBag(
    withFreeDefaultModifiers(select.bag.validBagItems(state), state),
    select.bag.discountBagItems(state),
    select.menu.products(state),
    select.user.yourRewardsOffers(state),
    reservedLineIds(state),
  );
  // This dispatches `setBagItems`, which is not among the line changes in
  // `addRequestDiscountListener`. With automatic discounts, the new prices therefore don't trigger
  // another request.
  if (lines) dispatch(replaceValidLines(lines, state));
}

/** For brands with automatic discounts, also updates the lines' prices from the response. */
export const addBagRewardsDiscountListener: ListenerRegistrar = (startListening, _config, { bag }, { endpoints }) => {
  const selectCall = endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

  startListening({
    actionCreator: getBagDiscount,
    async effect(_action, { dispatch, getState }) {
      // The body, the merged lines and the full price all come from this one snapshot, so they
      // describe the same bag.
      const state = getState();
      // Without a restaurant, there is nothing to request, because discounts differ between restaurants.
      if (!select.user.storeId(state)) return;
      const body = discountRequest(state);
      if (body.order.items.length === 0) {
        if (hasAutoDiscounts) dispatch(bag.actions.clearDiscountToRemove());
        return;
      }
      // Without a deal, only automatic discounts could lower the price.
      if (body.offers.length === 0 && !hasAutoDiscounts) return;

      // `onError` reads this variable when the error arrives, not when the request is created. A
      // failure after the wait therefore shows no toast.
      let isAwaited = true;
      const request = endpoints.getRewardsDiscount.initiate(
        {
          body,
          mergedEqualBagItems: mergeEqualBagItems(select.bag.validBagItems(state)),
          allBagItems: select.bag.items(state),
          fullPrice: fullPriceOf(body.order.items, state),
          onError: (text) => isAwaited && showDiscountError(text),
          // Runs this listener again, which builds a new body from the bag as it is by then.
          onStaleResponse: () => dispatch(getBagDiscount()),
        },
        { fixedCacheKey: EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT },
      );
      const call = dispatch(request);
      if (await waitBriefly(call)) return;
      // Set before the check below, so that a call which a newer one has replaced stays silent
      // too.
      isAwaited = false;
      // Give up this slow call, because the customer can order without the discount. But don't reset a newer call.
      if (selectCall(getState()).requestId !== call.requestId) return;
      // This drops the cached result but doesn't cancel the request, so a late answer can still
      // arrive.
      call.reset();
      dispatch(bag.actions.clearDiscountToRemove());
    },
  });
  startListening({
    predicate(action, _state, before) {
      // Compares with the state before the action, because the reducers have already run and the
      // present state may contain the payload itself. The comparison is by identity: a new object
      // with equal values still counts as fresh.
      if (!hasAutoDiscounts || !endpoints.getRewardsDiscount.matchFulfilled(action)) return false;
      // For a stale response, `createDiscountLoader` returns the bag's old discount object.
      const isStale = action.payload === before.bag.discount;
      return !isStale;
    },
    effect: (_action, api) => applyDiscountedPrices(api),
  });
};
