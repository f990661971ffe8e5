import type { SodiumWarningAreaEnum } from '../enums/menu';
import type { EOrderOption, EPickUpOptions } from '../enums/orders';
import type { EFacilityStatus, EServiceType } from '../enums/stores';

/** Of a restaurant, or of one of its services, on one weekday. */
export type StoreHours = {
  dayOfWeek: string;
  /** In the restaurant's time zone, such as "10:30". On closed days, it can be a word such as "Closed". */
  openTime?: string;
  closeTime?: string;
  isTwentyFourHourService?: boolean;
  orderCutOffTime?: string;
};

/** Such as delivery. Also used for holiday hours (`HOLIDAY_HOURS`). */
export type StoreService = {
  serviceType: EServiceType | EPickUpOptions;
  hours?: StoreHours[];
  /** Only for `HOLIDAY_HOURS`: the dates on which `hours` replace the regular hours. */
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
  /** In miles, from the center of the search. */
  distance?: number;
};

/** The pickup options, such as a drive-through. */
export type StoreFeatures = {
  hasStall?: boolean;
  hasPatioSeats?: boolean;
  hasDriveThrough?: boolean;
  hasMobileExpress?: boolean;
  hasCarryout?: boolean;
};

export type StoreAdditionalFeatures = {
  /** The restaurant can't accept orders from the app at the moment. */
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

/** If `isSodiumWarning` is true, dishes with at least `sodiumThreshold` milligrams of sodium need a warning. */
export type LegalSodiumWarning = {
  area?: SodiumWarningAreaEnum;
  isSodiumWarning?: boolean;
  sodiumThreshold?: number;
};

export type TapListBeer = { name: string; caloriesBySize?: Record<string, number | string> };
export type LocalTapList = { beersByType?: Record<string, { count: number; items: TapListBeer[] }> };

export type StoreInfo = {
  storeId: string;
  displayName?: string;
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
  /** `locationDiscountDown`: prices after a percentage discount are rounded down to cents. */
  metadata?: { locationDiscountDown?: boolean };
  legalSodiumWarning?: LegalSodiumWarning;
  localTapList?: LocalTapList;
  /** Set by the app if the back end no longer lists the restaurant. */
  isUnlisted?: boolean;
};

export type StorePageMetadata = { pageNumber: number; isLastPage: boolean; totalElements: number };
export type StoreSearchResponse = { locations: StoreInfo[]; metadata?: StorePageMetadata };
export type StoresByIdRequest = { query?: { locationId?: string[] }; page?: number; size?: number };

/** Despite its name, all times that the customer can choose for one order type. */
export type TimeSlot = { times?: string[]; timezone?: string };
export type TimeSlots = Partial<Record<EOrderOption, TimeSlot>>;
export type NextAvailableTimeSlot = { time?: string };
