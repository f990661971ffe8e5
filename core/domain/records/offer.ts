import type { EOfferStatuses, EOfferType, RedemptionType } from '../enums/offers';
import type { ETallyDiscountProvidedType } from '../enums/pricing';
import type { BagLine, ChildLine } from './bagLine';

/** Despite its name, `menuId` is the id of a product. */
export type MenuIdRef = { menuId: string };

/** One part of a deal, such as the burger. The customer chooses from the products in `menuIds`. */
export type DealStep = { menuIds?: MenuIdRef[] };

/** In a buy-X-get-Y deal, `buyIds` are X and `getIds` are Y. */
export type OfferApplicability = {
  eligibleIds?: MenuIdRef[];
  buyIds?: DealStep[];
  getIds?: DealStep[];
  buyCount?: number;
  getCount?: number;
  price?: number;
  percent?: number;
  /** How many units in one bag can get the discount. Missing or 0 means no limit. */
  maxRecurrence?: number;
  /** The offer applies to all products. */
  isIncludesAll?: boolean;
  getRestrictions?: { getItemValueIsLessThanBuyItemValue?: boolean };
};

export type LocationRestrictions = {
  isAllLocations?: boolean;
  locations?: { id: string }[];
  /** `locations` then lists where the offer doesn't apply. Ignored if `isAllLocations` is true. */
  exclusion?: boolean;
};

/** In the restaurant's time zone. Ignore the letter case of `weekday`, which differs between servers. */
export type RedemptionTimeRange = { weekday: string; startTime: string; endTime: string };

/** Some values only name the discount's source, such as a promo code. */
export type OfferKind = EOfferType | ETallyDiscountProvidedType;

/** A discount such as a deal. Rewards bought with points are certificates (`RewardCertificate`). */
export type Offer = {
  id: string;
  /** Names the offer in price requests and orders. To activate the offer, use `id`. */
  userOfferId?: string;
  code?: string;
  promoCode?: string;
  name?: string;
  /** The original `name`, if it contains HTML. Price requests must contain it. */
  writtenName?: string;
  description?: string;
  terms?: string;
  imageUrl?: string;
  type?: OfferKind;
  status?: EOfferStatuses;
  isLocked?: boolean;
  redemptionType?: RedemptionType;
  /** Use `isAutoDiscount` instead, because some automatic discounts are only marked by their `redemptionType`. */
  autoDiscount?: boolean;
  /** The discount is on the whole order, not on single items. */
  isCheckLevel?: boolean;
  posDiscountId?: string;
  applicability?: OfferApplicability;
  locationRestrictions?: LocationRestrictions;
  checkRestrictions?: { minimumCheckAmount?: { amount?: number } };
  /**
   * "Y": the customer must also buy something else. The discounted products don't count towards `minimumCheckAmount`.
   */
  excludeEligSpend?: string;
  /** Missing or empty means no limit. */
  redemptionTimeRanges?: RedemptionTimeRange[];
  startDateTime?: string;
  endDateTime?: string;
  /** The last day, as "MM/dd/yyyy". The date in `endDateTime` can be one day later, because it is in UTC. */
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

/** What the bag stores of an applied offer. */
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

/** The first offer belongs to the code. */
export type PromoCodeResponse = { offers?: Offer[] };

type Discounted = {
  menuId?: string;
  offers?: AppliedOffer[];
  /** How many units of this line get the discount of its `offers`. */
  discountableQuantity?: number;
  /** The price of one unit after the discount. */
  discountedPrice?: string | number;
};

export type DiscountChildLine = ChildLine & Discounted;
/** In a discount request, or in its result, which can add offers and a discounted price. */
export type DiscountLine = Omit<BagLine, 'childItems'> & Discounted & { childItems?: DiscountChildLine[] };

/** As calculated by the back end or by the app. */
export type BagDiscount = {
  items?: DiscountLine[];
  /** The subtotal after the discount. If the app has calculated it, a string with two decimals. */
  discountedPrice?: string | number;
  subTotal?: string | number;
  /** `discountedPrice` doesn't contain the saving yet. Only the order's price (tally) does. */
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
