import { type Coordinates, position } from '@corvane/platform';

export const geolocationConfig = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

/** Enough to tell which restaurant is near. Whoever needs no more should not have to wait for it. */
const roughConfig = { enableHighAccuracy: false, timeout: 2500, maximumAge: 5 * 60_000 };

let request: Promise<Coordinates> | undefined;

/** Whoever asks while the phone is still looking for its position gets the same answer. */
export function getCurrentPosition(): Promise<Coordinates> {
  request ??= position.getCurrentPosition(geolocationConfig).finally(() => {
    request = undefined;
  });
  return request;
}

const getRoughPosition = () => position.getCurrentPosition(roughConfig);

export const GeolocationService = { getCurrentPosition, getRoughPosition };
