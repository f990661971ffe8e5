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

/** The discounts and settings from which `getBagLinePrices` calculates a line's reduced price. */
export type PromoPriceFacts = {
  isHappyHour: boolean;
  /** The deal or promo code that is applied to the bag. */
  deal?: Pick<AppliedOffer, 'applicability'>;
  discount: BagDiscount;
  newOMSMigrationFlagEnabled: boolean;
};

/** A line of the bag, with the other data from which its price is calculated. */
export type LinePriceInput = {
  line: BagLine;
  product: Pick<MenuProduct, 'defaultPrice' | 'promoPrice' | 'happyHourPrice'>;
  /** What the modifiers add to the price of one unit. For a combo, what its items and their modifiers add. */
  upcharge: number;
  /** Set only for a line to which a deal, a promo code or happy hour applies. */
  promotion?: PromoPriceFacts;
};

export type BagLinePrices = {
  /**
   * The price of one unit with its modifiers, for analytics. Don't show it to customers, because it may lack a deal's
   * discount.
   */
  unitPrice: number;
  /** The regular price of the line, for its whole quantity. */
  price: number;
  /**
   * The discounted price for the whole quantity, if it differs from `price`. A discount can exceed the line's price, so
   * 0 or less means "free".
   */
  newPrice?: number;
};

/**
 * True for `Nobix`, where a dish's regular price comes from the current menu. Other brands also consider the price
 * saved in the bag.
 */
const startsFromMenuPrice = (brand: string) => isBrandIn(SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE, brand);

/**
 * Returns two prices for one unit with its modifiers. `regular` is the full price. `own` is the price in this bag line,
 * which may already include a discount.
 */
function unitPricesOf({ line, product, upcharge }: LinePriceInput, brand: string) {
  const menuPrice = product.defaultPrice ?? line.price;
  if (startsFromMenuPrice(brand)) {
    const lowest = getLowestPrice(product);
    const ownPrice = lowest.type ? lowest.price : menuPrice;
    return { regular: menuPrice + upcharge, own: ownPrice + upcharge };
  }
  // At `Mervos` and `ZAQ`, a combo has no price of its own. So `upcharge` is the combo's whole price.
  if (line.childItems?.length && upcharge) return { regular: upcharge, own: upcharge };
  // As `regular`, return the higher price, because either price can be too low. `line.price` may be discounted, and the
  // menu may be older than a price rise.
  return { regular: Math.max(menuPrice, line.price) + upcharge, own: line.price + upcharge };
}

/**
 * Returns the line's price after discounts such as a deal, for the whole quantity. Unlike `BagLinePrices.price`, the
 * parameter `price` can already be reduced.
 */
function getPromoPrice(input: LinePriceInput, promotion: PromoPriceFacts, price: number, brand: string): number {
  const { line, product, upcharge } = input;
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

  // Subtract the bag's whole saving from this line. This code runs only if the deal discounts no other line.
  const subTotal = Number(discount.subTotal);
  const saving = roundToCents(subTotal - Number(discount.discountedPrice));
  if (discount.isSavingUnknown || Number.isNaN(saving)) return price;
  return (isMervos && price === 0 ? subTotal : price) - saving;
}

function namesProducts({ applicability }: Pick<AppliedOffer, 'applicability'> = {}): boolean {
  return [applicability?.eligibleIds, applicability?.buyIds, applicability?.getIds].some((ids) => ids?.length);
}

/** True if the promotion can lower the price of a single line. Otherwise, only the bag's totals show the discount. */
function showsOnLine({ isHappyHour, deal, newOMSMigrationFlagEnabled }: PromoPriceFacts, brand: string): boolean {
  return (
    isHappyHour || namesProducts(deal) || (newOMSMigrationFlagEnabled && isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS, brand))
  );
}

/** Returns the regular price of one line in the bag and, if it differs, the discounted price. */
export function getBagLinePrices(input: LinePriceInput, brand = BuildConfig.BRAND): BagLinePrices {
  const { line, promotion } = input;
  const { regular, own } = unitPricesOf(input, brand);
  const unitPrice = roundToCents(own);
  const price = roundToCents(regular * line.quantity);
  const ownPrice = roundToCents(own * line.quantity);

  const hasPromotion = promotion && showsOnLine(promotion, brand);
  const newPrice = hasPromotion ? roundToCents(getPromoPrice(input, promotion, ownPrice, brand)) : ownPrice;
  return newPrice === price ? { unitPrice, price } : { unitPrice, price, newPrice };
}
