import { EOfferStatuses, EOfferType, type Offer, type OfferApplicability, RedemptionType } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { DAYS_OF_WEEK } from '../catalog/stores/weekHours';
import { DAY, isoOf } from '../durations';

/** An offer, discount or promo code in a short form, which `offerFrom` converts to the back end's format. */
export type OfferRow = {
  id: string;
  name: string;
  type: EOfferType;
  /** Depending on `type`, the new price in dollars, or the discount in dollars or percent. */
  value: number;
  /** The discounted products, in all their sizes. Without `on`, the offer applies to the whole order. */
  on?: string[];
  /** For "buy X, get Y". The customer must buy one product from each inner list. `[]` means any product. */
  buy?: string[][];
  /** How many items are discounted if the customer buys the products in `buy`. By default 1. */
  get?: number;
  /** 2 for "Two for $5". At Mervos, `value` is the price of one unit (2.5), and at other brands, the total (5). */
  together?: number;
  /** The largest number of units that get the discount. */
  upTo?: number;
  /** The offer only applies if the food in the order costs at least this much, in dollars. */
  minimum?: number;
  /** If true, the customer must also buy an item without this discount. Only such items then count toward `minimum`. */
  needsPurchase?: boolean;
  /** The number of days until the offer ends, by default 30. With a negative number, the offer has already ended. */
  days?: number | 'endless';
  hours?: [start: string, end: string];
  isAtFirstStoreOnly?: boolean;
  /** By default, customers redeem the offer online. `'online'` does the same, and adds the badge "Online Only". */
  where?: 'online' | 'counter' | 'both';
  posDiscountId?: string;
  isInactive?: boolean;
};

/** The `posDiscountId` of offers that waive fees, such as the delivery fee, and don't discount the food. */
export const FEE_WAIVER_ID = 'pos-fee-waiver';
/** The `posDiscountId` of a manager's discount, which the bill lists with the type `POS_DISCOUNT`. */
export const MANAGERS_DISCOUNT_ID = 'pos-manager';

/** Returns the ids of the products with these names, in all sizes. */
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
    redemptionTimeRanges: row.hours && DAYS_OF_WEEK.map((day) => ({ weekday: day.toUpperCase(), startTime, endTime })),
    startDateTime: isoOf(now - 7 * DAY),
    ...(!isEndless && { endDateTime: isoOf(end.toMillis()), displayExpirationDate: end.toFormat('MM/dd/yyyy') }),
    isRedeemableInStore: row.where !== 'online',
    isRedeemableInstoreLocation: isInStoreOnly || row.where === 'both',
    isRedeemableInStoreOnly: isInStoreOnly,
    isRedeemableOnline: !isInStoreOnly,
    isRedeemableOnlineOnly: row.where === 'online',
  };
}

/** `maxRecurrence: 0` means that the number of discounted items isn't limited. */
export const toAutoDiscount = (offer: Offer): Offer => ({
  ...offer,
  applicability: { ...offer.applicability, maxRecurrence: 0 },
  autoDiscount: true,
  redemptionType: RedemptionType.NOT_REQUIRED,
});

export const hasExpired = (offer: Offer, now: number): boolean => now > Date.parse(offer.endDateTime ?? '');
export const startsLater = (offer: Offer, now: number): boolean => now < Date.parse(offer.startDateTime ?? '');

export const isOfferedAt = ({ locationRestrictions: limits }: Offer, storeId: string | undefined): boolean =>
  Boolean(limits?.isAllLocations || limits?.locations?.some(({ id }) => id === storeId));
