import type { SodiumWarningAreaEnum } from '../enums/menu';
import type { EOrderOption, EPickUpOptions } from '../enums/orders';
import type { EFacilityStatus, EServiceType } from '../enums/stores';

export type StoreHours = {
  dayOfWeek: string;
  /**
   * When the restaurant opens, as "HH:mm" in its time zone. On a closed day, both times are missing, or texts such as
   * "Closed".
   */
  openTime?: string;
  closeTime?: string;
  isTwentyFourHourService?: boolean;
  orderCutOffTime?: string;
};

export type StoreService = {
  serviceType: EServiceType | EPickUpOptions;
  hours?: StoreHours[];
  /** Only for the service type `HOLIDAY_HOURS`: the dates on which `hours` replace the regular hours. */
  effectiveDateRange?: { from?: string; to?: string };
  isTippingEnabled?: boolean;
  isFulFillment?: boolean;
  isActive?: boolean;
};

/** A period in which the restaurant is temporarily closed. */
export type StoreClosure = { temporaryCloseDate?: string; reOpenDate?: string };

export type StoreContactDetails = {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  latitude?: number;
  longitude?: number;
  referencePoint?: string;
  /** The distance from the center of the search. */
  distance?: number;
};

export type StoreFeatures = {
  hasStall?: boolean;
  hasPatioSeats?: boolean;
  hasDriveThrough?: boolean;
  hasMobileExpress?: boolean;
  hasCarryout?: boolean;
};

export type StoreAdditionalFeatures = {
  /** True if the restaurant can't accept orders from the app at the moment. */
  isOffline?: boolean;
  isGoLocation?: boolean;
  /** The preparation time in minutes. */
  prepTime?: number;
  MaxOrderTotalAmount?: { value?: number };
  storeService?: { storeServiceDetails?: string; assetUrl?: string };
};

/** How many units one order may contain, of each product and in total. */
export type OrderLimits = { maxAllowedPerProduct?: number; maxAllowedItems?: number };
export type DeliveryProvider = { name: string; url?: string };

/** Whether the law demands a warning on dishes with more sodium than `sodiumThreshold`. */
export type LegalSodiumWarning = {
  area?: SodiumWarningAreaEnum;
  isSodiumWarning?: boolean;
  sodiumThreshold?: number;
};

export type TapListBeer = { name: string; caloriesBySize?: Record<string, number | string> };
/** The beers that the restaurant has on tap. */
export type LocalTapList = { beersByType?: Record<string, { count: number; items: TapListBeer[] }> };

export type StoreInfo = {
  storeId: string;
  displayName?: string;
  /** Whether the restaurant is in operation, whatever its opening hours. Missing means closed. */
  facilityStatus?: EFacilityStatus;
  storeTimezone?: string;
  contactDetails?: StoreContactDetails;
  orderAheadAvailable?: boolean;
  isDeliveryEnabled?: boolean;
  payInStore?: boolean;
  isPayInStoreOnlyAvailable?: boolean;
  isTippingAccepted?: boolean;
  orderLimits?: OrderLimits;
  locationHours?: StoreHours[];
  services?: StoreService[];
  exceptions?: StoreClosure[];
  features?: StoreFeatures;
  locationServices?: string[];
  deliveryProviders?: DeliveryProvider[];
  additionalFeatures?: StoreAdditionalFeatures;
  /** If `locationDiscountDown` is true, the prices after a percentage discount are rounded down to cents. */
  metadata?: { locationDiscountDown?: boolean };
  legalSodiumWarning?: LegalSodiumWarning;
  localTapList?: LocalTapList;
  /** Set by the app if the back end no longer lists the restaurant. */
  isUnlisted?: boolean;
};

export type StorePageMetadata = { pageNumber: number; isLastPage: boolean; totalElements: number };
export type StoreSearchResponse = { locations: StoreInfo[]; metadata?: StorePageMetadata };
export type StoresByIdRequest = { query?: { locationId?: string[] }; page?: number; size?: number };

export type TimeSlot = { times?: string[]; timezone?: string };
/** The times for which the customer can order, for pickup and for delivery. */
export type TimeSlots = Partial<Record<EOrderOption, TimeSlot>>;
export type NextAvailableTimeSlot = { time?: string };
