/*
 * Builds the slice for the bag: its lines, the unavailable lines, the marks for removal, the
 * offers with their discount, and the checkout inputs. Line ids connect these parts, so a reducer
 * that adds or drops lines must also keep the marks right. When an order is sent,
 * `orderAboutToBeSent` notes the highest line id and flags the promo code, and
 * `removeOrderedItems` later uses both to remove what was ordered. Reducers that go through many
 * lines read them with `withoutDraft` and store new arrays.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { NewBagLine } from '../../domain/records/bagLine';
import type { BagDiscount, Offer } from '../../domain/records/offer';
import type { OrderData, OrderRecord } from '../../domain/records/order';
import { getItemWithNextLineIds } from '../../rules/bag/lineIds';
import { type BagEditOptions, type BagLineEdit, modifyBagData, withDetailsOf } from '../../rules/bag/modifyBagData';
import { withoutOrderedItems } from '../../rules/bag/withoutOrderedItems';
import { guestSignedIn, logoutSuccess, restoreOrderChoices, setChoicesLostOnRestart } from '../actions/auth';
import {
  addOfferToBagAction,
  type BagToastOptions,
  clearOffersFromBagAction,
  guestPromoCodeConfirmed,
  guestPromoCodeRejected,
  removeAppliedPromoCode,
  setBagItems,
} from '../actions/bag';
import { orderAboutToBeSent } from '../actions/order';
import { withoutMarkedLines } from '../bagClearRemovedItemsReducer';
import { type BagState, bagInitialState, type CheckoutInputs } from '../state/bag';
import { withUniqueLineIds } from '../withUniqueLineIds';

type ToastMeta = { toastOptions?: BagToastOptions };
/** If `modifierGroups` contains removed modifiers (quantity 0), the line stores them, too. */
type LineAddition = Pick<NewBagLine, 'modifierGroups' | 'usualIngredients' | 'copyOf'> & {
  lineItemId: number;
  /**
   * If this is missing or 0, the quantity rises by one.
   */
  quantity?: number;
};

type ModifyBagMeta = BagEditOptions & ToastMeta;
type OrderedThings = Pick<OrderData, 'products'> & Pick<OrderRecord, 'discounts'>;
type CheckoutInput = { name: keyof CheckoutInputs; value: string | boolean };

// The state from before the reducer's changes. Immer's draft is slower, because it creates a proxy for each line.
const withoutDraft = (state: BagState) => original(state) ?? state;

/**
 * The discount goes too, because it was calculated for offers that are no longer there.
 */
function clearOffers(state: BagState) {
  state.appliedDiscounts = [];
  state.appliedPromoCode = undefined;
  state.discount = {};
}

/** A promo code's offer can be in both `appliedDiscounts` and `appliedPromoCode`. */
function dropOffer(state: BagState, offerId: string) {
  // Removes the offer from both places and drops the discount, which must be calculated again
  // without it.
  state.appliedDiscounts = state.appliedDiscounts.filter(({ id }) => id !== offerId);
  if (state.appliedPromoCode?.id === offerId) state.appliedPromoCode = undefined;
  state.discount = {};
}

