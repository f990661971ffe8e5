import * as Location from 'expo-location';
import { isBrowser } from '../device/os';

export type Coordinates = { latitude: number; longitude: number };
/** `timeout` and `maximumAge` are in milliseconds. */
export type PositionOptions = { enableHighAccuracy: boolean; timeout: number; maximumAge: number };

/**
 * The latest position from each call of `watch` that hasn't ended. `locate` returns it, because during a watch,
 * browsers answer other position requests only after the device has moved.
 */
const watched = new Map<number, Coordinates>();

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Coordinates> {
  const [current] = watched.values();
  if (current) return current;
  const recent = isBrowser ? null : await Location.getLastKnownPositionAsync({ maxAge: maximumAge });
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  // Pass `maximumAge` in browsers, or else the library accepts a cached position of any age.
  const options = isBrowser ? { accuracy, maximumAge } : { accuracy };
  return (recent ?? (await Location.getCurrentPositionAsync(options))).coords;
}

export const position = {
  /**
   * Resolves with the device's position, or with a known one that is recent enough. Rejects without permission, if
   * there is no position, and after `timeout` milliseconds.
   */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates> {
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('Location request timed out')), options.timeout);
      locate(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },

  /**
   * Browsers only: calls `onMove` for each new position. Returns a function that ends the watch. Phones' maps follow
   * the position themselves.
   */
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
