import { EPickUpOptions } from '../enums/orders';

/** Stands for "as soon as possible" in place of a time. */
export const ASAP = 'ASAP';

type PickupFeature = 'hasStall' | 'hasPatioSeats' | 'hasDriveThrough' | 'hasMobileExpress' | 'hasCarryout';

/** Names of flags in a restaurant's `features`: `hasStall` is true if it offers `STALL`. */
export const hasPickupOptionMap: Partial<Record<EPickUpOptions, PickupFeature>> = {
  [EPickUpOptions.STALL]: 'hasStall',
  [EPickUpOptions.PATIO]: 'hasPatioSeats',
  [EPickUpOptions.DRIVE_THROUGH]: 'hasDriveThrough',
  [EPickUpOptions.MOBILEEXPRESS]: 'hasMobileExpress',
  [EPickUpOptions.CARRY_OUT]: 'hasCarryout',
};
