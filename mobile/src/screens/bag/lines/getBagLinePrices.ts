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

export type PromoPriceFacts = {
  isHappyHour: boolean;
  /** The deal or promo code that is applied to the bag. */
  deal?: Pick<AppliedOffer, 'applicability'>;
  discount: BagDiscount;
  newOMSMigrationFlagEnabled: boolean;
};

export type LinePriceInput = {
  line: BagLine;
  product: Pick<MenuProduct, 'defaultPrice' | 'promoPrice' | 'happyHourPrice'>;
  /** What the modifiers or a combo's items add to the price of one unit. */
  upcharge: number;
  /** Only set if a deal, a promo code or happy hour applies to the line. */
  promotion?: PromoPriceFacts;
};

export type BagLinePrices = {
  /** For one unit, for analytics. Don't show this price to customers, because it may lack a deal's discount. */
  unitPrice: number;
  /** The regular price of the line, for its whole quantity. */
  price: number;
  /** The discounted price of the whole line, if it differs from `price`. 0 or less means "free". */
  newPrice?: number;
};

/** At `Nobix`, a dish's regular price comes from the current menu, not from the price saved in the bag. */
const startsFromMenuPrice = (brand: string) => isBrandIn(SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE, brand);

/** For one unit. `regular` is the full price. `own` may already include a discount. */
function unitPricesOf({ line, product, upcharge }: LinePriceInput, brand: string) {
  const menuPrice = product.defaultPrice ?? line.price;
  if (startsFromMenuPrice(brand)) {
    const lowest = getLowestPrice(product);
    const ownPrice = lowest.type ? lowest.price : menuPrice;
    return { regular: menuPrice + upcharge, own: ownPrice + upcharge };
  }
  // At `Mervos` and `ZAQ`, a combo has no price of its own, so `upcharge` is the combo's whole price.
  if (line.childItems?.length && upcharge) return { regular: upcharge, own: upcharge };
  // Either price can be too low: `line.price` may be discounted, and the menu may be older than a price rise.
  return { regular: Math.max(menuPrice, line.price) + upcharge, own: line.price + upcharge };
}

/** For the whole quantity. Unlike `BagLinePrices.price`, the parameter `price` can already be reduced. */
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

  // This code runs only if the deal discounts no other line, so this line gets the bag's whole saving.
  const subTotal = Number(discount.subTotal);
  const saving = roundToCents(subTotal - Number(discount.discountedPrice));
  if (discount.isSavingUnknown || Number.isNaN(saving)) return price;
  return (isMervos && price === 0 ? subTotal : price) - saving;
}

function namesProducts({ applicability }: Pick<AppliedOffer, 'applicability'> = {}): boolean {
  return [applicability?.eligibleIds, applicability?.buyIds, applicability?.getIds].some((ids) => ids?.length);
}

/** If false, only the bag's totals show the discount. */
function showsOnLine({ isHappyHour, deal, newOMSMigrationFlagEnabled }: PromoPriceFacts, brand: string): boolean {
  return (
    isHappyHour || namesProducts(deal) || (newOMSMigrationFlagEnabled && isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS, brand))
  );
}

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
