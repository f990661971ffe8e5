import { ETallyDiscountProvidedType, ETallyDiscountType } from '../../domain/enums/pricing';
import type { BagDiscount } from '../../domain/records/offer';
import type { TallyRequestDiscounts } from '../../domain/records/tally';
import { getPromoBagItemHelper } from '../../rules/bag/discountLines';
import { doesOfferApplyAtStore } from '../../rules/offers/offersAtStore';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS, type Selector } from '../derive';
import { storeId } from '../user/chosenStore';

/** Includes promo codes, except those entered at `ZAQ`, which are only in `appliedPromoCode`. */
export const appliedDiscounts = (state: RootState) => state.bag.appliedDiscounts ?? NO_ITEMS;
export const appliedPromoCode = (state: RootState) => state.bag.appliedPromoCode;
/** The promo code to apply after the next sign-in. An empty object if there is none. */
export const deferredPromoCode = (state: RootState) => state.waitingPromoCode;
/** What the bag costs after the discount, not what the customer saves. Can be an empty object. */
export const discount = (state: RootState): BagDiscount => state.bag.discount ?? NO_FIELDS;
/** The lines with the offers for each of them. Lines without an offer can be missing. */
export const discountBagItems = (state: RootState) => discount(state).items ?? NO_ITEMS;

export const isDiscountApplied = memoizeByArguments(
  (offerId?: string) => (state) => appliedDiscounts(state).some(({ id }) => id === offerId),
);

/** `Nobix` also sends automatic discounts, so it uses `extendedAppliedDiscountsForTally` in `mobile`. */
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

/** Always false for codes entered at `ZAQ`, which are only in `appliedPromoCode`. */
export function isPromoCodeApplied(state: RootState): boolean {
  const [deal] = appliedDiscounts(state);
  return !!deal?.id && deal.id === appliedPromoCode(state)?.id;
}

/** Also true if no offer is applied. */
export function isDealLocationApplicable(state: RootState): boolean {
  const [deal] = appliedDiscounts(state);
  return !deal || doesOfferApplyAtStore(deal, storeId(state));
}

const promoLines = memoizeByArguments((all: boolean) =>
  // `undefined` if the applied offer can't be used at the selected store.
  derive([discountBagItems, isDealLocationApplicable], (lines, appliesAtStore) =>
    getPromoBagItemHelper(lines, appliesAtStore, all),
  ),
);

/** Selects the ids of all discounted lines. */
export function promoLineItemId(all: true): Selector<number[] | undefined>;
/** Selects `undefined` if more than one unit in the bag is discounted, even in the same line. */
export function promoLineItemId(all?: false): Selector<number | undefined>;
export function promoLineItemId(all?: boolean): Selector<number | number[] | undefined>;
export function promoLineItemId(all = false) {
  return promoLines(all);
}
