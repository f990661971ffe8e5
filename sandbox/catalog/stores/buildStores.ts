import {
  EFacilityStatus,
  EPickUpOptions,
  EServiceType,
  type StoreClosure,
  type StoreInfo,
  type StoreService,
} from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { BRAND_LOOKS, BRANDS, type Brand } from '../../brand';
import type { Picture } from '../../pictures/pictureUrl';
import { CITIES, type City, type Site, type Trait } from '../samples/cities';
import { type Hours, WEEKDAYS, weekHours } from './weekHours';

type Format = {
  hours: Hours;
  prepTime: number;
  handOver: EPickUpOptions[];
  amenities: string[];
  acceptsTips: boolean;
  happyHour?: Hours;
};

const { PICKUP, DRIVE_THROUGH, STALL, PATIO, CARRY_OUT } = EPickUpOptions;

const FORMATS: Record<Brand, Format> = {
  MERVOS: {
    hours: ['06:30-22:00', '06:30-23:00'],
    prepTime: 10,
    handOver: [PICKUP, DRIVE_THROUGH],
    amenities: ['Dine-In', 'Drive-Thru', 'Carry-Out'],
    acceptsTips: false,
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

const OWN_HOURS: Partial<Record<Trait, Hours>> = {
  allNight: ['00:00-00:00'],
  late: ['10:00-02:00', '10:00-03:00'],
  weekdaysOnly: ['07:00-19:00'],
};

const instant = (time: DateTime) => time.toISO({ suppressMilliseconds: true }) ?? undefined;

function closuresOf(trait: Trait | undefined, today: DateTime): StoreClosure[] {
  const closure = (from: number, to: number) => ({
    temporaryCloseDate: instant(today.plus({ days: from }).set({ hour: 15 })),
    reOpenDate: instant(today.plus({ days: to }).set({ hour: 12 })),
  });
  if (trait === 'renovating') return [closure(-3, 4)];
  return trait === 'closesInTwoDays' ? [closure(2, 4)] : [];
}

function holidayOn(day: DateTime): StoreService {
  return {
    serviceType: EServiceType.HOLIDAY_HOURS,
    hours: weekHours(['12:00-18:00'], [day.setLocale('en-US').toFormat('cccc')]),
    effectiveDateRange: { from: instant(day), to: instant(day.plus({ days: 1, seconds: -1 })) },
  };
}

function storeAt(brand: Brand, city: City, site: Site, number: number, today: DateTime, picture: Picture): StoreInfo {
  const [name, houseNumber, street, zip, latitude, longitude, trait] = site;
  const { prepTime, handOver, amenities, acceptsTips, happyHour, ...format } = FORMATS[brand];
  const door = BRANDS.indexOf(brand);
  const takesOrders = trait !== 'noOrderAhead';
  const delivers = takesOrders && trait !== 'noDelivery' && trait !== 'payInStoreOnly';
  const isGo = brand === 'ZAQ' && trait === 'go';
  const days = trait === 'weekdaysOnly' ? WEEKDAYS.slice(0, 5) : WEEKDAYS;
  const hours = weekHours((trait && OWN_HOURS[trait]) ?? format.hours, days);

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
      phone: `${city.areaCode}55501${String(number).padStart(2, '0')}`,
      referencePoint: `${name}, ${city.name}`,
      latitude,
      longitude,
    },
    orderAheadAvailable: takesOrders,
    isDeliveryEnabled: delivers,
    payInStore: brand !== 'MERVOS' || trait === 'payInStoreOnly',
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
      hasCarryout: handOver.includes(CARRY_OUT),
    },
    locationServices: [...(isGo ? ['Takeout'] : amenities), ...(delivers ? ['Delivery'] : [])],
    additionalFeatures: {
      isOffline: trait === 'offline',
      isGoLocation: isGo,
      prepTime,
      MaxOrderTotalAmount: { value: 250 },
      storeService:
        brand === 'ZAQ'
          ? {
              storeServiceDetails: isGo ? 'Takeout counter' : 'Sports bar',
              assetUrl: picture('icon', isGo ? '🥡' : '🏈'),
            }
          : undefined,
    },
    metadata: { locationDiscountDown: false },
    legalSodiumWarning: city.sodiumArea && { area: city.sodiumArea, isSodiumWarning: true, sodiumThreshold: 2300 },
  };
}

/** The brand's restaurants. Holidays and closures lie around the day of `now`. */
export function buildStores(brand: Brand, now: number, picture: Picture): { store: StoreInfo; trait?: Trait }[] {
  return CITIES.flatMap((city) => {
    const today = DateTime.fromMillis(now, { zone: city.timezone }).startOf('day');
    return city.sites.map((site) => ({ city, site, today }));
  }).map(({ city, site, today }, index) => ({
    store: storeAt(brand, city, site, index + 1, today, picture),
    trait: site[6],
  }));
}
