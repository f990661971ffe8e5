import * as Location from 'expo-location';
import { isBrowser } from '../device/os';

export type Coordinates = { latitude: number; longitude: number };
/** In milliseconds. `maximumAge` is the greatest age of a cached position. */
export type PositionOptions = { enableHighAccuracy: boolean; timeout: number; maximumAge: number };

/** The latest position of each running `watch`. */
const watched = new Map<number, Coordinates>();

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Coordinates> {
  const [current] = watched.values();
  // During a `watch`, browsers delay further position requests until the device moves.
  if (current) return current;
  const recent = isBrowser ? null : await Location.getLastKnownPositionAsync({ maxAge: maximumAge });
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  // In browsers, `expo-location` would otherwise accept a cached position of any age.
  const options = isBrowser ? { accuracy, maximumAge } : { accuracy };
  return (recent ?? (await Location.getCurrentPositionAsync(options))).coords;
}

export const position = {
  /** Rejects without permission, or if no position is found within `timeout`. */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates> {
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('Location request timed out')), options.timeout);
      locate(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },

  /** Only for browsers, because phones have no `navigator.geolocation`. Call the returned function to end it. */
  watch(onMove: (position: Coordinates) => void): () => void {
    const id = navigator.geolocation.watchPosition(
      ({ coords }) => {
        watched.set(id, coords);
        onMove(coords);
      },
      () => watched.delete(id),
    );
    return () => {
      navigator.geolocation.clearWatch(id);
      watched.delete(id);
    };
  },
};
