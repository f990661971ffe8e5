import type { ContactDetails } from '../constants/contactFields';
import type { EOrderOption } from '../enums/orders';
import type { ETallyDiscountProvidedType, ETallyDiscountType, ETipType, PriceType } from '../enums/pricing';
import type { SelectedModifierGroup } from './bagLine';
import type { OfferApplicability, OfferKind } from './offer';

/**
 * A line or a fee to which a discount applies. For a fee, `menuItemId` is a string such as "DELIVERY". `amount` is the
 * saving, not the price.
 */
export type AppliedDiscountItem = { menuItemId?: string; lineItemId?: number; amount?: number; quantity?: number };

/** A discount in a price request (tally) or order request: an offer, a promo code or an automatic discount. */
export type TallyDiscountDetail = {
  type: ETallyDiscountProvidedType;
  code?: string;
  name?: string;
  externalProductId?: string;
  promocode?: string;
  appliedItems?: AppliedDiscountItem[];
};

/** Tells the back end which discounts to apply to an order. Used in price and order requests. */
export type TallyRequestDiscounts = { discountType: ETallyDiscountType; discountDetails?: TallyDiscountDetail[] };

/** A line of the bag, as the app sends it in an order or in the request for its price (tally). */
export type TallyProduct = {
  lineItemId?: number;
  description?: string;
  price: number;
  priceType?: PriceType;
  productId: string;
  quantity: number;
  note?: string;
  udpRecommendationId?: string;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: TallyProduct[];
  discounts?: unknown[];
};

/** The delivery address, in the format of price and order requests. */
export type RequestDeliveryAddress = {
  line1?: string;
  line2?: string;
  businessName?: string;
  city?: string;
  countryCode?: string;
  stateProvinceCode?: string;
  postalCode?: string;
  /** The restaurant's coordinates, not those of the delivery address. The back end expects this. */
  coordinates?: { lat: number; lon: number };
};

/** The request for the price of an order (tally). */
export type TallyRequest = Partial<ContactDetails> & {
  locationId: string;
  udpCorrelationId?: string;
  fulfillmentType: EOrderOption;
  isAsap: boolean;
  products: TallyProduct[];
  instructions?: string[];
  discounts?: TallyRequestDiscounts;
  requestedDateTime?: string;
  deviceInfo?: { deviceId: string };
  customerId?: string;
  deliveryAddress?: RequestDeliveryAddress;
};

/** A line of an order. Its `price` comes from the back end, or from the bag if the response contains no price. */
export type PricedLine = {
  lineItemId: number;
  productId: string;
  description?: string;
  /** The price of one unit, without its modifiers. */
  price: number;
  quantity: number;
  priceType?: PriceType;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: PricedLine[];
};

export type Fee = { type: string; name?: string; amount: number; legalDisclaimer?: string };

export type TipOption = {
  id: string;
  amount: number;
  currency?: string;
  text?: string;
  type: ETipType;
  percent?: number;
};

/**
 * An option for topping up a gift card. If the customer types no amount for "Other", the app uses the lowest allowed
 * amount.
 */
export type ReloadOption = Omit<TipOption, 'amount'> & { amount?: number };

/** A discount in the price of an order (tally). */
export type TallyDiscount = {
  /**
   * Usually the offer's `userOfferId`. It can also be another value that identifies the offer, such as its promo code.
   */
  code?: string;
  /**
   * How the discount is calculated, such as `PERCENT`. If `offerType` is missing, `type` contains the kind of discount
   * instead, such as `AUTO_DISCOUNT`.
   */
  type?: OfferKind;
  /** The kind of discount, such as `AUTO_DISCOUNT`. */
  offerType?: OfferKind;
  name?: string;
  amount?: number;
  promocode?: string;
  omsOfferCode?: string;
  appliedItems?: AppliedDiscountItem[];
  applied?: { success: boolean };
  applicability?: OfferApplicability;
};

/** How, when and where the customer gets the order. */
export type TallyFulfillment = {
  fulfillmentType?: EOrderOption;
  pickupTime?: string;
  locationId?: string;
  storeLocation?: { locationId?: string };
};

/** The response to a `TallyRequest`: what the order costs, in dollars. */
export type TallyResponse = {
  /** Identifies this price. The order is sent with the same id, so that the back end places it only once. */
  idempotentId: string;
  brandId?: string;
  total: number;
  subTotal: number;
  tax: number;
  fees?: Fee[];
  items: PricedLine[];
  discounts?: TallyDiscount[];
  tips?: TipOption[];
  preselectedTip?: TipOption;
  maxTip?: { amount: number; currency?: string };
  fulfillment?: TallyFulfillment;
  sellingChannel?: string;
  currencyCode?: string;
  driverTip?: number;
  serverTip?: number;
};

/** A product's price change: the app sent `requestedPrice`, but the right price is `actualPrice`. */
export type PriceChange = { productId: string; actualPrice: number; requestedPrice?: number };

/** An entry of `data.errors` in the response to a rejected order, or to a rejected request for its price (tally). */
export type TallyErrorEntry = { reasonCode?: string; productId?: string; message?: string; products?: PriceChange[] };

/** What the app has found out about a rejected request for the order's price (tally). */
export type TallyErrorMeta = {
  isLocationChange?: boolean;
  offerValidationError?: boolean;
  timeValidationError?: boolean;
  locationFacilityValidationError?: boolean;
  tallyMaxValueValidationErrors?: TallyErrorEntry[];
  unavailableItemsIds?: string[];
  priceChangesItems?: PriceChange[];
};
