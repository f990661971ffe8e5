import { EPickUpOptions } from '../enums/orders';

/** Can be used instead of a pickup or delivery time. Means "as soon as possible". */
export const ASAP = 'ASAP';

type PickupFeature = 'hasStall' | 'hasPatioSeats' | 'hasDriveThrough' | 'hasMobileExpress' | 'hasCarryout';

/**
 * Maps a pickup option to the flag in a restaurant's `features` that says whether the restaurant offers this option.
 */
export const hasPickupOptionMap: Partial<Record<EPickUpOptions, PickupFeature>> = {
  [EPickUpOptions.STALL]: 'hasStall',
  [EPickUpOptions.PATIO]: 'hasPatioSeats',
  [EPickUpOptions.DRIVE_THROUGH]: 'hasDriveThrough',
  [EPickUpOptions.MOBILEEXPRESS]: 'hasMobileExpress',
  [EPickUpOptions.CARRY_OUT]: 'hasCarryout',
};
