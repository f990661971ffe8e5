import * as Location from 'expo-location';
import { isBrowser } from '../device/os';

export type Coordinates = { latitude: number; longitude: number };
export type Position = Location.LocationObjectCoords;
export type PositionOptions = { enableHighAccuracy: boolean; timeout: number; maximumAge: number };

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  const recent = isBrowser ? null : await Location.getLastKnownPositionAsync({ maxAge: maximumAge });
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  // In a browser the library takes a remembered position of any age, unless it is told otherwise.
  const options = isBrowser ? { accuracy, maximumAge } : { accuracy };
  return (recent ?? (await Location.getCurrentPositionAsync(options))).coords;
}

export const position = {
  /** Rejects without permission, without a fix, and after `timeout` milliseconds. */
  getCurrentPosition(options: PositionOptions): Promise<Position> {
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('Location request timed out')), options.timeout);
      locate(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },
};
