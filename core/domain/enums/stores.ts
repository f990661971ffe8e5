/** Even an `OPEN` restaurant is closed outside its opening hours. */
export enum EFacilityStatus {
  OPEN = 'OPEN',
  TEMP_CLOSED = 'TEMP_CLOSED',
  CLOSED = 'CLOSED',
}

/** `HOLIDAY_HOURS` isn't a service, but the back end sends them in the same list. */
export enum EServiceType {
  PICKUP = 'PICKUP',
  ORDER_AHEAD = 'ORDER_AHEAD',
  STORE = 'STORE',
  DELIVERY = 'DELIVERY',
  HAPPY_HOUR = 'HAPPY_HOUR',
  HOLIDAY_HOURS = 'HOLIDAY_HOURS',
  STALL = 'STALL',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  PATIO = 'PATIO',
  MOBILE_EXPRESS = 'MOBILEEXPRESS',
}

export enum EDeliveryPartners {
  GRUBHUB = 'GrubHub',
  DOORDASH = 'DoorDash',
  UBEREATS = 'UberEats',
  POSTMATES = 'Postmates',
}

export enum EBeerType {
  DOMESTIC = 'DOMESTIC',
  CRAFT = 'CRAFT',
  IMPORTED = 'IMPORTED',
}
