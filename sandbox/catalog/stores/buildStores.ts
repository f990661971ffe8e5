/*
 * Turns the sites of the sample cities into complete restaurants for one brand. `buildStores`
 * numbers the sites and finds the current day in each city, and `storeAt` combines the brand's
 * format with the site's trait. A trait makes one restaurant deviate, for example with other
 * hours, a closure or a missing phone number, so that each case can be tested. All brands use the
 * same sites, and the brand's position in `BRANDS` keeps their ids and addresses apart.
 */
import {
  type Coordinates,
  type DeliveryProvider,
  EDeliveryPartners,
  EFacilityStatus,
  EPickUpOptions,
  EServiceType,
  type StoreClosure,
  type StoreInfo,
  type StoreService,
} from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { BRAND_LOOKS, BRANDS, type Brand } from '../../brand';
import { pageUrl } from '../../content/links';
import { createGetPictureUrl } from '../../pictures/pictureUrl';
import { CITIES, type City, type Site, type Trait } from '../samples/cities';
import { DAYS_OF_WEEK, type Hours, weekHours } from './weekHours';

/**
 * What the restaurants of a brand have in common. Without `happyHour`, they don't list that
 * service at all.
 */
type Format = {
  hours: Hours;
  prepTime: number;
  handOver: EPickUpOptions[];
  amenities: string[];
  acceptsTips: boolean;
  happyHour?: Hours;
};

const { PICKUP, DRIVE_THROUGH, STALL, PATIO, CARRY_OUT, MOBILEEXPRESS } = EPickUpOptions;

const FORMATS: Record<Brand, Format> = {
  MERVOS: {
    hours: ['06:30-22:00', '06:30-23:00'],
    prepTime: 10,
    handOver: [PICKUP, DRIVE_THROUGH],
    amenities: ['Dine-In', 'Drive-Thru', 'Carry-Out'],
    acceptsTips: false,
    happyHour: ['14:00-17:00'],
  },
  ZAQ: {
    hours: ['11:00-00:00', '11:00-01:00'],
    prepTime: 15,
    handOver: [PICKUP],
    amenities: ['Takeout', 'Full Bar', 'Patio'],
    acceptsTips: true,
  },
  NOBIX: {
    hours: ['06:00-23:00', '06:00-00:00'],
    prepTime: 5,
    handOver: [PICKUP, STALL, DRIVE_THROUGH, PATIO, CARRY_OUT],
    amenities: ['Drive-In', 'Drive-Thru', 'Patio'],
    acceptsTips: true,
    happyHour: ['14:00-16:00'],
  },
};

/**
 * A trait without an entry here keeps the hours of the brand's format.
 */
const OWN_HOURS: Partial<Record<Trait, Hours>> = {
  allNight: ['00:00-00:00'],
  late: ['10:00-02:00', '10:00-03:00'],
  weekdaysOnly: ['07:00-19:00'],
};

const { DOORDASH, GRUBHUB } = EDeliveryPartners;

/** The key 1 stands for the restaurant 3001. "Pedal Post" is a partner that the app doesn't know. */
const PARTNERS: Record<number, string[]> = { 1: Object.values(EDeliveryPartners), 2: [GRUBHUB, 'Pedal Post'], 3: [] };

/**
 * `??` replaces just a missing entry: restaurant 3 keeps its empty list, while restaurant 4 gets
 * the two default partners.
 */
const partnersOf = (number: number, url: string): DeliveryProvider[] =>
  (PARTNERS[number] ?? [DOORDASH, GRUBHUB]).map((name) => ({ name, url: pageUrl(url, 'NOBIX', 'delivery') }));

/**
 * The trait is the seventh element of the site, and most of the code must cope with its absence.
 */
const traitOf = (brand: Brand, { 6: trait }: Site): Trait | undefined =>
  // Mervos' restaurants accept no payment in the store.
  brand === 'MERVOS' && trait === 'payInStoreOnly' ? 'deliveryOnly' : trait;

/**
 * Luxon returns null for an invalid time, which becomes `undefined` to fit the optional fields.
 */
const instant = (time: DateTime) => time.toISO({ suppressMilliseconds: true }) ?? undefined;

/**
 * Days count from today in the city's time zone. A renovation began three days ago at 15:00 and
 * ends in four days at 12:00, so it always includes the present. The other closure starts in two
 * days.
 */
function closuresOf(trait: Trait | undefined, today: DateTime): StoreClosure[] {
  const closure = (from: number, to: number) => ({
    temporaryCloseDate: instant(today.plus({ days: from }).set({ hour: 15 })),
    reOpenDate: instant(today.plus({ days: to }).set({ hour: 12 })),
  });
  if (trait === 'renovating') return [closure(-3, 4)];
  return trait === 'closesInTwoDays' ? [closure(2, 4)] : [];
}

/**
 * The range runs from midnight to 23:59:59 of the same day, since one second is taken off the next
 * midnight. The locale is fixed because `cccc` gives the weekday's name in the locale's language,
 * and `weekHours` is given English names.
 */
function holidayOn(day: DateTime): StoreService {
  return {
    serviceType: EServiceType.HOLIDAY_HOURS,
    hours: weekHours(['12:00-18:00'], [day.setLocale('en-US').toFormat('cccc')]),
    effectiveDateRange: { from: instant(day), to: instant(day.plus({ days: 1, seconds: -1 })) },
  };
}

