import type { Coordinates, StoreInfo } from '@corvane/core';

type MaybeCoordinates = { latitude?: number | null; longitude?: number | null };

/** A coordinate of 0 counts as unknown, because no place in the US has it. */
export function knownPosition(position?: MaybeCoordinates | null): Coordinates | undefined {
  const { latitude, longitude } = position ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}

export const storePosition = (store?: Pick<StoreInfo, 'contactDetails'> | null) => knownPosition(store?.contactDetails);
