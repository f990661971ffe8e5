/** Whether a restaurant is in operation. Even an `OPEN` restaurant can be closed at night. */
export enum EFacilityStatus {
  OPEN = 'OPEN',
  TEMP_CLOSED = 'TEMP_CLOSED',
  CLOSED = 'CLOSED',
}

/**
 * The services of a restaurant, such as delivery. `HOLIDAY_HOURS` isn't a service, but the back end sends holiday hours
 * in the same list.
 */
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

/** Delivery services to which a restaurant's page can link. */
export enum EDeliveryPartners {
  GRUBHUB = 'GrubHub',
  DOORDASH = 'DoorDash',
  UBEREATS = 'UberEats',
  POSTMATES = 'Postmates',
}

/** The kinds of beer in a restaurant's tap list. */
export enum EBeerType {
  DOMESTIC = 'DOMESTIC',
  CRAFT = 'CRAFT',
  IMPORTED = 'IMPORTED',
}
