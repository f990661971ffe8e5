import type { Coordinates, StoreInfo } from '@corvane/core';

type MaybeCoordinates = { latitude?: number | null; longitude?: number | null };

/**
 * Returns the position if both coordinates are known. A coordinate of 0 counts as missing, because records contain 0 if
 * nobody has entered a value.
 */
export function knownPosition(position?: MaybeCoordinates | null): Coordinates | undefined {
  const { latitude, longitude } = position ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Returns the store's position, or `undefined` if it isn't known. */
export const storePosition = (store?: Pick<StoreInfo, 'contactDetails'> | null) => knownPosition(store?.contactDetails);
