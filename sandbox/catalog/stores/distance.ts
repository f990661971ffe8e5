import type { Coordinates } from '@corvane/core/domain';

const EARTH_RADIUS_MILES = 3958.8;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function milesBetween(from: Coordinates, { latitude = 0, longitude = 0 }: Partial<Coordinates> = {}): number {
  const haversine =
    Math.sin(radians(latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(latitude)) *
      Math.sin(radians(longitude - from.longitude) / 2) ** 2;
  return Math.round(200 * EARTH_RADIUS_MILES * Math.asin(Math.sqrt(haversine))) / 100;
}