export const createBagSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'bag',
    initialState: bagInitialState,
    reducers: {
      addNewItemToBag(state, { payload }: PayloadAction<NewBagLine>) {
        // These values are from before the action. A change that the reducer makes to `state`
        // doesn't show up in them.
        const { items, unavailableItems, itemsIdsToRemove, lastSentLineId } = withoutDraft(state);
        // The new id must also come after those of unavailable and sent lines. If the bag holds
        // 101 but 301 was the last line sent, the new line gets 401, so `removeOrderedItems` can
        // tell it from the ordered ones.
        const numberedLines = [...items, ...unavailableItems, { lineItemId: lastSentLineId }];
        const line = getItemWithNextLineIds(numberedLines, payload);
        // The other lines stay the same objects, so code that compares them by reference sees no
        // change in them.
        state.items = [...items, { ...line, categoryValidity: payload.categoryValidity ?? [] }];
        // The new line's id may still be marked for removal, because an earlier line had it. So unmark the id.
        if (itemsIdsToRemove.includes(line.lineItemId)) {
          state.itemsIdsToRemove = itemsIdsToRemove.filter((id) => id !== line.lineItemId);
        }
      },
      modifyBag: {
        // Puts the options into `meta`, so that the payload is the edit alone. Without options,
        // `meta` is an empty object.
        prepare: (payload: BagLineEdit, meta: ModifyBagMeta = {}) => ({ payload, meta }),
        // Returns a whole new state. Immer forbids returning one after changing the draft, so
        // don't also assign to `state` here.
        reducer: (state, { payload, meta }: PayloadAction<BagLineEdit, string, ModifyBagMeta>) =>
          modifyBagData(withoutDraft(state), payload, meta),
      },
      incrementBagItem(state, { payload }: PayloadAction<number | LineAddition>) {
        // A plain number is short for one more of that line, without new details.
        const addition: LineAddition = typeof payload === 'number' ? { lineItemId: payload } : payload;
        // `||` makes a quantity of 0 count as one: a line of 2 becomes 5 with a quantity of 3, but
        // 3 with a quantity of 0. An id that isn't in the bag changes no line.
        state.items = withoutDraft(state).items.map((line) =>
          line.lineItemId === addition.lineItemId
            ? { ...withDetailsOf(line, addition), quantity: line.quantity + (addition.quantity || 1) }
            : line,
        );
      },
      decrementBagItem(state, { payload }: PayloadAction<number>) {
        const line = state.items.find((item) => item.lineItemId === payload);
        // Stops at one, so a line never disappears this way. Removing it takes a separate action.
        if (line && line.quantity > 1) line.quantity -= 1;
      },

      markItemsToRemove(state, { payload }: PayloadAction<number[]>) {
        // The set drops repeated ids and keeps the order: [301, 401] and [501, 301] give [301,
        // 401, 501].
        state.itemsIdsToRemove = [...new Set([...state.itemsIdsToRemove, ...payload])];
      },
      undoItemToRemove(state, { payload }: PayloadAction<number>) {
        state.itemsIdsToRemove = state.itemsIdsToRemove.filter((id) => id !== payload);
      },
      // Without marks, returns the same state, so that nothing that depends on the bag has to
      // update.
      removeMarkedItems: (state) =>
        state.itemsIdsToRemove.length > 0 ? withoutMarkedLines(withoutDraft(state)) : state,
      // Removes one line whether it is marked or not. Its mark must go too, because a later line
      // can get the same id.
      removeMarkedItem(state, { payload }: PayloadAction<number>) {
        state.items = state.items.filter((line) => line.lineItemId !== payload);
        state.itemsIdsToRemove = state.itemsIdsToRemove.filter((id) => id !== payload);
      },
      /** Keeps dishes that were added after the order was sent. */
      removeOrderedItems(state, { payload: { products, discounts } }: PayloadAction<OrderedThings>) {
        // Read everything first, because the lines below overwrite these members.
        const { items, lastSentLineId, appliedDiscounts, appliedPromoCode } = withoutDraft(state);
        const remainingLines = withoutOrderedItems(items, products, lastSentLineId);
        // An empty bag doesn't count as ordered. Otherwise its offers would be dropped, though no
        // line was there to use them.
        const isWholeBagOrdered = items.length > 0 && remainingLines.length === 0;
        // An offer is used up if the whole bag was ordered, if it is the promo code that was sent,
        // or if the order's discounts contain its `userOfferId`. If one of two lines remains, an
        // offer that matches neither of the last two conditions stays.
        const isUsed = ({ id, userOfferId }: Pick<Offer, 'id' | 'userOfferId'>) =>
          isWholeBagOrdered ||
          (appliedPromoCode?.isSent && id === appliedPromoCode.id) ||
          discounts?.some(({ code }) => code === userOfferId);
        // Compares lines by reference and position. If [A, B] becomes [A], then B meets
        // `undefined` at index 1, which counts as a change. If nothing changed, the discount is
        // still right and stays.
        const hasChanged = items.some((line, index) => line !== remainingLines[index]) || appliedDiscounts.some(isUsed);
        state.items = remainingLines;
        // The order is finished, so new lines no longer have to be numbered after its lines.
        state.lastSentLineId = undefined;
        state.appliedDiscounts = appliedDiscounts.filter((offer) => !isUsed(offer));
        if (appliedPromoCode && isUsed(appliedPromoCode)) state.appliedPromoCode = undefined;
        if (hasChanged) state.discount = {};
      },
      // Also clears the marks, because ids start again in an empty bag and an old mark could hit a
      // new line. The checkout inputs and `lastSentLineId` stay.
      clearBag(state) {
        state.items = [];
        state.itemsIdsToRemove = [];
        state.unavailableItems = [];
        state.unavailableBagProducts = {};
        // Keep the promo code: the back end still counts it as applied, and may reject it if it is entered again.
        state.appliedDiscounts = state.appliedDiscounts.filter(({ id }) => id === state.appliedPromoCode?.id);
        state.discount = {};
      },

      setUnavailableItems(
        state,
        { payload }: PayloadAction<Partial<Pick<BagState, 'unavailableItems' | 'unavailableBagProducts'>>>,
      ) {
        // Replaces just the members that the payload has. An empty array counts as given and
        // clears the list.
        if (payload.unavailableItems) state.unavailableItems = payload.unavailableItems;
        if (payload.unavailableBagProducts) state.unavailableBagProducts = payload.unavailableBagProducts;
      },
      removeAllUnavailableItems: {
        // The first parameter holds the place of a payload, so that callers pass toast options
        // second, as with the other actions here.
        prepare: (_payload?: undefined, meta?: ToastMeta) => ({ payload: undefined, meta }),
        reducer(state) {
          state.unavailableItems = [];
          state.unavailableBagProducts = {};
        },
      },
      removeUnavailableItemsById: {
        prepare: (payload: number[], meta?: ToastMeta) => ({ payload, meta }),
        reducer(state, { payload }: PayloadAction<number[]>) {
          state.unavailableItems = state.unavailableItems.filter((line) => !payload.includes(line.lineItemId));
          state.unavailableBagProducts = {};
        },
      },

      setCalculatedBagDiscount(state, { payload }: PayloadAction<BagDiscount>) {
        state.discount = payload;
      },
      clearDiscountToRemove(state) {
        state.discount = {};
      },
      removeOfferFromBagAction(state, { payload }: PayloadAction<string>) {
        dropOffer(state, payload);
      },
      clearOffersAction: clearOffers,
      addPromoCodeToBag(state, { payload }: PayloadAction<Offer>) {
        state.appliedPromoCode = payload;
      },

      checkoutInputChange(state, { payload }: PayloadAction<CheckoutInput>) {
        // The name in the payload becomes the key, so one action serves all the inputs.
        Object.assign(state.checkout, { [payload.name]: payload.value });
      },
      updateCustomerInfo(state, { payload }: PayloadAction<Partial<CheckoutInputs>>) {
        Object.assign(state.checkout, payload);
      },
      checkoutClearInputs(state) {
        state.checkout = bagInitialState.checkout;
      },

      setShouldSort(state, { payload }: PayloadAction<boolean>) {
        state.shouldSort = payload;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(orderAboutToBeSent, (state, { payload: { orderData } }) => {
          // A product without an id counts as 0. Products with the ids 101 and 301 give 301, and
          // `addNewItemToBag` then continues after that.
          state.lastSentLineId = Math.max(...orderData.products.map(({ lineItemId = 0 }) => lineItemId));
          if (state.appliedPromoCode) state.appliedPromoCode.isSent = true;
        })
        .addCase(setChoicesLostOnRestart, (state, { payload }) => {
          state.isLeftOver = payload;
        })
        .addCase(setBagItems, (state, { payload, meta }) => {
          // With `forceSet`, the caller is responsible for unique ids. Otherwise, lines with a
          // missing or repeated id, or with that of an unavailable line, get a new one.
          state.items = meta?.forceSet ? payload : withUniqueLineIds(payload, withoutDraft(state).unavailableItems);
        })
        .addCase(addOfferToBagAction, ({ appliedDiscounts }, { payload }) => {
          // An offer whose id is already there is ignored, so the first one stays as it is.
          if (!appliedDiscounts.some((offer) => offer.id === payload.id)) appliedDiscounts.push(payload);
        })
        .addCase(clearOffersFromBagAction, (state) => {
          // Empties this list alone. The promo code stays, unlike in `clearOffers`.
          state.appliedDiscounts = [];
        })
        .addCase(removeAppliedPromoCode, (state) => {
          state.appliedPromoCode = undefined;
        })
        .addCase(guestSignedIn, ({ appliedPromoCode }) => {
          // Marks a code that was entered before the sign-in, so that `guestPromoCodeRejected` can
          // tell it from a newer one.
          if (appliedPromoCode) appliedPromoCode.isOfGuest = true;
        })
        .addCase(guestPromoCodeConfirmed, ({ appliedPromoCode }) => {
          delete appliedPromoCode?.isOfGuest;
        })
        .addCase(guestPromoCodeRejected, (state) => {
          // Keep a code that the customer has entered after the sign-in.
          if (state.appliedPromoCode?.isOfGuest) dropOffer(state, state.appliedPromoCode.id);
        })
        .addCase(logoutSuccess, (state) => {
          // The lines stay in the bag, but offers and inputs belong to the customer who has signed
          // out.
          clearOffers(state);
          state.checkout = bagInitialState.checkout;
        })
        .addCase(restoreOrderChoices, (state, { payload }) => {
          const { checkout, ...offers } = payload.bag;
          state.checkout = checkout;
          // The saved offers return together or not at all. One offer or code chosen since then is
          // enough to keep the current ones, while the checkout inputs are replaced in any case.
          const hasNewOffer = state.appliedDiscounts.length > 0 || !!state.appliedPromoCode;
          if (!hasNewOffer) Object.assign(state, offers);
        })
        .addMatcher(endpoints.getRewardsDiscount.matchFulfilled, (state, { payload }) => {
          state.discount = payload;
        })
        .addMatcher(endpoints.getRewardsDiscount.matchRejected, (state) => {
          // A failed calculation clears the discount, so that an old amount isn't shown for a
          // changed bag.
          state.discount = {};
        })
        .addMatcher(endpoints.applyPromoCode.matchFulfilled, (state, { payload, meta }) => {
          // Takes the first offer alone. If there is none, `appliedPromoCode` becomes undefined,
          // which also removes an earlier code.
          const [offer] = payload.offers ?? [];
          const { promocode, deviceInfo } = meta.arg.originalArgs;
          // Use the code that the customer has entered, because the response may not contain it.
          const promoCode = promocode?.toUpperCase();
          state.appliedPromoCode = offer && { ...offer, promoCode, deviceId: deviceInfo?.deviceId };
        }),
  });
