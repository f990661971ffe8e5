import { ETallyDiscountProvidedType, ETallyDiscountType } from '../../domain/enums/pricing';
import type { BagDiscount } from '../../domain/records/offer';
import type { TallyRequestDiscounts } from '../../domain/records/tally';
import { getPromoBagItemHelper } from '../../rules/bag/discountLines';
import { doesOfferApplyAtStore } from '../../rules/offers/offersAtStore';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS, type Selector } from '../derive';
import { storeId } from '../user/chosenStore';

/**
 * The offers that are applied to the bag, including those of promo codes. Exception: codes entered at `ZAQ` are only in
 * `appliedPromoCode`.
 */
export const appliedDiscounts = (state: RootState) => state.bag.appliedDiscounts ?? NO_ITEMS;
/** The applied promo code, as an object with the details of its offer. `undefined` if no code is applied. */
export const appliedPromoCode = (state: RootState) => state.bag.appliedPromoCode;
/** The promo code to apply after the next sign-in. An empty object if there is none. */
export const deferredPromoCode = (state: RootState) => state.waitingPromoCode;
/**
 * What the bag and its lines cost after the discount, not the amount that the customer saves. Can be an empty object.
 */
export const discount = (state: RootState): BagDiscount => state.bag.discount ?? NO_FIELDS;
/**
 * The bag's lines as the discount calculation has returned them, with the offers for each line. Lines without an offer
 * can be missing.
 */
export const discountBagItems = (state: RootState) => discount(state).items ?? NO_ITEMS;

/** Selects whether the offer with this id is applied to the bag. */
export const isDiscountApplied = memoizeByArguments(
  (offerId?: string) => (state) => appliedDiscounts(state).some(({ id }) => id === offerId),
);

/**
 * The applied offers, in the format of a price (tally) request. `Nobix` also sends automatic discounts, so it uses
 * `extendedAppliedDiscountsForTally` in `mobile`.
 */
export const appliedDiscountsForTally = derive(
  [appliedDiscounts],
  (offers): Required<TallyRequestDiscounts> | undefined => {
    if (offers.length === 0) return undefined;
    return {
      discountType: ETallyDiscountType.PROVIDED,
      discountDetails: offers.map((offer) => ({
        type: ETallyDiscountProvidedType.OFFER_CODE,
        code: offer.userOfferId,
      })),
    };
  },
);

/**
 * True if `appliedDiscounts` contains the promo code. Despite the name, doesn't find codes that customers enter at
 * `ZAQ`. They are only stored in `appliedPromoCode`, so check that value instead.
 */
export function isPromoCodeApplied(state: RootState): boolean {
  const [deal] = appliedDiscounts(state);
  return !!deal?.id && deal.id === appliedPromoCode(state)?.id;
}

/** True if the applied offer can be used at the selected store, or if no offer is applied. */
export function isDealLocationApplicable(state: RootState): boolean {
  const [deal] = appliedDiscounts(state);
  return !deal || doesOfferApplyAtStore(deal, storeId(state));
}

/**
 * If `all` is true, selects the ids of all discounted lines. Otherwise, selects one id, but only if a single unit is
 * discounted.
 */
const promoLines = memoizeByArguments((all: boolean) =>
  // Selects `undefined` if the applied offer can't be used at the selected store.
  derive([discountBagItems, isDealLocationApplicable], (lines, appliesAtStore) =>
    getPromoBagItemHelper(lines, appliesAtStore, all),
  ),
);

/** If `all` is true, selects a list with the ids of all discounted ("promo") lines. */
export function promoLineItemId(all: true): Selector<number[] | undefined>;
/**
 * Selects the discounted line's id. If more than one unit in the bag is discounted, even in the same line, selects
 * `undefined`. To select the ids of all discounted lines, set `all` to true.
 */
export function promoLineItemId(all?: false): Selector<number | undefined>;
/** Selects the id of the discounted line or, if `all` is true, the ids of all discounted lines. */
export function promoLineItemId(all?: boolean): Selector<number | number[] | undefined>;
export function promoLineItemId(all = false) {
  return promoLines(all);
}
