import { EPickUpOptions } from '../enums/orders';

/** Can be used instead of a pickup or delivery time. Means "as soon as possible". */
export const ASAP = 'ASAP';

type PickupFeature = 'hasStall' | 'hasPatioSeats' | 'hasDriveThrough' | 'hasMobileExpress' | 'hasCarryout';

/**
 * Maps pickup options to names of flags in a restaurant's `features`. For example, `hasStall` is true if the restaurant
 * offers `STALL`.
 */
export const hasPickupOptionMap: Partial<Record<EPickUpOptions, PickupFeature>> = {
  [EPickUpOptions.STALL]: 'hasStall',
  [EPickUpOptions.PATIO]: 'hasPatioSeats',
  [EPickUpOptions.DRIVE_THROUGH]: 'hasDriveThrough',
  [EPickUpOptions.MOBILEEXPRESS]: 'hasMobileExpress',
  [EPickUpOptions.CARRY_OUT]: 'hasCarryout',
};
