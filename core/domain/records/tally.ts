import type { ContactDetails } from '../constants/contactFields';
import type { EOrderOption } from '../enums/orders';
import type { ETallyDiscountProvidedType, ETallyDiscountType, ETipType, PriceType } from '../enums/pricing';
import type { SelectedModifierGroup } from './bagLine';
import type { OfferApplicability, OfferKind } from './offer';

export type AppliedDiscountItem = { menuItemId?: string; lineItemId?: number; amount?: number; quantity?: number };

export type TallyDiscountDetail = {
  type: ETallyDiscountProvidedType;
  code?: string;
  name?: string;
  externalProductId?: string;
  promocode?: string;
  appliedItems?: AppliedDiscountItem[];
};

export type TallyRequestDiscounts = { discountType: ETallyDiscountType; discountDetails?: TallyDiscountDetail[] };

/** A bag line as it is sent to be priced or ordered. */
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

export type RequestDeliveryAddress = {
  line1?: string;
  line2?: string;
  businessName?: string;
  city?: string;
  countryCode?: string;
  stateProvinceCode?: string;
  postalCode?: string;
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

export type PricedLine = {
  lineItemId: number;
  productId: string;
  description?: string;
  /** Of one unit. */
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

/** How much a gift card is reloaded with. Without an amount, it is the least that covers the order. */
export type ReloadOption = Omit<TipOption, 'amount'> & { amount?: number };

export type TallyDiscount = {
  /** The offer's `userOfferId`, or the promo code. */
  code?: string;
  /** The matched offer's type; without a match, the kind that the back end sent. */
  type?: OfferKind;
  /** The kind that the back end sent, once an offer was matched. */
  offerType?: OfferKind;
  name?: string;
  amount?: number;
  promocode?: string;
  omsOfferCode?: string;
  appliedItems?: AppliedDiscountItem[];
  applied?: { success: boolean };
  applicability?: OfferApplicability;
};

export type TallyFulfillment = {
  fulfillmentType?: EOrderOption;
  pickupTime?: string;
  locationId?: string;
  storeLocation?: { locationId?: string };
};

/** The priced bag. Amounts are dollars. */
export type TallyResponse = {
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

export type PriceChange = { productId: string; actualPrice: number; requestedPrice?: number };

/** One entry of `data.errors` in the body of a refused pricing call. */
export type TallyErrorEntry = { reasonCode?: string; productId?: string; message?: string; products?: PriceChange[] };

export type TallyErrorMeta = {
  isLocationChange?: boolean;
  offerValidationError?: boolean;
  timeValidationError?: boolean;
  locationFacilityValidationError?: boolean;
  tallyMaxValueValidationErrors?: TallyErrorEntry[];
  unavailableItemsIds?: string[];
  priceChangesItems?: PriceChange[];
};
