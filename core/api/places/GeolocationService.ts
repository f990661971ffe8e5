import { type Coordinates, position } from '@corvane/platform';

export const geolocationConfig = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

let request: Promise<Coordinates> | undefined;

/** Whoever asks while the phone is still looking for its position gets the same answer. */
export function getCurrentPosition(): Promise<Coordinates> {
  request ??= position.getCurrentPosition(geolocationConfig).finally(() => {
    request = undefined;
  });
  return request;
}

export const GeolocationService = { getCurrentPosition };
