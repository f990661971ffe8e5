import type { EOfferStatuses, EOfferType, RedemptionType } from '../enums/offers';
import type { ETallyDiscountProvidedType } from '../enums/pricing';
import type { BagLine, ChildLine } from './bagLine';

export type MenuIdRef = { menuId: string };

/** One step of a deal: any one of these products satisfies it. */
export type DealStep = { menuIds?: MenuIdRef[] };

export type OfferApplicability = {
  eligibleIds?: MenuIdRef[];
  buyIds?: DealStep[];
  getIds?: DealStep[];
  buyCount?: number;
  getCount?: number;
  price?: number;
  percent?: number;
  /** Absent or 0 means no limit. */
  maxRecurrence?: number;
  isIncludesAll?: boolean;
  getRestrictions?: { getItemValueIsLessThanBuyItemValue?: boolean };
};

export type LocationRestrictions = {
  isAllLocations?: boolean;
  locations?: { id: string }[];
  /** The listed stores are those where the offer does not apply. */
  exclusion?: boolean;
};

/** The times are "HH:mm" in the store's zone; the weekday comes in any letter case. */
export type RedemptionTimeRange = { weekday: string; startTime: string; endTime: string };

export type OfferKind = EOfferType | ETallyDiscountProvidedType;

export type Offer = {
  id: string;
  /** The customer's own instance of the offer. */
  userOfferId?: string;
  code?: string;
  promoCode?: string;
  name?: string;
  /** The name as the back end wrote it, if it lost its HTML. Pricing gets this one back. */
  writtenName?: string;
  description?: string;
  terms?: string;
  imageUrl?: string;
  type?: OfferKind;
  status?: EOfferStatuses;
  isLocked?: boolean;
  redemptionType?: RedemptionType;
  autoDiscount?: boolean;
  /** The discount is on the whole order, not on items. */
  isCheckLevel?: boolean;
  posDiscountId?: string;
  applicability?: OfferApplicability;
  locationRestrictions?: LocationRestrictions;
  checkRestrictions?: { minimumCheckAmount?: { amount?: number } };
  excludeEligSpend?: string;
  /** An empty list means always. */
  redemptionTimeRanges?: RedemptionTimeRange[];
  startDateTime?: string;
  endDateTime?: string;
  /** "MM/dd/yyyy" */
  displayExpirationDate?: string;
  redemptionDate?: string;
  points?: number;
  priceInPoints?: number;
  isRedeemableInStore?: boolean;
  isRedeemableOnline?: boolean;
  isRedeemableInstoreLocation?: boolean;
  isRedeemableInStoreOnly?: boolean;
  isRedeemableOnlineOnly?: boolean;
};

/** An offer as the bag keeps it among its applied discounts. */
export type AppliedOffer = Pick<
  Offer,
  | 'id'
  | 'userOfferId'
  | 'code'
  | 'name'
  | 'writtenName'
  | 'type'
  | 'applicability'
  | 'locationRestrictions'
  | 'posDiscountId'
  | 'isCheckLevel'
> & { endDate?: string; image?: string };

export type PromoCodeRequest = {
  customerTimezone?: string;
  deviceInfo?: { deviceId: string };
  location?: { id: string };
  promocode?: string;
};

export type PromoCodeResponse = { offers?: Offer[] };

type Discounted = {
  menuId?: string;
  offers?: AppliedOffer[];
  /** How many of the line's units the offers cover. */
  discountableQuantity?: number;
  /** The back end's price of one unit under the offers. */
  discountedPrice?: string | number;
};

export type DiscountChildLine = ChildLine & Discounted;
export type DiscountLine = Omit<BagLine, 'childItems'> & Discounted & { childItems?: DiscountChildLine[] };

/** The back end's discount of a bag, or the one worked out on the phone. Empty means no discount. */
export type BagDiscount = {
  items?: DiscountLine[];
  /** The subtotal less the discount; a text with two decimals when worked out on the phone. */
  discountedPrice?: string | number;
  subTotal?: string | number;
  /** Only the pricing knows what an offer takes off the whole order. */
  isSavingUnknown?: boolean;
  bagItems?: BagLine[];
};

export type DiscountRequest = {
  offers: { id?: string }[];
  order: {
    deviceInfo?: { deviceId: string };
    subTotal: string;
    items: DiscountLine[];
    fulfillment: { locationId: string; pickupDateAndTime: string };
  };
};
