import type { SodiumWarningAreaEnum } from '../enums/menu';
import type { EOrderOption, EPickUpOptions } from '../enums/orders';
import type { EFacilityStatus, EServiceType } from '../enums/stores';

/** The hours of a restaurant, or of one of its services, on one weekday. */
export type StoreHours = {
  dayOfWeek: string;
  /**
   * The opening time in the restaurant's time zone, such as "10:30". On closed days, `openTime` and `closeTime` can be
   * a word such as "Closed".
   */
  openTime?: string;
  closeTime?: string;
  isTwentyFourHourService?: boolean;
  orderCutOffTime?: string;
};

/**
 * A service of a restaurant, such as delivery, with its own hours. Also used for the restaurant's holiday hours
 * (`HOLIDAY_HOURS`).
 */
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
  /** The distance in miles from the center of the search. */
  distance?: number;
};

/** The ways in which customers can pick up orders at the restaurant, such as at a drive-through. */
export type StoreFeatures = {
  hasStall?: boolean;
  hasPatioSeats?: boolean;
  hasDriveThrough?: boolean;
  hasMobileExpress?: boolean;
  hasCarryout?: boolean;
};

/** Details of a restaurant besides its pickup options (`StoreFeatures`), such as its preparation time. */
export type StoreAdditionalFeatures = {
  /** True if the restaurant can't accept orders from the app at the moment. */
  isOffline?: boolean;
  isGoLocation?: boolean;
  /** How many minutes the restaurant needs to prepare an order. */
  prepTime?: number;
  MaxOrderTotalAmount?: { value?: number };
  storeService?: { storeServiceDetails?: string; assetUrl?: string };
};

export type OrderLimits = { maxAllowedPerProduct?: number; maxAllowedItems?: number };
/** A delivery company to which the restaurant's page links. */
export type DeliveryProvider = { name: string; url?: string };

/**
 * The legal rule about salty dishes at a restaurant. If `isSodiumWarning` is true, dishes with at least
 * `sodiumThreshold` milligrams of sodium need a warning.
 */
export type LegalSodiumWarning = {
  area?: SodiumWarningAreaEnum;
  isSodiumWarning?: boolean;
  sodiumThreshold?: number;
};

/** A beer that the restaurant has on tap, with its calories for each size. */
export type TapListBeer = { name: string; caloriesBySize?: Record<string, number | string> };
/** The beers that the restaurant has on tap. */
export type LocalTapList = { beersByType?: Record<string, { count: number; items: TapListBeer[] }> };

/** A restaurant, with its address, opening hours and services. */
export type StoreInfo = {
  storeId: string;
  displayName?: string;
  /**
   * Whether the restaurant has closed, temporarily or for good. Even an `OPEN` restaurant is closed outside its opening
   * hours.
   */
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

/** Which page of the restaurant list a response contains, and how many restaurants there are in total. */
export type StorePageMetadata = { pageNumber: number; isLastPage: boolean; totalElements: number };
export type StoreSearchResponse = { locations: StoreInfo[]; metadata?: StorePageMetadata };
export type StoresByIdRequest = { query?: { locationId?: string[] }; page?: number; size?: number };

/** All times (not a single slot) that the customer can choose for one order type, such as pickup. */
export type TimeSlot = { times?: string[]; timezone?: string };
/** The available times for pickup and for delivery. Each of the two is a `TimeSlot`, which contains a list of times. */
export type TimeSlots = Partial<Record<EOrderOption, TimeSlot>>;
/** The response with the earliest time for which the restaurant can accept an order. */
export type NextAvailableTimeSlot = { time?: string };
