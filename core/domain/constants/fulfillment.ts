import { EPickUpOptions } from '../enums/orders';

/** Stands in the place of a fulfilment time. */
export const ASAP = 'ASAP';

/** What the back end adds to the preparation of a delivery. A restaurant's record names no time of its own for it. */
export const DRIVING_MINUTES = 25;

type PickupFeature = 'hasStall' | 'hasPatioSeats' | 'hasDriveThrough' | 'hasMobileExpress' | 'hasCarryout';

/** The flag among a store's `features` that says whether it offers the option. */
export const hasPickupOptionMap: Partial<Record<EPickUpOptions, PickupFeature>> = {
  [EPickUpOptions.STALL]: 'hasStall',
  [EPickUpOptions.PATIO]: 'hasPatioSeats',
  [EPickUpOptions.DRIVE_THROUGH]: 'hasDriveThrough',
  [EPickUpOptions.MOBILEEXPRESS]: 'hasMobileExpress',
  [EPickUpOptions.CARRY_OUT]: 'hasCarryout',
};
