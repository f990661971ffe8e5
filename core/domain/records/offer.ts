import type { EOfferStatuses, EOfferType, RedemptionType } from '../enums/offers';
import type { ETallyDiscountProvidedType } from '../enums/pricing';
import type { BagLine, ChildLine } from './bagLine';

/** The id of a product in an offer. Despite its name, `menuId` isn't the id of a menu. */
export type MenuIdRef = { menuId: string };

/** One part of a deal, such as the burger or the drink. The customer chooses from the products in `menuIds`. */
export type DealStep = { menuIds?: MenuIdRef[] };

/**
 * The products for which an offer applies, and what the customer gets. In a buy-X-get-Y deal, `buyIds` are X and
 * `getIds` are Y.
 */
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
  /** True if the offer applies to all products. */
  isIncludesAll?: boolean;
  getRestrictions?: { getItemValueIsLessThanBuyItemValue?: boolean };
};

/** The restaurants at which an offer applies. */
export type LocationRestrictions = {
  isAllLocations?: boolean;
  locations?: { id: string }[];
  /**
   * If true, `locations` lists the restaurants at which the offer doesn't apply. Has no effect if `isAllLocations` is
   * true.
   */
  exclusion?: boolean;
};

/**
 * When an offer can be redeemed, in the restaurant's time zone. Ignore the letter case of `weekday`, because it differs
 * between servers.
 */
export type RedemptionTimeRange = { weekday: string; startTime: string; endTime: string };

/**
 * How an offer's discount works, such as a percentage. Some values only name the discount's source, such as a promo
 * code.
 */
export type OfferKind = EOfferType | ETallyDiscountProvidedType;

/**
 * A discount that a customer can get, such as a deal. Rewards that are bought with points are certificates
 * (`RewardCertificate`).
 */
export type Offer = {
  id: string;
  /** The id that names the offer in price requests (tally) and orders. To activate the offer, use `id`. */
  userOfferId?: string;
  code?: string;
  promoCode?: string;
  name?: string;
  /**
   * The name as the back end sent it, if it contains HTML. `name` has no HTML, but price requests (tally) must contain
   * the original.
   */
  writtenName?: string;
  description?: string;
  terms?: string;
  imageUrl?: string;
  type?: OfferKind;
  status?: EOfferStatuses;
  isLocked?: boolean;
  redemptionType?: RedemptionType;
  /**
   * True if the offer applies automatically. To check this, use `isAutoDiscount`, because some offers only say it in
   * `redemptionType`.
   */
  autoDiscount?: boolean;
  /** True if the discount is on the whole order and not on single items. */
  isCheckLevel?: boolean;
  posDiscountId?: string;
  applicability?: OfferApplicability;
  locationRestrictions?: LocationRestrictions;
  checkRestrictions?: { minimumCheckAmount?: { amount?: number } };
  /**
   * If "Y", the customer must also buy something besides the discounted products. The discounted products don't count
   * towards `minimumCheckAmount`.
   */
  excludeEligSpend?: string;
  /** The weekdays and hours at which the offer can be redeemed. Missing or empty means no limit. */
  redemptionTimeRanges?: RedemptionTimeRange[];
  startDateTime?: string;
  endDateTime?: string;
  /** The offer's last day, as "MM/dd/yyyy". The date in `endDateTime` can be one day later, because it is in UTC. */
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

/** The parts of an offer that the bag stores when the offer is applied. */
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

/** The body of the requests that apply or remove a promo code. */
export type PromoCodeRequest = {
  customerTimezone?: string;
  deviceInfo?: { deviceId: string };
  location?: { id: string };
  promocode?: string;
};

/** The response after a promo code was applied. The first offer is the one that belongs to the code. */
export type PromoCodeResponse = { offers?: Offer[] };

type Discounted = {
  menuId?: string;
  offers?: AppliedOffer[];
  /** How many units of this line get the discount of its `offers`. */
  discountableQuantity?: number;
  /** The price of one unit after the discount. */
  discountedPrice?: string | number;
};

/**
 * An item of a combo in the bag. After the discount is calculated, the item can also contain offers and a discounted
 * price.
 */
export type DiscountChildLine = ChildLine & Discounted;
/**
 * A bag line in a discount request or in its result (`BagDiscount`). The result can add offers and a discounted price.
 */
export type DiscountLine = Omit<BagLine, 'childItems'> & Discounted & { childItems?: DiscountChildLine[] };

/** What the bag and its lines cost after the discount, as calculated by the back end or by the app. */
export type BagDiscount = {
  items?: DiscountLine[];
  /** The subtotal after the discount. If the app has calculated it, a string with two decimals. */
  discountedPrice?: string | number;
  subTotal?: string | number;
  /**
   * If true, `discountedPrice` doesn't contain the offer's saving yet. The app learns the saving later, from the
   * order's price (tally).
   */
  isSavingUnknown?: boolean;
  bagItems?: BagLine[];
};

/** The body of the request for the bag's discount. */
export type DiscountRequest = {
  offers: { id?: string }[];
  order: {
    deviceInfo?: { deviceId: string };
    subTotal: string;
    items: DiscountLine[];
    fulfillment: { locationId: string; pickupDateAndTime: string };
  };
};