function storeAt(brand: Brand, city: City, site: Site, number: number, today: DateTime, url: string): StoreInfo {
  const [name, houseNumber, street, zip, latitude, longitude] = site;
  const trait = traitOf(brand, site);
  const { prepTime, amenities, acceptsTips, happyHour, ...format } = FORMATS[brand];
  // Spreading into a new array leaves the shared list in `FORMATS` unchanged when the extra option
  // is added.
  const handOver = [...format.handOver, ...(brand === 'NOBIX' && trait === 'go' ? [MOBILEEXPRESS] : [])];
  // Number 7 gives the area code followed by 5550107. The trait `longPhone` puts a 1 in front, to
  // test a number with a country code.
  const phone = `${trait === 'longPhone' ? '1' : ''}${city.areaCode}55501${String(number).padStart(2, '0')}`;
  // For the index 2, site number 1 becomes the restaurant 3001, and house number 100 becomes 108.
  // Ids stay distinct between brands as long as there are fewer than 1000 sites.
  const door = BRANDS.indexOf(brand);
  // `noOrderAhead` rules out both ordering ahead and delivery, `deliveryOnly` leaves delivery
  // alone, and `payInStoreOnly` leaves ordering ahead alone.
  const takesOrders = trait !== 'noOrderAhead' && trait !== 'deliveryOnly';
  const delivers = trait !== 'noOrderAhead' && trait !== 'noDelivery' && trait !== 'payInStoreOnly';
  const isGo = brand === 'ZAQ' && trait === 'go';
  // Taking the first five relies on the order of `DAYS_OF_WEEK`.
  const days = trait === 'weekdaysOnly' ? DAYS_OF_WEEK.slice(0, 5) : DAYS_OF_WEEK;
  const hours = weekHours((trait && OWN_HOURS[trait]) ?? format.hours, days);

  // The restaurant and each way of handing over an order share the same hours. The services pushed
  // afterwards depend on the trait and the format.
  const services: StoreService[] = [
    { serviceType: EServiceType.STORE, hours },
    ...handOver.map((serviceType) => ({ serviceType, hours, isFulFillment: true, isTippingEnabled: acceptsTips })),
  ];
  if (takesOrders) services.push({ serviceType: EServiceType.ORDER_AHEAD, hours });
  if (delivers)
    services.push({ serviceType: EServiceType.DELIVERY, hours, isFulFillment: true, isTippingEnabled: true });
  if (happyHour) services.push({ serviceType: EServiceType.HAPPY_HOUR, hours: weekHours(happyHour), isActive: true });
  if (trait === 'holidayTomorrow') services.push(holidayOn(today.plus({ days: 1 })));

  return {
    storeId: String((door + 1) * 1000 + number),
    displayName: `${BRAND_LOOKS[brand].name} ${name}`,
    facilityStatus: trait === 'renovating' ? EFacilityStatus.TEMP_CLOSED : EFacilityStatus.OPEN,
    storeTimezone: city.timezone,
    contactDetails: {
      addressLine1: `${houseNumber + door * 4} ${street}`,
      city: city.name,
      state: city.stateCode,
      zip,
      phone: trait === 'noPhone' ? undefined : phone,
      referencePoint: trait === 'sparse' ? undefined : `${name}, ${city.name}`,
      ...(trait !== 'noCoordinates' && { latitude, longitude }),
    },
    orderAheadAvailable: takesOrders,
    isDeliveryEnabled: delivers,
    payInStore: brand !== 'MERVOS',
    isPayInStoreOnlyAvailable: trait === 'payInStoreOnly',
    isTippingAccepted: acceptsTips,
    orderLimits: { maxAllowedPerProduct: 20, maxAllowedItems: 50 },
    locationHours: hours,
    services,
    exceptions: closuresOf(trait, today),
    features: {
      hasStall: handOver.includes(STALL),
      hasPatioSeats: handOver.includes(PATIO),
      hasDriveThrough: handOver.includes(DRIVE_THROUGH),
      hasMobileExpress: handOver.includes(MOBILEEXPRESS),
      hasCarryout: handOver.includes(CARRY_OUT),
    },
    locationServices:
      trait === 'sparse' ? undefined : [...(isGo ? ['Takeout'] : amenities), ...(delivers ? ['Delivery'] : [])],
    deliveryProviders: brand === 'NOBIX' && delivers ? partnersOf(number, url) : undefined,
    additionalFeatures: {
      isOffline: trait === 'offline',
      isGoLocation: isGo,
      prepTime,
      MaxOrderTotalAmount: { value: 250 },
      storeService:
        brand === 'ZAQ'
          ? {
              storeServiceDetails: isGo ? 'Takeout counter' : 'Sports bar',
              assetUrl: createGetPictureUrl(url)('icon', isGo ? '🥡' : '🏈'),
            }
          : undefined,
    },
    metadata: { locationDiscountDown: false },
    legalSodiumWarning: city.sodiumArea && { area: city.sodiumArea, isSodiumWarning: true, sodiumThreshold: 2300 },
  };
}

/** The app gets `store`, sometimes without coordinates to test that case. `position` always contains them. */
type SampleStore = { store: StoreInfo; trait?: Trait; position: Coordinates };

/** Holidays and closures are relative to the day of `now`. */
export function buildStores(brand: Brand, now: number, url: string): SampleStore[] {
  return CITIES.flatMap((city) => {
    // The day starts at midnight in the city and not in the server's zone: at 03:00 UTC, New York
    // is still on the previous day.
    const today = DateTime.fromMillis(now, { zone: city.timezone }).startOf('day');
    // Sites are flattened before they are numbered, so the index continues from one city to the
    // next. Inserting a site shifts the ids, phone numbers and delivery partners of all later
    // ones.
    return city.sites.map((site) => ({ city, site, today }));
  }).map(({ city, site, today }, index) => ({
    store: storeAt(brand, city, site, index + 1, today, url),
    trait: traitOf(brand, site),
    position: { latitude: site[4], longitude: site[5] },
  }));
}
