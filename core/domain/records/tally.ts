import type { ContactDetails } from '../constants/contactFields';
import type { EOrderOption } from '../enums/orders';
import type { ETallyDiscountProvidedType, ETallyDiscountType, ETipType, PriceType } from '../enums/pricing';
import type { SelectedModifierGroup } from './bagLine';
import type { OfferApplicability, OfferKind } from './offer';

/** For a fee, `menuItemId` is a string such as "DELIVERY". `amount` is the saving, not the price. */
export type AppliedDiscountItem = { menuItemId?: string; lineItemId?: number; amount?: number; quantity?: number };

/** An offer, a promo code or an automatic discount. */
export type TallyDiscountDetail = {
  type: ETallyDiscountProvidedType;
  code?: string;
  name?: string;
  externalProductId?: string;
  promocode?: string;
  appliedItems?: AppliedDiscountItem[];
};

/** Which discounts the back end should apply to an order. */
export type TallyRequestDiscounts = { discountType: ETallyDiscountType; discountDetails?: TallyDiscountDetail[] };

/** A line of the bag, as price and order requests contain it. */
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

/** In the format of price and order requests. */
export type RequestDeliveryAddress = {
  line1?: string;
  line2?: string;
  businessName?: string;
  city?: string;
  countryCode?: string;
  stateProvinceCode?: string;
  postalCode?: string;
  /** The restaurant's coordinates, not those of the address. The back end expects this. */
  coordinates?: { lat: number; lon: number };
};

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

/** `price` comes from the back end, or from the bag if the response contains none. */
export type PricedLine = {
  lineItemId: number;
  productId: string;
  description?: string;
  /** For one unit, without its modifiers. */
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

/** Without an amount for "Other", the app uses the lowest allowed one. */
export type ReloadOption = Omit<TipOption, 'amount'> & { amount?: number };

export type TallyDiscount = {
  /** Usually the offer's `userOfferId`, but also another value that identifies it, such as its promo code. */
  code?: string;
  /** Such as `PERCENT`. Without an `offerType`, this is the kind of discount, such as `AUTO_DISCOUNT`. */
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

/** What the order costs, in dollars. */
export type TallyResponse = {
  /** The order is sent with the same id, so that the back end places it only once. */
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

/** The app sent `requestedPrice`, but the right price is `actualPrice`. */
export type PriceChange = { productId: string; actualPrice: number; requestedPrice?: number };

/** An entry of `data.errors`, after a rejected order or price request. */
export type TallyErrorEntry = { reasonCode?: string; productId?: string; message?: string; products?: PriceChange[] };

/** What the app has found out about a rejected price request. */
export type TallyErrorMeta = {
  isLocationChange?: boolean;
  offerValidationError?: boolean;
  timeValidationError?: boolean;
  locationFacilityValidationError?: boolean;
  tallyMaxValueValidationErrors?: TallyErrorEntry[];
  unavailableItemsIds?: string[];
  priceChangesItems?: PriceChange[];
};
