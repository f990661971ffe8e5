import { PriceType } from '../../domain/enums/pricing';
import type { MenuProduct, MenuProducts, SizeGroups } from '../../domain/records/menu';
import { keyedBy } from '../values/lists';

type Prices = Pick<MenuProduct, 'defaultPrice' | 'promoPrice' | 'happyHourPrice'>;

export function getLowestPrice(product?: Prices | null, isHappyHour = false): { price: number; type?: PriceType } {
  const { defaultPrice, promoPrice, happyHourPrice } = product ?? {};
  let lowest: { price: number; type?: PriceType } = { price: Number(defaultPrice) || 0 };
  if (promoPrice && promoPrice < lowest.price) lowest = { price: promoPrice, type: PriceType.PROMO };
  if (isHappyHour && happyHourPrice && happyHourPrice < lowest.price) {
    lowest = { price: happyHourPrice, type: PriceType.HAPPY_HOUR };
  }
  return lowest;
}

/** Returns what a promotion or the happy hour saves on one unit. */
export function getMenuSaving({ priceType }: { priceType?: PriceType }, product?: Prices): number {
  const { defaultPrice, promoPrice, happyHourPrice } = product ?? {};
  const lowered: Partial<Record<PriceType, number>> = { PROMO: promoPrice, HAPPY_HOUR: happyHourPrice };
  const price = priceType && lowered[priceType];
  // A `promoPrice` or `happyHourPrice` of 0 means that there is no such price.
  return defaultPrice && price ? defaultPrice - price : 0;
}

/** Returns products that can't be ordered, including `known` products that `newProducts` lacks. */
export function filterUnavailableProducts(
  known: MenuProducts | readonly MenuProduct[] = [],
  newProducts: MenuProducts = {},
): MenuProducts {
  const gone = Object.values<MenuProduct>(known).filter(({ id }) => !Object.hasOwn(newProducts, id));
  const soldOut = Object.values(newProducts).filter(({ isAvailable }) => isAvailable === false);
  return keyedBy([...gone, ...soldOut], ({ id }) => id);
}

/** Despite the name, returns the sorted products. `sizeGroups` defines the sequence of the sizes. */
export function sizeSorter<Product extends { size?: string }>(
  products: readonly Product[] | undefined,
  sizeGroups?: SizeGroups,
): Product[] {
  const sequenceOf = ({ size = '' }: Product) => sizeGroups?.[size]?.sequence ?? 0;
  return [...(products ?? [])].sort((a, b) => sequenceOf(a) - sequenceOf(b));
}

/** Converts "1F42E" to "🐮". Returns "" for an invalid code point. */
export function showMyEmoji(codePoint = ''): string {
  const value = Number.parseInt(codePoint, 16);
  return value >= 0 && value <= 0x10ffff ? String.fromCodePoint(value) : '';
}
