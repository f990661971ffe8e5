import { EOfferStatuses, EOfferType, type Offer, type OfferApplicability, RedemptionType } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { WEEKDAYS } from '../catalog/stores/weekHours';
import { DAY, isoOf } from '../durations';

/** The form in which sample offers are written. Products go by name, and a name stands for all sizes. */
export type OfferRow = {
  id: string;
  name: string;
  type: EOfferType;
  /** Dollars or percent, as the type has it. */
  value: number;
  /** What gets cheaper; without it, the whole order. */
  on?: string[];
  /** What must be bought with it: one product of each list. With no list, any product will do. */
  buy?: string[][];
  /** How many get cheaper for that purchase. */
  get?: number;
  /** So many units must be bought together. The price is that of all of them; at Mervos, of each. */
  together?: number;
  upTo?: number;
  minimum?: number;
  /** The rest of the bag must reach the minimum by itself or, without a minimum, cost something. */
  needsPurchase?: boolean;
  /** Days until it ends; 30 unless given. */
  days?: number | 'endless';
  hours?: [start: string, end: string];
  isAtFirstStoreOnly?: boolean;
  /** Where it can be redeemed. Unless given, online and at a counter, but without a code to show there. */
  where?: 'online' | 'counter' | 'both';
  posDiscountId?: string;
  isInactive?: boolean;
};

/** The tills know these two discounts by their ids: one waives the fees, one counts as the restaurant's own. */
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

/** An automatic discount holds for any number of units. */
export const asAutomatic = (offer: Offer): Offer => ({
  ...offer,
  applicability: { ...offer.applicability, maxRecurrence: 0 },
  autoDiscount: true,
  redemptionType: RedemptionType.NOT_REQUIRED,
});

export const hasEnded = (offer: Offer, now: number): boolean => now > Date.parse(offer.endDateTime ?? '');

export const isOfferedAt = ({ locationRestrictions: limits }: Offer, storeId: string | undefined): boolean =>
  Boolean(limits?.isAllLocations || limits?.locations?.some(({ id }) => id === storeId));
