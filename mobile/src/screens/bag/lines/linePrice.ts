import {
  type AppliedOffer,
  type BagDiscount,
  type BagLine,
  getLowestPrice,
  type MenuProduct,
  roundToCents,
} from '@corvane/core';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE } from '../../../config/features/bag';
import { BRANDS_WITH_AUTO_DISCOUNTS, BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE } from '../../../config/features/offers';

/** What lowers the price of a line. */
export type LinePromotion = {
  isHappyHour: boolean;
  /** The first of the bag's applied discounts. */
  deal?: Pick<AppliedOffer, 'applicability'>;
  discount: BagDiscount;
  newOMSMigrationFlagEnabled: boolean;
};

export type LinePriceInput = {
  line: BagLine;
  product: Pick<MenuProduct, 'defaultPrice' | 'promoPrice' | 'happyHourPrice'>;
  /** What the modifiers, or a combo's items with their modifiers, add to one unit. */
  upcharge: number;
  /** Only for a line that a deal, a promo code or happy hour covers. */
  promotion?: LinePromotion;
};

export type LinePrice = {
  /** What one unit costs before any deal. Analytics reports this. */
  unitPrice: number;
  /** Of the whole quantity, at the menu's regular price. */
  price: number;
  /** Present when `price` is to be struck through. At 0 or below the line is free. */
  newPrice?: number;
};

/** The lines of such a brand hold their discounted price, so the regular one comes from the menu. */
const startsFromMenuPrice = (brand: string) => isBrandIn(SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE, brand);

/** One unit at the menu's regular price, and at the line's own, which the menu may have lowered for a while. */
function unitPricesOf({ line, product, upcharge }: LinePriceInput, brand: string) {
  const menuPrice = product.defaultPrice ?? line.price;
  if (startsFromMenuPrice(brand)) {
    const lowest = getLowestPrice(product);
    const ownPrice = lowest.type ? lowest.price : menuPrice;
    return { regular: menuPrice + upcharge, own: ownPrice + upcharge };
  }
  // The other brands' combos cost what their items cost.
  if (line.childItems?.length && upcharge) return { regular: upcharge, own: upcharge };
  // Pricing may name a higher price before the menu does.
  return { regular: Math.max(menuPrice, line.price) + upcharge, own: line.price + upcharge };
}

/** The price of the whole line under its promotion. */
function getPromoPrice(toPrice: LinePriceInput, promotion: LinePromotion, price: number, brand: string): number {
  const { line, product, upcharge } = toPrice;
  const { isHappyHour, deal, discount, newOMSMigrationFlagEnabled } = promotion;
  const withUpcharge = (unitPrice: number) => (unitPrice + upcharge) * line.quantity;
  const isMervos = isBrandIn(BRAND_IDS.Mervos, brand);

  if (newOMSMigrationFlagEnabled && isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS, brand)) return withUpcharge(line.price);
  if (isHappyHour) return withUpcharge(product.happyHourPrice ?? line.price);
  if (!isMervos && deal?.applicability?.isIncludesAll) return price;
  if (!newOMSMigrationFlagEnabled && isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE, brand)) {
    const discounted = discount.items?.find(({ lineItemId }) => lineItemId === line.lineItemId);
    return withUpcharge(Number((discounted ?? line).price) || 0);
  }

  // One line carries the saving of the whole bag. Until the back end has named it, there is none to show.
  const subTotal = Number(discount.subTotal);
  const saving = roundToCents(subTotal - Number(discount.discountedPrice));
  if (discount.isSavingUnknown || Number.isNaN(saving)) return price;
  return (isMervos && price === 0 ? subTotal : price) - saving;
}

function namesProducts({ applicability }: Pick<AppliedOffer, 'applicability'> = {}): boolean {
  return [applicability?.eligibleIds, applicability?.buyIds, applicability?.getIds].some((ids) => ids?.length);
}

/** A discount on the whole order shows in the totals, and on no line, unless the back end prices each line. */
function showsOnLine({ isHappyHour, deal, newOMSMigrationFlagEnabled }: LinePromotion, brand: string): boolean {
  return (
    isHappyHour || namesProducts(deal) || (newOMSMigrationFlagEnabled && isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS, brand))
  );
}

/** The prices that a bag line shows. The regular prices of all lines add up to the subtotal. */
export function getLinePrice(toPrice: LinePriceInput, brand = BuildConfig.BRAND): LinePrice {
  const { line, promotion } = toPrice;
  const { regular, own } = unitPricesOf(toPrice, brand);
  const unitPrice = roundToCents(own);
  const price = roundToCents(regular * line.quantity);
  const ownPrice = roundToCents(own * line.quantity);

  const hasPromotion = promotion && showsOnLine(promotion, brand);
  const newPrice = hasPromotion ? roundToCents(getPromoPrice(toPrice, promotion, ownPrice, brand)) : ownPrice;
  return newPrice === price ? { unitPrice, price } : { unitPrice, price, newPrice };
}
