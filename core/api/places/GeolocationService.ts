import { type Coordinates, position } from '@corvane/platform';

/** The options for an exact position. The times are in milliseconds. */
export const geolocationConfig = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

/** The options for a position that is found fast, and is accurate enough to find the nearest restaurant. */
const roughConfig = { enableHighAccuracy: false, timeout: 2500, maximumAge: 5 * 60_000 };

let runningRequest: Promise<Coordinates> | undefined;

/** Resolves with the phone's position. Simultaneous calls share one request to the phone. */
export function getCurrentPosition(): Promise<Coordinates> {
  runningRequest ??= position.getCurrentPosition(geolocationConfig).finally(() => {
    runningRequest = undefined;
  });
  return runningRequest;
}

const getRoughPosition = () => position.getCurrentPosition(roughConfig);

/** Finds the phone's position: exactly (`getCurrentPosition`), or fast (`getRoughPosition`). */
export const GeolocationService = { getCurrentPosition, getRoughPosition };
