import { EPickUpOptions } from '../enums/orders';

/** Stands in the place of a fulfilment time. */
export const ASAP = 'ASAP';

type PickupFeature = 'hasStall' | 'hasPatioSeats' | 'hasDriveThrough' | 'hasMobileExpress' | 'hasCarryout';

/** The flag among a store's `features` that says whether it offers the option. */
export const hasPickupOptionMap: Partial<Record<EPickUpOptions, PickupFeature>> = {
  [EPickUpOptions.STALL]: 'hasStall',
  [EPickUpOptions.PATIO]: 'hasPatioSeats',
  [EPickUpOptions.DRIVE_THROUGH]: 'hasDriveThrough',
  [EPickUpOptions.MOBILEEXPRESS]: 'hasMobileExpress',
  [EPickUpOptions.CARRY_OUT]: 'hasCarryout',
};
