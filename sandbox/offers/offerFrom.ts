import { EOfferStatuses, EOfferType, type Offer, type OfferApplicability, RedemptionType } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { WEEKDAYS } from '../catalog/stores/weekHours';
import { DAY, isoOf } from '../durations';

/** A sample offer. Products are referred to by their names, and a name means all sizes. */
export type OfferRow = {
  id: string;
  name: string;
  type: EOfferType;
  /** The discount in dollars or percent, depending on `type`. */
  value: number;
  /** The discounted products. Without this, the whole order is discounted. */
  on?: string[];
  /** The products that must be bought: one of each list. Without a list, any product counts. */
  buy?: string[][];
  /** The number of discounted items for each purchase of the products in `buy`. */
  get?: number;
  /** The number of units that must be bought together. `value` is their total price, or at Mervos the price of each. */
  together?: number;
  /** The most units that get the discount. */
  upTo?: number;
  /** The least price of the order, in dollars. */
  minimum?: number;
  /**
   * If true, the discounted items don't count towards the minimum. Without a minimum, the bag must still contain other
   * items that cost something.
   */
  needsPurchase?: boolean;
  /** The number of days until the offer ends, by default 30. */
  days?: number | 'endless';
  hours?: [start: string, end: string];
  isAtFirstStoreOnly?: boolean;
  /** Where the offer can be redeemed. By default, online and in the restaurant, but without an in-store code. */
  where?: 'online' | 'counter' | 'both';
  posDiscountId?: string;
  isInactive?: boolean;
};

/**
 * The ids of two special discounts at the tills. `FEE_WAIVER` waives the fees. `MANAGERS_DISCOUNT` appears in the price
 * of the bag as a discount by the restaurant, and not as an offer.
 */
export const FEE_WAIVER = 'pos-fee-waiver';
export const MANAGERS_DISCOUNT = 'pos-manager';

function productsNamed(catalog: Catalog, brand: Brand, names: string[]) {
  const products = Object.values(catalog.menuOf(brand).products);
  return names.flatMap((name) => {
    const sizes = products.filter(({ parentName }) => parentName === name);
    if (sizes.length === 0) throw new Error(`The menu of ${brand} has no "${name}"`);
    return sizes.map(({ id }) => ({ menuId: id }));
  });
}

function applicabilityOf(catalog: Catalog, brand: Brand, row: OfferRow): OfferApplicability {
  const isPercent = row.type === EOfferType.PERCENT || row.type === EOfferType.BUY_X_GET_Y_PERCENT;
  const reduction = isPercent ? { percent: row.value } : { price: row.value };
  if (!row.on) return { ...reduction, isIncludesAll: true };

  const discounted = productsNamed(catalog, brand, row.on);
  const { buy, get = 1, together, upTo } = row;
  if (!buy) {
    const buyCount = together ?? (upTo ? undefined : 1);
    return { ...reduction, buyCount, maxRecurrence: upTo ?? buyCount, eligibleIds: discounted };
  }
  return {
    ...reduction,
    buyCount: Math.max(1, buy.length),
    getCount: get,
    maxRecurrence: upTo ?? get,
    buyIds: buy.map((names) => ({ menuIds: productsNamed(catalog, brand, names) })),
    getIds: Array.from({ length: get }, () => ({ menuIds: discounted })),
  };
}

/** Converts a sample offer to the back end's format. */
export function offerFrom(row: OfferRow, brand: Brand, catalog: Catalog, now: number): Offer {
  const applicability = applicabilityOf(catalog, brand, row);
  const [pictured] = applicability.eligibleIds ?? applicability.getIds?.[0]?.menuIds ?? [];
  const isEndless = row.days === 'endless';
  const days = typeof row.days === 'number' ? row.days : 30;
  const isInStoreOnly = row.where === 'counter';
  const end = DateTime.fromMillis(now + days * DAY, { zone: 'America/Chicago' }).endOf('day');
  const [startTime = '', endTime = ''] = row.hours ?? [];
  return {
    id: row.id,
    userOfferId: row.id,
    code: row.id,
    posDiscountId: row.posDiscountId ?? `pos-${row.id}`,
    name: row.name,
    description: `${row.name}, ${isInStoreOnly ? 'when you show your code' : 'when you order in the app'}.`,
    terms: 'At participating restaurants. Add-ons and tax are extra. One offer for each item.',
    imageUrl: pictured ? catalog.imagesOf(brand)[pictured.menuId]?.image : catalog.picture('dish', '🎟️', 'FFE9B8'),
    type: row.type,
    status: row.isInactive ? EOfferStatuses.INACTIVE : EOfferStatuses.ACTIVE,
    redemptionType: RedemptionType.IN_APP_ONLY,
    isCheckLevel: !row.on,
    isLocked: false,
    applicability,
    checkRestrictions: row.minimum ? { minimumCheckAmount: { amount: row.minimum } } : undefined,
    excludeEligSpend: row.needsPurchase ? 'Y' : undefined,
    locationRestrictions: row.isAtFirstStoreOnly
      ? { isAllLocations: false, locations: [{ id: catalog.storesOf(brand)[0]?.storeId ?? '' }] }
      : { isAllLocations: true, locations: [] },
    redemptionTimeRanges: row.hours && WEEKDAYS.map((day) => ({ weekday: day.toUpperCase(), startTime, endTime })),
    startDateTime: isoOf(now - 7 * DAY),
    ...(!isEndless && { endDateTime: isoOf(end.toMillis()), displayExpirationDate: end.toFormat('MM/dd/yyyy') }),
    isRedeemableInStore: row.where !== 'online',
    isRedeemableInstoreLocation: isInStoreOnly || row.where === 'both',
    isRedeemableInStoreOnly: isInStoreOnly,
    isRedeemableOnline: !isInStoreOnly,
    isRedeemableOnlineOnly: row.where === 'online',
  };
}

/** Converts an offer to an automatic discount, which applies to any number of units. */
export const asAutomatic = (offer: Offer): Offer => ({
  ...offer,
  applicability: { ...offer.applicability, maxRecurrence: 0 },
  autoDiscount: true,
  redemptionType: RedemptionType.NOT_REQUIRED,
});

/** True if the offer has expired. */
export const hasEnded = (offer: Offer, now: number): boolean => now > Date.parse(offer.endDateTime ?? '');

/** True if the offer can be redeemed at this restaurant. */
export const isOfferedAt = ({ locationRestrictions: limits }: Offer, storeId: string | undefined): boolean =>
  Boolean(limits?.isAllLocations || limits?.locations?.some(({ id }) => id === storeId));
