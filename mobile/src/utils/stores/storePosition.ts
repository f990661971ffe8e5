import type { Coordinates, StoreInfo } from '@corvane/core';

type MaybeCoordinates = { latitude?: number | null; longitude?: number | null };

/** The position when it is known. A coordinate of 0 is what a record holds when nobody filled it in. */
export function knownPosition(position?: MaybeCoordinates | null): Coordinates | undefined {
  const { latitude, longitude } = position ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}

export const storePosition = (store?: Pick<StoreInfo, 'contactDetails'> | null) => knownPosition(store?.contactDetails);
