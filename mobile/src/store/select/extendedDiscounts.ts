/*
 * Builds the list of discounts that goes out with a price request. One derived list holds the
 * applied offers and the promo code, the other the automatic discounts of the products in the bag,
 * and the last selector joins them. Both lists also read the discount response that is already in
 * the bag, so an earlier answer shapes the next request.
 */
import {
  coreSelect,
  type DiscountLine,
  derive,
  ETallyDiscountProvidedType,
  ETallyDiscountType,
  filterOffersByStoreId,
  getPromoCodeText,
  isEmptyRecord,
  type Offer,
  type TallyDiscountDetail,
  type TallyRequestDiscounts,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { getAppliedAutoDiscountItems, getAppliedDiscountItems, hasIdOrCode } from '../../utils/offers/appliedDiscounts';
import { items } from './bagLines';
import { isDealFulfilled } from './dealAlert';

const { bag, user, remoteConfig } = coreSelect;
const { AUTO_DISCOUNT, OFFER_CODE, OFFER_REWARD, PROMO_CODE } = ETallyDiscountProvidedType;

/**
 * Falls back to `name` only if `writtenName` is null or undefined.
 */
const writtenNameOf = ({ name, writtenName }: Pick<Offer, 'name' | 'writtenName'>) => writtenName ?? name;

const offerEntries = derive(
  [
    bag.appliedDiscounts,
    bag.appliedPromoCode,
    bag.discount,
    user.storeId,
    remoteConfig.newOMSMigrationFlagEnabled,
    isDealFulfilled,
  ],
  (offers, promoCode, discount, storeId, isNewOms, isMet): TallyDiscountDetail[] => {
    const appliedItems = getAppliedDiscountItems(discount.items);
    // A discount on the whole order has no `appliedItems`, and `discount` is empty without a response of the back end.
    // So also send the offer if `maySaveOnOrder` is true.
    const { discountedPrice, subTotal, isSavingUnknown } = discount;
    // `isMet` covers only the first applied offer, because `isDealFulfilled` reads that one. This
    // is why the check-level test also looks at `offers[0]`.
    const isSavingOpen = isSavingUnknown || (isMet && (isEmptyRecord(discount) || offers[0]?.isCheckLevel));
    // `Number` turns a missing amount into NaN, and a comparison with NaN is false, so an empty
    // `discount` doesn't count as a saving here. With 8 and 10, it does.
    const maySaveOnOrder = isNewOms && (isSavingOpen || Number(discountedPrice) < Number(subTotal));
    // This decides for the whole list: either all offers of this restaurant are sent, or none. In
    // the old order system, `maySaveOnOrder` is false, so only `appliedItems` count.
    if (appliedItems.length === 0 && !maySaveOnOrder) return [];

    const plainType = isBrandIn(BRAND_IDS.Nobix) && !isNewOms ? OFFER_REWARD : OFFER_CODE;
    return filterOffersByStoreId(offers, storeId).map((offer) => {
      const promo = promoCode?.userOfferId === offer.userOfferId ? promoCode : undefined;
      return {
        type: promo ? PROMO_CODE : plainType,
        code: offer.userOfferId,
        name: writtenNameOf(promo ?? offer),
        externalProductId: offer.posDiscountId,
        ...(promo && { promocode: getPromoCodeText(promo) }),
        // Only the old order system needs `appliedItems`.
        ...(!isNewOms && { appliedItems }),
      };
    });
  },
);

const autoDiscountEntries = derive(
  [items, user.productAutoDiscountMap, bag.discountBagItems, remoteConfig.newOMSMigrationFlagEnabled],
  (lines, autoDiscounts, discountLines, isNewOms) => {
    // In the old order system, any offer on the line takes it. In the new one, a line stays free
    // if one of its offers is the product's own automatic discount, so that this discount is sent
    // again.
    function isTakenByAnOffer({ productId, offers }: DiscountLine): boolean {
      if (!offers?.length) return false;
      const automatic = autoDiscounts[productId];
      return !isNewOms || (!!automatic && !offers.some(({ code }) => hasIdOrCode(automatic, code)));
    }

    // Starts with the lines that offers have taken and grows in the loop, so no line counts for
    // two entries.
    const covered = new Set(discountLines.filter(isTakenByAnOffer).map(({ lineItemId }) => lineItemId));
    const entries: TallyDiscountDetail[] = [];
    for (const line of lines) {
      const discount = autoDiscounts[line.productId];
      if (!discount || covered.has(line.lineItemId)) continue;
      const eligible = getAppliedAutoDiscountItems(lines, discount.applicability);
      const appliedItems = eligible.filter(({ lineItemId }) => !covered.has(lineItemId));
      if (appliedItems.length === 0) continue;
      // If lines A and B are both eligible for one discount, A adds the entry and covers B, which
      // is then skipped.
      for (const { lineItemId } of appliedItems) covered.add(lineItemId);
      entries.push({
        type: AUTO_DISCOUNT,
        code: discount.userOfferId,
        name: writtenNameOf(discount),
        externalProductId: discount.posDiscountId,
        ...(!isNewOms && { appliedItems }),
      });
    }
    return entries;
  },
);

/** For Nobix's price requests: the applied offers and promo code, extended by automatic discounts. */
export const extendedAppliedDiscountsForTally = derive(
  [offerEntries, autoDiscountEntries],
  (offers, autoDiscounts): TallyRequestDiscounts | undefined => {
    const discountDetails = [...offers, ...autoDiscounts];
    return discountDetails.length > 0 ? { discountType: ETallyDiscountType.PROVIDED, discountDetails } : undefined;
  },
);
