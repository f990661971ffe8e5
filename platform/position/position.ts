import * as Location from 'expo-location';
import { isBrowser } from '../device/os';

export type Coordinates = { latitude: number; longitude: number };
export type PositionOptions = { enableHighAccuracy: boolean; timeout: number; maximumAge: number };

/** What each running watch reported last. While one runs, a browser answers nobody else before the phone has moved. */
const watched = new Map<number, Coordinates>();

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Coordinates> {
  const [current] = watched.values();
  if (current) return current;
  const recent = isBrowser ? null : await Location.getLastKnownPositionAsync({ maxAge: maximumAge });
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  // In a browser the library takes a remembered position of any age, unless it is told otherwise.
  const options = isBrowser ? { accuracy, maximumAge } : { accuracy };
  return (recent ?? (await Location.getCurrentPositionAsync(options))).coords;
}

export const position = {
  /** Rejects without permission, without a fix, and after `timeout` milliseconds. */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates> {
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('Location request timed out')), options.timeout);
      locate(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },

  /** For a browser, whose map cannot follow the phone by itself. Ends with the returned function. */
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
