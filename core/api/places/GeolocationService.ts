import { type Coordinates, position } from '@corvane/platform';

/** For an exact position. The times are in milliseconds. */
export const geolocationConfig = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

/** For a position that is found fast, and is accurate enough to find the nearest restaurant. */
const roughConfig = { enableHighAccuracy: false, timeout: 2500, maximumAge: 5 * 60_000 };

let runningRequest: Promise<Coordinates> | undefined;

/** Simultaneous calls share one request to the phone. */
export function getCurrentPosition(): Promise<Coordinates> {
  runningRequest ??= position.getCurrentPosition(geolocationConfig).finally(() => {
    runningRequest = undefined;
  });
  return runningRequest;
}

const getRoughPosition = () => position.getCurrentPosition(roughConfig);

export const GeolocationService = { getCurrentPosition, getRoughPosition };
